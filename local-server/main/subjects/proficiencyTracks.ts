/*
 * Serves the proficiency tracks: the course with its topics, the deadline, the access log and the
 * student's answers. Course content comes from `cursoDaTrilha`, and only deadlines, answers and
 * log entries are kept as state. Completion is not stored but worked out from the answers on each
 * call. A deadline has to exist before an answer is accepted, because the answer names its track
 * only through the deadline's id.
 */
import type {
  NovaRespostaTrilha,
  TrilhaAlternativa,
  TrilhaProficienciaCursoPrazoAluno,
  TrilhaProficienciaCursoTopico,
  TrilhaProficienciaLog,
} from '../../../App/api/main/trilhaProficienciaTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';
import {cursoDaTrilha} from '../../trackCourses.ts';

const DIA = 86_400_000;

/**
 * Keyed by the subject code of the track. Two tracks start with a deadline, 20 and 5 days ahead;
 * others have none until one is posted.
 */
export const prazosDaTrilha = state<Record<string, TrilhaProficienciaCursoPrazoAluno | undefined>>(
  'prazosDaTrilha',
  ({conta, world}) => {
    const prazo = (dias: number) => ({
      id: world.nextId(),
      cdAluno: conta.cdUsuario,
      dhFinaliza: world.now() + dias * DIA,
    });
    return {TPRED: prazo(20), TPMAT: prazo(5)};
  },
);

/**
 * Keyed by question id, with the chosen alternative as value. TPRED starts with only its first
 * question answered and TPMAT with all of them, so one track is under way and the other complete.
 */
export const respostasDaTrilha = state<Record<string, TrilhaAlternativa>>('respostasDaTrilha', () => ({
  ...respostasProntas('TPRED', 1),
  ...respostasProntas('TPMAT'),
}));

export const acessosDaTrilha = state<TrilhaProficienciaLog[]>('acessosDaTrilha', () => []);

const questoesDe = (topico: TrilhaProficienciaCursoTopico) =>
  (topico.trilhaProficienciaCursoTopicoSubTopico ?? []).flatMap(({idTrilhaSubTopico}) =>
    (idTrilhaSubTopico.trilhaSubtopicoQuestaoList ?? []).map(({idTrilhaQuestao}) => idTrilhaQuestao),
  );

/**
 * The origin is left blank because only the questions are used. An unknown track gives an empty
 * list rather than an error.
 */
const questoesDoCurso = (cdDisciplina = '') =>
  cursoDaTrilha(cdDisciplina, '')?.trilhaProficienciaCursoTopico?.flatMap(questoesDe) ?? [];

/**
 * Picks the first alternative of each question. Without `quantas`, `slice` gets undefined as its
 * end and takes them all. Each question used must have a list of alternatives.
 */
function respostasProntas(cdDisciplina: string, quantas?: number) {
  return Object.fromEntries(
    questoesDoCurso(cdDisciplina)
      .slice(0, quantas)
      .map(({id, trilhaAlternativaList}) => [id, trilhaAlternativaList![0]]),
  );
}

function cursoDoAluno({of, origin, params}: Call) {
  const curso = cursoDaTrilha(params.cdDisciplina, origin);
  if (!curso) throw answer(404, {message: `${params.cdDisciplina} is no proficiency track`});
  const respostas = of(respostasDaTrilha);
  // Topics are copied, so the flag does not end up in the shared course data. A topic without
  // questions counts as finished, since `every` holds on an empty list.
  const topicos = (curso.trilhaProficienciaCursoTopico ?? []).map(topico => ({
    ...topico,
    flFinalizado: questoesDe(topico).every(({id}) => id in respostas),
  }));
  return {...curso, trilhaProficienciaCursoTopico: topicos};
}

export default {
  getDadosTrilhaProficiencia: cursoDoAluno,
  // Approved means that all topics are finished; whether the answers are right plays no part. An
  // unknown track ends in the same 404 as the course itself.
  getDadosAprovacaoTrilhaProficiencia: call => ({
    flAprovado: cursoDoAluno(call).trilhaProficienciaCursoTopico.every(({flFinalizado}) => flFinalizado),
  }),
  getDadosPrazoTrilhaProficiencia: ({of, params}) => of(prazosDaTrilha)[params.cdDisciplina],
  postDadosPrazoTrilhaProficiencia: ({of, body, world, aluno}) => {
    const {idTrilhaCurso} = body<{idTrilhaCurso: {id: string}}>();
    // `??=` keeps an existing deadline, so posting twice does not extend it or change the id that
    // answers refer to.
    of(prazosDaTrilha)[idTrilhaCurso.id] ??= {
      id: world.nextId(),
      cdAluno: aluno.conta.cdUsuario,
      dhFinaliza: world.now() + 30 * DIA,
    };
  },
  postLogTrilhaProficiencia: ({of, body}) => void of(acessosDaTrilha).push(body<TrilhaProficienciaLog>()),

  getRespostaAlunoTrilhaProficiencia: ({of, params}) => {
    const idTrilhaProficienciaAlternativa = of(respostasDaTrilha)[params.idQuestao];
    // An unanswered question gives undefined, not an object with an empty field.
    return idTrilhaProficienciaAlternativa && {idTrilhaProficienciaAlternativa};
  },
  postRespostaAlunoTrilhaProficiencia: ({of, body}) => {
    const resposta = body<NovaRespostaTrilha>();
    const alternativa = resposta.idTrilhaProficienciaAlternativa;
    // Finds the track by going backwards from the deadline's id to the key it is stored under.
    const [cdDisciplina] =
      Object.entries(of(prazosDaTrilha)).find(
        ([, prazo]) => prazo?.id === resposta.idTrilhaProficienciaCursoPrazoAluno?.id,
      ) ?? [];
    // The question is not taken from the body but found through the chosen alternative, and only
    // within the track of that deadline.
    const questao = questoesDoCurso(cdDisciplina).find(({trilhaAlternativaList}) =>
      trilhaAlternativaList?.some(({id}) => id === alternativa.id),
    );
    if (!resposta.cdAluno || !questao) throw answer(400, {message: 'An answer needs student and deadline'});
    // A second answer to the same question replaces the first.
    of(respostasDaTrilha)[questao.id] = alternativa;
    return {idTrilhaProficienciaAlternativa: alternativa};
  },
} satisfies Answers<'MainApi'>;
