/*
 * Derives what the player shows from the class state alone: a text panel, the end view, the
 * controls and whether full screen is offered. `vistaDa` takes the first case that fits, so the
 * order of its checks decides between overlapping states.
 */
import {StatusTransmissaoAula} from '../public/StatusTransmissaoAula';
import {statusDa} from '../state/dadosDaAula';
import {type EstadoDaAula, PLAYER_STATES} from '../state/EstadoDaAula';

interface Painel {
  titulo: string;
  subtitulo: string;
}

interface Vista {
  painel?: Painel;
  flFim: boolean;
  flControles: boolean;
  flTelaCheia: boolean;
}

const {ESPERA, TESTE, TRANSMITINDO_AOVIVO, FINALIZADO, SOB_DEMANDA} = StatusTransmissaoAula;

const SEM_VIDEO: Record<number, Painel | undefined> = {
  [ESPERA]: {titulo: 'Aguardando transmissão', subtitulo: 'Em breve a transmissão será iniciada'},
  [TESTE]: {
    titulo: 'Aula inacessível',
    subtitulo: 'Aula não cadastrada no momento, por favor, aguarde a liberação e tente novamente',
  },
  [FINALIZADO]: {
    titulo: 'Transmissão finalizada',
    subtitulo: 'Aguarde a disponibilização da aula por demanda',
  },
};
const INACESSIVEL: Painel = {
  titulo: 'Aula inacessível',
  subtitulo: 'Ocorreu um erro ao tentar carregar a aula, por favor, tente novamente.',
};

function painelDa(status: number | null | undefined, flSemEndereco: boolean): Painel {
  // A missing status is looked up as 0, since null can't index the table. A text found here wins
  // over a missing address.
  const doStatus = SEM_VIDEO[status ?? 0];
  if (doStatus) return doStatus;
  if (flSemEndereco) return INACESSIVEL;
  return {titulo: status === TRANSMITINDO_AOVIVO ? 'Carregando...' : 'Carregando aula...', subtitulo: ''};
}

export function flCarregandoVideo(aula: EstadoDaAula): boolean {
  const {data, uri, fetching, flCarregado, carga, cargaPronta} = aula;
  if (!data) return true;
  // With an address, the video is loading until the current attempt is the one that became ready:
  // `carga` 1 with `cargaPronta` 0 still loads.
  return uri ? cargaPronta !== carga : fetching && !flCarregado;
}

export function vistaDa(aula: EstadoDaAula): Vista {
  const {data, uri, flBuscandoLink, playerState} = aula;
  const flCarregando = flCarregandoVideo(aula);
  const status = statusDa(data);
  const painel = painelDa(status, !uri && !flBuscandoLink);
  // Undefined counts as playable but null doesn't, so a status with an empty value keeps its
  // panel.
  const flComVideo = status === undefined || status === TRANSMITINDO_AOVIVO || status === SOB_DEMANDA;
  // Stands before the check for ENDED, so a class that waits again after its end shows the waiting
  // text and not the end view.
  if (!flComVideo) return {painel, flFim: false, flControles: true, flTelaCheia: false};
  if (playerState === PLAYER_STATES.ENDED) return {flFim: true, flControles: false, flTelaCheia: false};
  // Covers both a link still being fetched and one that couldn't be had; `painelDa` has already
  // chosen the text.
  if (!uri && !flCarregando) return {painel, flFim: false, flControles: false, flTelaCheia: false};
  return {flFim: false, flControles: true, flTelaCheia: Boolean(uri) && !flCarregando};
}
