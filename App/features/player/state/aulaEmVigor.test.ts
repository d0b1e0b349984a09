/*
 * Tests how the state of a class changes as its stored place, its addresses and the progress of
 * its video come in. Each test enters a class into a store and applies steps in order; a step
 * computes a change from the current state, and the store merges it. The assertions look at the
 * state or at the position that `posicaoASalvar` derives from it, so neither React nor a real
 * video is needed.
 */
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {type AulaEmVigor, criarAulaEmVigor} from './criarAulaEmVigor';
import {flAoVivo} from './dadosDaAula';
import {PLAYER_STATES} from './EstadoDaAula';
import {aoFalhar, aoSaberEnderecos, aoTentarDeNovo} from './enderecos';
import {aoCarregar, aoProgredir, aoSaberLugar, irPara} from './lugar';
import {posicaoASalvar} from './posicaoASalvar';

const lista = {flLista: false, dsLabel: '', cdTela: '', cdShortName: '', disciplina: {}};
const conceitual: DadosAulaPlayer = {
  ...lista,
  cdTipo: 'CONCEITUAL',
  aula: {id: 7},
  grupo: {avaDownload: 1},
};
/**
 * `id` and `aula` differ, 1 and 9, so that a test can tell which of them a request uses.
 */
const transmissao = (valor: number): DadosAulaPlayer => {
  const aula = {id: 1, aula: 9, status: {valor}};
  return {...lista, cdTipo: 'SOB_DEMANDA', aula, grupo: aula};
};

/**
 * One event in the life of a class. The helpers below return such steps, so a case can list events
 * in the order in which they happen.
 */
type Passo = (aula: AulaEmVigor) => void;
/**
 * The answer about the stored place has come. Without `tempo` it says that there is none, which
 * differs from no answer yet.
 */
const lugar =
  (tempo?: string): Passo =>
  aula =>
    aula.mudar(antes => aoSaberLugar(antes, tempo));
const carregou =
  (duration: number, currentTime = 0): Passo =>
  aula =>
    aula.mudar(antes => aoCarregar(antes, {duration, currentTime}));
const assistiu =
  (ate: number): Passo =>
  aula =>
    aula.mudar(antes => aoProgredir(antes, ate));
const foiPara =
  (para: number): Passo =>
  aula =>
    aula.mudar(irPara(para));

/**
 * The class is entered before the steps, because `entrar` resets the state. The store is returned
 * so that a test can go on with it.
 */
const depoisDe = (data: DadosAulaPlayer, passos: Passo[]) => {
  const aula = criarAulaEmVigor();
  aula.entrar(data);
  passos.forEach(passo => passo(aula));
  return aula;
};

// Each case expects the start and the end of the position, or undefined if nothing is to be saved.
// In a video of 126 seconds, '00:01:57' is second 117, just 9 before the end, so the video is
// expected to begin at 0. The limit for a late place is tried from both sides: after 9 seconds of
// watching it is still taken over, after 10 it is not.
test.each<[string, DadosAulaPlayer, Passo[], string | undefined]>([
  ['is unknown and the video has not loaded', conceitual, [], undefined],
  ['is unknown, but something was watched', conceitual, [carregou(126), assistiu(12.9)], '00:00:00 00:00:12'],
  ['is unknown, and the video has hardly begun', conceitual, [carregou(126), assistiu(9.9)], undefined],
  ['is known before the video', conceitual, [lugar('00:01:00')], '00:01:00 00:01:00'],
  ['is where the video goes on', conceitual, [lugar('00:01:00'), carregou(126)], '00:01:00 00:01:00'],
  ['lies in the last ten seconds', conceitual, [lugar('00:01:57'), carregou(126)], '00:01:57 00:00:00'],
  ['is none', conceitual, [lugar(), carregou(126), assistiu(3)], '00:00:00 00:00:03'],
  ['comes late', conceitual, [carregou(126), assistiu(9), lugar('00:01:00')], '00:01:00 00:01:00'],
  [
    'comes late and lies further back',
    conceitual,
    [carregou(126), assistiu(9), lugar('00:00:04')],
    '00:00:04 00:00:09',
  ],
  ['comes too late', conceitual, [carregou(126), assistiu(10), lugar('00:01:00')], '00:00:00 00:00:10'],
  [
    'was left for the end, and the video loads afresh',
    conceitual,
    [lugar(), carregou(126), foiPara(120), carregou(126)],
    '00:00:00 00:02:00',
  ],
  [
    'is that of a live class',
    transmissao(3),
    [lugar('00:01:00'), carregou(Infinity, 300)],
    '00:01:00 00:05:00',
  ],
  ['makes no sense', conceitual, [lugar('NaN:NaN:NaN'), carregou(126)], '00:00:00 00:00:00'],
])('the position that is saved when the stored place %s', (_, data, passos, esperado) => {
  // Both times are joined into one text, and an undefined position stays undefined.
  const posicao = posicaoASalvar(depoisDe(data, passos).ler());
  expect(posicao && `${posicao[0].dsTempoInicio} ${posicao[0].dsTempoFim}`).toBe(esperado);
});

