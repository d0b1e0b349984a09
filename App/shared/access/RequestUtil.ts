/*
 * Offers two helpers through one shared object, so repeated RequestUtil() calls return the same
 * reference.
 */
import {decodeJwt, type JwtClaims} from '@/core/firebase/decodeJwt';
import type {ApiResponse, SuccessfulResponse} from '@/core/http/types';
import {session} from '@/core/session/session';

/**
 * Falsy data fails even with status 200: 0, false and '' are refused, while an empty array passes.
 */
const isResponseSuccess = <T>(
  response: ApiResponse<T> | null | undefined,
): response is SuccessfulResponse<T> & {data: T} =>
  response?.ok === true && response.status !== undefined && response.status < 300 && Boolean(response.data);

/** Throws if the token can't be decoded. */
async function getTokenPayload(): Promise<JwtClaims | null> {
  const {token} = await session.tokens();
  return token ? decodeJwt(token) : null;
}

const requestUtil = {isResponseSuccess, getTokenPayload};

export const RequestUtil = () => requestUtil;
