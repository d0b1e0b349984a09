interface Tela {
  /** Width of the screen. */
  largura: number;
  isTablet: boolean;
}

const meiaTela = ({largura, isTablet}: Tela) => largura / (isTablet ? 2.8 : 2);

export const larguraInicial = ({largura, isTablet}: Tela) => largura / (isTablet ? 2.8 : 1.5) - 40;

/** The width of every banner once `quantidade` conditions hold; some quantities leave it as it was. */
export function larguraDoBanner(anterior: number, quantidade: number, tela: Tela): number {
  if (quantidade <= 0) return anterior;
  if (quantidade === 1) return tela.largura - 20;
  const ocupada = (meiaTela(tela) - 40) * quantidade + 40;
  return ocupada > 0 && ocupada < tela.largura ? tela.largura / quantidade : anterior;
}
