export type Ponto = [x: number, y: number];

/** The line has a gap where a point is missing. */
export const tracado = (pontos: readonly (Ponto | null)[]): string =>
  pontos
    .map((ponto, posicao) => ponto && `${posicao > 0 && pontos[posicao - 1] ? 'L' : 'M'}${ponto.join(' ')}`)
    .filter(Boolean)
    .join('');
