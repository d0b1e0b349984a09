import type {Mask} from '@/core/texts/masks';

interface MaskedText {
  text: string;
  caret: number;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** In "12.3" the third digit ends at position 4. */
function behindDigit(text: string, count: number) {
  let place = 0;
  for (let seen = 0; seen < count; place++) if (/\d/.test(text[place])) seen++;
  return place;
}

/** The caret stays between the same digits, even if the mask adds or removes characters before it. */
export function applyMask(mask: Mask, before: string, {text, caret}: MaskedText): MaskedText {
  const behind = digitsOf(text.slice(caret));
  const masked = mask(text);
  const digits = digitsOf(masked);
  // In a full field a digit typed in the middle would push out the last one, so it is refused.
  if (!digits.endsWith(behind))
    return {text: before, caret: behindDigit(before, digitsOf(before).length - behind.length)};
  return {
    text: masked,
    caret: behind ? behindDigit(masked, digits.length - behind.length) : masked.length,
  };
}

/** A value that would lose a letter or a digit to the mask is shown unchanged. */
export function showMasked(mask: Mask, value: string): string {
  const signs = (text: string) => text.replace(/[^\p{L}\d]/gu, '');
  const text = mask(value);
  return signs(text).endsWith(signs(value)) ? text : value;
}
