export const Base64Util = {
  /** Base64 of bytes: each character is one, 0 to 255. */
  encode: (bytes: string): string => btoa(bytes),

  /** Base64 of any text, written as UTF-8. */
  encodeTexto: (text: string): string => btoa(String.fromCharCode(...new TextEncoder().encode(text))),
};
