import type {Codigo} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import type {ApiResponse} from '@/core/http/types';

const RECUSAS = [400, 403, 404];

interface Validacao {
  /** The attempt belongs to another student or doesn't exist. */
  flRecusada?: boolean;
  hasFailed?: boolean;
  idValidado?: Codigo;
}

/** A 400, 403 or 404 with a text comes from a gateway while the server behind it is down. */
export function lerValidacao({ok, status = 0, data}: ApiResponse): Validacao {
  if (!ok) {
    const flRecusada = RECUSAS.includes(status) && typeof data !== 'string';
    return {flRecusada, hasFailed: !flRecusada};
  }
  const {idQuestionarioAluno} = (isRecord(data) ? data : {}) as {idQuestionarioAluno?: Codigo};
  return {flRecusada: data === undefined || data === false, idValidado: idQuestionarioAluno};
}
