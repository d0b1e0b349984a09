import {readFileSync} from 'node:fs';
import {basename, join} from 'node:path';

import {answer, type Answer} from './call.ts';

/** A picture that lies in this folder below `static/`; the request names the rest of its path. */
export function storedPicture(folder: string, ...names: string[]): Answer {
  try {
    const bytes = readFileSync(join('local-server/static', folder, ...names.map(name => basename(name))));
    return answer(200, bytes, {'Content-Type': 'image/png'});
  } catch {
    return answer(404, 'Arquivo não encontrado');
  }
}
