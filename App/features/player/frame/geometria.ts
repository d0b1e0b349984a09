import {moderateScale} from '@/theme/moderateScale';

/** All lengths in this file are in points. */
interface Area {
  width: number;
  height: number;
}

export interface Ponto {
  x: number;
  y: number;
}

/** Moved by `x` and `y`, and then scaled around its centre. */
interface Lugar extends Ponto {
  escala: number;
}

export const FIM_DO_ARRASTO = 300;
/** The player is minimised if the student drags the video further down than this. */
export const LIMIAR = 100;

const PROPORCAO = 9 / 16;
// On a phone held sideways the video would otherwise push everything else off the screen.
const MAIOR_PARTE_DA_ALTURA = 0.6;

export const escalaMinimizado = (isTablet: boolean) => (isTablet ? 0.5 : 0.65);

export function medidasDoPlayer({width, height}: Area, isTablet: boolean) {
  const largura = Math.min(width, (height * MAIOR_PARTE_DA_ALTURA) / PROPORCAO);
  const altura = largura * PROPORCAO;
  const alturaMinimizado = largura * (isTablet ? 0.62 : moderateScale(0.62));
  const folga = (width - largura) / 2;
  const borda = largura / 4 + folga;
  const direita = largura / (isTablet ? 2.9 : 3.7) + folga;
  const escala = escalaMinimizado(isTablet);
  // In the finger's measure: the mini-player moves by `borda` while the finger moves by `direita`.
  const naBorda = (((1 - escala) * largura) / 2 + folga) * (direita / borda);
  const fim = {x: isTablet ? 200 : 85, y: height - altura + (isTablet ? 30 : -30), escala: 0.5};
  return {
    largura,
    altura,
    folga,
    /** At the scale of the mini-player this is 48 points high, enough for a finger. */
    alturaDaBarra: 48 / escala,
    fim,
    /** On a narrow phone the mini-player's last button would lie off the screen at `fim`. */
    primeiroLugar: {x: Math.min(fim.x, naBorda), y: fim.y},
    escalaMinimizado: escala,
    /** Pairs of the finger's position and the place where the mini-player is drawn. */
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

/** Interpolates linearly between the pairs. */
function entre(pares: number[][], valor: number): number {
  'worklet';
  const ultimo = pares.length - 1;
  if (valor <= pares[0][0]) return pares[0][1];
  if (valor >= pares[ultimo][0]) return pares[ultimo][1];
  const depois = pares.findIndex(([de]) => de > valor);
  const [[de, para], [ateDe, atePara]] = [pares[depois - 1], pares[depois]];
  return para + ((valor - de) / (ateDe - de)) * (atePara - para);
}

export function lugarExpandido({fim}: Medidas, distancia: number): Lugar {
  'worklet';
  const parte = Math.min(Math.max(distancia / FIM_DO_ARRASTO, 0), 1);
  return {x: fim.x * parte, y: fim.y * parte, escala: 1 - (1 - fim.escala) * parte};
}

export function lugarMinimizado({horizontal, vertical, escalaMinimizado}: Medidas, {x, y}: Ponto): Lugar {
  'worklet';
  return {x: entre(horizontal, x), y: entre(vertical, y), escala: escalaMinimizado};
}

/** Otherwise the next drag would first have to come back all the way from beyond the edge. */
export function aoAlcance({horizontal, vertical}: Medidas, {x, y}: Ponto): Ponto {
  'worklet';
  return {
    x: Math.min(Math.max(x, horizontal[0][0]), horizontal[2][0]),
    y: Math.min(Math.max(y, 0), vertical[1][0]),
  };
}
