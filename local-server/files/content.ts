/*
 * Answers downloads with bytes made on the spot, mostly from the requested path. The general
 * routes go through `file`, which prefers an attachment stored in the shared state and otherwise
 * picks a generator by extension. The fixed routes under `casos` and `formulario` reproduce
 * awkward answers, such as a charset in the type, a refusal without a header, a slow or stalled
 * body, an empty body and a type that contradicts the content.
 */
import {existsSync, readFileSync} from 'node:fs';
import {basename} from 'node:path';
import {setTimeout as wait} from 'node:timers/promises';
import {answer, type Answers, type Call} from '../call.ts';
import {mp3, pdf} from '../documents.ts';
import {formulaPicture, noticePicture, portrait} from '../pictures.ts';
import {arquivos} from '../main/files/attachments.ts';

const PDF = 'application/pdf';
const BYTES = 'application/octet-stream';
/** The university's file storage sends some files with a type that doesn't tell what they are. */
const SEM_TIPO = /apostila/;
/**
 * Replaces the real type for paths that match `SEM_TIPO`, whatever their extension.
 */
const NENHUM_TIPO = 'binary/octet-stream';

/**
 * The `formulas/` prefix is tested first, so a formula whose path also contains "foto" is still
 * drawn as a formula.
 */
function picture(path: string): Buffer {
  if (path.startsWith('formulas/')) return formulaPicture(path);
  return path.includes('foto') ? portrait(path) : notice(path);
}

/**
 * The folder is relative to the working directory, so the server must start where `local-server`
 * lies. Without a drawn file of that name, a picture is generated.
 */
function notice(path: string): Buffer {
  const drawn = `local-server/files/mural/${basename(path)}`;
  return existsSync(drawn) ? readFileSync(drawn) : noticePicture(path);
}

/** Each file depends on its path, so that a test can tell two files apart. */
const made: Record<string, [type: string, make: (path: string) => Buffer | string]> = {
  pdf: [PDF, pdf],
  mp3: ['audio/mpeg', path => mp3(path)],
  png: ['image/png', picture],
  html: ['text/html', path => `<!doctype html><title>${path}</title><h1>${path}</h1>`],
};

/**
 * Attachments come before the "inexistente" test, so one with that word in its path can still be
 * sent. A path without a known extension gets PDF bytes labelled as plain bytes.
 */
function file({shared, params}: Call) {
  const path = `${params.pasta}/${params.arquivo}`;
  const sent = shared(arquivos).find(({cdHash, dsPath}) => dsPath === params.pasta && path.includes(cdHash));
  if (sent) return answer(200, sent.bytes, {'Content-Type': sent.tipo});
  if (path.includes('inexistente')) return answer(404, 'Arquivo não encontrado');
  const [type, make] = made[/\.(\w+)$/.exec(path)?.[1] ?? ''] ?? [BYTES, pdf];
  return answer(200, Buffer.from(make(path)), {'Content-Type': SEM_TIPO.test(path) ? NENHUM_TIPO : type});
}

export default {
  'GET /{pasta}/{arquivo}': file,
  'GET /{pasta}/{turma}/{arquivo}': file,
  'GET /casos/charset.pdf': () => answer(200, pdf('charset'), {'Content-Type': `${PDF};charset=UTF-8`}),
  'GET /casos/bytes.pdf': () => answer(200, pdf('bytes'), {'Content-Type': BYTES}),
  'GET /casos/protegido.pdf': ({headers}) =>
    headers['x-norvel'] === 'arquivo'
      ? answer(200, pdf('protegido'), {'Content-Type': PDF})
      : answer(403, 'Sem acesso'),
  /** Slow enough that a download's progress can be seen. */
  'GET /casos/lento.bin': () =>
    answer(
      200,
      (async function* () {
        // Twenty parts with 350 ms after each take about seven seconds. The part count and size
        // must agree with the Content-Length below.
        for (let part = 0; part < 20; part++) {
          yield Buffer.alloc(1_048_576, part);
          await wait(350);
        }
      })(),
      {'Content-Type': BYTES, 'Content-Length': String(20 * 1_048_576)},
    ),
  'GET /casos/calado.bin': () =>
    answer(
      200,
      (async function* () {
        // Sends 524,288 of the announced 1,048,576 bytes and then never settles, so the download
        // stalls instead of failing.
        yield Buffer.alloc(512 * 1024);
        await new Promise(() => undefined);
      })(),
      {'Content-Type': BYTES, 'Content-Length': String(1_048_576)},
    ),
  'POST /formulario/vazio': () => answer(200, '', {'Content-Type': PDF}),
  'POST /formulario/pdf': () => answer(200, pdf('formulario'), {'Content-Type': PDF}),
  'POST /formulario/html': () =>
    answer(200, Buffer.from('<p>Indisponível</p>'), {'Content-Type': 'text/html'}),
  'POST /formulario/html-charset': () =>
    answer(200, Buffer.from('<p>Indisponível</p>'), {'Content-Type': 'text/html; charset=UTF-8'}),
  'POST /formulario/pdf-como-html': () => answer(200, pdf('formulario'), {'Content-Type': 'text/html'}),
  'POST /formulario/erro': () => answer(500, {message: 'Falha ao gerar o documento'}),
} satisfies Answers;
