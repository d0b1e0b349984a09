const KEYCAP = '[\\u0023-\\u0039]\\uFE0F?\\u20E3';
const BEYOND_BASIC_PLANE = '[\\u{10000}-\\u{10FFFF}]';
const PICTOGRAPHS =
  '[\\u00A9\\u00AE\\u203C\\u2049\\u2122\\u2139\\u2190-\\u21FF\\u231A\\u231B\\u2328\\u23CF\\u23E9-\\u23F3' +
  '\\u23F8-\\u23FA\\u24C2\\u25AA\\u25AB\\u25B6\\u25C0\\u25FB-\\u25FE\\u2600-\\u27BF\\u2934\\u2935' +
  '\\u2B05-\\u2B07\\u2B1B\\u2B1C\\u2B50\\u2B55\\u3030\\u303D\\u3297\\u3299]';
const EMOJI = new RegExp([KEYCAP, BEYOND_BASIC_PLANE, PICTOGRAPHS].join('|'), 'gu');

/** In spite of its name it removes emoji, and ASCII characters stay. */
export const removeCaracteresASCII = (text: string): string => text.replace(EMOJI, '');

/** Invisible characters that joined removed emoji count as empty. */
export const isEmptyText = (text: string | null | undefined): boolean =>
  !/[^\s\uFE0F\u200D]/.test(text ?? '');

/** Removes only three angry faces, and of each only the first. */
export const removerApenasAlgunsEmotions = (text: string): string =>
  text.replace('\u{1F621}', '').replace('\u{1F620}', '').replace('\u{1F92C}', '');
