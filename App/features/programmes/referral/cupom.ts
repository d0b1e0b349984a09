/*
 * Reads the coupon code from the search and from the generation, and builds the text to share. A
 * missing code becomes ''.
 */
import type {CupomGerado, CupomPalvinco} from '@/api/main/lyceum/programasTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {isText} from '@/core/texts/values';

export const cupomDe = (linhas: readonly CupomPalvinco[] | undefined): string =>
  String(linhas?.[0]?.CD_CUPOM ?? '');

/**
 * `recusa` is set only when the caller has something to show; a refusal without a message looks
 * like an empty coupon.
 */
export function lerGeracao(gerados?: readonly CupomGerado[] | null): {cupom: string; recusa?: string} {
  const [gerado] = recordsOf(gerados);
  const cupom = String(gerado?.cupom ?? '');
  const {retorno, mensagem} = gerado ?? {};
  return !cupom && retorno === 'false' && isText(mensagem) ? {cupom, recusa: mensagem} : {cupom};
}

export const textoDoCupom = (cupom: string): string =>
  `Com este cupom, você pode ir até o polo mais próximo para garantir o seu desconto: \n\n${cupom}`;
