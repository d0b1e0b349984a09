/** The server's letters for the ways to pay an agreement. */
export const SiglasFormasPagamentoConstant = {
  PIX: 'P',
  CARTAO_CREDITO: 'C',
  CARTAO_DEBITO: 'D',
  BOLETO_PARCELADO: 'B',
  BOLETO_A_VISTA: 'BA',
  NUPAY: 'N',
} as const;

export type FormaDePagamento = keyof typeof SiglasFormasPagamentoConstant;
export type Sigla = (typeof SiglasFormasPagamentoConstant)[FormaDePagamento];

/**
 * The server's numbers for the ways to pay an agreement. 0 is a valid number, so test for `undefined`, not for
 * truthiness.
 */
export const FORMAS_PAGAMENTO: Record<FormaDePagamento, number> = {
  BOLETO_A_VISTA: 0,
  BOLETO_PARCELADO: 1,
  CARTAO_DEBITO: 6,
  CARTAO_CREDITO: 7,
  NUPAY: 8,
  PIX: 9,
};

const formas = Object.keys(SiglasFormasPagamentoConstant) as FormaDePagamento[];

export const formaDaSigla = (sigla: Sigla): FormaDePagamento =>
  formas.find(forma => SiglasFormasPagamentoConstant[forma] === sigla) as FormaDePagamento;

/** Finds the way to pay by its number in `FORMAS_PAGAMENTO`, which is given as text. */
export const formaDoCodigo = (codigo: string | undefined): FormaDePagamento | undefined =>
  formas.find(forma => String(FORMAS_PAGAMENTO[forma]) === codigo);
