import type {DadosLinkAula} from '../public/useGerenciadorLinkAulaService';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

export const PLAYER_STATES = {PLAYING: 0, PAUSED: 1, ENDED: 2} as const;
export type PlayerState = (typeof PLAYER_STATES)[keyof typeof PLAYER_STATES];

export interface EstadoDaAula extends DadosLinkAula {
  data?: DadosAulaPlayer;
  /**
   * True if the student has liked the class, false if they have disliked it. Null or undefined if they have done
   * neither.
   */
  curtiu?: boolean | null;
  /** Whether the addresses of the class are being loaded. */
  flBuscandoLink: boolean;
  /** Whether the app is still loading the position where the student stopped last time. */
  fetching: boolean;
  /** The position where the student stopped last time, as "HH:MM:SS". Undefined while it is unknown. */
  dsOndeParou?: string;

  /**
   * The address that the video component plays. This is `dsLinkAtivo`, or after an error the same address with http
   * instead of https, or the other way round.
   */
  uri?: string;
  /** Rises each time the video must be loaded again. */
  carga: number;
  /** The number of errors in a row, without any progress of the video in between. */
  erros: number;
  flTrocouProtocolo: boolean;

  playerState: PlayerState;
  /** Whether the app is waiting a few seconds after an error, before it tries to play the video again. */
  flEsperandoDelay: boolean;
  /** Whether the video has loaded at least once. This stays true if an error follows. */
  flCarregado: boolean;
  /**
   * The value of `carga` when the video last loaded successfully. If `carga` is higher now, the video is being loaded
   * again.
   */
  cargaPronta?: number;
  /** The length of the video in seconds, 0 until it has loaded. */
  duration: number;
  /** The position in seconds. It isn't updated with every progress of the video, but in steps. */
  currentTime: number;
  /** The position to which the video must jump. Each new object causes one jump. */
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
