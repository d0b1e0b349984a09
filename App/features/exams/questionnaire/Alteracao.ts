import type {ArquivoEnviado} from '@/api/main/anexosTypes';
import type {AnexoRespostaQuestao, Questao} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import type {useRemocaoDoAnexo} from './useRemocaoDoAnexo';

export type ArquivoDaResposta = ArquivoAnexo<ArquivoEnviado>;

/** An answer that isn't sent yet. */
export type Alteracao = {idAlternativa: Codigo} | {resposta: string} | {arquivo: ArquivoDaResposta};

export interface RespostaProps {
  questao: Questao;
  /** Also true while the status of the questionnaire isn't loaded. */
  disabled: boolean;
  flEncerrada: boolean;
  /** The answer must not be changed meanwhile. */
  flEnviando: boolean;
  /** Needed after a reload of the questions, which mounts the component anew. */
  lerAlteracao: () => Alteracao | undefined;
  /** Undefined if nothing is left to send. */
  onAlterar: (alteracao: Alteracao | undefined) => void;
  onResponder: (alteracao: Alteracao) => void;
}

export interface AnexoProps extends RespostaProps {
  remocao: ReturnType<typeof useRemocaoDoAnexo>;
  avisar: (mensagem: string) => void;
  onBaixarAnexo: (anexo: AnexoRespostaQuestao) => void;
  isBaixando: (arquivo: {nomeArquivoHash: string}) => boolean;
}

/** Undefined until the upload has succeeded. */
export const anexoDe = ({name, uploaded}: ArquivoDaResposta): AnexoRespostaQuestao | undefined =>
  uploaded?.name
    ? {nome: name, nomeArquivoHash: uploaded.name, tamanho: uploaded.size, tipo: uploaded.extension}
    : undefined;
