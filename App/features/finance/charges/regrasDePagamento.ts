import {type CobrancaComStatus, isAcordo, isEmAberto, tipoPagamento} from './cobranca';

/** What decides, together with the charge itself, which ways to pay are offered to the student. */
export interface Condicoes {
  /**
   * Whether the charges of this student are managed by the university's sister institution Kestraboni, not by the
   * university itself.
   */
  flLormi: boolean;
  flPermissaoPix: boolean;
  flNuPay: boolean;
  flNuPayValido: boolean;
  flCartaoDesativado: boolean;
  flCartaoWeb: boolean;
  flPresencial: boolean;
}

export type OpcaoDePagamento = 'pix' | 'cartao' | 'nupay' | 'cartaoWeb';

/**
 * The ways to pay an agreement. `tipo` is the way that was agreed upon: "6" and "7" stand for a card, "8" for NuPay,
 * "9" for Pix. With "99" the student can choose. An agreed card or Pix payment is offered even to students who can't
 * pay other charges in this way.
 */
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

/** The ways to pay an open charge, in the order in which they are shown. */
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

/**
 * Whether the charge can be paid by slip. That is possible for every charge except an agreement that was made for
 * another way to pay, such as a card.
 */
export const temBoleto = (cobranca: CobrancaComStatus): boolean =>
  !isAcordo(cobranca) || ['99', '0', '1'].includes(tipoPagamento(cobranca) ?? '');

/**
 * Whether the student can choose this way to pay for a new agreement. It isn't offered if the student couldn't pay
 * the agreement's charge with it afterwards.
 */
export function podeAcordar(tipoPagamento: number, condicoes: Condicoes): boolean {
  const acordo = {tipoCobranca: 3, tipoPagamento, status: 'ABERTO'} as const;
  if (temBoleto(acordo)) return true;
  const [opcao] = opcoesDePagamento(acordo, condicoes);
  if (opcao === 'cartao') return !condicoes.flCartaoDesativado;
  return opcao === 'nupay' ? condicoes.flNuPayValido : opcao !== undefined;
}
