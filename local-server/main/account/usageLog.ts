/*
 * Records app sessions and usage events in two shared lists, in order of arrival. A session
 * receives its id here and is returned with it. An event names its session by id, which is stored
 * as sent.
 */
import {answer, open, type Answers} from '../../call.ts';
import {sharedState} from '../../state.ts';

export interface Sessao {
  id: number;
  cdUsuario: string;
  dsDispositivoAcesso: string;
  token: string;
}

export interface Evento {
  idSessao: {id: number};
  idTipoEvento: {dsTipoEvento: string};
  idTipoConteudo: {dsTipoConteudo: string} | null;
  cdUsuario: string | null;
  cdCurso: string;
  cdTela: string | null;
  cdItemTela: string | null;
  cdConteudo: string | number | null;
  vlStatus: number;
  dsRetorno?: string;
}

export const sessoes = sharedState<Sessao[]>('sessoes', () => []);
export const eventos = sharedState<Evento[]>('eventos', () => []);

/** Session records need no token, because an applicant has none. Events of students need one. */
export default {
  'POST /log-acesso-api-controller/api/sessao/': open(({world, body, shared}) => {
    // The id comes after the spread, so it replaces one that the body may contain.
    const sessao = {...body<Omit<Sessao, 'id'>>(), id: world.nextId()};
    shared(sessoes).push(sessao);
    return sessao;
  }),
  'POST /log-acesso-api-controller/api/evento/': open(({world, owner, body, shared}) => {
    const evento = body<Evento>();
    // Without a token, an event is refused only if its `cdUsuario` finds a student.
    if (!owner && world.alunoByLogin(evento.cdUsuario ?? ''))
      return answer(401, {errorCode: 'TOKEN_INVALID'});
    shared(eventos).push(evento);
  }),
} satisfies Answers<'MainApi'>;
