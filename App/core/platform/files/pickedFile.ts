import {File} from 'expo-file-system';

export const pickedFile = {
  /** The size in bytes. */
  size: (uri: string): number => new File(uri).size,
  /** The file's content in Base64. Rejects if it can't be read. */
  base64: (uri: string): Promise<string> => new File(uri).base64(),
};
