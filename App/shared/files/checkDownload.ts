/*
 * Sends a HEAD request to learn what an address serves without fetching the content. An answer
 * without a status becomes an exception with a text for the student, while an unsuitable answer
 * gives false.
 */
import {raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {isPageByName} from '@/core/platform/files/fileStart';
import {TRANSFER_SILENCE, transferFailure} from '@/core/platform/files/transferFailure';
import {withinSession} from '@/core/session/withinSession';
import {openAddress} from './openAddress';

/**
 * Anchored only at the start, so 'text/html; charset=utf-8' matches too.
 */
const PAGE_OR_RECORD = /^(text\/html|application\/(xhtml\+xml|json))/;

/** Gives false for an address that serves no file, which it opens outside the app instead. */
export async function checkDownload(
  dsUrl: string,
  fileName: string,
  headers?: Record<string, string>,
): Promise<boolean> {
  const address = dsUrl.trim();
  const answer = await withinSession(
    sendRequest({method: 'HEAD', address: raw(address), headers, timeout: TRANSFER_SILENCE}),
  );
  if (answer.status === undefined)
    throw new Error(transferFailure[answer.problem === 'TIMEOUT_ERROR' ? 'silent' : 'failed']);
  // A missing type doesn't match the pattern, so a successful answer without one counts as a file.
  const contentType = answer.headers?.['content-type']?.toLowerCase() ?? '';
  if (answer.ok && (isPageByName(fileName) || !PAGE_OR_RECORD.test(contentType))) return true;
  await openAddress(address);
  return false;
}
