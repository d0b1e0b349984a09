import {readFile} from 'node:fs/promises';
import {extname, join, normalize} from 'node:path';
import {answer, type Answer} from './call.ts';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** A path without a file extension is the address of a screen. */
export async function webPage(root: string | undefined, pathname: string): Promise<Answer> {
  if (!root) return answer(404, 'Nothing lives at this address');
  const path = normalize(decodeURIComponent(pathname));
  const type = types[extname(path)];
  try {
    const bytes = await readFile(join(root, type ? path : 'index.html'));
    return answer(200, bytes, {'Content-Type': type ?? types['.html']});
  } catch {
    return answer(404, `${path} isn't part of the page`);
  }
}
