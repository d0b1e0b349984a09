const NOMES =
  'a|abbr|acronym|address|article|aside|audio|b|base|basefont|bdi|bdo|big|blockquote|body|br|button|caption|center|' +
  'cite|code|col|colgroup|dd|del|details|dfn|div|dl|dt|em|embed|fieldset|figcaption|figure|font|footer|form|frame|' +
  'frameset|h[1-6]|head|header|hr|html|i|iframe|img|input|ins|kbd|label|legend|li|link|main|map|mark|mathjax|' +
  'meta|nav|noscript|object|ol|optgroup|option|p|param|pre|q|s|samp|script|section|select|small|source|span|strike|' +
  'strong|style|sub|summary|sup|table|tbody|td|textarea|textformat|tfoot|th|thead|title|tr|tt|u|ul|var|video|wbr';

// A word processor's own elements, such as "o:p", come along with what is pasted.
const ELEMENTO = new RegExp(`^<(?:[!?]|/?(?:${NOMES}|\\w+:\\w+)(?=[\\s/>]))`, 'i');

// Quick on any text, as all patterns for texts of others must be.
const TAG_OU_MENOR = /<!--|<[a-z/!?](?:"[^"]*"|'[^']*'|[^"'<>])*>|</gi;

// They hold elements of their own, up to their end. One that has none is a word.
const MUNDO = /^<(math|svg|template|xml)(?=[\s/>])/i;

/** Escapes each "<" that begins no element of HTML, as in "a<b" and "<CPF>". */
export function escaparMenores(html: string): string {
  const minusculas = html.toLowerCase();
  const semFim = new Set<string>();
  let fim = -1;
  return html.replace(TAG_OU_MENOR, (tag: string, inicio: number) => {
    if (inicio <= fim || ELEMENTO.test(tag)) return tag;
    const mundo = MUNDO.exec(tag)?.[1].toLowerCase();
    if (mundo && !semFim.has(mundo)) {
      fim = minusculas.indexOf(`</${mundo}`, inicio);
      if (fim > 0) return tag;
      semFim.add(mundo);
    }
    return tag.replaceAll('<', '&lt;');
  });
}
