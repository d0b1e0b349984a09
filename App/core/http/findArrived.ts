import {atMost} from '../basics/atMost';
import {READ_TIMEOUT_MS} from './sendOnce';
import type {ListedSubmission} from './sendOnceWithList';
import type {ApiResponse} from './types';
import {uncertainSubmissions} from './uncertainSubmissions';

/** Finds the record of a submission whose answer got lost, perhaps before the app was last closed. */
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
  // The student may now send the same text again as a new one.
  if (arrived !== undefined) await uncertain.forget(key);
  return arrived;
}
