import type {Codigo} from '../../../api/types';
import {isRegistro} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';

const RECUSAS = [400, 403, 404];

interface Validacao {
  /** The attempt is another student's, or nobody's. */
  flRecusada?: boolean;
  /** Nobody can tell. */
  flFalhou?: boolean;
  idValidado?: Codigo;
}

/** Whose an attempt is. Any answer says that it is the student's own; gateways that are down refuse with a page. */
export function lerValidacao({ok, status = 0, data}: ApiResponse): Validacao {
  if (!ok) {
    const flRecusada = RECUSAS.includes(status) && typeof data !== 'string';
    return {flRecusada, flFalhou: !flRecusada};
  }
  const {idQuestionarioAluno} = (isRegistro(data) ? data : {}) as {idQuestionarioAluno?: Codigo};
  return {flRecusada: data === undefined || data === false, idValidado: idQuestionarioAluno};
}
