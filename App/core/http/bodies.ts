import {isRecord, recordsOf} from '../basics/recordsOf';
import type {ApiResponse, FailedResponse, SuccessfulResponse} from './types';

// Except in `asReply`, a wrong kind of body makes the answer a failed one. An empty body gives undefined.

export const unexpected = ({status, data, headers}: SuccessfulResponse): FailedResponse => ({
  ok: false,
  status,
  data,
  problem: 'UNEXPECTED_ANSWER',
  headers,
});

/** `read` gives undefined for a body of another kind. */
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

/** Some servers send an empty list instead of an empty record. */
export const asRecord = <T extends object>(answer: ApiResponse): ApiResponse<T> =>
  as(body => (isRecord(body) ? (body as T) : isEmptyList(body) ? ({} as T) : undefined))(answer);

/** Leaves out entries that aren't records. */
export const asList = <T extends object>(answer: ApiResponse): ApiResponse<T[]> =>
  as(body => (Array.isArray(body) ? (recordsOf(body) as T[]) : undefined))(answer);

export const asValues = <T extends string | number>(answer: ApiResponse): ApiResponse<T[]> =>
  as(body => (Array.isArray(body) ? (body.filter(isValue) as T[]) : undefined))(answer);

export const asText = as(body => (isValue(body) ? String(body) : undefined));

export const asNumber = as(body => (isNumber(body) ? Number(body) : undefined));

/** Some servers refuse to save something with status 200 and a field `erro`. */
export const unlessRefused = (answer: ApiResponse): ApiResponse =>
  answer.ok && isRecord(answer.data) && (answer.data as {erro?: unknown}).erro ? unexpected(answer) : answer;

/** The caller has to check the record, which may contain a refusal in spite of the successful status. */
export const asReply = <T extends object>(answer: ApiResponse): ApiResponse<T> =>
  answer.ok ? {...answer, data: isObject(answer.data) ? (answer.data as T) : undefined} : answer;
