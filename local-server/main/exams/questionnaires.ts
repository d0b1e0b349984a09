/*
 * Keeps the student's questionnaires and answers the app's requests for lists, single records and
 * progress. The initial records are dated relative to the world's clock, so that they cover
 * questionnaires that are closed, open and not yet begun. Two notions of progress live side by
 * side: status is a stored text, while situacao is worked out from the dates whenever registroDe
 * builds a record. registroDe also removes the progress fields, which listarStatusQuestionarios
 * delivers instead. questionarioDe and exigirAberto are guards that throw an error answer, so
 * callers can go on without checking a result.
 */
import type {Questionario} from '../../../App/api/main/ensino/questionariosTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';

const DAY = 86_400_000;

/**
 * The fields added here stay on the server's side of the record, except cdShortname, which
 * registroDe passes on.
 */
export interface QuestionarioDoAluno extends Questionario {
  cdShortname: string;
  flPraxa?: boolean;
  status: string;
  feedback?: boolean;
  /** Without the first attempt. */
  novasTentativas: number;
}

/** Each subject with the code under which the app looks for its final assessment. */
const PROJETOS_DE_VIDA = [
  ['PVIDA_51_2026', 'KRM12'],
  ['IDOPO_52_2026', 'KRM8'],
  ['PREPO_53_2026', 'KRM8'],
  ['OPRES_54_2026', 'KRM10'],
];

/**
 * inicio and fim are days from now, negative for the past. more is spread last and thus replaces
 * any default, including the subject CALC1_51_2026.
 */
export const questionarios = state<QuestionarioDoAluno[]>('questionarios', ({world}) => {
  const now = world.now();
  const um = (
    idQuestionario: number,
    legenda: string,
    status: string,
    [inicio, fim]: [number, number],
    more: Partial<QuestionarioDoAluno> = {},
  ): QuestionarioDoAluno => ({
    idQuestionario,
    cdShortname: 'CALC1_51_2026',
    legenda,
    tipo: 'Atividade',
    descricao: `${legenda}: limites e derivadas`,
    status,
    dataInicial: now + inicio * DAY,
    dataFinal: now + fim * DAY,
    notaQuestionario: 2,
    valorQuestionario: 2,
    mostrarNota: true,
    liberaNota: false,
    finalizado: false,
    novasTentativas: 0,
    ...more,
  });
  // dias is negative for a questionnaire finished in the past: -12 dates the completion twelve
  // days before now.
  const finalizado = (dias: number, protocolo: string): Partial<QuestionarioDoAluno> => ({
    finalizado: true,
    liberaNota: true,
    notaAluno: 1.5,
    dataFinalizado: now + dias * DAY,
    questionarioFinalizado: {protocolo, automatico: false},
  });
  // Record 504 ended a day ago by its ordinary date, but its special date three days ahead keeps
  // it open. The four PROJETOS_DE_VIDA entries get the ids 520 to 523 and 530 to 533, and the
  // questions for them are built from the same sums, so a change in that list's length has to be
  // matched there.
  return [
    um(501, 'SEMANA 1', 'ENCERRADO', [-30, -10], {
      ...finalizado(-12, '2026000501'),
      descricao: 'AV1/2026: limites',
      feedback: true,
      dataGabarito: now - 8 * DAY,
      dataFeedback: now - 6 * DAY,
      dataLimiteVisualizacao: now - DAY,
      statusLimiteVisualizacao: 'PASSOU_DATA_LIMITE',
    }),
    um(502, 'SEMANA 2', 'FINALIZADO', [-20, 5], {
      ...finalizado(-2, '2026000502'),
      isMultiTentativas: true,
      qtdMultiTentativas: 1,
    }),
    um(503, 'SEMANA 3', 'PENDENTE', [-5, 7]),
    um(504, 'SEMANA 4', 'INCOMPLETO', [-12, -1], {
      especialDataFinal: now + 3 * DAY,
      especialPorcentagem: 100 / 3,
    }),
    um(505, 'SEMANA 5', 'NAO_INICIADO', [3, 12]),
    um(506, 'PRAXA 1', 'PENDENTE', [-2, 9], {flPraxa: true, tipo: 'Praxa'}),
    um(507, 'SEMANA 6', 'NAO_ENTREGUE', [-40, -20]),
    um(540, 'ZIV12', 'PENDENTE', [-5, 20], {
      cdShortname: 'FORMA_51_2026',
      tipo: 'Enquete',
      descricao: 'Enquete: Patrono e nome de turma',
    }),
    um(551, 'CONHEÇA O SEU CURSO', 'PENDENTE', [-5, 30], {
      cdShortname: 'MDL_AC_7158',
      descricao: 'Onde e como você estuda',
      notaQuestionario: 0,
    }),
    um(552, 'OS SEUS DIREITOS E DEVERES', 'FINALIZADO', [-5, 30], {
      ...finalizado(-1, '2026000552'),
      cdShortname: 'MDL_AC_7158',
      descricao: 'A quem recorrer',
      feedback: true,
    }),
    ...PROJETOS_DE_VIDA.flatMap(([cdShortname, semana], posicao) => [
      um(520 + posicao, 'VORTENAPRAXA', 'PENDENTE', [-5, 7], {cdShortname, descricao: 'Cartaz'}),
      um(530 + posicao, semana, 'PENDENTE', [-5, 20], {cdShortname, descricao: 'Avaliação final'}),
    ]),
  ];
});

