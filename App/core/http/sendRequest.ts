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

export const isRefusedAddress = ({address}: HttpRequest) => typeof address !== 'string' && address.refused;

/**
 * One plain HTTP request: no stored token, no trace, no handling of a 401. The clients of the back ends stand on
 * it; use it directly for what lies outside them (CRM, sister institution, HEAD, form POST).
 */
export async function sendRequest<T = unknown>(request: HttpRequest): Promise<ApiResponse<T>> {
  const {method, address, baseURL, params, body, timeout = 100000, responseType, onUploadProgress} = request;
  if (isRefusedAddress(request)) return failedCall('Refused address');

  const time = deadline(timeout);
  const carriesFile = body instanceof FormData || responseType === 'arraybuffer';
  const answer = await http.any<unknown>({
    method,
    url: String(address),
    baseURL,
    params,
    data: body,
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

  const data = typeof answer.data === 'string' ? parseBody(answer.data) : answer.data;
  return {
    // An answer that broke off has its status all the same.
    ok: answer.ok && !answer.problem,
    status: answer.status ?? undefined,
    data: (data === '' ? undefined : (data ?? undefined)) as T | undefined,
    problem: answer.problem,
    // Only its text: the HTTP layer's own error also holds the request, with its token and password.
    originalError: answer.originalError ? new Error(answer.originalError.message) : undefined,
    headers: {...answer.headers},
  };
}
