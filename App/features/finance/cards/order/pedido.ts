import type {StatusPedidoCartao} from '../../../../api/lyceum/financeiroTypes';

/** How an order looks: decided one way or the other, or still open. */
export function aspectoDoPedido({status}: StatusPedidoCartao = {}): 'aprovado' | 'falhou' | 'pendente' {
  if (status === 'Aprovado') return 'aprovado';
  return status === 'Erro' || status === 'Reprovado' ? 'falhou' : 'pendente';
}

/** An answer that names no status decides nothing. */
export const isDecidido = ({status}: StatusPedidoCartao = {}): boolean =>
  Boolean(status) && status !== 'Processando';
