/*
 * Sorts a card order's status into three looks and tells whether it is decided; without a status
 * it is pending and undecided.
 */
import type {StatusPedidoCartao} from '@/api/lyceum/financeiroTypes';

export function aspectoDoPedido({status}: StatusPedidoCartao = {}): 'aprovado' | 'falhou' | 'pendente' {
  if (status === 'Aprovado') return 'aprovado';
  return status === 'Erro' || status === 'Reprovado' ? 'falhou' : 'pendente';
}

export const isDecidido = ({status}: StatusPedidoCartao = {}): boolean =>
  Boolean(status) && status !== 'Processando';
