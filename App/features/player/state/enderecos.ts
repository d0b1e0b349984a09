/*
 * Decides which address the video is loaded from, as changes for the caller to merge into the
 * state. A search ends in an active address, an error asks for a wait and a retry, and repeated
 * errors lead to the backup or to no address.
 */
import type {DadosLinkAula} from '../public/useGerenciadorLinkAulaService';
import {type EstadoDaAula, PLAYER_STATES} from './EstadoDaAula';

/**
 * Errors 1 and 2 in a row are retried; the third gives the address up.
 */
const ULTIMO_ERRO = 3;

type Mudanca = Partial<EstadoDaAula>;

/** Videos on YouTube can't be played in the app. */
export const flYoutube = (dsLink: string | null | undefined): boolean => dsLink?.includes('youtube') ?? false;

/**
 * Resets the count of errors and the swap of protocol, so the backup gets as many attempts as the
 * first address. A YouTube address stays in `dsLinkAtivo`, but `uri` remains undefined.
 */
const ativar = (aula: EstadoDaAula, dsLinkAtivo: string | undefined): Mudanca => ({
  dsLinkAtivo,
  uri: flYoutube(dsLinkAtivo) ? undefined : dsLinkAtivo,
  carga: aula.carga + 1,
  erros: 0,
  flTrocouProtocolo: false,
  flEsperandoDelay: false,
});

export const aoBuscarEnderecos: Mudanca = {
  flBuscandoLink: true,
  dsLink: undefined,
  dsLinkBackup: undefined,
  dsLinkAtivo: undefined,
  uri: undefined,
};

const seTexto = (dsLink: unknown) => (typeof dsLink === 'string' && dsLink ? dsLink : undefined);

export const aoSaberEnderecos = (aula: EstadoDaAula, links: DadosLinkAula = {}): Mudanca => ({
  dsLink: seTexto(links.dsLink),
  dsLinkBackup: seTexto(links.dsLinkBackup),
  flBuscandoLink: false,
  ...ativar(aula, seTexto(links.dsLinkAtivo)),
  playerState: PLAYER_STATES.PLAYING,
});

export function aoFalhar(aula: EstadoDaAula): Mudanca {
  const erros = aula.erros + 1;
  if (erros < ULTIMO_ERRO) return {erros, flEsperandoDelay: true};
  const {dsLinkBackup, dsLinkAtivo} = aula;
  // A missing backup, or one that is itself the failing address, gives undefined and ends the
  // attempts.
  return ativar(aula, dsLinkBackup && dsLinkBackup !== dsLinkAtivo ? dsLinkBackup : undefined);
}

const comOutroProtocolo = (endereco: string) =>
  endereco.includes('https://')
    ? endereco.replace('https://', 'http://')
    : endereco.replace('http://', 'https://');

/** Some servers answer only http, others only https. */
export const aoTentarDeNovo = (aula: EstadoDaAula): Mudanca => ({
  uri: aula.flTrocouProtocolo || !aula.dsLinkAtivo ? aula.uri : comOutroProtocolo(aula.dsLinkAtivo),
  flTrocouProtocolo: true,
  carga: aula.carga + 1,
  flEsperandoDelay: false,
});
