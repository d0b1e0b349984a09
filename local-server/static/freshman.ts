import {readFileSync} from 'node:fs';
import {basename} from 'node:path';

import {answer, type Answers, type Handler} from '../call.ts';

/** The pictures of the freshman space, under the names that the app asks for. */
const imagem: Handler = ({params: {pasta = '', arquivo}}) => {
  try {
    const bytes = readFileSync(`local-server/static/espaco-calouro/${basename(pasta)}/${basename(arquivo)}`);
    return answer(200, bytes, {'Content-Type': 'image/png'});
  } catch {
    return answer(404, 'Arquivo não encontrado');
  }
};

export default {
  'GET /img/espaco-calouro/{arquivo}': imagem,
  'GET /img/espaco-calouro/{pasta}/{arquivo}': imagem,
} satisfies Answers;
