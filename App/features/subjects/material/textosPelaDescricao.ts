import type {Texto} from '../../../api/types';

/** A file that is described by its mere title shows its kind below. */
export const textosPelaDescricao = ({
  descricao,
  titulo,
  tipo,
}: {
  descricao?: Texto;
  titulo?: Texto;
  tipo?: Texto;
}) => ({titulo: descricao ?? '', detalhe: ((descricao ?? '') === (titulo ?? '') ? tipo : titulo) ?? ''});
