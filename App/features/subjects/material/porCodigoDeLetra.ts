import type {Texto} from '@/api/types';

/** Capitals come before small letters, and accented letters after both. */
export const porCodigoDeLetra = <T>(itens: readonly T[], texto: (item: T) => Texto | undefined): T[] =>
  [...itens].sort((a, b) => {
    const [primeiro, segundo] = [texto(a) ?? '', texto(b) ?? ''];
    return primeiro < segundo ? -1 : Number(primeiro > segundo);
  });
