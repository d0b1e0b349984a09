import {atMost} from '../basics/atMost';
import {pause} from '../basics/pause';
import {captureSession} from '../session/captureSession';
import {session} from '../session/session';
import {ifLoaded} from './ifLoaded';
import {NEWS_MS} from './lookTwice';
import {saysNone} from './saysNone';
import {type Outcome, READ_TIMEOUT_MS, sendOnce, type Submission} from './sendOnce';
import type {ApiResponse} from './types';
import {uncertainSubmissions} from './uncertainSubmissions';

type ReadList<List> = () => Promise<ApiResponse<List>>;

export interface ListedSubmission<T, ServerRecord, List> extends Omit<
  Submission<T, ServerRecord>,
  'findRecords'
> {
  /**
   * Picks the records that look like this submission from the server's list. `list` is undefined if the server has no
   * list.
   */
  similarRecords: (list: List | undefined) => readonly ServerRecord[];
}

/**
 * How long a loaded list counts as current. After that it is loaded again, because the student may have sent
 * something from another device.
 */
const MAX_AGE_MS = 15 * 60_000;

/**
 * Counts the submissions that have arrived or may have arrived. If the count has risen since a list was loaded, the
 * list may lack a record and must be loaded again.
 */
let arrivals = 0;
/**
 * The moment from which all of the university's systems know of the last submission. A list that is loaded earlier
 * may lack its record.
 */
let knownAt = 0;
session.onRaise(() => (knownAt = 0));

/**
 * `sendOnce` for a message or a request that may resemble earlier ones on the server. To recognise the new record
 * afterwards, it needs the list of records from before sending. `reread` loads that list in advance, so that the
 * student needn't wait for it after pressing "send".
 */
export function sendOnceWithList<List>() {
  let latest: {data: List | undefined; reading: number; isValid: () => boolean} | undefined;
  let running: Promise<unknown> | undefined;
  let readings = 0;

  async function keepList(readList: ReadList<List>): Promise<void> {
    const remainingMs = Math.min(knownAt - Date.now(), NEWS_MS);
    if (remainingMs > 0) await pause(remainingMs);
    const reading = ++readings;
    const [at, arrivalsBefore, isCurrent] = [Date.now(), arrivals, captureSession()];
    const isValid = () => arrivalsBefore === arrivals && isCurrent() && Date.now() < at + MAX_AGE_MS;
    const answer = await readList();
    // If the request has failed, the list that was loaded before stays in use.
    if ((answer.ok || saysNone(answer)) && reading > (latest?.reading ?? 0))
      latest = {data: answer.ok ? answer.data : undefined, reading, isValid};
  }
  /** Loads the list. `send` waits for it, but for at most five seconds, in case the request gets no answer. */
  const reread = (readList: ReadList<List>) => (running = atMost(READ_TIMEOUT_MS, keepList(readList)));

  async function listBefore(readList: ReadList<List>) {
    await running;
    if (!latest?.isValid()) await reread(readList);
    return latest?.isValid() ? latest : undefined;
  }

  async function send<T, ServerRecord>(
    readList: ReadList<List>,
    {similarRecords, ...submission}: ListedSubmission<T, ServerRecord, List>,
  ): Promise<Outcome<T, ServerRecord>> {
    const outcome = await sendOnce({
      ...submission,
      recordsBefore:
        submission.recordsBefore ??
        (async () => {
          const list = await listBefore(readList);
          return list && similarRecords(list.data);
        }),
      // A 404 doesn't count as "no such record" here. A server also answers 404 while its service is down, and the
      // submission would then be sent twice.
      findRecords: () => ifLoaded(readList(), similarRecords),
    });
    const {end} = outcome;
    if (end === 'enviado') knownAt = Date.now() + NEWS_MS;
    if (end !== 'falhou' || (await uncertainSubmissions()).read(submission.key)) arrivals++;
    return outcome;
  }
  return {reread: (readList: ReadList<List>): void => void reread(readList), send};
}
