import {atMost} from '../basics/atMost';
import {pause} from '../basics/pause';
import {dialog} from '../platform/dialog';
import {network} from '../platform/phone/network';
import {captureSession} from '../session/captureSession';
import {createOperations} from '../session/createOperations';
import {isDecided} from './isDecided';
import {NEWS_MS} from './lookTwice';
import type {ApiResponse} from './types';
import {uncertainSubmissions} from './uncertainSubmissions';

type Id = string | number;

export interface Submission<T = unknown, ServerRecord = Id> {
  /**
   * Identifies the submission among everything that this student sends. The key must contain the kind of submission
   * and, if the student has written a text, that text.
   */
  key: string;
  send: () => Promise<ApiResponse<T>>;
  /**
   * Asks the server whether the submission has arrived. Gives one of these:
   *
   * - the server's records that look like this submission
   * - true or false, if there can be only one such record: whether it exists
   * - undefined, if the server's answer doesn't tell. `ifLoaded` gives undefined for a failed request.
   */
  findRecords: () => Promise<readonly ServerRecord[] | boolean | undefined>;
  /** Gives the id that tells a record from the others. By default the record itself is the id. */
  idOf?: (record: ServerRecord) => Id | null | undefined;
  /**
   * The similar records that the server had before sending, if the screen has already loaded them. Otherwise
   * `findRecords` is called before sending. If the server may hold several similar records, use
   * `useSendOnceWithList`, which loads them in advance.
   */
  recordsBefore?: readonly ServerRecord[] | (() => Promise<readonly ServerRecord[] | undefined>);
  /**
   * Sends nothing if the similar records that the server had before can't be loaded. Set this for something that must
   * never be sent without being able to check for a duplicate afterwards.
   */
  needsRecordsBefore?: boolean;
  /** Whether the answer means a success. By default any answer with `ok` does. */
  isAccepted?: (answer: ApiResponse<T>) => boolean;
  /**
   * Whether the answer means a refusal. By default a status from 400 to 499 does. Needed for servers that refuse with
   * another status.
   */
  isRefused?: (answer: ApiResponse<T>) => boolean;
}

export type Outcome<T = unknown, ServerRecord = Id> =
  /**
   * The submission has arrived. `answer` is missing if the server's answer got lost and only a new record on the
   * server shows the arrival.
   */
  | {end: 'enviado'; answer?: ApiResponse<T>; record?: ServerRecord}
  /**
   * The submission hasn't arrived. `answer` is the server's refusal or error, if there was one. `lacksRecordsBefore`
   * is true if nothing was sent at all, because the app couldn't find out which similar records the server already
   * had.
   */
  | {end: 'falhou'; answer?: ApiResponse<T>; lacksRecordsBefore?: boolean}
  /**
   * It isn't known whether the submission has arrived. The caller shows nothing: a dialog has told the student so, or
   * the session has changed.
   */
  | {end: 'incerto'; answer?: undefined};

/**
 * Before sending, the app asks the server for records like the one that is about to be sent. This is how long it
 * waits for them. If they take longer, they count as unknown.
 */
export const READ_TIMEOUT_MS = 5000;
/**
 * How long a server may still be working on a request whose answer got lost. During that time a missing record
 * doesn't prove that the submission hasn't arrived.
 */
const SERVER_WORK_MS = 10_000;
/** A gateway answers so while the server behind it may still be working on the request. */
const GATEWAY_TIMEOUT = 504;
/**
 * How long the app looks for a new record on the server after sending. Then a dialog tells the student that the
 * result is unknown, and offers to look again. That second search has no such limit.
 */
const CHECK_TIMEOUT_MS = 15_000;

const isOk = ({ok}: ApiResponse) => ok;
const isRefusal = (answer: ApiResponse) => !answer.ok && isDecided(answer);
const hasServerFinished = ({status}: ApiResponse) => Boolean(status) && status !== GATEWAY_TIMEOUT;

