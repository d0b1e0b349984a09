// Up to the closing mark, which may follow a "!" of the formula itself, and past no further opening one.
const TEX = '((?:(?!@!|!@(?!!))[^])*)';
const MARKED = new RegExp(`!!@${TEX}@!!|!@${TEX}@!`, 'g');
// A "<" that opens no tag belongs to the formula.
const LESS_THAN = /<(?!\/?[a-z][^<>]*>)/gi;

/** Each formula between "!!@" and "@!!" (displayed) or "!@" and "@!" (inline) becomes a `mathjax` element. */
export const marcarFormulas = (html: string): string =>
  html.replace(MARKED, (_, displayed?: string, inline?: string) => {
    const tex = (displayed ?? inline ?? '').replace(LESS_THAN, '&lt;');
    return `<mathjax${displayed === undefined ? '' : ' displayed'}>!${tex}!</mathjax>`;
  });

/** The formulas as they were typed, for a text that draws none. */
export const semMarcasDeFormula = (html: string): string =>
  html.replace(MARKED, (_, displayed?: string, inline?: string) => displayed ?? inline ?? '');
