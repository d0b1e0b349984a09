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
  /** Unlike that of anything else this student sends, so it contains the kind and any text that she has written. */
  key: string;
  send: () => Promise<ApiResponse<T>>;
  /**
   * The server's records that look like this submission, or just whether the server shows its effect. Undefined means
   * that this couldn't be found out.
   */
  findRecords: () => Promise<readonly ServerRecord[] | boolean | undefined>;
  /** By default the record itself is the id. */
  idOf?: (record: ServerRecord) => Id | null | undefined;
  /** By default what `findRecords` gives before sending. */
  recordsBefore?: readonly ServerRecord[] | (() => Promise<readonly ServerRecord[] | undefined>);
  /** Sends nothing if the records from before can't be loaded, because a duplicate couldn't be recognised then. */
  needsRecordsBefore?: boolean;
  /** By default any answer with `ok`. */
  isAccepted?: (answer: ApiResponse<T>) => boolean;
  /** By default a status from 400 to 499. */
  isRefused?: (answer: ApiResponse<T>) => boolean;
}

export type Outcome<T = unknown, ServerRecord = Id> =
  /** `answer` is missing if only the server's records show the arrival. */
  | {end: 'enviado'; answer?: ApiResponse<T>; record?: ServerRecord}
  /** `lacksRecordsBefore` means that nothing was sent, because of `needsRecordsBefore`. */
  | {end: 'falhou'; answer?: ApiResponse<T>; lacksRecordsBefore?: boolean}
  /** The caller shows nothing: a dialog has told the student, or the session has changed. */
  | {end: 'incerto'; answer?: undefined};

/** After that long the server's records count as unknown. */
const READ_TIMEOUT_MS = 15_000;
/** A server may work on a request for that long, so until then a missing record proves nothing. */
const SERVER_WORK_MS = 10_000;
/** A gateway answers so while the server behind it may still be working on the request. */
const GATEWAY_TIMEOUT = 504;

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

/** Not kept in `operations`: one of those may call `sendOnce` under its own name, and would wait for itself. */
const submissions = createOperations();
/** By `key`, also from an earlier session: until such a request ends, its record may be missing. */
const requests = new Map<string, Promise<unknown>>();

/**
 * Sends what must not arrive twice, such as a booking, a signature or a ticket.
 *
 * 1. If it is unknown whether an earlier attempt with this `key` has arrived, its record is looked for first. Only if
 *    there is none, the submission is sent again.
 * 2. Before sending, the phone stores which similar records the server already has.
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
  /** Undefined if the records from before sending couldn't be read. */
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
    await requests.get(key);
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
  const request = send().finally(() => requests.delete(key));
  requests.set(key, request);
  const answer = await request;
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
  while (arrival.state === 'unknown' && isCurrent() && (await askToReload())) {
    arrival = await search(attempt);
    // Records that can't be told from older ones stay so, however often the student reloads.
    if ('isRead' in arrival) break;
  }
  if (arrival.state === 'not arrived') return {end: 'falhou', answer};
  // Without `idsBefore` a later search can't tell new records from old ones, and could block each new attempt.
  if (arrival.state === 'arrived' || !idsBefore) await uncertain.forget(submission.key);
  return arrival.state === 'arrived' ? {end: 'enviado', record: arrival.record} : {end: 'incerto'};
}

type Arrival<ServerRecord> =
  {state: 'arrived'; record: ServerRecord} | {state: 'not arrived' | 'unknown'; isRead?: true};

async function search<T, ServerRecord>({
  submission,
  isCurrent,
  idsBefore,
}: Attempt<T, ServerRecord>): Promise<Arrival<ServerRecord>> {
  const records = isCurrent() ? await findAll(submission) : undefined;
  if (!records) return {state: 'unknown'};
  // Without `idsBefore` a record may be an old one, so only the answer `true` of `findRecords` counts.
  const record = records.find(one =>
    idsBefore ? !idsBefore.includes(idOfRecord(submission, one)) : one === true,
  );
  if (record != null) return {state: 'arrived', record};
  return {state: idsBefore || !records.length ? 'not arrived' : 'unknown', isRead: true};
}

const searchBriefly = async <T, ServerRecord>(
  attempt: Attempt<T, ServerRecord>,
): Promise<Arrival<ServerRecord>> => (await atMost(READ_TIMEOUT_MS, search(attempt))) ?? {state: 'unknown'};

/** A new record may appear only seconds later, or when the server has finished its work on the request. */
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
  const {recordsBefore = () => findAll(submission)} = submission;
  const records =
    typeof recordsBefore === 'function' ? await atMost(READ_TIMEOUT_MS, recordsBefore()) : recordsBefore;
  return records?.map(record => idOfRecord(submission, record));
}
