const EVENTS = ['resize', 'focusin', 'focusout'];
// Its own bars take less of the window, a keyboard takes more.
const LEFT_BY_KEYBOARD = 0.75;

let whole = {width: 0, height: 0};
const measure = () => {
  const {innerWidth: width, innerHeight: height} = window;
  if (width !== whole.width || height > whole.height) whole = {width, height};
};
measure();
addEventListener('resize', measure);

/** A browser tells of no keyboard: a much lower window counts as one, while a field has the focus. */
export const keyboard = {
  isUp: (): boolean =>
    innerHeight < whole.height * LEFT_BY_KEYBOARD &&
    Boolean(document.activeElement?.matches('input, textarea')),
  listen(listener: () => void): () => void {
    EVENTS.forEach(event => addEventListener(event, listener));
    return () => EVENTS.forEach(event => removeEventListener(event, listener));
  },
};
