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

/** The way that was agreed upon is open to everybody, as there is no other. "99" leaves the choice. */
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

/** The ways to pay an open charge, in their order. */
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

/** Agreements that are paid in a way of their own have no slip. */
export const temBoleto = (cobranca: CobrancaComStatus): boolean =>
  !isAcordo(cobranca) || ['99', '0', '1'].includes(tipoPagamento(cobranca) ?? '');

/** Whether a new agreement may be over this way to pay: only where its page will offer it. */
export function podeAcordar(tipoPagamento: number, condicoes: Condicoes): boolean {
  const acordo = {tipoCobranca: 3, tipoPagamento, status: 'ABERTO'} as const;
  if (temBoleto(acordo)) return true;
  const [opcao] = opcoesDePagamento(acordo, condicoes);
  if (opcao === 'cartao') return !condicoes.flCartaoDesativado;
  return opcao === 'nupay' ? condicoes.flNuPayValido : opcao !== undefined;
}
