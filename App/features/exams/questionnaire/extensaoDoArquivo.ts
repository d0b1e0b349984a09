import type {AnexoRespostaQuestao} from '@/api/main/ensino/questionariosTypes';

/**
 * The extension of a stored file. It is taken from the stored name, or from the file's `tipo` if that name has none.
 */
export const extensaoDoArquivo = ({
  nomeArquivoHash,
  tipo,
}: Pick<AnexoRespostaQuestao, 'nomeArquivoHash' | 'tipo'>): string =>
  /\.([^.]+)$/.exec(nomeArquivoHash)?.[1] ?? (tipo || 'pdf');
