import {readFileSync} from 'node:fs';
import {answer, type Answers, type Call} from '../call.ts';
import {mp3} from '../documents.ts';

const legenda = `WEBVTT

00:00.000 --> 00:03.000
Bem-vindos à aula.
`;

/** How a class file is made, by its ending. WebM plays in every browser, whatever the file is called. */
const made: Record<string, [type: string, make: (path: string) => Buffer]> = {
  vtt: ['text/vtt', () => Buffer.from(legenda)],
  mp4: ['video/webm', () => readFileSync('local-server/webclass-files/aula.webm')],
  mp3: ['audio/mpeg', path => mp3(path)],
};

function file({path}: Call) {
  const [type, make] = made[path.slice(path.lastIndexOf('.') + 1)] ?? [];
  return make ? answer(200, make(path), {'Content-Type': type!}) : answer(404, 'Arquivo não encontrado');
}

export default {
  'GET /conceituais/{tipo}/{pacote}/{arquivo}': file,
  'GET /sobdemanda/{tipo}/{aula}/{arquivo}': file,
  'GET /ao-vivo/{arquivo}': file,
} satisfies Answers;
