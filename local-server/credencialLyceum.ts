import {answer, open, type Handler} from './call.ts';
import {settings} from './settings.ts';

/** One fixed credential opens everything of the academic-management system. */
export const comCredencial = <Body>(handler: Handler<Body>): Handler<Body> =>
  open(call =>
    call.headers.authorization === settings.tokenLyceumApi ? handler(call) : answer(401, {message: 'Negado'}),
  );
