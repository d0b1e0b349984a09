/**
 * Ties each way to pay to its letter and its numeric code, and finds the way again from either
 * one. The types are derived from the letter table, so a new way has to be added to both tables.
 */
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

/** 0 is a valid code, not a missing one. */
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

/**
 * Compares as text: '0' finds BOLETO_A_VISTA, while an unknown or missing code gives undefined.
 */
export const formaDoCodigo = (codigo: string | undefined): FormaDePagamento | undefined =>
  formas.find(forma => String(FORMAS_PAGAMENTO[forma]) === codigo);
