import type {DadosLinkAula} from '../public/useGerenciadorLinkAulaService';
import {type EstadoDaAula, PLAYER_STATES} from './EstadoDaAula';

/** At this error in a row the address is given up. */
const ULTIMO_ERRO = 3;

type Mudanca = Partial<EstadoDaAula>;

/** YouTube plays outside the app only. */
export const flYoutube = (dsLink: string | null | undefined): boolean => dsLink?.includes('youtube') ?? false;

/** Plays an address from now on; without one the status panel shows. */
const ativar = (aula: EstadoDaAula, dsLinkAtivo: string | undefined): Mudanca => ({
  dsLinkAtivo,
  uri: flYoutube(dsLinkAtivo) ? undefined : dsLinkAtivo,
  carga: aula.carga + 1,
  erros: 0,
  flTrocouProtocolo: false,
  flEsperandoDelay: false,
});

/** The addresses are asked for, the first time or anew: none of the old ones holds any more. */
export const aoBuscarEnderecos: Mudanca = {
  flBuscandoLink: true,
  dsLink: undefined,
  dsLinkBackup: undefined,
  dsLinkAtivo: undefined,
  uri: undefined,
};

const seTexto = (dsLink: unknown) => (typeof dsLink === 'string' && dsLink ? dsLink : undefined);

/** They have come, or can't be had. */
export const aoSaberEnderecos = (aula: EstadoDaAula, links: DadosLinkAula = {}): Mudanca => ({
  dsLink: seTexto(links.dsLink),
  dsLinkBackup: seTexto(links.dsLinkBackup),
  flBuscandoLink: false,
  ...ativar(aula, seTexto(links.dsLinkAtivo)),
  playerState: PLAYER_STATES.PLAYING,
});

/**
 * After an error the video waits; after too many in a row the backup address takes over, and then none. A class that
 * the student has paused stays so.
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

/** The wait after an error is over: some hosts answer only with, others only without https. */
export const aoTentarDeNovo = (aula: EstadoDaAula): Mudanca => ({
  uri: aula.flTrocouProtocolo || !aula.dsLinkAtivo ? aula.uri : comOutroProtocolo(aula.dsLinkAtivo),
  flTrocouProtocolo: true,
  carga: aula.carga + 1,
  flEsperandoDelay: false,
});
