import {requireNativeModule} from 'expo';

interface DownloadState {
  /**
   * "waiting": not started yet, or no connection. "paused": interrupted by an error; Android tries again after half a
   * minute or later.
   */
  status: 'waiting' | 'paused' | 'running' | 'done' | 'failed';
  received: number;
  /** The size of the file in bytes, -1 while it is unknown. */
  total: number;
  /** When the file last changed, in milliseconds since the epoch. */
  lastWrite: number;
}

interface PhoneFiles {
  /** Starts a download and resolves with its id. */
  startDownload(
    address: string,
    headers: Record<string, string>,
    path: string,
    title: string,
  ): Promise<number>;
  downloadState(id: number, path: string): Promise<DownloadState>;
  removeDownload(id: number): Promise<void>;
  /** Reads the first bytes of a file. Each character of the result stands for one byte. */
  readStart(path: string): Promise<string>;
  openFile(path: string, choose: boolean): Promise<void>;
}

/**
 * The app's own native module. It is loaded at its first use, so that a build without it fails only when a file is
 * opened or downloaded, not at the start.
 */
export const phoneFiles = (): PhoneFiles => requireNativeModule<PhoneFiles>('PhoneFiles');
