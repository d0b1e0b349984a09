import type {LoadAnswer} from '../basics/settle';

/** If a failed look-up counted as "nothing there", `sendOnce` would send again what has already arrived. */
export async function ifLoaded<T, Found>(
  answer: Promise<LoadAnswer<T>>,
  read: (data: T | undefined) => Found,
): Promise<Found | undefined> {
  const {ok, data} = await answer;
  return ok ? read(data) : undefined;
}
