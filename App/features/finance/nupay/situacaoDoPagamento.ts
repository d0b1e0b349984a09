import type {MensagemNuPay, StatusNuPay} from '@/api/kestraboni/financeiroTypes';
import {type RespostaDoPagamento, textoDaMensagem} from './nupay';

export interface SituacaoDoPagamento {
  texto: string;
  /** Missing while the payment is still running. */
  fim?: 'pago' | 'falhou' | 'incerto';
}

const NAO_CONFIRMADO: SituacaoDoPagamento = {
  texto: 'Não foi possível confirmar o pagamento. Antes de pagar novamente, verifique no app do banco.',
  fim: 'incerto',
};

/** Without a reason from the bank, the outcome is unknown. */
function falha(message: MensagemNuPay | undefined): SituacaoDoPagamento {
  const texto = textoDaMensagem(message);
  return texto ? {texto, fim: 'falhou'} : NAO_CONFIRMADO;
}

/** Without a code, the payment was refused or its answer got lost, and the bank can't be asked about it. */
export const situacaoInicial = ({code, message}: RespostaDoPagamento = {}): SituacaoDoPagamento =>
  code ? {texto: 'Aguardando...'} : falha(message);

/** Undefined for an unknown status: the screen then keeps the one that it shows. */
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
