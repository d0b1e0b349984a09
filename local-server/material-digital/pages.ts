/*
 * Serves a digital book page that greets the reader by name, for any folder.
 */
import type {Answers, Handler} from '../call.ts';
import {html} from '../page.ts';

const livro: Handler = ({query}) => {
  // The parameter is JSON in base64; without it, an empty object is parsed.
  const param = Buffer.from(query.get('param') ?? '', 'base64').toString() || '{}';
  const {nome, disciplina} = JSON.parse(param) as {nome?: string; disciplina?: string};
  return html(200, 'Material digital', `Olá, ${nome}!`, `Disciplina: ${disciplina}`);
};

export default {'GET /{pasta}/index.html': livro} satisfies Answers;
