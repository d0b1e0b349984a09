import type {Mask} from '@/core/texts/masks';

interface MaskedText {
  text: string;
  caret: number;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Returns the position just after the `count`th digit of a text. In "12.3" the third digit ends at position 4. */
function behindDigit(text: string, count: number) {
  let place = 0;
  for (let seen = 0; seen < count; place++) if (/\d/.test(text[place])) seen++;
  return place;
}

/**
 * Returns the new text and caret of a masked field after the student has typed, pasted or deleted something. The
 * caret stays between the same digits, even if the mask adds or removes characters before it.
 */
export function applyMask(mask: Mask, before: string, {text, caret}: MaskedText): MaskedText {
  const behind = digitsOf(text.slice(caret));
  const masked = mask(text);
  const digits = digitsOf(masked);
  // If the field is full, a digit typed in its middle would push out the last digit. So the typed digit is refused,
  // as it is at the end of a full field.
  if (!digits.endsWith(behind))
    return {text: before, caret: behindDigit(before, digitsOf(before).length - behind.length)};
  return {
    text: masked,
    caret: behind ? behindDigit(masked, digits.length - behind.length) : masked.length,
  };
}

/**
 * Formats a value that the student hasn't typed, such as one from the server. If the mask would remove a letter or a
 * digit, the value is shown unchanged.
 */
export function showMasked(mask: Mask, value: string): string {
  const signs = (text: string) => text.replace(/[^\p{L}\d]/gu, '');
  const text = mask(value);
  return signs(text).endsWith(signs(value)) ? text : value;
}
