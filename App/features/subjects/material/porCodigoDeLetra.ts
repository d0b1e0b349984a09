import type {Texto} from '../../../api/types';

/** A sorted copy: capitals before small letters, accented ones after both. Equal ones keep their order. */
export const porCodigoDeLetra = <T>(itens: readonly T[], texto: (item: T) => Texto | undefined): T[] =>
  [...itens].sort((a, b) => {
    const [primeiro, segundo] = [texto(a) ?? '', texto(b) ?? ''];
    return primeiro < segundo ? -1 : Number(primeiro > segundo);
  });
