import {captureSession} from '../session/captureSession';
import {keptForStudent} from '../session/keptForStudent';
import {md5} from '../texts/md5';

interface UncertainSubmission {
  /** The ids of similar records that the server had before sending. Undefined if they couldn't be read. */
  antes?: string[];
  /** The server has answered, if only with an error, and so no longer works on the request. */
  isRespondido?: boolean;
}

/** What is sent again later than that counts as new. */
const MAX_AGE_MS = 24 * 60 * 60 * 1000;
const ofStudent = keptForStudent<UncertainSubmission>('enviosIncertos', MAX_AGE_MS);

/** Stores only a digest of each key, because a key may contain what the student has written. */
export async function uncertainSubmissions() {
  const isCurrent = captureSession();
  const entries = await ofStudent();
  return {
    read: (key: string) => entries.read(md5(key)),
    keep: (key: string, submission: UncertainSubmission): Promise<void> => entries.keep(md5(key), submission),
    /** Does nothing after a sign-out: the student hasn't read the result, and could send the same twice. */
    async forget(key: string): Promise<void> {
      if (isCurrent()) await entries.forget(md5(key));
    },
  };
}
