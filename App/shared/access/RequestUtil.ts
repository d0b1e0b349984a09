import {decodeJwt, type JwtClaims} from '../../core/firebase/decodeJwt';
import type {ApiResponse, SuccessfulResponse} from '../../core/http/types';
import {session} from '../../core/session/session';

/** An answer with content: an empty list counts, an empty text, 0 and false don't. */
const isResponseSuccess = <T>(
  response: ApiResponse<T> | null | undefined,
): response is SuccessfulResponse<T> & {data: T} =>
  response?.ok === true && response.status !== undefined && response.status < 300 && Boolean(response.data);

/** The claims of the stored session token; null when none is stored. Rejects when it can't be decoded. */
async function getTokenPayload(): Promise<JwtClaims | null> {
  const {token} = await session.tokens();
  return token ? decodeJwt(token) : null;
}

const requestUtil = {isResponseSuccess, getTokenPayload};

export const RequestUtil = () => requestUtil;
