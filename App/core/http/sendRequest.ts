import {create, type ApiResponse as HttpAnswer} from 'apisauce';
import {Platform} from 'react-native';

import type {Address} from './path';
import type {ApiResponse, CallConfig, HttpMethod} from './types';

export interface HttpRequest extends CallConfig {
  method: HttpMethod;
  address: Address | string;
  /** Put before an address that is not absolute. */
  baseURL?: string;
  params?: object;
  body?: unknown;
}

const http = create({baseURL: ''});

/**
 * One plain HTTP request: no stored token, no handling of a 401. The clients of the back ends are made on top
 * of it; other features use it for what lies outside them (CRM, sister institution, HEAD, form POST).
 */
export async function sendRequest<T = unknown>(request: HttpRequest): Promise<ApiResponse<T>> {
  const {method, address, body, timeout = 100000, headers = {}, ...rest} = request;
  if (typeof address !== 'string' && address.refused) {
    return {ok: false, problem: 'UNKNOWN_ERROR', originalError: new Error('Refused address')};
  }
  const sent = Platform.OS === 'web' ? {...headers, Connection: undefined} : headers;
  const answer: HttpAnswer<T> = await http.any({
    ...rest,
    method,
    url: String(address),
    data: body,
    timeout,
    headers: sent as Record<string, string>,
  });
  return {
    ok: answer.ok,
    status: answer.status ?? undefined,
    data: answer.data ?? undefined,
    problem: answer.problem,
    originalError: answer.originalError ?? undefined,
    headers: answer.headers,
  };
}
