const NAMES =
  'a|abbr|acronym|address|article|aside|audio|b|base|basefont|bdi|bdo|big|blockquote|body|br|button|caption|center|' +
  'cite|code|col|colgroup|dd|del|details|dfn|div|dl|dt|em|embed|fieldset|figcaption|figure|font|footer|form|frame|' +
  'frameset|h[1-6]|head|header|hr|html|i|iframe|img|input|ins|kbd|label|legend|li|link|main|map|mark|mathjax|' +
  'meta|nav|noscript|object|ol|optgroup|option|p|param|pre|q|s|samp|script|section|select|small|source|span|strike|' +
  'strong|style|sub|summary|sup|table|tbody|td|textarea|textformat|tfoot|th|thead|title|tr|tt|u|ul|var|video|wbr';

// Matches the beginning of an HTML element. Names with a colon, such as "o:p", count as well, because word processors
// add such elements to a text that is copied from them.
const ELEMENT = new RegExp(`^<(?:[!?]|/?(?:${NAMES}|\\w+:\\w+)(?=[\\s/>]))`, 'i');

// This pattern must be fast on any text, because anybody can write the texts. A slow one could block the app.
const TAG_OR_LESS_THAN = /<!--|<[a-z/!?](?:"[^"]*"|'[^']*'|[^"'<>])*>|</gi;

// The content of these elements is no HTML, but for instance MathML. So everything up to the end tag is left as it
// is. If there is no end tag, the author has only written about such an element, and the "<" is escaped.
const OWN_LANGUAGE = /^<(math|svg|template|xml)(?=[\s/>])/i;

/**
 * Escapes each "<" that doesn't begin an HTML element, as in "a<b" and "<CPF>". Otherwise the parser would take the
 * text after it for an element and drop it.
 */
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
