/*
 * Turns an agreement into the fields for the card payment page, with a fallback for each value
 * that may be missing.
 */
import type {AcordoGerado} from '@/api/ava/servicosTypes';
import type {Codigo} from '@/api/types';

export type CamposDoPagamento = Record<
  | 'aluno'
  | 'codInscrito'
  | 'numBoleto'
  | 'tipoBoleto'
  | 'tipoPagamento'
  | 'vencimento'
  | 'valor'
  | 'qtdParcelas',
  Codigo
>;

/**
 * `||` also skips an empty string or 0, so the second spelling is tried then too. The final
 * undefined is what disables the boleto button.
 */
export const codInscritoDe = ({codInscrito, cod_inscrito}: AcordoGerado) =>
  codInscrito || cod_inscrito || undefined;

export const numBoletoDe = ({numBoleto, nosso_numero}: AcordoGerado) =>
  numBoleto || nosso_numero || undefined;

export const camposDoPagamento = (acordo: AcordoGerado, cdUsuario = ''): CamposDoPagamento => ({
  aluno: acordo.aluno || cdUsuario,
  codInscrito: codInscritoDe(acordo) ?? '',
  numBoleto: numBoletoDe(acordo) ?? '',
  tipoBoleto: acordo.tipoBoleto || 'Microsiga',
  tipoPagamento: acordo.tipoPagamento || 'Primeira parcela do acordo',
  vencimento: acordo.vencimento ?? '',
  valor: acordo.valor ?? '',
  qtdParcelas: '1',
});
