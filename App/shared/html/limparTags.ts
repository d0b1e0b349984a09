// These patterns stay quick on any text: one made to slow them down would freeze the phone of whoever opens it.
const TAG = /<[a-z](?:"[^"]*"|'[^']*'|[^"'<>])*>/gi;

/** Up to a ";" with the blanks around it, or up to the end of the attribute or tag. */
const property = (name: string) => new RegExp(`${name}\\s*:[^;>"']*(?:;\\s*|(?=[>"']))`);

// What does not fit a phone. Each goes once, at its first place.
const STEPS = [
  property('overflow'),
  property('padding-bottom'),
  property('padding-top'),
  property('padding-right'),
  property('padding-left'),
  'style="<',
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

/** Takes the first paddings out of the tags. */
export const limparTags = (html: string): string =>
  STEPS.reduce<string>((text, step) => mudarPrimeiraTag(text, tag => tag.replace(step, '')), html);
