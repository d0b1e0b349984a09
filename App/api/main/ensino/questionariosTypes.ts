import type {Codigo, DataHora, Texto} from '../../types';

/** A questionnaire; the lists of activities carry fewer of its fields. */
export interface Questionario {
  idQuestionario: Codigo;
  descricao?: Texto;
  tipo?: Texto;
  legenda?: Texto;
  /** `codigo`: "A" open, "F" closed, "N" not begun. */
  situacao?: {codigo?: Texto; descricao?: Texto} | null;
  dataInicial?: DataHora | null;
  dataFinal?: DataHora | null;
  /** A late deadline, at which an answer is worth `especialPorcentagem` per cent. */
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
  /** "PASSOU_DATA_LIMITE" once it may no longer be viewed. */
  statusLimiteVisualizacao?: Texto;
  isMultiTentativas?: boolean | null;
  /** 0: no limit. */
  qtdMultiTentativas?: number | null;
}

/** The student's status in one questionnaire. Further fields belong to the questionnaire too. */
export interface StatusQuestionario {
  idQuestionario: Codigo;
  status?: Texto;
  feedback?: boolean | null;
}

/** "D" an essay, "O" one alternative, "L" a link, "A" a file. */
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
  /** The teacher's file. */
  arquivoRetorno?: {nome?: Texto; nomeArquivoHash: string} | null;
}

export interface Questao {
  idQuestao: Codigo;
  /** From 1. */
  ordem: number;
  tipo: TipoQuestao;
  descricaoHtml?: Texto;
  descricaoTexto?: Texto;
  anulada?: boolean | null;
  alternativaList?: {idAlternativa: Codigo; descricao?: Texto}[] | null;
  /** null while the question is open. */
  resposta?: RespostaQuestao | null;
  /** `resposta`: the teacher's feedback as HTML. */
  gabarito?: {idAlternativa?: Codigo | null; resposta?: Texto} | null;
  situacao?: Texto;
}

/** An answer as it is sent; one of the last three is filled. */
export interface NovaRespostaQuestao {
  idQuestionario: Codigo;
  idQuestao: Codigo;
  idAlternativa: Codigo | null;
  resposta: Texto;
  anexo: AnexoRespostaQuestao | null;
}
