import {captureSession} from './captureSession';

/**
 * Waits for `work`, but never settles if the session has changed meanwhile. The code after the `await` then doesn't
 * run, so nothing that was started for one student appears for the next.
 */
export async function withinSession<T>(work: Promise<T>): Promise<T> {
  const isCurrent = captureSession();
  try {
    return await work;
  } finally {
    if (!isCurrent()) await new Promise(() => {});
  }
}
