import {answer, open, type Handler} from './call.ts';
import {settings} from './settings.ts';

/** All copies of the app send this credential, in place of a student's token. */
export const comCredencial = <Body>(handler: Handler<Body>): Handler<Body> =>
  open(call =>
    call.headers.authorization === settings.tokenLyceumApi ? handler(call) : answer(401, {message: 'Negado'}),
  );
