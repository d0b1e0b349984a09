import type {Texto} from '@/api/types';

/**
 * Gives a copy of the list, sorted in the order in which JavaScript compares texts: capitals come before small
 * letters, and accented letters after both. Items with equal texts keep their order.
 */
export const porCodigoDeLetra = <T>(itens: readonly T[], texto: (item: T) => Texto | undefined): T[] =>
  [...itens].sort((a, b) => {
    const [primeiro, segundo] = [texto(a) ?? '', texto(b) ?? ''];
    return primeiro < segundo ? -1 : Number(primeiro > segundo);
  });
