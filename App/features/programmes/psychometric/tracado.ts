export type Ponto = [x: number, y: number];

/** The SVG path of a line through these points. The line is interrupted where a point is missing. */
export const tracado = (pontos: readonly (Ponto | null)[]): string =>
  pontos
    .map((ponto, posicao) => ponto && `${posicao > 0 && pontos[posicao - 1] ? 'L' : 'M'}${ponto.join(' ')}`)
    .filter(Boolean)
    .join('');
