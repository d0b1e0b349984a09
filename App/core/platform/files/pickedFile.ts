import {File} from 'expo-file-system';

/** A file that the person has picked, by its `uri`. */
export const pickedFile = {
  /** In bytes. */
  size: (uri: string): number => new File(uri).size,
  /** Its content in Base64. Rejects when it can't be read. */
  base64: (uri: string): Promise<string> => new File(uri).base64(),
};
