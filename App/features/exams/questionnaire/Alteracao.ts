import type {AnexoRespostaQuestao, Questao} from '../../../api/main/ensino/questionariosTypes';
import type {ArquivoEnviado} from '../../../api/main/anexosTypes';
import type {Codigo} from '../../../api/types';
import type {ArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';
import type {useRemocaoDoAnexo} from './useRemocaoDoAnexo';

export type ArquivoDaResposta = ArquivoAnexo<ArquivoEnviado>;

/** What the student has chosen, typed or picked, and not sent yet. */
export type Alteracao = {idAlternativa: Codigo} | {resposta: string} | {arquivo: ArquivoDaResposta};

/** What each kind of answer is drawn from. */
export interface RespostaProps {
  questao: Questao;
  /** No answer is taken now: closed, or not loaded. */
  disabled: boolean;
  /** No answer is taken any more, as far as that is known. */
  flEncerrada: boolean;
  /** An answer is on its way: what is sent must not change under it. */
  flEnviando: boolean;
  /** What was prepared before the questions were read again, which draws the answer anew. */
  lerAlteracao: () => Alteracao | undefined;
  /** Tells of each change; nothing when there is none left to send. */
  onAlterar: (alteracao: Alteracao | undefined) => void;
  onResponder: (alteracao: Alteracao) => void;
}

export interface AnexoProps extends RespostaProps {
  remocao: ReturnType<typeof useRemocaoDoAnexo>;
  avisar: (mensagem: string) => void;
  onBaixarAnexo: (anexo: AnexoRespostaQuestao) => void;
  isBaixando: (arquivo: {nomeArquivoHash: string}) => boolean;
}

/** The file as an answer names it; nothing until its upload has succeeded. */
export const anexoDe = ({name, uploaded}: ArquivoDaResposta): AnexoRespostaQuestao | undefined =>
  uploaded?.name
    ? {nome: name, nomeArquivoHash: uploaded.name, tamanho: uploaded.size, tipo: uploaded.extension}
    : undefined;
