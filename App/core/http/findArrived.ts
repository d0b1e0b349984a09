import {atMost} from '../basics/atMost';
import {READ_TIMEOUT_MS} from './sendOnce';
import type {ListedSubmission} from './sendOnceWithList';
import type {ApiResponse} from './types';
import {uncertainSubmissions} from './uncertainSubmissions';

/**
 * Looks for the server's record of an earlier submission whose result was unknown, because the answer got lost or the
 * app was closed. Gives undefined if the submission hasn't arrived or the list can't be read. Once the record is
 * found, the submission no longer counts as uncertain, and the student can send the same text again as a new one.
 */
export async function findArrived<ServerRecord extends string | number, List>(
  {key, similarRecords}: Pick<ListedSubmission<unknown, ServerRecord, List>, 'key' | 'similarRecords'>,
  readList: () => Promise<ApiResponse<List>>,
): Promise<ServerRecord | undefined> {
  const uncertain = await uncertainSubmissions();
  const idsBefore = uncertain.read(key)?.antes;
  if (!idsBefore) return undefined;
  const answer = await atMost(READ_TIMEOUT_MS, readList());
  const arrived = answer?.ok
    ? similarRecords(answer.data).find(record => !idsBefore.includes(String(record)))
    : undefined;
  if (arrived !== undefined) await uncertain.forget(key);
  return arrived;
}
