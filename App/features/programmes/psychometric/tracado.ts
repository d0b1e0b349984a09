export type Ponto = [x: number, y: number];

/** The path through the points of a line, which breaks off where one is missing. */
export const tracado = (pontos: readonly (Ponto | null)[]): string =>
  pontos
    .map((ponto, posicao) => ponto && `${posicao > 0 && pontos[posicao - 1] ? 'L' : 'M'}${ponto.join(' ')}`)
    .filter(Boolean)
    .join('');
