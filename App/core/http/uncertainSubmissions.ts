import {keptForStudent} from '../session/keptForStudent';
import {md5} from '../texts/md5';

/** A submission of which nobody knows whether it has arrived. */
interface UncertainSubmission {
  /** The ids of the similar records that the server had before sending. Undefined if they couldn't be read. */
  antes?: string[];
  /**
   * Whether the server has answered, even if only with an error. It is then no longer working on the request, and the
   * app needn't wait before it looks for the record.
   */
  isRespondido?: boolean;
}

/**
 * For how long an uncertain submission is remembered. If the student sends the same thing later than that, it counts
 * as a new submission.
 */
const MAX_AGE_MS = 24 * 60 * 60 * 1000;
const ofStudent = keptForStudent<UncertainSubmission>('enviosIncertos', MAX_AGE_MS);

/**
 * Stores on the phone which submissions are uncertain, so that they aren't sent twice even if the app was closed
 * meanwhile. Only a digest of each key is stored, since a key may contain what the student has written.
 */
export async function uncertainSubmissions() {
  const entries = await ofStudent();
  return {
    read: (key: string) => entries.read(md5(key)),
    keep: (key: string, submission: UncertainSubmission): Promise<void> => entries.keep(md5(key), submission),
    forget: (key: string): Promise<void> => entries.forget(md5(key)),
  };
}
