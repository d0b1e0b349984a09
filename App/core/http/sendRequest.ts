import {create, type ApiResponse as HttpAnswer} from 'apisauce';
import {Platform} from 'react-native';

import {unexpected} from './bodies';
import {deadline} from './deadline';
import {failedCall} from './failedCall';
import {parseBody} from './parseBody';
import type {ApiResponse, HttpRequest} from './types';

const http = create({baseURL: undefined, transformResponse: body => body});
http.deleteHeader('Accept');
http.deleteHeader('Content-Type');

function headersOf({headers, body}: HttpRequest): Record<string, string> {
  const sent = {...headers};
  // Browsers don't allow a page to set this header.
  if (Platform.OS === 'web') delete sent.Connection;
  // Without the boundary between the form's parts, which the phone or the browser adds.
  if (body instanceof FormData) sent['Content-Type'] = 'multipart/form-data';
  return sent;
}

export const isRefusedAddress = ({address}: HttpRequest) => address.refused;

/** Checks the text itself, because servers label plain texts as "text/html", too. */
export const isPage = (body: unknown) => typeof body === 'string' && /^\s*<[!?a-z]/i.test(body);

/** Neither adds the student's token nor handles a 401. */
export function sendRequest(
  request: HttpRequest & {responseType: 'arraybuffer'},
): Promise<ApiResponse<ArrayBuffer>>;
export function sendRequest(request: HttpRequest): Promise<ApiResponse>;
export async function sendRequest(request: HttpRequest): Promise<ApiResponse> {
  const {method, address, baseURL, params, body, silence, responseType, onUploadProgress} = request;
  if (isRefusedAddress(request)) return failedCall('Refused address');

  const time = deadline(request);
  request.signal?.addEventListener('abort', time.abort);
  const carriesFile = request.holdsFile || body instanceof FormData || responseType === 'arraybuffer';
  const answer = await http.any<unknown>({
    method,
    url: String(address),
    baseURL,
    params,
    data: body,
    headers: headersOf(request),
    responseType: responseType === 'page' ? 'text' : responseType,
    signal: time.signal,
    ...(request.withoutCookies && {withCredentials: false}),
    ...((carriesFile || silence) && {
      onDownloadProgress: time.restart,
      onUploadProgress: ({loaded, total}) => {
        time.restart();
        onUploadProgress?.({loaded, total});
      },
    }),
  });
  time.end(Boolean(answer.status));
  request.signal?.removeEventListener('abort', time.abort);
  if (request.signal?.aborted) return failedCall('The request was cancelled', 'CANCEL_ERROR');
  if (time.signal.aborted) return failedCall(`timeout of ${time.limit}ms exceeded`, 'TIMEOUT_ERROR');

  return responseOf(answer, responseType === 'page');
}

function responseOf(answer: HttpAnswer<unknown>, mayBePage: boolean): ApiResponse {
  const parsed = typeof answer.data === 'string' ? parseBody(answer.data) : answer.data;
  const data = parsed === '' ? undefined : (parsed ?? undefined);
  const {status, problem, originalError} = answer;
  const headers = {...answer.headers};
  // An answer that was interrupted has a successful status, too.
  if (answer.ok && !problem) {
    const arrived = {ok: true, status: status ?? 200, data, problem: null, headers} as const;
    return isPage(data) && !mayBePage ? unexpected(arrived) : arrived;
  }
  return {
    ok: false,
    status: status ?? undefined,
    data,
    problem: problem ?? 'UNKNOWN_ERROR',
    // Only the message: the library's error also contains the request, with its token and perhaps a password.
    originalError: originalError ? new Error(originalError.message) : undefined,
    headers,
  };
}