/**
 * The start belongs to the open period and the end does not. A special end date replaces the
 * ordinary one even if it is earlier. Without either end date the comparison fails and the
 * questionnaire counts as closed.
 */
function situacaoDe({dataInicial, dataFinal, especialDataFinal}: Questionario, now: number) {
  if (now < Number(dataInicial)) return {codigo: 'N', descricao: 'NÃO INICIADO'};
  return now < Number(especialDataFinal ?? dataFinal)
    ? {codigo: 'A', descricao: 'ABERTO'}
    : {codigo: 'F', descricao: 'ENCERRADO'};
}

/**
 * Both ids are compared as text, so that a number from a request body and a string from the
 * address find the same record.
 */
export function questionarioDe({of}: Pick<Call, 'of'>, id: unknown): QuestionarioDoAluno {
  const found = of(questionarios).find(({idQuestionario}) => String(idQuestionario) === String(id));
  if (!found) throw answer(404, {message: `${id} is no questionnaire of this student`});
  return found;
}

/**
 * The date alone is not enough: 502 is within its period for five more days, yet it is finished
 * and is therefore refused with 409.
 */
export function exigirAberto(questionario: QuestionarioDoAluno, {world}: Pick<Call, 'world'>) {
  if (questionario.finalizado || situacaoDe(questionario, world.now()).codigo !== 'A')
    throw answer(409, {message: `Questionnaire ${questionario.idQuestionario} takes no answers`});
}

/** Without the student's progress, which the app requests separately. */
export const registroDe = (
  {
    status: _status,
    feedback: _feedback,
    flPraxa: _praxa,
    novasTentativas: _usadas,
    ...mais
  }: QuestionarioDoAluno,
  {world}: Pick<Call, 'world'>,
): Questionario => ({...mais, situacao: situacaoDe(mais, world.now())});

export default {
  // Practical questionnaires are left out here and are listed by getPraxaAlunoHibrido. An absent
  // or empty semana selects all the subject's weeks; otherwise it must equal the legenda exactly.
  listarQuestionarios: call =>
    call
      .of(questionarios)
      .filter(
        ({cdShortname, legenda, flPraxa}) =>
          cdShortname === call.params.cdShortname &&
          !flPraxa &&
          (!call.params.semana || legenda === call.params.semana),
      )
      .map(questionario => registroDe(questionario, call)),
  getPraxaAlunoHibrido: call =>
    call
      .of(questionarios)
      .filter(({cdShortname, flPraxa}) => cdShortname === call.params.cdShortname && flPraxa)
      .map(questionario => registroDe(questionario, call)),
  // The body is a list of objects with ids. Ids without a record are simply absent from the
  // answer, and the result follows the stored order, not the requested one.
  listarStatusQuestionarios: ({of, body}) => {
    const pedidos = body<{idQuestionario: number}[]>().map(({idQuestionario}) => idQuestionario);
    return of(questionarios)
      .filter(({idQuestionario}) => pedidos.includes(Number(idQuestionario)))
      .map(({idQuestionario, status, feedback = false}) => ({idQuestionario, status, feedback}));
  },
  getQuestionario: call => registroDe(questionarioDe(call, call.params.idQuestionario), call),
  // Parameters are text, hence the comparison with a string and not with the number 502.
  getFlagExibirMensagemCondicionadaQuestionario: ({params}) => params.idQuestionario === '502',
} satisfies Answers<'MainApi'>;
