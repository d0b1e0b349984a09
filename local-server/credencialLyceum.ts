import {answer, open, type Handler} from './call.ts';
import {settings} from './settings.ts';

/**
 * Answers only requests with the fixed credential of the academic-management system. All copies of the app send the
 * same one.
 */
export const comCredencial = <Body>(handler: Handler<Body>): Handler<Body> =>
  open(call =>
    call.headers.authorization === settings.tokenLyceumApi ? handler(call) : answer(401, {message: 'Negado'}),
  );
