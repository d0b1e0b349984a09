import type {Texto} from '@/api/types';

/**
 * The two lines of text that stand for a file in a list: its description, and its title below. If both are the same,
 * the second line shows the kind of file instead of repeating the text.
 */
export const textosPelaDescricao = ({
  descricao,
  titulo,
  tipo,
}: {
  descricao?: Texto;
  titulo?: Texto;
  tipo?: Texto;
}) => ({titulo: descricao ?? '', detalhe: ((descricao ?? '') === (titulo ?? '') ? tipo : titulo) ?? ''});
