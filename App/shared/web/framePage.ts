// What a page has in the phone's web view, but lacks in a browser's frame.
const BRIDGE = `
window.ReactNativeWebView = {postMessage: text => parent.postMessage({frameMessage: String(text)}, '*')};
window.open = address => { location.href = address; return window; };
addEventListener('click', ({target}) => {
  const link = target.closest && target.closest('a[target]');
  if (link) link.target = '_self';
}, true);
addEventListener('message', ({source, data}) => {
  if (source === parent && data && data.frameScript) (0, eval)(data.frameScript);
});`;

/**
 * A `</script` inside the code would end the element early; in a JavaScript string, `<\/script`
 * means the same.
 */
const inline = (script: string) => `<script>${script.replace(/<\/script/gi, '<\\/script')}</script>`;

/**
 * `&` must go first, or the `&` of `&quot;` would be escaped again: `a"&b` becomes
 * `a&quot;&amp;b`.
 */
const escapeAttribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

/**
 * The doctype stays in front, or the browser would use quirks mode. The bridge precedes the page's
 * own scripts, which may use it at once. The line break after `script` keeps a closing `//`
 * comment from swallowing the brackets.
 */
export function framePage(html: string, {baseUrl, script}: {baseUrl?: string; script?: string}): string {
  const base = baseUrl ? `<base href="${escapeAttribute(baseUrl)}">` : '';
  const onLoad = script
    ? inline(`addEventListener('load', () => requestAnimationFrame(() => {${script}\n}));`)
    : '';
  const [doctype = ''] = /^\s*<!doctype[^>]*>/i.exec(html) ?? [];
  return `${doctype}${base}${inline(BRIDGE)}${onLoad}${html.slice(doctype.length)}`;
}

/** A frame can't load an address with POST in any other way. */
export function postingPage(address: string, body = ''): string {
  // Repeated names survive in order: `a=1&a=2` gives two inputs.
  const fields = [...new URLSearchParams(body)]
    .map(([name, value]) => `<input name="${escapeAttribute(name)}" value="${escapeAttribute(value)}">`)
    .join('');
  return `<form hidden method="post" action="${escapeAttribute(address)}">${fields}</form>
<script>document.forms[0].submit()</script>`;
}
