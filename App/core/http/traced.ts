import {decodeJwt} from '../firebase/decodeJwt';
import {traces, type Trace} from '../platform/services/traces';
import type {ClientRequest} from './apiClient';
import type {ApiResponse} from './types';

const ABSOLUTE = /^https?:/i;

export async function traced(
  request: ClientRequest,
  send: (request: ClientRequest) => Promise<ApiResponse>,
): Promise<ApiResponse> {
  const address = String(request.address);
  const trace = traces.start(
    ABSOLUTE.test(address) ? address : `${request.baseURL}${address}`,
    request.method,
  );
  if (trace) putClaims(trace, request.headers?.Authorization);
  const answer = await send(request);
  trace?.stop(answer.status, answer.headers?.['content-type']);
  return answer;
}

function putClaims(trace: Trace, authorization = '') {
  try {
    const {sub, exp} = decodeJwt(authorization);
    trace.attribute('cdUsuario', String(sub));
    trace.attribute('exp', String(exp));
  } catch {
    // The request is measured without the details of its token.
  }
}
