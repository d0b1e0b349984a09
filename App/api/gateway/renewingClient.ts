import {apiClient, type ClientRequest} from '@/core/http/apiClient';
import {sendRequest} from '@/core/http/sendRequest';
import type {ApiClient} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';

/**
 * The largest number of new tokens that are tried for one request. If the server answers 401 even with the last one,
 * the caller gets this answer.
 */
const MAX_TOKENS = 3;

/**
 * Creates a client that gets a new token when the server answers 401, and sends the request again with it. If several
 * requests are refused at the same time, they share one new token.
 *
 * @param prepare adds what every request needs, such as headers
 * @param renew gives a new Authorization header, or undefined if the server refuses a new token
 * @param isRenewable tells whether a new token can help a request. It can't help a sign-in.
 */
export function renewingClient(
  prepare: (request: ClientRequest) => Promise<ClientRequest>,
  renew: () => Promise<string | undefined>,
  isRenewable: (request: ClientRequest) => boolean = () => true,
): ApiClient {
  let renewal: Promise<string | undefined> | undefined;
  const sharedRenewal = () => (renewal ??= renew().finally(() => (renewal = undefined)));

  return apiClient(async request => {
    const isCurrent = captureSession();
    const prepared = await prepare(request);
    let answer = await sendRequest(prepared);
    if (!isRenewable(request)) return answer;
    for (let tokens = 0; answer.status === 401 && tokens < MAX_TOKENS; tokens += 1) {
      // Stops if another student has signed in since the request was sent. Otherwise the earlier student's new token
      // would replace the token of the current one.
      if (!isCurrent()) return answer;
      const Authorization = await sharedRenewal();
      if (!Authorization || !isCurrent()) return answer;
      answer = await sendRequest({...prepared, headers: {...prepared.headers, Authorization}});
    }
    return answer;
  });
}
