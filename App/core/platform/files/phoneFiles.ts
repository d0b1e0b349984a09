import {requireNativeModule} from 'expo';

interface DownloadState {
  /** "waiting" for a turn or a line; "paused" after a fault, to be tried again by the phone in half a minute or more. */
  status: 'waiting' | 'paused' | 'running' | 'done' | 'failed';
  received: number;
  /** -1 while unknown. */
  total: number;
  /** When the file was last written to. */
  lastWrite: number;
}

interface PhoneFiles {
  /** Resolves with the download's number. */
  startDownload(
    address: string,
    headers: Record<string, string>,
    path: string,
    title: string,
  ): Promise<number>;
  downloadState(id: number, path: string): Promise<DownloadState>;
  removeDownload(id: number): Promise<void>;
  /** The first bytes of a file, one character each. */
  readStart(path: string): Promise<string>;
  openFile(path: string, choose: boolean): Promise<void>;
}

/** The project's own module, looked for when first needed: a build without it fails at its files only. */
export const phoneFiles = (): PhoneFiles => requireNativeModule<PhoneFiles>('PhoneFiles');
