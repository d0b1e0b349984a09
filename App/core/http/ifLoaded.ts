import {atMost} from '../basics/atMost';
import type {LoadAnswer} from '../basics/settle';
import {saysNone} from './saysNone';
import type {ApiResponse} from './types';

/** If a failed look-up counted as "nothing there", `sendOnce` would send again what has already arrived. */
export async function ifLoaded<T, Found>(
  answer: Promise<LoadAnswer<T>>,
  read: (data: T | undefined) => Found,
): Promise<Found | undefined> {
  const {ok, data} = await answer;
  return ok ? read(data) : undefined;
}

/** Only for `recordsBefore`: after sending, the 404 of a service that is down would mean "not arrived". */
export const ifLoadedOrNone = <T, Found>(
  answer: Promise<ApiResponse<T>>,
  read: (data: T | undefined) => Found,
): Promise<Found | undefined> =>
  ifLoaded(
    answer.then(given => (saysNone(given) ? {ok: true} : given)),
    read,
  );

const LIST_TIMEOUT_MS = 5000;

/** Only for `recordsBefore`: a list that fails, or is silent for 5 seconds, counts as empty. */
export const foundOrNone =
  <Found>(find: () => Promise<Found[] | undefined>) =>
  async (): Promise<Found[]> =>
    (await atMost(LIST_TIMEOUT_MS, find())) ?? [];
