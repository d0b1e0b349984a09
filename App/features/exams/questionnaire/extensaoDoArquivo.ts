/*
 * Takes the extension from the hashed name, else from `tipo`, else 'pdf'.
 */
import type {AnexoRespostaQuestao} from '@/api/main/ensino/questionariosTypes';

export const extensaoDoArquivo = ({
  nomeArquivoHash,
  tipo,
}: Pick<AnexoRespostaQuestao, 'nomeArquivoHash' | 'tipo'>): string =>
  /\.([^.]+)$/.exec(nomeArquivoHash)?.[1] ?? (tipo || 'pdf');
