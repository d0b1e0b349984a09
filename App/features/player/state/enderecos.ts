import type {DadosLinkAula} from '../public/useGerenciadorLinkAulaService';
import {type EstadoDaAula, PLAYER_STATES} from './EstadoDaAula';

/** After this many errors in a row the address counts as unusable. */
const ULTIMO_ERRO = 3;

type Mudanca = Partial<EstadoDaAula>;

/** Whether the address leads to YouTube. Such a video can't be played in the app, only outside it. */
export const flYoutube = (dsLink: string | null | undefined): boolean => dsLink?.includes('youtube') ?? false;

/**
 * Starts playing another address. If there is none, or if it leads to YouTube, a message appears in place of the
 * video.
 */
const ativar = (aula: EstadoDaAula, dsLinkAtivo: string | undefined): Mudanca => ({
  dsLinkAtivo,
  uri: flYoutube(dsLinkAtivo) ? undefined : dsLinkAtivo,
  carga: aula.carga + 1,
  erros: 0,
  flTrocouProtocolo: false,
  flEsperandoDelay: false,
});

/**
 * The change of state when the addresses begin to load, for the first time or again. It removes the old addresses.
 */
export const aoBuscarEnderecos: Mudanca = {
  flBuscandoLink: true,
  dsLink: undefined,
  dsLinkBackup: undefined,
  dsLinkAtivo: undefined,
  uri: undefined,
};

const seTexto = (dsLink: unknown) => (typeof dsLink === 'string' && dsLink ? dsLink : undefined);

/**
 * The change of state when the addresses have loaded. Without `links` the loading has failed, and the class has no
 * address.
 */
export const aoSaberEnderecos = (aula: EstadoDaAula, links: DadosLinkAula = {}): Mudanca => ({
  dsLink: seTexto(links.dsLink),
  dsLinkBackup: seTexto(links.dsLinkBackup),
  flBuscandoLink: false,
  ...ativar(aula, seTexto(links.dsLinkAtivo)),
  playerState: PLAYER_STATES.PLAYING,
});

/**
 * The change of state after an error of the video. After the first and second error in a row the video waits for
 * another attempt. After the third it changes to the backup address. If that address fails as well, a message appears
 * in place of the video. A class that the student has paused stays paused.
 */
export function aoFalhar(aula: EstadoDaAula): Mudanca {
  const erros = aula.erros + 1;
  if (erros < ULTIMO_ERRO) return {erros, flEsperandoDelay: true};
  const {dsLinkBackup, dsLinkAtivo} = aula;
  return ativar(aula, dsLinkBackup && dsLinkBackup !== dsLinkAtivo ? dsLinkBackup : undefined);
}

const comOutroProtocolo = (endereco: string) =>
  endereco.includes('https://')
    ? endereco.replace('https://', 'http://')
    : endereco.replace('http://', 'https://');

/**
 * The change of state for the next attempt after an error. The first attempt uses http instead of https or the other
 * way round, because some servers answer only one of the two.
 */
export const aoTentarDeNovo = (aula: EstadoDaAula): Mudanca => ({
  uri: aula.flTrocouProtocolo || !aula.dsLinkAtivo ? aula.uri : comOutroProtocolo(aula.dsLinkAtivo),
  flTrocouProtocolo: true,
  carga: aula.carga + 1,
  flEsperandoDelay: false,
});
