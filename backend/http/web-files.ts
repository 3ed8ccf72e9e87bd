/*
 * Serves files from a folder over HTTP, either compressed or in part. sendApplication picks the
 * file for an address and hands over to sendFile, which looks it up on disk, settles on a
 * compression or a byte range, writes the headers and then streams the content. The two never go
 * together: a range is worked out only when no compression was chosen.
 */
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { constants, createBrotliCompress, createGzip } from 'node:zlib';
import { typeOf } from '../wire/media-types';

/** The best compression would take longer than the whole page. */
const quickly = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };
const compressible = /\.(css|html|js|json|map|svg|webmanifest)$/;

/** Sends a file of the built application; every address of a page gets its index.html. */
export async function sendApplication(
  folder: string,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const isPage = !extname(path);
  await sendFile(folder, isPage ? '/index.html' : path, request, response);
}

export async function sendFile(
  folder: string,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const file = join(folder, normalize(decodeURIComponent(path)));
  const found = await stat(file).catch(() => undefined);
  if (!found?.isFile()) {
    response.writeHead(404).end();
    return;
  }
  const accepted = String(request.headers['accept-encoding']);
  const coding = compressible.test(file) ? ['br', 'gzip'].find((name) => accepted.includes(name)) : undefined;
  // A range counts bytes of the file on disk, so it is left out for compressed content, whose
  // bytes lie elsewhere.
  const part = coding ? undefined : partOf(found.size, request.headers.range);
  response.writeHead(part ? 206 : 200, {
    'Content-Type': typeOf(file),
    'Cache-Control': /-[A-Z0-9]{8}\./.test(file) ? 'max-age=31536000, immutable' : 'no-cache',
    ...(coding ? { 'Content-Encoding': coding, Vary: 'Accept-Encoding' } : { 'Accept-Ranges': 'bytes' }),
    ...(part && {
      'Content-Range': `bytes ${part.start}-${part.end}/${found.size}`,
      'Content-Length': part.end - part.start + 1,
    }),
  });
  // By now the headers are written, so a failed read can only cut the connection. The stream
  // includes the end byte, just as partOf counts it.
  const content = createReadStream(file, part).on('error', () => response.destroy());
  if (coding === 'br') content.pipe(createBrotliCompress(quickly)).pipe(response);
  else if (coding === 'gzip') content.pipe(createGzip()).pipe(response);
  else content.pipe(response);
}

/** The bytes that a player asks for when its user jumps. What makes no sense gets the whole file. */
function partOf(size: number, range = ''): { start: number; end: number } | undefined {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!from && !to) return undefined;
  // With a size of 1000, "bytes=-200" gives 800 to 999 and "bytes=900-" gives 900 to 999, while
  // "bytes=1200-" starts past the end and so gets the whole file.
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start <= end ? { start, end } : undefined;
}
