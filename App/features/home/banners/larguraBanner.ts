interface Tela {
  largura: number;
  isTablet: boolean;
}

const meiaTela = ({largura, isTablet}: Tela) => largura / (isTablet ? 2.8 : 2);

export const larguraInicial = ({largura, isTablet}: Tela) => largura / (isTablet ? 2.8 : 1.5) - 40;

/**
 * Calculates the width of each banner in the row. `quantidade` is the number of banners. If they wouldn't fit on the
 * screen side by side, the width stays as it was and the row scrolls.
 */
export function larguraDoBanner(anterior: number, quantidade: number, tela: Tela): number {
  if (quantidade <= 0) return anterior;
  if (quantidade === 1) return tela.largura - 20;
  const ocupada = (meiaTela(tela) - 40) * quantidade + 40;
  return ocupada > 0 && ocupada < tela.largura ? tela.largura / quantidade : anterior;
}
