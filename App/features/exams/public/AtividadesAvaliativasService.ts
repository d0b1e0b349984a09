/*
 * Gets questionnaires and their statuses from the server and joins them into the rows of a list.
 * The two requests are separate: the caller makes both and passes the results to
 * `montarDadosQuestionarios`, which keeps the order of the questionnaires. The label of a row is
 * filled in here, while its colors are looked up through `aspecto`.
 */
import type {Questionario, StatusQuestionario} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import {isSameId} from '@/core/texts/isSameId';
import {Colors} from '@/theme/Colors';
import {getInfoPrazo} from './getInfoPrazo';

/** The lists call a questionnaire an activity. */
export interface AtividadeAvaliativa extends Questionario {
  status?: StatusQuestionario['status'];
  feedback?: boolean | null;
  /**
   * Undefined if the status is missing or has no entry in `ASPECTOS`.
   */
  dsStatus?: string;
  infoPrazo: string;
}

interface Aspecto {
  dsStatus: string;
  backgroundColor: string;
  color: string;
}

const {white, tundora} = Colors;
/**
 * The type admits undefined because the key is any text, so callers have to handle a status
 * without an entry.
 */
const ASPECTOS: Readonly<Record<string, Aspecto | undefined>> = {
  NAO_INICIADO: {dsStatus: 'Em Breve', backgroundColor: Colors.alto, color: tundora},
  PENDENTE: {dsStatus: 'Pendente', backgroundColor: Colors.amber, color: white},
  INCOMPLETO: {dsStatus: 'Pendente / Incompleto', backgroundColor: Colors.bloodOrange, color: white},
  NAO_FINALIZADO: {dsStatus: 'Não finalizado', backgroundColor: Colors.platinatePurple, color: white},
  FINALIZADO: {dsStatus: 'Concluído', backgroundColor: Colors.emerald, color: white},
  NAO_ENTREGUE: {dsStatus: 'Não entregue', backgroundColor: Colors.radicalRed, color: white},
  ENCERRADO: {dsStatus: 'Entregue', backgroundColor: Colors.green, color: white},
};

function montarDadosQuestionario(
  questionario: Questionario,
  situacoes: readonly StatusQuestionario[],
): AtividadeAvaliativa {
  // `isSameId` is needed because one list may hold the id as a number and the other as text. The
  // first match counts.
  const situacao = situacoes.find(({idQuestionario}) =>
    isSameId(idQuestionario, questionario.idQuestionario),
  );
  // The order matters: the status row replaces fields of the same name, even the id, so 2 may
  // become "2", and `tipo` is then put back. Without a status row the spread adds nothing.
  const atividade = {...questionario, ...situacao, tipo: questionario.tipo};
  // Refers to a constant declared further down, which works because this runs only when called,
  // after the module has loaded.
  const {dsStatus} = AtividadesAvaliativasService.aspecto(atividade) ?? {};
  return {...atividade, dsStatus, infoPrazo: getInfoPrazo(atividade)};
}

export const AtividadesAvaliativasService = {
  buscarQuestionarios: (cdShortname: string, semana?: string | null) =>
    mainApi().listarQuestionarios({cdShortname, semana}),
  buscarQuestionariosPraxa: (cdShortname: string) => mainApi().getPraxaAlunoHibrido(cdShortname),
  // Sends the ids alone, not the whole questionnaires.
  buscarStatusQuestionarios: (questionarios: readonly Questionario[]) =>
    mainApi().listarStatusQuestionarios(questionarios.map(({idQuestionario}) => ({idQuestionario}))),
  montarDadosQuestionario,
  montarDadosQuestionarios: (
    questionarios: readonly Questionario[],
    situacoes: readonly StatusQuestionario[],
  ) => questionarios.map(questionario => montarDadosQuestionario(questionario, situacoes)),
  aspecto: ({status}: Pick<AtividadeAvaliativa, 'status'>) => ASPECTOS[status ?? ''],
};