const askToReload = () =>
  new Promise<boolean>(answer =>
    dialog.alert(
      'Atenção',
      'Não foi possível confirmar se a operação foi concluída. Verifique sua conexão e recarregue.',
      [
        {text: 'Fechar', style: 'cancel', onPress: () => answer(false)},
        {text: 'Recarregar', onPress: () => answer(true)},
      ],
    ),
  );

/**
 * The submissions that are being sent at the moment. They aren't kept in `operations`, the app's common list of
 * running operations, because an operation of that list may itself call `sendOnce` under the same name. The operation
 * would then wait for the submission, and the submission for the operation.
 */
const submissions = createOperations();

/**
 * Sends what must not arrive twice, such as a booking, a signature or a ticket.
 *
 * 1. If it is unknown whether an earlier attempt with this `key` has arrived, its record is looked for first. Only if
 *    there is none, the submission is sent again.
 * 2. Before sending, the phone stores the `key` and the ids of the similar records that the server already has.
 * 3. If the server accepts or refuses, or the phone was offline, the result is known. After an earlier attempt only an
 *    acceptance counts, because the server may refuse just because that attempt has arrived.
 * 4. Otherwise the submission has arrived if the server has a new record.
 * 5. If the records can't be read, a dialog offers to look again. Nothing is sent again.
 *
 * Several calls with the same `key` at the same time send only once and get the same result.
 */
export const sendOnce = <T, ServerRecord = Id>(
  submission: Submission<T, ServerRecord>,
): Promise<Outcome<T, ServerRecord>> => submissions.join(submission.key, () => submit(submission));

interface Attempt<T, ServerRecord> {
  submission: Submission<T, ServerRecord>;
  isCurrent: () => boolean;
  uncertain: Awaited<ReturnType<typeof uncertainSubmissions>>;
  /** The ids of the server's similar records from before sending. Undefined if they couldn't be read. */
  idsBefore: string[] | undefined;
}

async function submit<T, ServerRecord>(
  submission: Submission<T, ServerRecord>,
): Promise<Outcome<T, ServerRecord>> {
  const {key, send, needsRecordsBefore} = submission;
  const isCurrent = captureSession();
  const uncertain = await uncertainSubmissions();
  const earlierTry = uncertain.read(key);
  const idsBefore = earlierTry ? earlierTry.antes : await readIdsBefore(submission);
  const attempt: Attempt<T, ServerRecord> = {submission, isCurrent, uncertain, idsBefore};

  if (earlierTry) {
    const arrival = await searchTwice(() => search(attempt), remainingWorkMs(earlierTry));
    if (arrival.state !== 'not arrived') return conclude(attempt, arrival);
    // If the ids were unknown, the search has found no similar record at all.
    attempt.idsBefore ??= [];
  }
  if (needsRecordsBefore && !attempt.idsBefore) return {end: 'falhou', lacksRecordsBefore: true};
  const isConnected = await network.isConnected();
  // If another student has signed in meanwhile, the request would be sent in that student's name.
  if (!isCurrent()) return {end: 'incerto'};

  await uncertain.keep(key, {antes: attempt.idsBefore});
  const answer = await send();
  const verdict = verdictOf(submission, answer, isConnected);
  if (verdict === 'accepted') {
    await uncertain.forget(key);
    return {end: 'enviado', answer};
  }
  const hasCertainlyFailed = verdict !== 'unknown' && !earlierTry;
  if (!hasCertainlyFailed) {
    if (hasServerFinished(answer)) await uncertain.keep(key, {antes: attempt.idsBefore, isRespondido: true});
    const arrival = await searchTwice(() => searchBriefly(attempt));
    if (arrival.state !== 'not arrived') return conclude(attempt, arrival, answer);
  }
  // Without a refusal the request may still arrive, so the next attempt has to look for its record.
  if (hasCertainlyFailed || verdict === 'refused') await uncertain.forget(key);
  return {end: 'falhou', answer};
}

