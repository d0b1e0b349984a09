import {apiClient, type ClientRequest} from '../../core/http/apiClient';
import {sendRequest} from '../../core/http/sendRequest';
import type {ApiClient} from '../../core/http/types';
import {naSessao} from '../../core/session/naSessao';

/** New tokens for one request and its repeats; its next 401 is the answer. */
const MAX_TOKENS = 3;

/**
 * A client that repeats a request refused with 401 under a new token. Refusals that arrive while a token is on
 * its way wait for that one.
 *
 * @param prepare adds what each request carries
 * @param renew gives a new Authorization header, or nothing when the token was refused
 * @param isRenewable tells the requests for which that helps: all but sign-ins
 */
export function renewingClient(
  prepare: (request: ClientRequest) => Promise<ClientRequest>,
  renew: () => Promise<string | undefined>,
  isRenewable: (request: ClientRequest) => boolean = () => true,
): ApiClient {
  let renewal: Promise<string | undefined> | undefined;
  const sharedRenewal = () => (renewal ??= renew().finally(() => (renewal = undefined)));

  return apiClient(async request => {
    const isCurrent = naSessao();
    const prepared = await prepare(request);
    let answer = await sendRequest(prepared);
    if (!isRenewable(request)) return answer;
    for (let tokens = 0; answer.status === 401 && tokens < MAX_TOKENS; tokens += 1) {
      // A token got for a request of before would take the place of the next student's.
      if (!isCurrent()) return answer;
      const Authorization = await sharedRenewal();
      if (!Authorization || !isCurrent()) return answer;
      answer = await sendRequest({...prepared, headers: {...prepared.headers, Authorization}});
    }
    return answer;
  });
}
