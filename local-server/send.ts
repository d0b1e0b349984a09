/*
 * Writes an answer to the HTTP response. A stream is piped as it comes, while another body is
 * first turned into bytes with a content type, then cut to the requested range and sent with its
 * exact length. The CORS headers are set separately by allowOrigin, on the response before its
 * head is written.
 */
import type {IncomingMessage, ServerResponse} from 'node:http';
import {Readable} from 'node:stream';
import type {Answer} from './call.ts';

/** Any page may ask, because in development the app's page comes from another port. All data are made up. */
export function allowOrigin({headers}: IncomingMessage, response: ServerResponse) {
  // Browsers refuse "*" for requests with credentials, so the caller's own origin is repeated, and
  // Vary keeps caches from reusing it for another origin.
  response.setHeader('Access-Control-Allow-Origin', headers.origin ?? '*');
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, DELETE');
  response.setHeader('Access-Control-Allow-Headers', headers['access-control-request-headers'] ?? '*');
  response.setHeader('Access-Control-Expose-Headers', 'Content-Type, Content-Length, Content-Disposition');
  response.setHeader('Access-Control-Max-Age', '600');
  response.setHeader('Vary', 'Origin');
}

export function send(request: IncomingMessage, response: ServerResponse, answer: Answer, half = false) {
  if (isStream(answer.body)) {
    response.writeHead(answer.status, answer.headers);
    if (request.method === 'HEAD') return void response.end();
    return void Readable.from(answer.body).pipe(response);
  }
  const {status, bytes, headers} = cutToRange(request, encode(answer));
  response.writeHead(status, {'Cache-Control': 'no-store', ...headers, 'Content-Length': bytes.length});
  if (request.method === 'HEAD') return void response.end();
  if (!half) return void response.end(bytes);
  // The connection is destroyed only once the first half is written, so the client gets fewer
  // bytes than Content-Length promised. Of 9 bytes it gets 4.
  response.write(bytes.subarray(0, bytes.length / 2), () => request.socket.destroy());
}

export const isStream = (body: unknown): body is AsyncIterable<Buffer> =>
  typeof body === 'object' && body !== null && Symbol.asyncIterator in body;

interface Encoded {
  status: number;
  bytes: Buffer;
  headers: Record<string, string>;
}

function encode({status, body, headers}: Answer): Encoded {
  if (body === undefined) return {status, bytes: Buffer.alloc(0), headers};
  // Only buffers announce ranges, and cutToRange relies on this header to leave text and JSON
  // whole.
  if (Buffer.isBuffer(body)) return {status, bytes: body, headers: {'Accept-Ranges': 'bytes', ...headers}};
  const [text, type] =
    typeof body === 'string' ? [body, 'text/plain'] : [JSON.stringify(body), 'application/json'];
  return {status, bytes: Buffer.from(text), headers: {'Content-Type': `${type}; charset=utf-8`, ...headers}};
}

/** Audio and video players load files in parts. */
function cutToRange({headers: {range}}: IncomingMessage, whole: Encoded): Encoded {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (whole.status !== 200 || !whole.headers['Accept-Ranges'] || (!from && !to)) return whole;
  const size = whole.bytes.length;
  // Without a start, the number counts from the end: for 9 bytes, "bytes=-3" gives 6 to 8 and
  // "bytes=5-" gives 5 to 8. A list of several ranges doesn't fit the pattern and gets the whole
  // file.
  const first = from ? Number(from) : Math.max(size - Number(to), 0);
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  // A start beyond the end, such as 20 of 9 bytes, can't be served.
  if (first > last)
    return {status: 416, bytes: Buffer.alloc(0), headers: {'Content-Range': `bytes */${size}`}};
  return {
    status: 206,
    bytes: whole.bytes.subarray(first, last + 1),
    headers: {...whole.headers, 'Content-Range': `bytes ${first}-${last}/${size}`},
  };
}
