import {useSyncExternalStore} from 'react';

import type {ArquivoAnexo} from './ArquivoAnexo';

const running = new Map<ArquivoAnexo, Promise<unknown>>();
const listeners = new Set<() => void>();
const notifyListeners = () => listeners.forEach(listener => listener());

function listen(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Counts the file as being sent until that settles; its failure is the form's to report. */
export async function trackUpload(file: ArquivoAnexo, upload: unknown): Promise<void> {
  const end = Promise.resolve(upload).catch(() => undefined);
  running.set(file, end);
  notifyListeners();
  await end;
  running.delete(file);
  notifyListeners();
}

/** For whoever needs the file on the server before he goes on: at once when it isn't on its way. */
export const waitForUpload = async (file: ArquivoAnexo): Promise<void> => void (await running.get(file));

export const useIsUploading = (file: ArquivoAnexo | undefined): boolean =>
  useSyncExternalStore(listen, () => file !== undefined && running.has(file));
