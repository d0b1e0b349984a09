/*
 * Reads the size and the content of a picked file from its address.
 */
import {File} from 'expo-file-system';

export const pickedFile = {
  /** In bytes. */
  size: (uri: string): number => new File(uri).size,
  base64: (uri: string): Promise<string> => new File(uri).base64(),
};
