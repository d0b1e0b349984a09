/*
 * Titles a row with its description; the type replaces a detail that would repeat it.
 */
import type {Texto} from '@/api/types';

export const textosPelaDescricao = ({
  descricao,
  titulo,
  tipo,
}: {
  descricao?: Texto;
  titulo?: Texto;
  tipo?: Texto;
}) => ({titulo: descricao ?? '', detalhe: ((descricao ?? '') === (titulo ?? '') ? tipo : titulo) ?? ''});
