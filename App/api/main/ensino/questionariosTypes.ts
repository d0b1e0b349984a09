import type {Codigo, DataHora, Texto} from '../../types';

export interface Questionario {
  idQuestionario: Codigo;
  descricao?: Texto;
  tipo?: Texto;
  legenda?: Texto;
  /** `codigo`: "A" open, "F" closed, "N" not begun. */
  situacao?: {codigo?: Texto; descricao?: Texto} | null;
  dataInicial?: DataHora | null;
  dataFinal?: DataHora | null;
  /** A later deadline, for answers that are worth only `especialPorcentagem` per cent. */
  especialDataFinal?: DataHora | null;
  especialPorcentagem?: number | null;
  notaQuestionario?: number | null;
  finalizado?: boolean | null;
  dataFinalizado?: DataHora | null;
  questionarioFinalizado?: {protocolo?: Texto; automatico?: boolean | null} | null;
  mostrarNota?: boolean | null;
  liberaNota?: boolean | null;
  notaAluno?: number | null;
  valorQuestionario?: number | null;
  dataGabarito?: DataHora | null;
  dataFeedback?: DataHora | null;
  dataLimiteVisualizacao?: DataHora | null;
  /** "PASSOU_DATA_LIMITE" if the student may no longer view the questionnaire. */
  statusLimiteVisualizacao?: Texto;
  isMultiTentativas?: boolean | null;
  /** 0 means that there is no limit. */
  qtdMultiTentativas?: number | null;
}

export interface StatusQuestionario {
  idQuestionario: Codigo;
  status?: Texto;
  feedback?: boolean | null;
}

/** "D" an essay, "O" one of several alternatives, "L" a link, "A" a file. */
export type TipoQuestao = 'D' | 'O' | 'L' | 'A';

export interface AnexoRespostaQuestao {
  nome: string;
  nomeArquivoHash: string;
  tamanho?: number | null;
  tipo?: Texto;
}

export interface RespostaQuestao {
  idQuestao: Codigo;
  idAlternativa?: Codigo | null;
  resposta?: Texto;
  anexo?: AnexoRespostaQuestao | null;
  /** A file that the teacher has sent back. */
  arquivoRetorno?: {nome?: Texto; nomeArquivoHash: string} | null;
}

export interface Questao {
  idQuestao: Codigo;
  /** Counted from 1. */
  ordem: number;
  tipo: TipoQuestao;
  descricaoHtml?: Texto;
  descricaoTexto?: Texto;
  anulada?: boolean | null;
  alternativaList?: {idAlternativa: Codigo; descricao?: Texto}[] | null;
  /** Null until the student has answered the question. */
  resposta?: RespostaQuestao | null;
  /** `resposta` is the teacher's feedback, in HTML. */
  gabarito?: {idAlternativa?: Codigo | null; resposta?: Texto} | null;
  situacao?: Texto;
}

/** Only one of the last three fields is set. */
export interface NovaRespostaQuestao {
  idQuestionario: Codigo;
  idQuestao: Codigo;
  idAlternativa: Codigo | null;
  resposta: Texto;
  anexo: AnexoRespostaQuestao | null;
}
