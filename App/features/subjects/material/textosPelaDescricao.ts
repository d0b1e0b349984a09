import type {Texto} from '../../../api/types';

/**
 * The two lines of a file's row. If the description only repeats the title, the second line shows the kind of file
 * instead.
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
