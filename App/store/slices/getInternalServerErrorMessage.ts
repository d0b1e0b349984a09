/*
 * Turns the response to a refused or unanswered login into two texts, one technical and one for
 * the student. Without a status and a body, the problem code decides. Otherwise the wrong-login
 * text is the default, and only a 500 may replace it with what its body tells.
 */
import type {ApiResponse} from '@/core/http/types';

export interface LoginRejection {
  /** A code, or the server's own text. */
  mensagem: string;
  /** For the student. */
  prettier: string;
}

export const WRONG_LOGIN =
  'Os dados informados estão incorretos.\nVerifique seu usuário/senha e tente o acesso novamente ou experimente trocar sua senha.';
export const NO_SERVICE = 'Falha ao realizar o login, verifique sua conexão com a internet.';
const UNEXPECTED = 'Erro inesperado, por favor, tente novamente mais tarde';

const NO_ANSWER: Record<string, string | undefined> = {
  NETWORK_ERROR: 'Ocorreu um problema, verifique sua conexão com a internet.',
  TIMEOUT_ERROR: NO_SERVICE,
  UNKNOWN_ERROR: 'Problema de conexão, por favor, verifique sua conexão com a internet.',
};

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

export function getInternalServerErrorMessage({status, data, problem}: ApiResponse): LoginRejection {
  // Both must be missing: a body without a status still counts as a refusal.
  if (status === undefined && !data) {
    const code = problem ?? '';
    // A code without a text of its own is shown as it is; no code at all gives two empty strings.
    return {mensagem: code, prettier: NO_ANSWER[code] ?? code};
  }
  const refusal = {mensagem: isText(data) ? data : 'USER_OR_PASSWORD_NOT_FOUND', prettier: WRONG_LOGIN};
  // `readError` returns an empty object when it recognizes nothing, so a 500 with the plain body
  // "abc" keeps "abc" and the wrong-login text.
  return status === 500 ? {...refusal, ...readError(data)} : refusal;
}

function readError(body: unknown): Partial<LoginRejection> {
  // `Object(null)` is `{}`, so a missing body can be destructured without throwing.
  const {errors, stackTrace, cause, message} = Object(body) as Record<string, unknown>;
  let told: Partial<LoginRejection> = {};
  if (Array.isArray(errors)) {
    told = {mensagem: errors.map(error => `${error?.message}\n`).join(''), prettier: UNEXPECTED};
  }
  // From here on, each match replaces the one before, so `message` beats `cause`, which beats
  // `stackTrace`, which beats `errors`.
  if (Array.isArray(stackTrace)) {
    told = {mensagem: JSON.stringify(stackTrace).slice(0, 7999), prettier: `${UNEXPECTED}.`};
  }
  if (isText(cause)) told = {mensagem: cause, prettier: cause};
  if (isText(message)) told = {mensagem: message, prettier: message};
  return told;
}
