import type {Questionario} from '../../../App/api/main/ensino/questionariosTypes.ts';
import {answer, type Answers} from '../../call.ts';
import {state} from '../../state.ts';

const DAY = 86_400_000;

/** A questionnaire with what the student's status row tells of it. */
export interface QuestionarioDoAluno extends Questionario {
  cdShortname: string;
  /** Practical activities have a list of their own. */
  flPraxa?: boolean;
  status: string;
  feedback?: boolean;
}

/** The activities of "Cálculo I": one for each status. The other subjects have none. */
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
    situacao:
      status === 'PENDENTE' ? {codigo: 'A', descricao: 'Aberto'} : {codigo: 'F', descricao: 'Fechado'},
    dataInicial: now + inicio * DAY,
    dataFinal: now + fim * DAY,
    notaQuestionario: 2,
    ...more,
  });
  return [
    um(501, 'SEMANA 1', 'ENCERRADO', [-30, -10], {feedback: true}),
    um(502, 'SEMANA 2', 'FINALIZADO', [-20, 5]),
    um(503, 'SEMANA 3', 'PENDENTE', [-5, 7]),
    um(504, 'SEMANA 4', 'INCOMPLETO', [-12, -1], {especialDataFinal: now + 3 * DAY, especialPorcentagem: 50}),
    um(505, 'SEMANA 5', 'NAO_INICIADO', [3, 12], {situacao: {codigo: 'N', descricao: 'Não iniciado'}}),
    um(506, 'PRAXA 1', 'PENDENTE', [-2, 9], {flPraxa: true, tipo: 'Praxa'}),
  ];
});

export default {
  listarQuestionarios: ({of, params}) =>
    of(questionarios).filter(
      ({cdShortname, legenda, flPraxa}) =>
        cdShortname === params.cdShortname && !flPraxa && (!params.semana || legenda === params.semana),
    ),
  getPraxaAlunoHibrido: ({of, params}) =>
    of(questionarios).filter(({cdShortname, flPraxa}) => cdShortname === params.cdShortname && flPraxa),
  listarStatusQuestionarios: ({of, body}) => {
    const pedidos = body<{idQuestionario: number}[]>().map(({idQuestionario}) => idQuestionario);
    return of(questionarios)
      .filter(({idQuestionario}) => pedidos.includes(Number(idQuestionario)))
      .map(({idQuestionario, status, feedback = false}) => ({idQuestionario, status, feedback}));
  },
  getQuestionario: ({of, params}) => {
    const found = of(questionarios).find(
      ({idQuestionario}) => String(idQuestionario) === params.idQuestionario,
    );
    if (!found) throw answer(404, {message: `${params.idQuestionario} is no questionnaire of this student`});
    return found;
  },
} satisfies Answers<'MainApi'>;
