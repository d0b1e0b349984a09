import type {StatusPedidoCartao} from '@/api/lyceum/financeiroTypes';

/** How the screen shows the payment: approved, failed, or pending for every other status. */
export function aspectoDoPedido({status}: StatusPedidoCartao = {}): 'aprovado' | 'falhou' | 'pendente' {
  if (status === 'Aprovado') return 'aprovado';
  return status === 'Erro' || status === 'Reprovado' ? 'falhou' : 'pendente';
}

/** Whether the payment has its final status. An answer without a status counts as undecided. */
export const isDecidido = ({status}: StatusPedidoCartao = {}): boolean =>
  Boolean(status) && status !== 'Processando';
