import type {LoadAnswer} from '../basics/settle';

/**
 * Reads a value from the answer to a request that looks something up, such as the student's bookings. Gives
 * undefined, which means "unknown", if the request has failed. If a failed request counted as "no such booking",
 * `sendOnce` would send again what has already arrived.
 */
export async function ifLoaded<T, Found>(
  answer: Promise<LoadAnswer<T>>,
  read: (data: T | undefined) => Found,
): Promise<Found | undefined> {
  const {ok, data} = await answer;
  return ok ? read(data) : undefined;
}
