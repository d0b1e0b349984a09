import {atMost} from '../basics/atMost';
import {createOperations} from '../session/createOperations';
import {dialog} from '../platform/dialog';
import {network} from '../platform/phone/network';
import {captureSession} from '../session/captureSession';
import {isDecided} from './isDecided';
import {lookTwice, NEWS_MS} from './lookTwice';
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
   * Nobody knows whether the submission has arrived. A dialog has already told the student so, and the caller should
   * show nothing more.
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
const GATEWAY_TIMEOUT = 504;
/**
 * How long the app looks for a new record on the server after sending. Then a dialog tells the student that the
 * result is unknown, and offers to look again. That second search has no such limit.
 */
const CHECK_TIMEOUT_MS = 15_000;

const isOk = ({ok}: ApiResponse) => ok;
const isRefusal = (answer: ApiResponse) => !answer.ok && isDecided(answer);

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
 * Sends what must not arrive twice: a payment, a signature, a booking, an exam's answer.
 *
 * 1. Before sending it notes which similar records the server already has. It also stores on the phone that a
 *    submission with this `key` is on its way.
 * 2. If the server accepts or refuses, that is the result.
 * 3. If the answer gets lost, or is a server error, it looks for a new record on the server. If there is one, the
 *    submission has arrived.
 * 4. If the records can't be read either, a dialog offers to look for the record again. Nothing is sent again.
 * 5. If the result stays unknown, or the app is closed before it is known, the next attempt first looks for the
 *    record of the earlier one. It sends again only if there is none. If the server refuses this second attempt, the
 *    records are checked once more, because the refusal may mean that the first attempt has arrived.
 *
 * Several calls with the same `key` at the same time send only once and get the same result.
 */
export const sendOnce = <T, ServerRecord = Id>(
  submission: Submission<T, ServerRecord>,
): Promise<Outcome<T, ServerRecord>> => submissions.join(submission.key, () => submit(submission));

async function submit<T, ServerRecord>(
  submission: Submission<T, ServerRecord>,
): Promise<Outcome<T, ServerRecord>> {
  const {key, send, isAccepted = isOk, isRefused = isRefusal} = submission;
  const isCurrent = captureSession();
  const uncertain = await uncertainSubmissions();
  const earlierTry = uncertain.read(key);
  let idsBefore = await readIdsBefore(submission, earlierTry);
  const findNew = async () => (isCurrent() ? findNewRecord(submission, idsBefore) : undefined);

  async function forget(outcome: Outcome<T, ServerRecord>): Promise<Outcome<T, ServerRecord>> {
    await uncertain.forget(key);
    return outcome;
  }
  const conclude = async (record: ServerRecord | null, answer?: ApiResponse<T>) =>
    record === null ? ({end: 'falhou', answer} as const) : forget({end: 'enviado', record});
  /** Asks the student whether to look for the record again, until it can be read or the student closes the dialog. */
  async function askUntilKnown(answer?: ApiResponse<T>): Promise<Outcome<T, ServerRecord>> {
    while (isCurrent() && (await askToReload())) {
      const record = await findNew();
      if (record !== undefined) return conclude(record, answer);
    }
    // `idsBefore` contains the ids of the records that the server had before sending. If they are unknown, no later
    // search could tell a new record from an old one, and the student could never send this again. So the app forgets
    // the uncertain submission. The dialog has warned the student, who can decide whether to send once more.
    return idsBefore ? {end: 'incerto'} : forget({end: 'incerto'});
  }
  /**
   * Finds out from the server's records whether the submission has arrived. It looks twice, because a new record may
   * appear only seconds later.
   */
  async function check(answer: ApiResponse<T>, isRefusedAnswer: boolean): Promise<Outcome<T, ServerRecord>> {
    if (answer.status && answer.status !== GATEWAY_TIMEOUT)
      await uncertain.keep(key, {antes: idsBefore, isRespondido: true});
    const record = await lookTwice(() => atMost(CHECK_TIMEOUT_MS, findNew()));
    if (record === undefined) return askUntilKnown(answer);
    return record === null && isRefusedAnswer ? forget({end: 'falhou', answer}) : conclude(record, answer);
  }

  if (earlierTry) {
    const remainingMs = earlierTry.isRespondido ? 0 : earlierTry.at + SERVER_WORK_MS - Date.now();
    const record = await findEarlier(findNew, Math.min(remainingMs, SERVER_WORK_MS));
    if (record === undefined) return askUntilKnown();
    if (record !== null) return conclude(record);
    // If `idsBefore` is still unknown here, `findNew` has found no similar record at all on the server. So there are
    // no earlier ids.
    idsBefore ??= [];
  }
  if (lacksIdsBefore(submission, idsBefore)) return {end: 'falhou', lacksRecordsBefore: true};
  const isConnected = await network.isConnected();
  // If another student has signed in meanwhile, the request would be sent in that student's name.
  if (!isCurrent()) return {end: 'incerto'};
  await uncertain.keep(key, {antes: idsBefore});
  const answer = await send();
  if (isAccepted(answer)) return forget({end: 'enviado', answer});
  const hasNeverLeft = !isConnected && answer.problem === 'NETWORK_ERROR';
  // After an earlier attempt with an unknown result, a refusal doesn't prove that nothing has arrived: the server may
  // refuse this attempt just because the earlier one has arrived.
  const isRefusedAnswer = isRefused(answer);
  return earlierTry || !(isRefusedAnswer || hasNeverLeft)
    ? check(answer, isRefusedAnswer)
    : forget({end: 'falhou', answer});
}

/**
 * Looks for the record of an earlier attempt whose result is unknown. The server may still be working on that attempt
 * for another `remainingMs` milliseconds, so the search is repeated until then. The remaining time is counted by the
 * waits between the searches, so that a change of the phone's clock doesn't matter.
 */
async function findEarlier<ServerRecord>(
  findNew: () => Promise<ServerRecord | null | undefined>,
  remainingMs: number,
): Promise<ServerRecord | null | undefined> {
  const record = await lookTwice(findNew);
  return record === null && remainingMs > NEWS_MS ? findEarlier(findNew, remainingMs - NEWS_MS) : record;
}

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
  earlierTry: {antes?: string[]} | undefined,
): Promise<string[] | undefined> {
  if (earlierTry) return earlierTry.antes;
  const {recordsBefore = () => atMost(READ_TIMEOUT_MS, findAll(submission))} = submission;
  const records = typeof recordsBefore === 'function' ? await recordsBefore() : recordsBefore;
  return records?.map(record => idOfRecord(submission, record));
}

const lacksIdsBefore = <T, ServerRecord>(
  {needsRecordsBefore = false}: Submission<T, ServerRecord>,
  idsBefore: string[] | undefined,
) => needsRecordsBefore && !idsBefore;

/**
 * Finds a record that the server didn't have before sending. Gives null if there is none. Gives undefined if the
 * records can't be read, or if it isn't clear whether one of them is new.
 */
async function findNewRecord<T, ServerRecord>(
  submission: Submission<T, ServerRecord>,
  idsBefore: string[] | undefined,
) {
  const records = await findAll(submission);
  // Without `idsBefore` a record may be an old one. Only two cases are clear: there is no record at all, or there can
  // be only one (`findRecords` gave true).
  if (!idsBefore) return records?.length === 0 ? null : records?.find(record => record === true);
  return records && (records.find(record => !idsBefore.includes(idOfRecord(submission, record))) ?? null);
}
