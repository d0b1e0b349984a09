import {useSyncExternalStore} from 'react';

import type {ArquivoAnexo} from './ArquivoAnexo';

const running = new Map<ArquivoAnexo, Promise<unknown>>();
const latest = new Map<string, ArquivoAnexo>();
const listeners = new Set<() => void>();
const notifyListeners = () => listeners.forEach(listener => listener());

function listen(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Ignores a failure of `upload`, because the form tells the student about it. */
export async function trackUpload(file: ArquivoAnexo, upload: unknown): Promise<void> {
  const end = Promise.resolve(upload).catch(() => undefined);
  running.set(file, end);
  latest.set(file.uri, file);
  notifyListeners();
  await end;
  running.delete(file);
  notifyListeners();
}

export const waitForUpload = async (file: ArquivoAnexo): Promise<void> => void (await running.get(file));

/** A file that was stored during its upload doesn't learn of the end, unlike the one that is being uploaded. */
export const trackedFile = <File extends ArquivoAnexo>(stored: File): File =>
  stored.uploaded ? stored : ((latest.get(stored.uri) as File | undefined) ?? stored);

export function reportProgress(file: ArquivoAnexo, percent: number | undefined): void {
  file.percent = percent;
  notifyListeners();
}

export const useUpload = (file: ArquivoAnexo) => ({
  isUploading: useSyncExternalStore(listen, () => running.has(file)),
  percent: useSyncExternalStore(listen, () => file.percent),
});
