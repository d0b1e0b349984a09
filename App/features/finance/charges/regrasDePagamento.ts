import {type CobrancaComStatus, isAcordo, isEmAberto, tipoPagamento} from './cobranca';

/** What decides, beside the charge itself, how this student may pay. */
export interface Condicoes {
  /** The sister institution serves the student's payments. */
  flLormi: boolean;
  flPermissaoPix: boolean;
  flNuPay: boolean;
  flNuPayValido: boolean;
  flCartaoDesativado: boolean;
  flCartaoWeb: boolean;
  flPresencial: boolean;
}

export type OpcaoDePagamento = 'pix' | 'cartao' | 'nupay' | 'cartaoWeb';

/** The ways to pay an open charge, in their order. */
export function opcoesDePagamento(cobranca: CobrancaComStatus, condicoes: Condicoes): OpcaoDePagamento[] {
  if (!isEmAberto(cobranca)) return [];
  const tipo = tipoPagamento(cobranca);
  const isTipo = (...tipos: string[]) => tipo !== undefined && tipos.includes(tipo);
  const {flLormi, flNuPay, flCartaoWeb, flPresencial} = condicoes;

  const podePagar: Record<OpcaoDePagamento, boolean> =
    isAcordo(cobranca) && tipo !== undefined
      ? {
          pix: isTipo('9', '99'),
          cartao: isTipo('6', '7', '99') && !flPresencial,
          nupay: isTipo('8', '99') && flNuPay && flLormi,
          cartaoWeb: isTipo('99') && flCartaoWeb,
        }
      : {
          pix: isTipo('9', '99') || condicoes.flPermissaoPix,
          cartao: !condicoes.flCartaoDesativado && !flPresencial && (isTipo('6', '7', '99') || flLormi),
          nupay: flNuPay && flLormi && condicoes.flNuPayValido,
          cartaoWeb: flCartaoWeb,
        };
  return (['pix', 'cartao', 'nupay', 'cartaoWeb'] as const).filter(opcao => podePagar[opcao]);
}

/** Agreements that are paid in a way of their own have no slip. */
export const temBoleto = (cobranca: CobrancaComStatus): boolean =>
  !isAcordo(cobranca) || ['99', '0', '1'].includes(tipoPagamento(cobranca) ?? '');
