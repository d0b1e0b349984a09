/*
 * Builds the web page that shows one table, and the script through which that page talks to the
 * app. The script posts a message when the size of the body changes and when the page is clicked.
 * A message is the key followed directly by JSON, so a receiver must cut the key off before it
 * parses the rest.
 */
import type {TemaCores} from '@/theme/colorScheme';
import {linkColor} from './linkColor';

export interface TableMessage {
  height?: number;
  isTouch?: boolean;
  /**
   * Missing after a touch beside a link, since JSON leaves out undefined.
   */
  link?: string;
}

/** `key` distinguishes the table's messages from those of pages that are embedded in the table. */
export const tableScript = (key: string) => `
const tell = message => ReactNativeWebView.postMessage('${key}' + JSON.stringify(message));
new ResizeObserver(() => tell({height: Math.ceil(document.body.scrollHeight)})).observe(document.body);
document.addEventListener('click', event => {
  const link = event.target.closest('a[href]');
  if (link) event.preventDefault();
  tell({isTouch: true, link: link ? String(link.href) : undefined});
});
true;`;

/**
 * The policy blocks scripts within the table's HTML, so tableScript isn't part of the page.
 */
export const tablePage = (table: string, color: string, colors: TemaCores) => `<!doctype html>
<html lang="pt-BR">
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'none'; object-src 'none'; base-uri 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; overflow-x: auto; font: 12px Roboto, sans-serif; color: ${color}; }
  table { width: 100%; max-width: 100% !important; table-layout: auto !important; border-spacing: 0.1em; opacity: 0.99; }
  caption { background: inherit; }
  td, th { border: 1px solid ${colors.outline}; padding: 4px; }
  a { color: ${linkColor(colors)}; }
  img, iframe, video, svg[viewBox] { max-width: 100%; height: auto; }
  audio { max-width: 100%; }
  img { background: #fff; }
</style>
${table}
</html>`;
