import type {LoadAnswer} from '../hooks/settle';

/**
 * Reads something from the answer to a lookup. Gives undefined, which means "unknown", if the request has failed. If
 * a failed lookup counted as "no such record", `sendOnce` would send again what has already arrived.
 */
export async function ifLoaded<T, Found>(
  answer: Promise<LoadAnswer<T>>,
  read: (data: T | undefined) => Found,
): Promise<Found | undefined> {
  const {ok, data} = await answer;
  return ok ? read(data) : undefined;
}
