/*
 * Builds a client for one base address in one of three ways: without authorization, with a fixed
 * token, or with the student's stored token. `prepare` adds the address and the fixed headers, and
 * `authorize` puts the content type and token on top. Only the last way is traced and goes through
 * `sendSignedIn`, which gets one function to send the request with a token and another to renew
 * the pair.
 */
import {ApiPrefixes} from '../settings/ApiPrefixes';
import {apiClient, type ClientRequest} from './apiClient';
import {asRecord} from './bodies';
import {endOfReading} from './endOfReading';
import {path, raw} from './path';
import type {TokenPair} from '../session/session';
import {sendRequest} from './sendRequest';
import {sendSignedIn} from './sendSignedIn';
import {RENEWAL} from './tokenRenewal';
import {traced} from './traced';
import type {ApiClient} from './types';

const FIXED_HEADERS = {'Cache-Control': 'no-cache', Connection: 'close'};

/** With `semAuth` or `tokenFixo` a 401 goes to the caller, and the student's token isn't renewed. */
export function BaseApi(
  baseURL: string,
  prefixoAuth = '',
  contentType = '',
  semAuth = false,
  tokenFixo?: string,
): ApiClient {
  // The request's own headers are spread last, so a call can override a fixed one of the same
  // spelling.
  const prepare = (request: ClientRequest): ClientRequest => ({
    ...request,
    baseURL,
    headers: {...FIXED_HEADERS, ...request.headers},
  });
  if (semAuth) return apiClient(request => sendRequest(prepare(request)));

  const authorize = (request: ClientRequest, token: string): ClientRequest => {
    const prepared = prepare(request);
    const headers = {...prepared.headers};
    // For POST the client's content type replaces one given by the call; for PUT the call's own
    // stays.
    if (request.method === 'POST') headers['Content-Type'] = contentType || 'application/json';
    if (request.method === 'PUT') headers['Content-Type'] ??= 'application/json';
    if (token.trim()) headers.Authorization = `${prefixoAuth} ${token}`;
    return {...prepared, headers};
  };
  // A 401 to a fixed token says nothing about the student's own.
  if (tokenFixo !== undefined) return apiClient(request => sendRequest(authorize(request, tokenFixo)));

  // Shared by the request and the renewal, so both carry the prefix and are traced.
  const send = (request: ClientRequest, token: string) =>
    traced({...authorize(request, token), signal: endOfReading(request.method)}, sendRequest);
  return apiClient(request =>
    sendSignedIn(
      token => send(request, token),
      ({token, refreshToken}) => {
        const address = path`${raw(ApiPrefixes.tokenBaseApi)}/renew`;
        // A JSON string, quotes included: the token R1 is sent as "R1".
        const body = JSON.stringify(refreshToken);
        return send({method: 'POST', address, body, ...RENEWAL}, token).then(asRecord<Partial<TokenPair>>);
      },
      request.sentBy,
      request.needed,
    ),
  );
}
