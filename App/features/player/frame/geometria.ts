import {moderateScale} from '../../../theme/moderateScale';

/** All lengths are points. */
export interface Area {
  width: number;
  height: number;
}

export interface Ponto {
  x: number;
  y: number;
}

/** A view moved from its place, then shrunk around its middle. */
export interface Lugar extends Ponto {
  escala: number;
}

/** How far the finger draws the expanded video down until it has become the mini-player. */
export const FIM_DO_ARRASTO = 300;
/** Let go further down than this, the player is minimised. */
export const LIMIAR = 100;

const PROPORCAO = 9 / 16;
// Held sideways, the video would push everything else off the screen.
const MAIOR_PARTE_DA_ALTURA = 0.6;

export const escalaMinimizado = (isTablet: boolean) => (isTablet ? 0.5 : 0.65);

/** All that the two sizes of the player are drawn with, for an app of this size. */
export function medidasDoPlayer({width, height}: Area, isTablet: boolean) {
  const largura = Math.min(width, (height * MAIOR_PARTE_DA_ALTURA) / PROPORCAO);
  const altura = largura * PROPORCAO;
  const alturaMinimizado = largura * (isTablet ? 0.62 : moderateScale(0.62));
  // Beside a video that is narrower than the screen there is room on both sides.
  const folga = (width - largura) / 2;
  const borda = largura / 4 + folga;
  const direita = largura / (isTablet ? 2.9 : 3.7) + folga;
  const escala = escalaMinimizado(isTablet);
  /** Where the mini-player touches the screen's right edge. */
  const naBorda = (((1 - escala) * largura) / 2 + folga) * (direita / borda);
  const fim = {x: isTablet ? 200 : 85, y: height - altura + (isTablet ? 30 : -30), escala: 0.5};
  return {
    largura,
    altura,
    folga,
    /** Of the mini-player's buttons above the video. Shrunk with it, they are as high as a finger needs. */
    alturaDaBarra: 48 / escala,
    /** Where the drag leaves the expanded video. */
    fim,
    /** Where the mini-player starts from there: on a narrow phone its last button would lie off the screen. */
    primeiroLugar: {x: Math.min(fim.x, naBorda), y: fim.y},
    escalaMinimizado: escala,
    /** Pairs of the place to which the finger has drawn the mini-player, and the one where it is drawn. */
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

/** Linear from pair to pair, and held at both ends. */
function entre(pares: number[][], valor: number): number {
  'worklet';
  const ultimo = pares.length - 1;
  if (valor <= pares[0][0]) return pares[0][1];
  if (valor >= pares[ultimo][0]) return pares[ultimo][1];
  const depois = pares.findIndex(([de]) => de > valor);
  const [[de, para], [ateDe, atePara]] = [pares[depois - 1], pares[depois]];
  return para + ((valor - de) / (ateDe - de)) * (atePara - para);
}

/** The expanded video once the finger has drawn it so far down. */
export function lugarExpandido({fim}: Medidas, distancia: number): Lugar {
  'worklet';
  const parte = Math.min(Math.max(distancia / FIM_DO_ARRASTO, 0), 1);
  return {x: fim.x * parte, y: fim.y * parte, escala: 1 - (1 - fim.escala) * parte};
}

export function lugarMinimizado({horizontal, vertical, escalaMinimizado}: Medidas, {x, y}: Ponto): Lugar {
  'worklet';
  return {x: entre(horizontal, x), y: entre(vertical, y), escala: escalaMinimizado};
}

/** The place within reach that looks the same: a drag from the edge starts there, however far the last one went. */
export function aoAlcance({horizontal, vertical}: Medidas, {x, y}: Ponto): Ponto {
  'worklet';
  return {
    x: Math.min(Math.max(x, horizontal[0][0]), horizontal[2][0]),
    y: Math.min(Math.max(y, 0), vertical[1][0]),
  };
}
