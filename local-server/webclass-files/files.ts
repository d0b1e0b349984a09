import {readFileSync} from 'node:fs';
import {setTimeout as wait} from 'node:timers/promises';
import {answer, type Answers, type Call} from '../call.ts';
import {mp3} from '../documents.ts';

const legenda = `WEBVTT

00:00.000 --> 00:03.000
Bem-vindos à aula.
`;

const video = (file: string) => readFileSync(`local-server/webclass-files/${file}`);
/** Long enough for a test to see what the app shows while it loads. */
const LENTA = 5000;

const made: Record<string, [type: string, make: (path: string) => Buffer]> = {
  vtt: ['text/vtt', () => Buffer.from(legenda)],
  // WebM even under the name "mp4", because some builds of the browser that runs the tests can't play MP4.
  mp4: ['video/webm', path => video(path.includes('curta-') ? 'aula.webm' : 'aula-longa.webm')],
  mp3: ['audio/mpeg', path => mp3(path)],
};

async function file({path}: Call) {
  const [type, make] = made[path.slice(path.lastIndexOf('.') + 1)] ?? [];
  if (!make || path.includes('fora-do-ar-')) return answer(404, 'Arquivo não encontrado');
  if (path.includes('lenta-')) await wait(LENTA);
  return answer(200, make(path), {'Content-Type': type});
}

export default {
  'GET /conceituais/{tipo}/{pacote}/{arquivo}': file,
  'GET /sobdemanda/{tipo}/{aula}/{arquivo}': file,
  'GET /ao-vivo/{arquivo}': file,
} satisfies Answers;
