const NAMES =
  'a|abbr|acronym|address|article|aside|audio|b|base|basefont|bdi|bdo|big|blockquote|body|br|button|caption|center|' +
  'cite|code|col|colgroup|dd|del|details|dfn|div|dl|dt|em|embed|fieldset|figcaption|figure|font|footer|form|frame|' +
  'frameset|h[1-6]|head|header|hr|html|i|iframe|img|input|ins|kbd|label|legend|li|link|main|map|mark|mathjax|' +
  'meta|nav|noscript|object|ol|optgroup|option|p|param|pre|q|s|samp|script|section|select|small|source|span|strike|' +
  'strong|style|sub|summary|sup|table|tbody|td|textarea|textformat|tfoot|th|thead|title|tr|tt|u|ul|var|video|wbr';

// Names with a colon, such as "o:p", come with texts that were copied from a word processor.
const ELEMENT = new RegExp(`^<(?:[!?]|/?(?:${NAMES}|\\w+:[\\w-]+)(?=[\\s/>]))`, 'i');

// Anybody can write the texts, so this pattern must be fast on any of them. A slow one could block the app.
const TAG_OR_LESS_THAN = /<!--|<[a-z/!?](?:"[^"]*"|'[^']*'|[^"'<>])*>|</gi;

// Left as they are up to their end tag. Without one, the author has only written about such an element.
const OWN_LANGUAGE = /^<(math|svg|template|xml)(?=[\s/>])/i;

/** The parser would take the "<y" of "x<y" and "<CPF>" for elements, and drop them. */
export function escapeLessThan(html: string): string {
  const lowerCase = html.toLowerCase();
  const withoutEnd = new Set<string>();
  let end = -1;
  return html.replace(TAG_OR_LESS_THAN, (tag: string, start: number) => {
    if (start <= end || ELEMENT.test(tag)) return tag;
    const language = OWN_LANGUAGE.exec(tag)?.[1].toLowerCase();
    if (language && !withoutEnd.has(language)) {
      end = lowerCase.indexOf(`</${language}`, start);
      if (end > 0) return tag;
      withoutEnd.add(language);
    }
    return tag.replaceAll('<', '&lt;');
  });
}
