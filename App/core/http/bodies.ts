import {isRecord, recordsOf} from '../basics/recordsOf';
import type {ApiResponse, FailedResponse, SuccessfulResponse} from './types';

// These functions check that an endpoint's answer has the expected kind of body:
// `api.get(path`/curso`).then(asList<Curso>)`. A body of another kind, such as a text instead of a record, becomes a
// failed answer. After an empty body `data` is undefined.

export const unexpected = ({status, data, headers}: SuccessfulResponse): FailedResponse => ({
  ok: false,
  status,
  data,
  problem: 'UNEXPECTED_ANSWER',
  headers,
});

/**
 * Creates a function that checks which kind of body an answer has. `read` gives undefined if the body isn't of the
 * expected kind.
 */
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

/** Expects a single record. Some servers send an empty list instead of an empty record. */
export const asRecord = <T extends object>(answer: ApiResponse): ApiResponse<T> =>
  as(body => (isRecord(body) ? (body as T) : isEmptyList(body) ? ({} as T) : undefined))(answer);

/** Expects a list of records. Entries that aren't records are left out. */
export const asList = <T extends object>(answer: ApiResponse): ApiResponse<T[]> =>
  as(body => (Array.isArray(body) ? (recordsOf(body) as T[]) : undefined))(answer);

/** Expects a list of texts or numbers. Other entries are left out. */
export const asValues = <T extends string | number>(answer: ApiResponse): ApiResponse<T[]> =>
  as(body => (Array.isArray(body) ? (body.filter(isValue) as T[]) : undefined))(answer);

/** Expects a text, such as the address of a file. */
export const asText = as(body => (isValue(body) ? String(body) : undefined));

/** Expects a number, which may be written as a text. */
export const asNumber = as(body => (isNumber(body) ? Number(body) : undefined));

/**
 * Turns an answer that contains a refusal into a failed one: some servers refuse to save something with status 200
 * and a field `erro`. Use this if the caller needs no data from the answer.
 */
export const unlessRefused = (answer: ApiResponse): ApiResponse =>
  answer.ok && isRecord(answer.data) && (answer.data as {erro?: unknown}).erro ? unexpected(answer) : answer;

/**
 * Reads the answer to a request that saves something. If the body isn't an object, `data` is undefined. The object may
 * contain a refusal in spite of the successful status, which the caller has to check.
 */
export const asReply = <T extends object>(answer: ApiResponse): ApiResponse<T> =>
  answer.ok ? {...answer, data: isObject(answer.data) ? (answer.data as T) : undefined} : answer;
