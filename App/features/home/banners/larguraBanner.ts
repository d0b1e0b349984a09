interface Tela {
  largura: number;
  isTablet: boolean;
}

const meiaTela = ({largura, isTablet}: Tela) => largura / (isTablet ? 2.8 : 2);

export const larguraInicial = ({largura, isTablet}: Tela) => largura / (isTablet ? 2.8 : 1.5) - 40;

/** Banners that don't fit side by side keep their width, and the row scrolls. */
export function larguraDoBanner(anterior: number, quantidade: number, tela: Tela): number {
  if (quantidade <= 0) return anterior;
  if (quantidade === 1) return tela.largura - 20;
  const ocupada = (meiaTela(tela) - 40) * quantidade + 40;
  return ocupada > 0 && ocupada < tela.largura ? tela.largura / quantidade : anterior;
}
