import {answer, open, type Handler} from './call.ts';
import {settings} from './settings.ts';

/**
 * Answers only requests with the fixed credential that every copy of the app sends to the academic-management system.
 * Refuses all others with 401.
 */
export const comCredencial = <Body>(handler: Handler<Body>): Handler<Body> =>
  open(call =>
    call.headers.authorization === settings.tokenLyceumApi ? handler(call) : answer(401, {message: 'Negado'}),
  );
