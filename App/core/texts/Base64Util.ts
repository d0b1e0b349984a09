export const Base64Util = {
  /** Each character stands for one byte, 0 to 255. */
  encode: (bytes: string): string => btoa(bytes),

  /** As UTF-8. */
  encodeText: (text: string): string => btoa(String.fromCharCode(...new TextEncoder().encode(text))),
};
