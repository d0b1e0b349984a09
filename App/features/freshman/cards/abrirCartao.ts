import {navigate} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import type {AcessoRapido, Diferencial} from './cartoes';

/**
 * Opens the address or the screen that belongs to a card. The press is recorded in the usage log even if the address
 * can't be opened.
 */
export function abrirCartao(
  secao: 'DIFERENCIAIS' | 'ACESSO RAPIDO',
  cartao: Diferencial | AcessoRapido,
): void {
  espacoCalouroLog.clicouCard(secao, cartao);
  if (cartao.link) void links.open(cartao.link);
  else if (cartao.tela) navigate(cartao.tela);
}
