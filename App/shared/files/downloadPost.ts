/*
 * Posts a form and, if the answer is a document, saves and opens it. The permission comes first,
 * then the request, then a check of the received bytes against the file name, and only then the
 * write. Trouble up to the write goes to `onFailure`; a file that is saved but not opened gives a
 * notice instead.
 */
import {formBody} from '@/core/http/formBody';
import {raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import type {ApiResponse} from '@/core/http/types';
import {fitsName, startOf} from '@/core/platform/files/fileStart';
import {transferFailure} from '@/core/platform/files/transferFailure';
import {withinSession} from '@/core/session/withinSession';
import {abrirArquivo} from './abrirArquivo';
import {downloadNotices} from './downloadNotices';
import {errorMessage} from './errorMessage';
import {maySaveFiles} from './maySaveFiles';
import {saveBytes} from './saveFile';
import {NO_STORAGE_PERMISSION} from './texts';

type FormAnswer = ApiResponse<ArrayBuffer>;

interface DocumentForm {
  dsUrl: string;
  /** Sent in this order. */
  fields: Record<string, unknown>;
  fileName: string;
  /** Only called if the answer is a document. */
  onAnswer?: (answer: FormAnswer) => void;
  /** Also called if the server answers with an error or with nothing. */
  onHtml?: () => void;
  onFailure?: (message: string) => void;
}

/**
 * A caller who passes only `onHtml` hears of failures there too, but without the message.
 */
export async function downloadPost(
  isOnTop: () => boolean,
  {dsUrl, fields, fileName, onAnswer, onHtml, onFailure = () => onHtml?.()}: DocumentForm,
): Promise<void> {
  let path: string;
  try {
    if (!(await maySaveFiles())) throw new Error(NO_STORAGE_PERMISSION);
    const answer = await withinSession(postForm(dsUrl, fields));
    // An error status or missing data becomes zero bytes, so that one check below handles these
    // cases as well.
    const bytes = new Uint8Array((answer.ok && answer.data) || []);
    if (!fitsName(fileName, startOf(bytes))) {
      onHtml?.();
      return;
    }
    // Runs inside the `try` and before the write: if the callback throws, nothing is saved and
    // `onFailure` is called.
    onAnswer?.(answer);
    path = await saveBytes(fileName, bytes);
  } catch (error) {
    const message = errorMessage(error);
    console.log('Erro ao enviar FormData e baixar o arquivo:', message);
    onFailure(message);
    return;
  }
  // Reached only with `path` set, as the other branches return.
  if (!isOnTop() || !(await abrirArquivo(path))) downloadNotices().noViewer();
}

async function postForm(dsUrl: string, fields: Record<string, unknown>): Promise<FormAnswer> {
  const answer = await sendRequest({
    method: 'POST',
    address: raw(dsUrl),
    body: formBody(fields),
    headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    responseType: 'arraybuffer',
  });
  // An HTTP error has a status and is returned; only a request without an answer throws.
  if (answer.status === undefined) throw new Error(transferFailure.failed);
  return answer;
}
