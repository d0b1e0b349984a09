import {captureSession} from './captureSession';

/** Never settles if the session has changed, so that the code after the `await` doesn't run. */
export async function withinSession<T>(work: Promise<T>): Promise<T> {
  const isCurrent = captureSession();
  try {
    return await work;
  } finally {
    if (!isCurrent()) await new Promise(() => {});
  }
}
