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
  // Removes the `Connection` header, because browsers don't allow a page to set it.
  if (Platform.OS === 'web') delete sent.Connection;
  // The type is given without the boundary between the parts of the form, which the HTTP library adds.
  if (body instanceof FormData) sent['Content-Type'] = 'multipart/form-data';
  return sent;
}

export const isRefusedAddress = ({address}: HttpRequest) => address.refused;

/**
 * Whether a body is a web page. The text itself is checked, because servers label plain texts as "text/html", too.
 */
export const isPage = (body: unknown) => typeof body === 'string' && /^\s*<[!?a-z]/i.test(body);

/**
 * Sends one HTTP request, without the student's token and without handling a 401. The clients of the university's
 * servers are built on it. Call it directly only for servers that don't belong to the university.
 */
export function sendRequest(
  request: HttpRequest & {responseType: 'arraybuffer'},
): Promise<ApiResponse<ArrayBuffer>>;
export function sendRequest(request: HttpRequest): Promise<ApiResponse>;
export async function sendRequest(request: HttpRequest): Promise<ApiResponse> {
  const {method, address, baseURL, params, body, silence, responseType, onUploadProgress} = request;
  const limit = silence ?? request.timeout ?? 100000;
  if (isRefusedAddress(request)) return failedCall('Refused address');

  const time = deadline(limit);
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
  time.stop();
  request.signal?.removeEventListener('abort', time.abort);
  if (request.signal?.aborted) return failedCall('The request was cancelled', 'CANCEL_ERROR');
  if (time.signal.aborted) return failedCall(`timeout of ${limit}ms exceeded`, 'TIMEOUT_ERROR');

  return responseOf(answer, responseType === 'page');
}

function responseOf(answer: HttpAnswer<unknown>, mayBePage: boolean): ApiResponse {
  const parsed = typeof answer.data === 'string' ? parseBody(answer.data) : answer.data;
  const data = parsed === '' ? undefined : (parsed ?? undefined);
  const {status, problem, originalError} = answer;
  const headers = {...answer.headers};
  // An answer that was interrupted has a successful status, too, so `problem` is checked as well.
  if (answer.ok && !problem) {
    const arrived = {ok: true, status: status ?? 200, data, problem: null, headers} as const;
    return isPage(data) && !mayBePage ? unexpected(arrived) : arrived;
  }
  return {
    ok: false,
    status: status ?? undefined,
    data,
    problem: problem ?? 'UNKNOWN_ERROR',
    // Keeps only the message. The library's error also contains the request, with its token and perhaps a password,
    // which must not get into a log.
    originalError: originalError ? new Error(originalError.message) : undefined,
    headers,
  };
}
