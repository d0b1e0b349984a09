import type {CupomGerado, CupomPalvinco} from '../../../api/main/lyceum/programasTypes';
import {registros} from '../../../core/http/registros';
import {isTexto} from '../../../core/texts/values';

/** The code of the student's coupon: of several rows the first one counts. */
export const cupomDe = (linhas: readonly CupomPalvinco[] | undefined): string =>
  String(linhas?.[0]?.CD_CUPOM ?? '');

/** The new coupon's code, or why there is none. The server refuses with the text "false". */
export function lerGeracao(gerados?: readonly CupomGerado[] | null): {cupom: string; recusa?: string} {
  const [gerado] = registros(gerados);
  const cupom = String(gerado?.cupom ?? '');
  const {retorno, mensagem} = gerado ?? {};
  return !cupom && retorno === 'false' && isTexto(mensagem) ? {cupom, recusa: mensagem} : {cupom};
}

/** What goes out to a friend. */
export const textoDoCupom = (cupom: string): string =>
  `Com este cupom, você pode ir até o polo mais próximo para garantir o seu desconto: \n\n${cupom}`;
