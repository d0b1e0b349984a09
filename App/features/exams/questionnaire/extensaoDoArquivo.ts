import type {AnexoRespostaQuestao} from '../../../api/main/ensino/questionariosTypes';

/** By the stored name; by the file's kind where that has no ending. */
export const extensaoDoArquivo = ({
  nomeArquivoHash,
  tipo,
}: Pick<AnexoRespostaQuestao, 'nomeArquivoHash' | 'tipo'>): string =>
  /\.([^.]+)$/.exec(nomeArquivoHash)?.[1] ?? (tipo || 'pdf');
