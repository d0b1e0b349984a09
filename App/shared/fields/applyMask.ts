import type {Mask} from '../../core/texts/masks';

interface MaskedText {
  text: string;
  /** Where the next sign will stand. */
  caret: number;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The place behind the nth digit. */
function behindDigit(text: string, count: number) {
  let place = 0;
  for (let seen = 0; seen < count; place++) if (/\d/.test(text[place])) seen++;
  return place;
}

/**
 * What a masked field holds after the student has typed, pasted or deleted something: the caret stays between the same
 * digits.
 */
export function applyMask(mask: Mask, before: string, {text, caret}: MaskedText): MaskedText {
  const behind = digitsOf(text.slice(caret));
  const masked = mask(text);
  const digits = digitsOf(masked);
  // In the middle of a full field a further digit would push out the last one: it is refused, as elsewhere.
  if (!digits.endsWith(behind))
    return {text: before, caret: behindDigit(before, digitsOf(before).length - behind.length)};
  return {
    text: masked,
    caret: behind ? behindDigit(masked, digits.length - behind.length) : masked.length,
  };
}

/** How a value that nobody typed shows: as it is, where the mask would take something out of it. */
export function showMasked(mask: Mask, value: string): string {
  const signs = (text: string) => text.replace(/[^\p{L}\d]/gu, '');
  const text = mask(value);
  return signs(text).endsWith(signs(value)) ? text : value;
}
