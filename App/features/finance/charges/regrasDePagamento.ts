import {type CobrancaComStatus, isAcordo, isEmAberto, tipoPagamento} from './cobranca';

export interface Condicoes {
  /** The student's charges are managed by the sister institution Kestraboni. */
  flLormi: boolean;
  flPermissaoPix: boolean;
  flNuPay: boolean;
  flNuPayValido: boolean;
  flCartaoDesativado: boolean;
  flCartaoWeb: boolean;
  flPresencial: boolean;
}

export type OpcaoDePagamento = 'pix' | 'cartao' | 'nupay' | 'cartaoWeb';

/** "6" and "7" stand for a card, "8" for NuPay, "9" for Pix. With "99" the student can choose. */
function doAcordo(
  tipo: string,
  {flLormi, flNuPay, flCartaoWeb, flPresencial}: Condicoes,
): Record<OpcaoDePagamento, boolean> {
  const flLivre = tipo === '99';
  return {
    pix: flLivre || tipo === '9',
    cartao: tipo === '6' || tipo === '7' || (flLivre && !flPresencial),
    nupay: flNuPay && (tipo === '8' || (flLivre && flLormi)),
    cartaoWeb: flLivre && flCartaoWeb,
  };
}

export function opcoesDePagamento(cobranca: CobrancaComStatus, condicoes: Condicoes): OpcaoDePagamento[] {
  if (!isEmAberto(cobranca)) return [];
  const tipo = tipoPagamento(cobranca);
  const isTipo = (...tipos: string[]) => tipo !== undefined && tipos.includes(tipo);
  const {flLormi, flNuPay, flCartaoWeb, flPresencial} = condicoes;

  const podePagar: Record<OpcaoDePagamento, boolean> =
    isAcordo(cobranca) && tipo !== undefined
      ? doAcordo(tipo, condicoes)
      : {
          pix: isTipo('9', '99') || condicoes.flPermissaoPix,
          cartao: !condicoes.flCartaoDesativado && !flPresencial && (isTipo('6', '7', '99') || flLormi),
          nupay: flNuPay && flLormi && condicoes.flNuPayValido,
          cartaoWeb: flCartaoWeb,
        };
  return (['pix', 'cartao', 'nupay', 'cartaoWeb'] as const).filter(opcao => podePagar[opcao]);
}

/** "0" and "1" stand for a slip. With "99" the student can choose. */
export const temBoleto = (cobranca: CobrancaComStatus): boolean =>
  !isAcordo(cobranca) || ['99', '0', '1'].includes(tipoPagamento(cobranca) ?? '');

/** Only if the student can pay the agreement's charge in this way afterwards. */
export function podeAcordar(tipoPagamento: number, condicoes: Condicoes): boolean {
  const acordo = {tipoCobranca: 3, tipoPagamento, status: 'ABERTO'} as const;
  if (temBoleto(acordo)) return true;
  const [opcao] = opcoesDePagamento(acordo, condicoes);
  if (opcao === 'cartao') return !condicoes.flCartaoDesativado;
  return opcao === 'nupay' ? condicoes.flNuPayValido : opcao !== undefined;
}
