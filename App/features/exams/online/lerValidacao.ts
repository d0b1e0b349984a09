import type {Codigo} from '../../../api/types';
import {isRecord} from '../../../core/http/recordsOf';
import type {ApiResponse} from '../../../core/http/types';

const RECUSAS = [400, 403, 404];

interface Validacao {
  /** The attempt belongs to another student or doesn't exist. */
  flRecusada?: boolean;
  /** The server couldn't be asked, so it is unknown whose attempt this is. */
  hasFailed?: boolean;
  idValidado?: Codigo;
}

/**
 * Reads the server's answer to the question whether an attempt belongs to the student. Every successful answer means
 * yes, except an empty one or `false`. A 400, 403 or 404 means no, unless a web page comes with it: then a gateway
 * has answered because the server behind it is down.
 */
export function lerValidacao({ok, status = 0, data}: ApiResponse): Validacao {
  if (!ok) {
    const flRecusada = RECUSAS.includes(status) && typeof data !== 'string';
    return {flRecusada, hasFailed: !flRecusada};
  }
  const {idQuestionarioAluno} = (isRecord(data) ? data : {}) as {idQuestionarioAluno?: Codigo};
  return {flRecusada: data === undefined || data === false, idValidado: idQuestionarioAluno};
}
