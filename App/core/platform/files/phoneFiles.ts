import {requireNativeModule} from 'expo';

interface DownloadState {
  /** "waiting": not started or without a connection. "paused": after an error; Android tries again later. */
  status: 'waiting' | 'paused' | 'running' | 'done' | 'failed';
  received: number;
  /** In bytes, -1 while it is unknown. */
  total: number;
  /** Milliseconds since 1970. */
  lastWrite: number;
}

interface PhoneFiles {
  /** Resolves with the download's id. */
  startDownload(
    address: string,
    headers: Record<string, string>,
    path: string,
    title: string,
  ): Promise<number>;
  downloadState(id: number, path: string): Promise<DownloadState>;
  removeDownload(id: number): Promise<void>;
  /** Each character stands for one byte. */
  readStart(path: string): Promise<string>;
  openFile(path: string, choose: boolean): Promise<void>;
}

/** Loaded at its first use, so that a build without the native module fails only then, not at the start. */
export const phoneFiles = (): PhoneFiles => requireNativeModule<PhoneFiles>('PhoneFiles');
