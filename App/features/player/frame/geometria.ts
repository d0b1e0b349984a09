import {moderateScale} from '@/theme/moderateScale';

/** The size of an area. All lengths in this file are in points. */
export interface Area {
  width: number;
  height: number;
}

export interface Ponto {
  x: number;
  y: number;
}

/** Where a view is drawn: it is moved by `x` and `y`, and then scaled around its centre. */
export interface Lugar extends Ponto {
  escala: number;
}

/** How far the student must drag the expanded video down until it has shrunk to the size of the mini-player. */
export const FIM_DO_ARRASTO = 300;
/**
 * If the student lets go of the video after dragging it further down than this, the player is minimised. Otherwise
 * the player expands again.
 */
export const LIMIAR = 100;

const PROPORCAO = 9 / 16;
// The largest share of the screen's height for the video. On a phone held sideways it would otherwise push everything
// else off the screen.
const MAIOR_PARTE_DA_ALTURA = 0.6;

export const escalaMinimizado = (isTablet: boolean) => (isTablet ? 0.5 : 0.65);

/** Calculates all lengths with which the expanded player and the mini-player are drawn, for a screen of this size. */
export function medidasDoPlayer({width, height}: Area, isTablet: boolean) {
  const largura = Math.min(width, (height * MAIOR_PARTE_DA_ALTURA) / PROPORCAO);
  const altura = largura * PROPORCAO;
  const alturaMinimizado = largura * (isTablet ? 0.62 : moderateScale(0.62));
  // The free space on each side of the video, if the video is narrower than the screen.
  const folga = (width - largura) / 2;
  const borda = largura / 4 + folga;
  const direita = largura / (isTablet ? 2.9 : 3.7) + folga;
  const escala = escalaMinimizado(isTablet);
  /**
   * How far the finger must drag the mini-player to the right until it touches the right edge of the screen. The
   * mini-player doesn't move exactly as far as the finger, so the distance is multiplied by `direita / borda`.
   */
  const naBorda = (((1 - escala) * largura) / 2 + folga) * (direita / borda);
  const fim = {x: isTablet ? 200 : 85, y: height - altura + (isTablet ? 30 : -30), escala: 0.5};
  return {
    largura,
    altura,
    folga,
    /**
     * The height of the bar with the mini-player's buttons. The mini-player is drawn at a smaller scale, in which the
     * bar is 48 points high, enough for a finger.
     */
    alturaDaBarra: 48 / escala,
    /** Where the expanded video is drawn once it has been dragged down completely. */
    fim,
    /**
     * The position at which the mini-player first appears. On a narrow phone it is further left than `fim`, because
     * the last button of the mini-player would otherwise lie off the screen.
     */
    primeiroLugar: {x: Math.min(fim.x, naBorda), y: fim.y},
    escalaMinimizado: escala,
    /**
     * Tells where the mini-player is drawn. Each pair has the position to which the finger has dragged it, and the
     * position where it is drawn. Between two pairs the values are interpolated.
     */
    horizontal: [
      [-borda, -(largura / 3.7 + folga)],
      [0, 0],
      [direita, borda],
    ],
    vertical: [
      [0, 0],
      [height, height - 0.85 * alturaMinimizado - (isTablet ? 80 : 30)],
    ],
  };
}

export type Medidas = ReturnType<typeof medidasDoPlayer>;

/**
 * Looks up `valor` in a table of number pairs and gives the second number of the matching pair. Between two pairs the
 * result is interpolated linearly. Before the first or after the last pair it is the second number of that pair.
 */
function entre(pares: number[][], valor: number): number {
  'worklet';
  const ultimo = pares.length - 1;
  if (valor <= pares[0][0]) return pares[0][1];
  if (valor >= pares[ultimo][0]) return pares[ultimo][1];
  const depois = pares.findIndex(([de]) => de > valor);
  const [[de, para], [ateDe, atePara]] = [pares[depois - 1], pares[depois]];
  return para + ((valor - de) / (ateDe - de)) * (atePara - para);
}

/** Where the expanded video is drawn when the finger has dragged it down by `distancia`. */
export function lugarExpandido({fim}: Medidas, distancia: number): Lugar {
  'worklet';
  const parte = Math.min(Math.max(distancia / FIM_DO_ARRASTO, 0), 1);
  return {x: fim.x * parte, y: fim.y * parte, escala: 1 - (1 - fim.escala) * parte};
}

export function lugarMinimizado({horizontal, vertical, escalaMinimizado}: Medidas, {x, y}: Ponto): Lugar {
  'worklet';
  return {x: entre(horizontal, x), y: entre(vertical, y), escala: escalaMinimizado};
}

/**
 * Limits the position of a drag to the range in which the mini-player moves. If the last drag went far beyond the
 * edge, the next one would otherwise have to come back all that way before the mini-player moves.
 */
export function aoAlcance({horizontal, vertical}: Medidas, {x, y}: Ponto): Ponto {
  'worklet';
  return {
    x: Math.min(Math.max(x, horizontal[0][0]), horizontal[2][0]),
    y: Math.min(Math.max(y, 0), vertical[1][0]),
  };
}
