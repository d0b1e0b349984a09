import type {DadosLinkAula} from '../public/useGerenciadorLinkAulaService';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

export const PLAYER_STATES = {PLAYING: 0, PAUSED: 1, ENDED: 2} as const;
export type PlayerState = (typeof PLAYER_STATES)[keyof typeof PLAYER_STATES];

export interface EstadoDaAula extends DadosLinkAula {
  data?: DadosAulaPlayer;
  /** False after a dislike, even if it was never sent. Null or undefined without an opinion. */
  curtiu?: boolean | null;
  flBuscandoLink: boolean;
  /** Whether the position where the student stopped last time is being loaded. */
  fetching: boolean;
  /** As "HH:MM:SS". Undefined while it is unknown. */
  dsOndeParou?: string;

  /** `dsLinkAtivo`, or after an error the same address with http instead of https, or the other way round. */
  uri?: string;
  /** Rises each time the video must be loaded again. */
  carga: number;
  /** In a row, without any progress of the video in between. */
  erros: number;
  flTrocouProtocolo: boolean;

  playerState: PlayerState;
  /** Whether the app is waiting after an error, before it tries the video again. */
  flEsperandoDelay: boolean;
  /** Stays true if an error follows. */
  flCarregado: boolean;
  /** The value of `carga` when the video last loaded successfully. */
  cargaPronta?: number;
  /** In seconds. 0 while it is unknown. */
  duration: number;
  /** In seconds. Follows the video in steps. */
  currentTime: number;
  /** Each new object makes the video jump once. */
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
