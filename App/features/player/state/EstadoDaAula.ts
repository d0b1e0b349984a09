import type {DadosLinkAula} from '../public/useGerenciadorLinkAulaService';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

export const PLAYER_STATES = {PLAYING: 0, PAUSED: 1, ENDED: 2} as const;
export type PlayerState = (typeof PLAYER_STATES)[keyof typeof PLAYER_STATES];

/** All that is known of the class in force. */
export interface EstadoDaAula extends DadosLinkAula {
  data?: DadosAulaPlayer;
  /** The student's mark. */
  curtiu?: boolean | null;
  /** Its addresses are being asked for. */
  flBuscandoLink: boolean;
  /** Its stored place is being asked for. */
  fetching: boolean;
  /** Where the student stopped the last time, as "HH:MM:SS"; missing while nobody knows. */
  dsOndeParou?: string;

  /** What the video view plays: the active address, or another form of it after an error. */
  uri?: string;
  /** Rises when the address is to be loaded afresh. */
  carga: number;
  /** Errors in a row, without progress in between. */
  erros: number;
  flTrocouProtocolo: boolean;

  playerState: PlayerState;
  /** Held for a moment: after an error, or before it plays again from the start. */
  flEsperandoDelay: boolean;
  /** The video has loaded, be it before an error. */
  flCarregado: boolean;
  /** The load that the video has answered. */
  cargaPronta?: number;
  /** In seconds; 0 until the video has loaded. */
  duration: number;
  /** The kept position in seconds. It follows the video in steps. */
  currentTime: number;
  /** Where the video has to go: each new record is one jump. */
  salto?: {para: number};
}

export const semAula: EstadoDaAula = {
  flBuscandoLink: false,
  fetching: false,
  carga: 0,
  erros: 0,
  flTrocouProtocolo: false,
  playerState: PLAYER_STATES.PLAYING,
  flEsperandoDelay: false,
  flCarregado: false,
  duration: 0,
  currentTime: 0,
};
