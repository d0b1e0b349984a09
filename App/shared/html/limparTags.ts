// These patterns stay quick on any text: one made to slow them down would freeze the phone of whoever opens it.
const TAG = /<[a-z](?:"[^"]*"|'[^']*'|[^"'<>])*>/gi;

const attribute = (name: string) => new RegExp(`${name}\\s*=\\s*["'].*?["']`);
/** Up to a ";" with the blanks around it, or up to the end of the attribute or tag. */
const property = (name: string) => new RegExp(`${name}\\s*:[^;>"']*(?:;\\s*|(?=[>"']))`);

// Sizes, paddings and positions that do not fit a phone. Each goes once, at its first place.
const STEPS: [RegExp | string, string][] = [
  [attribute('width'), ' '],
  [attribute('height'), ' '],
  [property('overflow'), ''],
  [property('padding-bottom'), ''],
  [property('padding-top'), ''],
  [property('padding-right'), ''],
  [property('width'), ''],
  [property('padding-left'), ''],
  ['style="<', ''],
  [property('position'), ''],
  ['position:absolute;', ''],
  ['position:relative;', ''],
  ['height:0;', ''],
];

/** Changes the first tag that `limpar` changes; visible text stays whole. */
export function mudarPrimeiraTag(html: string, limpar: (tag: string) => string): string {
  let isDone = false;
  return html.replace(TAG, tag => {
    if (isDone) return tag;
    const cleaned = limpar(tag);
    isDone = cleaned !== tag;
    return cleaned;
  });
}

/** Takes the fixed sizes and positions out of the tags. */
export const limparTags = (html: string): string =>
  STEPS.reduce(
    (text, [found, replacement]) => mudarPrimeiraTag(text, tag => tag.replace(found, replacement)),
    html,
  );
