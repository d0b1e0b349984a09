/*
 * Builds small HTML pages that echo the request which opened them. `page` and `videoPage` take a
 * title when the routes are set up and return a handler that runs for each request; both escape
 * what they print. `page` goes through `html`, which turns strings and links into paragraphs,
 * while `videoPage` writes its own markup around a player.
 */
import {answer, type Answer, type Handler} from './call.ts';

const HTML = {'Content-Type': 'text/html; charset=utf-8'};
/**
 * `&` has to be replaced first: the other way round, `a<b` would become `a&lt;b` and then
 * `a&amp;lt;b`.
 */
const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

interface Link {
  text: string;
  href: string;
}

/**
 * `encodeURI` leaves `?`, `&` and `=` alone, so a query in the link still works, but encodes
 * double quotes, which would end the attribute.
 */
const written = (line: string | Link) =>
  typeof line === 'string' ? escaped(line) : `<a href="${encodeURI(line.href)}">${escaped(line.text)}</a>`;

export const html = (status: number, title: string, ...lines: (string | Link)[]): Answer =>
  answer(
    status,
    `<!doctype html><html lang="pt-BR"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escaped(title)}</title>
<style>body{font-family:sans-serif;margin:2rem;color:#1b3d63;overflow-wrap:anywhere}</style><h1>${escaped(title)}</h1>
${lines.map(line => `<p>${written(line)}</p>`).join('\n')}</html>`,
    HTML,
  );

/** Lists what it was opened with, so that a test can check it. */
export const page =
  (
    title: string,
    text = 'Esta página representa um endereço fora do aplicativo.',
    linkFor?: (sent: Record<string, string>) => Link,
  ): Handler =>
  ({world, query, fields}) => {
    // The session check applies only if a field named `token` was sent; without one the page opens
    // for anybody.
    const sent = fields();
    const token = sent.find(({name}) => name === 'token');
    if (token && !world.tokens.ownerOf(token.value, 'main')) return html(401, 'Sessão expirada');
    // Fields follow the query, so when both have the same name the page lists both, but `linkFor`
    // gets the field's value, as `Object.fromEntries` keeps the last.
    const shown = [...query, ...sent.map(({name, value}) => [name, value])];
    const lines = shown.map(([name, value]) => `${name}: ${value}`);
    return html(200, title, text, ...lines, ...(linkFor ? [linkFor(Object.fromEntries(shown))] : []));
  };

export const videoPage =
  (title: string): Handler =>
  ({origin, query, path}) =>
    answer(
      200,
      `<!doctype html><html lang="pt-BR"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escaped(title)}</title>
<style>body{font-family:sans-serif;margin:0}video{width:100%;height:100vh;background:#000}</style>
<video controls playsinline src="${origin}/webclass-files/conceituais/video/1/curta-aula.mp4"></video>
<p>${escaped([path, ...[...query].map(([name, value]) => `${name}: ${value}`)].join(' | '))}</p></html>`,
      HTML,
    );
