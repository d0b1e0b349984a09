export const Base64Util = {
  /** Encodes bytes in Base64. Each character of `bytes` stands for one byte, 0 to 255. */
  encode: (bytes: string): string => btoa(bytes),

  /** Encodes any text in Base64, as UTF-8. */
  encodeText: (text: string): string => btoa(String.fromCharCode(...new TextEncoder().encode(text))),
};
