import type {Formula, Typeset} from './formulas';

/**
 * Definitions could grow a thousandfold, a long chemical formula takes minutes on a phone, `\mmlToken` writes attributes
 * of its own into the drawing, and a colour with an address loads it.
 */
const REFUSED =
  /\\((def|let|(re)?new(command|environment)|Declare\w+|mmlToken)(?![a-z])|(ce|pu)(?![a-z])[^]{500})|url\s*\(/i;
/** Letters of the sources plus the area of the drawings, in squares as high as the font, plus `EACH` for a formula. */
const MAX_SIZE = 6000;
const EACH = 10;
/** In milliseconds. */
const MAX_TIME = 2000;
const MAX_TEXTS = 50;

interface Typesetting {
  time: number;
  formulas: Map<string, Formula | null>;
}

/** By text, because React may prepare a text several times, and each time would take `MAX_TIME` again. */
const typesettings = new Map<string, Typesetting>();

export function limitFormulas(typeset: Typeset, text: string): Typeset {
  const typesetting = typesettings.get(text) ?? {time: 0, formulas: new Map()};
  if (typesettings.size >= MAX_TEXTS) typesettings.clear();
  typesettings.set(text, typesetting);
  const {formulas} = typesetting;
  let size = 0;
  return (source, displayed) => {
    size += source.length + EACH;
    if (size > MAX_SIZE || REFUSED.test(source)) return null;
    const key = `${displayed} ${source}`;
    if (!formulas.has(key)) {
      const began = performance.now();
      formulas.set(key, typesetting.time > MAX_TIME ? null : typeset(source, displayed));
      typesetting.time += performance.now() - began;
    }
    const formula = formulas.get(key) ?? null;
    if (formula) size += formula.width * formula.height;
    return formula;
  };
}
