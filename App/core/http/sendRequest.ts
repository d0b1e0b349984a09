import {create} from 'apisauce';
import {Platform} from 'react-native';

import {deadline} from './deadline';
import {failedCall} from './failedCall';
import {parseBody} from './parseBody';
import type {ApiResponse, HttpRequest} from './types';

const http = create({baseURL: undefined, transformResponse: body => body});
http.deleteHeader('Accept');
http.deleteHeader('Content-Type');

function headersOf({headers, body}: HttpRequest): Record<string, string> {
  const sent = {...headers};
  // A page may not set this one; the browser decides.
  if (Platform.OS === 'web') delete sent.Connection;
  // The HTTP layer adds the boundary.
  if (body instanceof FormData) sent['Content-Type'] = 'multipart/form-data';
  return sent;
}

export const isRefusedAddress = ({address}: HttpRequest) => address.refused;

/**
 * One plain HTTP request: no stored token, no trace, no handling of a 401. The clients of the back ends stand on
 * it; use it directly for what lies outside them (CRM, sister institution, HEAD, form POST).
 */
export async function sendRequest<T = unknown>(request: HttpRequest): Promise<ApiResponse<T>> {
  const {
    method,
    address,
    baseURL,
    params,
    body: sent,
    timeout = 100000,
    responseType,
    onUploadProgress,
  } = request;
  if (isRefusedAddress(request)) return failedCall('Refused address');

  const time = deadline(timeout);
  const carriesFile = sent instanceof FormData || responseType === 'arraybuffer';
  const answer = await http.any<unknown>({
    method,
    url: String(address),
    baseURL,
    params,
    data: sent,
    headers: headersOf(request),
    responseType,
    signal: time.signal,
    ...(carriesFile && {
      onDownloadProgress: time.restart,
      onUploadProgress: ({loaded, total}) => {
        time.restart();
        onUploadProgress?.({loaded, total});
      },
    }),
  });
  time.stop();
  if (time.signal.aborted) return failedCall(`timeout of ${timeout}ms exceeded`, 'TIMEOUT_ERROR');

  const body = typeof answer.data === 'string' ? parseBody(answer.data) : answer.data;
  const data = body === '' ? undefined : (body ?? undefined);
  const headers = {...answer.headers};
  const {status, problem, originalError} = answer;
  // An answer that broke off has its status all the same.
  if (answer.ok && !problem)
    return {ok: true, status: status ?? 200, data: data as T, problem: null, headers};
  return {
    ok: false,
    status: status ?? undefined,
    data,
    problem: problem ?? 'UNKNOWN_ERROR',
    // Only its text: the HTTP layer's own error also holds the request, with its token and password.
    originalError: originalError ? new Error(originalError.message) : undefined,
    headers,
  };
}
