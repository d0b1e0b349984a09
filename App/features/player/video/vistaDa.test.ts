/*
 * Checks, for one class state per row, which panel title `vistaDa` gives and which parts of the
 * player it shows. Rows start from `semAula` or from `comStatus` and override the few fields that
 * matter to the case.
 */
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {type EstadoDaAula, PLAYER_STATES, semAula} from '../state/EstadoDaAula';
import {vistaDa} from './vistaDa';

const {PLAYING, ENDED} = PLAYER_STATES;
/**
 * Called with no argument it builds a class whose `status` is null as a whole; called with null it
 * builds a status whose `valor` is null. The two differ on screen: the first can play, the second
 * keeps the loading panel.
 */
const comStatus = (valor?: number | null): EstadoDaAula => {
  const aula = {id: 1, aula: 9, status: valor === undefined ? null : {valor: valor as number}};
  const lista = {flLista: false, dsLabel: '', cdTela: '', cdShortName: '', disciplina: {}};
  return {...semAula, data: {...lista, cdTipo: 'SOB_DEMANDA', aula, grupo: aula} satisfies DadosAulaPlayer};
};
const uri = 'http://a';

// The last column lists the visible parts in the fixed order fim, controles, telaCheia, and is
// empty if none shows. A row with `cargaPronta: 0` counts as loaded until `carga: 1` marks a newer
// attempt.
test.each<[string, EstadoDaAula, string | undefined, shows: string]>([
  ['waits', {...comStatus(1), uri}, 'Aguardando transmissão', 'controles'],
  ['is a test', {...comStatus(2), uri}, 'Aula inacessível', 'controles'],
  ['has finished', comStatus(4), 'Transmissão finalizada', 'controles'],
  ['has an empty status', {...comStatus(null), uri}, 'Carregando aula...', 'controles'],
  ['is asked for', {...comStatus(5), flBuscandoLink: true}, 'Carregando aula...', ''],
  ['is asked for live', {...comStatus(3), flBuscandoLink: true}, 'Carregando...', ''],
  ['has no address', comStatus(5), 'Aula inacessível', ''],
  ['nobody has named yet', semAula, undefined, 'controles'],
  ['has loaded', {...comStatus(3), uri, cargaPronta: 0}, undefined, 'controles telaCheia'],
  ['has no status', {...comStatus(), uri, cargaPronta: 0}, undefined, 'controles telaCheia'],
  ['still loads', {...comStatus(5), uri}, undefined, 'controles'],
  ['loads again after an error', {...comStatus(5), uri, cargaPronta: 0, carga: 1}, undefined, 'controles'],
  [
    'plays before its place is known',
    {...comStatus(5), uri, fetching: true, cargaPronta: 0},
    undefined,
    'controles telaCheia',
  ],
  ['has ended', {...comStatus(5), uri, playerState: ENDED}, undefined, 'fim'],
  [
    'waits again after its end',
    {...comStatus(1), uri, playerState: ENDED},
    'Aguardando transmissão',
    'controles',
  ],
])('what shows of a class that %s', (_, aula, titulo, partes) => {
  // A row that leaves `playerState` unset is tested as playing.
  const {painel, flFim, flControles, flTelaCheia} = vistaDa({
    ...aula,
    playerState: aula.playerState ?? PLAYING,
  });
  expect(painel?.titulo).toBe(titulo);
  const shown = [flFim && 'fim', flControles && 'controles', flTelaCheia && 'telaCheia'];
  expect(shown.filter(Boolean).join(' ')).toBe(partes);
});
