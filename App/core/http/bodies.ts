import {isRegistro, registros} from './registros';
import type {ApiResponse, FailedResponse, SuccessfulResponse} from './types';

// What an endpoint answers with: `api.get(path`/curso`).then(asList<Curso>)`. Any other body, such as a text in the
// place of a record, is a failed answer. An empty body is none: `data` is then absent.

export const unexpected = ({status, data, headers}: SuccessfulResponse): FailedResponse => ({
  ok: false,
  status,
  data,
  problem: 'UNEXPECTED_ANSWER',
  headers,
});

/** `read` gives nothing for a body of another kind. */
const as =
  <T>(read: (body: unknown) => T | undefined) =>
  (answer: ApiResponse): ApiResponse<T> => {
    if (!answer.ok) return answer;
    const data = answer.data === undefined ? undefined : read(answer.data);
    return data === undefined && answer.data !== undefined ? unexpected(answer) : {...answer, data};
  };

const isObject = (body: unknown) => typeof body === 'object';
const isEmptyList = (body: unknown) => Array.isArray(body) && body.length === 0;
const isValue = (body: unknown): body is string | number =>
  typeof body === 'string' || typeof body === 'number';
const isNumber = (body: unknown) => isValue(body) && Number.isFinite(Number(body));

/** A record. Some back ends write an empty one as an empty list. */
export const asRecord = <T extends object>(answer: ApiResponse): ApiResponse<T> =>
  as(body => (isRegistro(body) ? (body as T) : isEmptyList(body) ? ({} as T) : undefined))(answer);

/** A list of records; whatever else stands in it is left out. */
export const asList = <T extends object>(answer: ApiResponse): ApiResponse<T[]> =>
  as(body => (Array.isArray(body) ? (registros(body) as T[]) : undefined))(answer);

/** A list of texts or numbers; whatever else stands in it is left out. */
export const asValues = <T extends string | number>(answer: ApiResponse): ApiResponse<T[]> =>
  as(body => (Array.isArray(body) ? (body.filter(isValue) as T[]) : undefined))(answer);

/** A text, such as the address of a file. */
export const asText = as(body => (isValue(body) ? String(body) : undefined));

/** A number, also one that is written as a text. */
export const asNumber = as(body => (isNumber(body) ? Number(body) : undefined));

/** A save of whose answer only a refusal matters: some back ends refuse with status 200 and `erro` in a record. */
export const unlessRefused = (answer: ApiResponse): ApiResponse =>
  answer.ok && isRegistro(answer.data) && (answer.data as {erro?: unknown}).erro
    ? unexpected(answer)
    : answer;

/** Whatever follows an accepted save. A record there may tell of a refusal all the same. */
export const asReply = <T extends object>(answer: ApiResponse): ApiResponse<T> =>
  answer.ok ? {...answer, data: isObject(answer.data) ? (answer.data as T) : undefined} : answer;
