import {apiClient, type ClientRequest} from '@/core/http/apiClient';
import {sendRequest} from '@/core/http/sendRequest';
import type {ApiClient} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';

const MAX_TOKENS_PER_REQUEST = 3;

/** `renew` gives the whole `Authorization` header, or undefined if there is no new token. */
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
    for (let tokens = 0; answer.status === 401 && tokens < MAX_TOKENS_PER_REQUEST; tokens += 1) {
      // The earlier student's token must not replace that of the student who has signed in since.
      if (!isCurrent()) return answer;
      const Authorization = await sharedRenewal();
      if (!Authorization || !isCurrent()) return answer;
      answer = await sendRequest({...prepared, headers: {...prepared.headers, Authorization}});
    }
    return answer;
  });
}
