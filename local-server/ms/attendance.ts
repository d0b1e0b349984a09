/*
 * Lets a student register attendance in today's lessons. The app first trades the teacher login
 * for a token at postProfessorAuth, then sends it as a Bearer token to the other requests, which
 * signedIn guards. The lessons are kept per student, and a registration changes them in place, so
 * the next getProfessorAulaDada shows it.
 */
import type {
  AulaDada,
  DisciplinaMomentosAbertos,
  RegistroFrequenciaAluno,
  RespostaFrequencia,
} from '../../App/api/gateway/frequenciaTypes.ts';
import {answer, open, type Answers, type Handler} from '../call.ts';
import {dayText} from '../dayText.ts';
import {settings} from '../settings.ts';
import {sharedState, state} from '../state.ts';

/** These requests need a token of the teachers' app, not the student's session token. */
const KIND = 'attendance';
/**
 * The literal types let `aula${numero}` count as a key of the lesson and of the registration.
 */
const NUMEROS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** The teacher writes it on the board, so that only students in the class can enter it. */
export const tokenDaAula = sharedState<string>('tokenDaAula', () => 'ANATO26');

export const disciplinasAbertas = state<DisciplinaMomentosAbertos[]>('disciplinasAbertas', () => [
  {
    cdTurma: 'T1',
    nmDisciplina: 'Anatomia',
    cdDisciplina: 'ANAT',
    ano: 2026,
    semestre: 1,
    cdShortName: 'ANAT_51',
  },
  {cdTurma: 'T2', nmDisciplina: 'Direito Civil I', cdDisciplina: 'DCIV1', ano: 2026, semestre: 1},
]);

/**
 * Keyed by cdDisciplina. The slots differ in status so that both open and closed ones occur, and
 * aula5 to aula8 are absent.
 */
export const aulasDeHoje = state<Record<string, AulaDada>>('aulasDeHoje', () => ({
  ANAT: {
    idAula: 9101,
    qtdAulas: 4,
    aula1: {status: 'CLOSED', frequencia: 'SEM_FREQUENCIA'},
    aula2: {status: 'OPEN', frequencia: 'SEM_FREQUENCIA'},
    aula3: {status: 'OPEN', inativo: true},
    aula4: {status: 'OPEN', frequencia: 'AUSENTE'},
  },
}));

/**
 * Runs the handler only if the token belongs to an owner under KIND; otherwise the answer is 401.
 * The internship requests use this wrapper too.
 */
export const signedIn = <Body>(handler: Handler<Body>): Handler<Body> =>
  open(call => {
    // "Bearer abc" splits into an empty text and "abc". Without a header, or with another scheme,
    // there is no second part and the token is empty.
    const [, token = ''] = (call.headers.authorization ?? '').split('Bearer ');
    return call.world.tokens.ownerOf(token, KIND) ? handler(call) : answer(401, {message: 'Token expirado'});
  });

export default {
  postProfessorAuth: open(({world, body}) => {
    const {username, password} = body<{username?: string; password?: string}>();
    const {usernameAuthProfessor, passwordAuthProfessor} = settings;
    return username === usernameAuthProfessor && password === passwordAuthProfessor
      ? {token: world.tokens.create(KIND, 'norvel-app', {}, 60_000).token}
      : answer(403, {message: 'Usuário ou senha inválidos'});
  }),

  getDisciplinasMatriculadas: signedIn(({of, params}) => of(disciplinasAbertas, params.cdUsuario)),

  getProfessorAulaDada: signedIn(({world, of, query}) => {
    // The day comes from the world's clock, so dataAula must have the format of dayText. Another
    // day gets a message instead of a lesson, not an error status.
    if (query.get('dataAula') !== dayText(world.now())) return {message: 'Nenhuma aula nesta data'};
    const aulas = of(aulasDeHoje, query.get('aluno') ?? '');
    return aulas[query.get('disciplina') ?? ''] ?? {message: 'Nenhuma aula encontrada'};
  }),

  postRegistraFrequenciaAluno: signedIn<RespostaFrequencia>(({of, shared, body}) => {
    const registro = body<RegistroFrequenciaAluno>();
    // The registration names no discipline, so the lesson is looked up by its number among the
    // student's lessons.
    const aula = Object.values(of(aulasDeHoje, registro.aluno)).find(
      ({idAula}) => idAula === registro.idAulaData,
    );
    if (!aula) return answer(400, {message: 'Aula não encontrada'});
    // Both checks come before the loop, so a refused registration leaves the lesson untouched.
    if (registro.token !== shared(tokenDaAula)) return answer(400, {message: 'Token inválido'});
    for (const numero of NUMEROS) {
      const momento = aula[`aula${numero}`];
      const frequencia = registro[`aula${numero}`];
      // Closed or absent slots are skipped silently. If aula1 and aula2 are both sent for lesson
      // 9101, only aula2 changes, because aula1 is CLOSED.
      if (momento?.status === 'OPEN' && frequencia) momento.frequencia = frequencia;
    }
    return answer(200);
  }),
} satisfies Answers<'GatewayApi'>;
