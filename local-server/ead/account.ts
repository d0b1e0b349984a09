/*
 * Renews tokens here with the same handler as the main back end.
 */
import type {Answers} from '../call.ts';
import {renewToken} from '../main/account/session.ts';

export default {'POST /auth-api-controller/auth/token/renew': renewToken} satisfies Answers;
