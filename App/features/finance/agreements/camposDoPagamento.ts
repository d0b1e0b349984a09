import type {AcordoGerado} from '../../../api/ava/servicosTypes';
import type {Codigo} from '../../../api/types';

/** What the payment centre asks for, in its order. */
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

export const codInscritoDe = ({codInscrito, cod_inscrito}: AcordoGerado) =>
  codInscrito || cod_inscrito || undefined;

/** The charge of the agreement, as it stands among the student's others. */
export const numBoletoDe = ({numBoleto, nosso_numero}: AcordoGerado) =>
  numBoleto || nosso_numero || undefined;

/** An agreement without its student is that of the one who is signed in. */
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
