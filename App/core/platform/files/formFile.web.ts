/*
 * Fetches the file's bytes from its address, because a browser's form needs them and not a record.
 */
import type {LocalFile} from './formFile';

export async function formFile({uri, name, type}: LocalFile): Promise<Blob> {
  const stored = await fetch(uri);
  return new File([await stored.blob()], name, {type});
}