function verdictOf<T, ServerRecord>(
  {isAccepted = isOk, isRefused = isRefusal}: Submission<T, ServerRecord>,
  answer: ApiResponse<T>,
  isConnected: boolean,
): 'accepted' | 'refused' | 'not sent' | 'unknown' {
  if (isAccepted(answer)) return 'accepted';
  if (isRefused(answer)) return 'refused';
  return !isConnected && answer.problem === 'NETWORK_ERROR' ? 'not sent' : 'unknown';
}

async function conclude<T, ServerRecord>(
  attempt: Attempt<T, ServerRecord>,
  found: Arrival<ServerRecord>,
  answer?: ApiResponse<T>,
): Promise<Outcome<T, ServerRecord>> {
  const {submission, isCurrent, uncertain, idsBefore} = attempt;
  let arrival = found;
  while (arrival.state === 'unknown' && isCurrent() && (await askToReload())) arrival = await search(attempt);
  if (arrival.state === 'not arrived') return {end: 'falhou', answer};
  // Without `idsBefore` no later search could tell a new record from an old one, and the student could never send
  // this again.
  if (arrival.state === 'arrived' || !idsBefore) await uncertain.forget(submission.key);
  return arrival.state === 'arrived' ? {end: 'enviado', record: arrival.record} : {end: 'incerto'};
}

type Arrival<ServerRecord> = {state: 'arrived'; record: ServerRecord} | {state: 'not arrived' | 'unknown'};

async function search<T, ServerRecord>({
  submission,
  isCurrent,
  idsBefore,
}: Attempt<T, ServerRecord>): Promise<Arrival<ServerRecord>> {
  const records = isCurrent() ? await findAll(submission) : undefined;
  if (!records) return {state: 'unknown'};
  // Without `idsBefore` a record may be an old one, unless there can be only one (`findRecords` gave true).
  const record = records.find(one =>
    idsBefore ? !idsBefore.includes(idOfRecord(submission, one)) : one === true,
  );
  if (record != null) return {state: 'arrived', record};
  return {state: idsBefore || !records.length ? 'not arrived' : 'unknown'};
}

const searchBriefly = async <T, ServerRecord>(
  attempt: Attempt<T, ServerRecord>,
): Promise<Arrival<ServerRecord>> => (await atMost(CHECK_TIMEOUT_MS, search(attempt))) ?? {state: 'unknown'};

/**
 * Looks twice, because a new record may appear only seconds later, and goes on while the server may still be working
 * on the request.
 */
async function searchTwice<ServerRecord>(
  look: () => Promise<Arrival<ServerRecord>>,
  workMs = 0,
): Promise<Arrival<ServerRecord>> {
  let arrival = await look();
  if (arrival.state !== 'arrived') {
    await pause(NEWS_MS);
    arrival = await look();
  }
  return arrival.state === 'not arrived' && workMs > NEWS_MS ? searchTwice(look, workMs - NEWS_MS) : arrival;
}

/** At most `SERVER_WORK_MS`, even if the phone's clock was set back since the earlier attempt. */
const remainingWorkMs = ({at, isRespondido}: {at: number; isRespondido?: boolean}) =>
  isRespondido ? 0 : Math.min(at + SERVER_WORK_MS - Date.now(), SERVER_WORK_MS);

const idOfRecord = <T, ServerRecord>({idOf}: Submission<T, ServerRecord>, record: ServerRecord): string =>
  String(idOf ? idOf(record) : record);

async function findAll<T, ServerRecord>({
  findRecords,
}: Submission<T, ServerRecord>): Promise<readonly ServerRecord[] | undefined> {
  const found = await findRecords();
  return typeof found === 'boolean' ? [found as ServerRecord].filter(Boolean) : found;
}

async function readIdsBefore<T, ServerRecord>(
  submission: Submission<T, ServerRecord>,
): Promise<string[] | undefined> {
  const {recordsBefore = () => atMost(READ_TIMEOUT_MS, findAll(submission))} = submission;
  const records = typeof recordsBefore === 'function' ? await recordsBefore() : recordsBefore;
  return records?.map(record => idOfRecord(submission, record));
}
