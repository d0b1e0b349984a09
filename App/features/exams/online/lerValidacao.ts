import type {Codigo} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import type {ApiResponse} from '@/core/http/types';

const RECUSAS = [400, 403, 404];

interface Validacao {
  /** Whether the server says that the attempt belongs to another student or doesn't exist. */
  flRecusada?: boolean;
  /** Whether the server gave no usable answer. It is then unknown whose attempt this is. */
  hasFailed?: boolean;
  idValidado?: Codigo;
}

/**
 * Reads the server's answer to the question whether an attempt belongs to the student.
 *
 * 1. A successful answer means yes, unless it is empty or `false`.
 * 2. A 400, 403 or 404 means no.
 * 3. Any other error leaves the question unanswered. So does a 400, 403 or 404 that contains a text, such as a web
 *    page: a gateway sends it while the server behind the gateway is down.
 */
export function lerValidacao({ok, status = 0, data}: ApiResponse): Validacao {
  if (!ok) {
    const flRecusada = RECUSAS.includes(status) && typeof data !== 'string';
    return {flRecusada, hasFailed: !flRecusada};
  }
  const {idQuestionarioAluno} = (isRecord(data) ? data : {}) as {idQuestionarioAluno?: Codigo};
  return {flRecusada: data === undefined || data === false, idValidado: idQuestionarioAluno};
}
