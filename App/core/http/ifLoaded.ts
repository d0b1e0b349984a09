import type {LoadAnswer} from '../hooks/settle';

/**
 * What `read` finds in a good answer; undefined, which means "unknown", after a failed one. If a failed look at the
 * server's record counted as an empty record, `envioUnico` would send again what has arrived.
 */
export async function ifLoaded<T, Found>(
  answer: Promise<LoadAnswer<T>>,
  read: (data: T | undefined) => Found,
): Promise<Found | undefined> {
  const {ok, data} = await answer;
  return ok ? read(data) : undefined;
}
