import {existsSync, readFileSync} from 'node:fs';
import {basename, join} from 'node:path';

import {answer, type Answers} from '../call.ts';
import {pdf} from '../documents.ts';

export default {
  'GET /img/laboratorios/{pasta}/{arquivo}': ({params}) => {
    const picture = join('local-server/static/laboratorios', basename(params.arquivo));
    return existsSync(picture)
      ? answer(200, readFileSync(picture), {'Content-Type': 'image/png'})
      : answer(404, 'Arquivo não encontrado');
  },
  'GET /documentos/cartavia/{arquivo}': ({params}) =>
    answer(200, pdf(params.arquivo), {'Content-Type': 'application/pdf'}),
} satisfies Answers;
