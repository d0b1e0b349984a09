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
  /** `list` is undefined if the server has none. */
  similarRecords: (list: List | undefined) => readonly ServerRecord[];
}

/** An older list may lack what the student has sent from another device. */
const MAX_AGE_MS = 15 * 60_000;

/** Also counts what may have arrived, because a list that was loaded before may lack its record. */
let arrivals = 0;
/** From this moment on, all of the university's systems know of the last submission. */
let knownAt = 0;
session.onRaise(() => (knownAt = 0));

/** Tells the new record from similar ones by a list from before sending. `reread` loads it in advance. */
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
    if ((answer.ok || saysNone(answer)) && reading > (latest?.reading ?? 0))
      latest = {data: answer.ok ? answer.data : undefined, reading, isValid};
  }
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
      // A 404 doesn't count as "no such record", because a server also answers it while its service is down.
      findRecords: () => ifLoaded(readList(), similarRecords),
    });
    const {end} = outcome;
    if (end === 'enviado') knownAt = Date.now() + NEWS_MS;
    if (end !== 'falhou' || (await uncertainSubmissions()).read(submission.key)) arrivals++;
    return outcome;
  }
  return {reread: (readList: ReadList<List>): void => void reread(readList), send};
}
