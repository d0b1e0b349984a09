import type {ArquivoEnviado} from '@/api/main/anexosTypes';
import type {AnexoRespostaQuestao, Questao} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import type {useRemocaoDoAnexo} from './useRemocaoDoAnexo';

export type ArquivoDaResposta = ArquivoAnexo<ArquivoEnviado>;

/** An answer that the student has chosen, typed or picked as a file, but not sent yet. */
export type Alteracao = {idAlternativa: Codigo} | {resposta: string} | {arquivo: ArquivoDaResposta};

/**
 * The props of the components in which the student answers a question by choosing an option, typing a text or a link,
 * or picking a file.
 */
export interface RespostaProps {
  questao: Questao;
  /** Whether the student can't answer, because the questionnaire is closed or its status isn't loaded. */
  disabled: boolean;
  /** Whether the questionnaire or the question is known to be closed. */
  flEncerrada: boolean;
  /** Whether the answer is being sent. It must not be changed meanwhile. */
  flEnviando: boolean;
  /**
   * Gives the unsent answer. When the questions are loaded again, the component mounts anew and shows this answer.
   */
  lerAlteracao: () => Alteracao | undefined;
  /** Call this after each change of the answer, with undefined if nothing is left to send. */
  onAlterar: (alteracao: Alteracao | undefined) => void;
  onResponder: (alteracao: Alteracao) => void;
}

export interface AnexoProps extends RespostaProps {
  remocao: ReturnType<typeof useRemocaoDoAnexo>;
  avisar: (mensagem: string) => void;
  onBaixarAnexo: (anexo: AnexoRespostaQuestao) => void;
  isBaixando: (arquivo: {nomeArquivoHash: string}) => boolean;
}

/**
 * Describes the uploaded file the way the server expects it in an answer. Undefined until the upload has succeeded.
 */
export const anexoDe = ({name, uploaded}: ArquivoDaResposta): AnexoRespostaQuestao | undefined =>
  uploaded?.name
    ? {nome: name, nomeArquivoHash: uploaded.name, tamanho: uploaded.size, tipo: uploaded.extension}
    : undefined;
