/*
 * Logs the press on a card, then opens its target.
 */
import {navigate} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import type {AcessoRapido, Diferencial} from './cartoes';

export function abrirCartao(
  secao: 'DIFERENCIAIS' | 'ACESSO RAPIDO',
  cartao: Diferencial | AcessoRapido,
): void {
  espacoCalouroLog.clicouCard(secao, cartao);
  // A link goes before a screen; a card with neither is only logged.
  if (cartao.link) void links.open(cartao.link);
  else if (cartao.tela) navigate(cartao.tela);
}
