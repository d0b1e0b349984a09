/*
 * Defines three slices that load parts of a topic's forum through the main API: its replies, its
 * marked replies and the student's own participations. Each slice has one operation with the
 * slice's own name, and its answer ends up in `data`. The slices share the shape of their state,
 * the mapping of fields and the way they report failures; they differ in the API method, its
 * parameters and the failure text.
 */
import type {PaginaForum, RespostaTopico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {callServer} from '../callServer';
import {legacySlice} from '../legacySlice';
import type {Params} from './params';

/**
 * A function, because each slice needs its own `Data` type and starts from its own record.
 */
const initial = <Data>() => ({fetching: false, error: null as string | null, data: null as Data | null});

/** While a request is running, `data` holds its input; afterwards it holds the result. */
const fields = {
  infix: 'Response',
  fetching: 'fetching',
  error: 'error',
  input: 'data',
  result: {data: 'data'},
  empty: null,
} as const;
/**
 * The caller's `reject` gets the failure text while `fetching` is still true; the flag drops only
 * afterwards. `store.test.ts` pins this order.
 */
const failures = {failureFor: 'caller', callerFirst: true} as const;

/**
 * The infix goes into the outcome's type but not into the request's: `FORUM_DISCUSSOES_REQUEST` is
 * followed by `FORUM_DISCUSSOES_RESPONSE_SUCCESS`.
 */
export const forumDiscussoes = legacySlice('forumDiscussoes', initial<PaginaForum<RespostaTopico>>(), {
  forumDiscussoes: {
    ...fields,
    serve: callServer({
      ...failures,
      // Naming the fields keeps anything else in the action's input away from the API.
      call: ({idTopico, cdShortname, page, offSet}: Params<'getForumDiscussoes'>) =>
        mainApi().getForumDiscussoes({idTopico, cdShortname, page, offSet}),
      failure: 'Não foi possível buscar as respostas',
    }),
  },
});

export const forumDiscussoesMarcadas = legacySlice(
  'forumDiscussoesMarcadas',
  initial<PaginaForum<RespostaTopico>>(),
  {
    forumDiscussoesMarcadas: {
      ...fields,
      serve: callServer({
        ...failures,
        call: ({idTopico, page, offSet}: Params<'getForumDiscussoesMarcadas'>) =>
          mainApi().getForumDiscussoesMarcadas({idTopico, page, offSet}),
        failure: 'Não foi possível buscar as respostas',
      }),
    },
  },
);

export const forumMinhasParticipacoes = legacySlice('forumMinhasParticipacoes', initial<RespostaTopico[]>(), {
  forumMinhasParticipacoes: {
    ...fields,
    serve: callServer({
      ...failures,
      call: ({idTopico}: Params<'getForumMinhasParticipacoes'>) =>
        mainApi().getForumMinhasParticipacoes({idTopico}),
      failure: 'Não foi possível buscar o fórum',
    }),
  },
});
