const EVENTS = ['resize', 'focusin', 'focusout'];
// If less than this part of the window's height is left, a keyboard must be open. The browser's own bars take away
// less than a quarter.
const LEFT_BY_KEYBOARD = 0.75;

let whole = {width: 0, height: 0};
const measure = () => {
  const {innerWidth: width, innerHeight: height} = window;
  if (width !== whole.width || height > whole.height) whole = {width, height};
};
measure();
addEventListener('resize', measure);

/**
 * Browsers don't report an open keyboard. So the keyboard counts as open if a field has the focus and the window has
 * become much lower.
 */
export const keyboard = {
  isUp: (): boolean =>
    innerHeight < whole.height * LEFT_BY_KEYBOARD &&
    Boolean(document.activeElement?.matches('input, textarea')),
  listen(listener: () => void): () => void {
    EVENTS.forEach(event => addEventListener(event, listener));
    return () => EVENTS.forEach(event => removeEventListener(event, listener));
  },
};
