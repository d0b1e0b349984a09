/**
 * Shortens names and sets their capitals for display. A missing name stays undefined here, while
 * the other functions turn missing input into an empty text.
 */
export const primeiroNome = (name: string | null | undefined): string | undefined => name?.split(' ')[0];

export const capitalizeFirst = (text: string | null | undefined = ''): string =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

export const sentenceCase = (text: string | number | null | undefined): string =>
  capitalizeFirst(String(text ?? '').toLowerCase());

/**
 * Without `lowerFirst` the capitals inside words stay.
 */
export function capitalize(text: string | number | null | undefined, lowerFirst = false): string {
  const start = lowerFirst ? String(text ?? '').toLowerCase() : String(text ?? '');
  // The lookbehind takes the blank, quotation mark or bracket before a word without replacing it.
  // A hyphen starts no new word.
  return start.replace(/(?<=^|[\s"'([{])\S/g, character => character.toUpperCase());
}
