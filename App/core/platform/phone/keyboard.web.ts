const EVENTS = ['resize', 'focusin', 'focusout'];
// The browser's own bars take away less than a quarter of the height, a keyboard takes more.
const LEFT_BY_KEYBOARD = 0.75;

let whole = {width: 0, height: 0};
const measure = () => {
  const {innerWidth: width, innerHeight: height} = window;
  if (width !== whole.width || height > whole.height) whole = {width, height};
};
measure();
addEventListener('resize', measure);

/** Browsers don't report an open keyboard, but the window becomes much lower. */
export const keyboard = {
  isUp: (): boolean =>
    innerHeight < whole.height * LEFT_BY_KEYBOARD &&
    Boolean(document.activeElement?.matches('input, textarea')),
  listen(listener: () => void): () => void {
    EVENTS.forEach(event => addEventListener(event, listener));
    return () => EVENTS.forEach(event => removeEventListener(event, listener));
  },
};