test('a position is saved for the class in force, by the id and the kind that its list knows it by', () => {
  const aula = depoisDe(conceitual, [lugar(), carregou(126)]);
  expect(posicaoASalvar(aula.ler())).toMatchObject([{cdTipoAula: 'CONCEITUAL'}, 7]);
  // Entering another class drops the stored place of the old one, so nothing is saved until the
  // place of the new one is known.
  aula.entrar(transmissao(5));
  expect(posicaoASalvar(aula.ler())).toBeUndefined();
  lugar()(aula);
  // The 9 is the `aula` of this class; its `id` is 1.
  expect(posicaoASalvar(aula.ler())).toMatchObject([{cdTipoAula: 'SOB_DEMANDA', dsTempoFim: '00:00:00'}, 9]);
  aula.entrar();
  expect(posicaoASalvar(aula.ler())).toBeUndefined();
});

test('the kept position follows the video in steps, also when it is wound back outside of the app', () => {
  // A step of 1.4 seconds is too small to move the kept position, so it stays at 0.
  const aula = depoisDe(conceitual, [carregou(126), assistiu(1.4)]);
  expect(aula.ler().currentTime).toBe(0);
  assistiu(1.5)(aula);
  foiPara(1)(aula);
  // Again 1.4 seconds, now counted from the jump to 1, so the 1 is kept.
  assistiu(2.4)(aula);
  expect(aula.ler().currentTime).toBe(1);
  assistiu(101)(aula);
  // A large step backwards counts as well, from 101 to 20.
  assistiu(20)(aula);
  expect(aula.ler().currentTime).toBe(20);
});

test('an address that fails is tried in its other form, then the backup, then none', () => {
  const aula = depoisDe(conceitual, []);
  aula.mudar(antes =>
    aoSaberEnderecos(antes, {dsLink: 'http://a', dsLinkBackup: 'https://b', dsLinkAtivo: 'http://a'}),
  );
  // Makes the current address fail once and returns the one in use afterwards. If the error leads
  // to a wait, the retry follows at once. The third error in a row has no wait, since `aoFalhar`
  // has then already moved on to the backup or to no address.
  const falhar = () => {
    aula.mudar(aoFalhar);
    if (!aula.ler().flEsperandoDelay) return aula.ler().uri;
    aula.mudar(aoTentarDeNovo);
    return aula.ler().uri;
  };
  // The first retry changes http to https, and the second keeps that form, because the protocol is
  // swapped once per address.
  expect([falhar(), falhar()]).toEqual(['https://a', 'https://a']);
  // Progress of the video resets the count of errors.
  assistiu(30)(aula);
  // Counting from zero again, it takes three errors to reach the backup.
  expect([falhar(), falhar(), falhar()]).toEqual(['https://a', 'https://a', 'https://b']);
  // The backup is retried in its other form too. Its third error leaves no address, because the
  // backup is then the active one.
  expect([falhar(), falhar(), falhar()]).toEqual(['http://b', 'http://b', undefined]);
  expect(aula.ler()).toMatchObject({dsLinkAtivo: undefined, currentTime: 30});
});

test.each([PLAYER_STATES.PLAYING, PLAYER_STATES.PAUSED])(
  'a retry and the backup address neither start nor stop a class (%s)',
  playerState => {
    const aula = depoisDe(conceitual, []);
    aula.mudar(antes => aoSaberEnderecos(antes, {dsLinkBackup: 'https://b', dsLinkAtivo: 'http://a'}));
    // Set after the addresses, because `aoSaberEnderecos` itself sets the state to playing.
    aula.mudar({playerState});
    // Two errors with a retry each, then the third, which brings in the backup.
    for (const passo of [aoFalhar, aoTentarDeNovo, aoFalhar, aoTentarDeNovo, aoFalhar]) {
      aula.mudar(passo);
      expect(aula.ler().playerState).toBe(playerState);
    }
    expect(aula.ler()).toMatchObject({uri: 'https://b', flEsperandoDelay: false});
  },
);

test('numbers that come as texts, and texts that come as numbers, keep no class from being shown', () => {
  // `never` gets the text past the type check, to imitate a list that gives the status as text.
  const aula = depoisDe(transmissao('3' as never), []);
  expect(flAoVivo(aula.ler().data)).toBe(true);
  // A number is not taken as an address, but the search must still end.
  aula.mudar(antes => aoSaberEnderecos(antes, {dsLink: 5, dsLinkAtivo: 5} as never));
  expect(aula.ler()).toMatchObject({flBuscandoLink: false, uri: undefined});
});
