import type {MensagemNuPay, StatusNuPay} from '../../../api/kestraboni/financeiroTypes';
import {type RespostaDoPagamento, textoDaMensagem} from './nupay';

export interface SituacaoDoPagamento {
  texto: string;
  /** None while the payment is still under way. */
  fim?: 'pago' | 'falhou' | 'incerto';
}

const NAO_CONFIRMADO: SituacaoDoPagamento = {
  texto: 'Não foi possível confirmar o pagamento. Antes de pagar novamente, verifique no app do banco.',
  fim: 'incerto',
};

/** Without its reason nobody can tell whether a payment has failed. */
function falha(message: MensagemNuPay | undefined): SituacaoDoPagamento {
  const texto = textoDaMensagem(message);
  return texto ? {texto, fim: 'falhou'} : NAO_CONFIRMADO;
}

/** A payment without a code was refused, or its answer got lost: there is nothing to ask for. */
export const situacaoInicial = ({code, message}: RespostaDoPagamento = {}): SituacaoDoPagamento =>
  code ? {texto: 'Aguardando...'} : falha(message);

/** Nothing for an answer that tells nothing new. */
export function situacaoDoPagamento({status, message}: StatusNuPay = {}): SituacaoDoPagamento | undefined {
  switch (status) {
    case 'pending':
      return {texto: 'Aguardando pagamento...'};
    case 'requested_authorization':
      return {texto: 'Aguardando autorização do pagamento!'};
    case 'authorized':
      return {texto: 'Pagamentos em 1 clique com NuPay autorizados'};
    case 'paid':
      return {texto: 'Pagamento Realizado!', fim: 'pago'};
    case 'error':
      return falha(message);
    case 'cancelled':
      return {
        texto: textoDaMensagem(message) ?? 'A solicitação foi cancelada. Por favor, tente novamente.',
        fim: 'falhou',
      };
    default:
      return undefined;
  }
}
