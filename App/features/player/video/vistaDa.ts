import {StatusTransmissaoAula} from '../public/StatusTransmissaoAula';
import {statusDa} from '../state/dadosDaAula';
import {type EstadoDaAula, PLAYER_STATES} from '../state/EstadoDaAula';

interface Painel {
  titulo: string;
  subtitulo: string;
}

interface Vista {
  /** Stands in the place of the video. */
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

function painelDa(status: number | null | undefined, flBuscandoLink: boolean): Painel {
  const doStatus = SEM_VIDEO[status ?? 0];
  if (doStatus) return doStatus;
  if (!flBuscandoLink) return INACESSIVEL;
  return {titulo: status === TRANSMITINDO_AOVIVO ? 'Carregando...' : 'Carregando aula...', subtitulo: ''};
}

/** What the video area shows: the video, or why there is none. */
export function vistaDa({data, uri, fetching, flBuscandoLink, playerState}: EstadoDaAula): Vista {
  const status = statusDa(data);
  const painel = painelDa(status, flBuscandoLink);
  const flComVideo = status === undefined || status === TRANSMITINDO_AOVIVO || status === SOB_DEMANDA;
  if (!flComVideo) return {painel, flFim: false, flControles: true, flTelaCheia: false};
  if (playerState === PLAYER_STATES.ENDED) return {flFim: true, flControles: false, flTelaCheia: false};
  if (!uri && !fetching) return {painel, flFim: false, flControles: false, flTelaCheia: false};
  return {flFim: false, flControles: true, flTelaCheia: Boolean(uri) && !fetching};
}
