/*
 * Serves files from a folder with the headers for caching and compression. Each request checks the
 * file on disk first, then may end with a 304, and only otherwise takes the content from a cache
 * shared by all requests.
 */
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { Refusal, type Answer } from '../http/answer.ts';

const TEXTS: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain',
  '.webmanifest': 'application/manifest+json',
};

const OTHERS: Record<string, string> = {
  '.jpg': 'image/jpeg',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
};

/**
 * The keys are also the names sent as content-encoding. Brotli's highest quality is slow, which is
 * bearable because each result is kept.
 */
const COMPRESSIONS = {
  br: (content: Buffer) => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 11 } }),
  gzip: (content: Buffer) => promisify(gzip)(content),
};

/** Names with a hash, which the builds create: such a file never changes. */
const HASHED = /-[\w-]{8}(\.entry)?\.(js|css|woff2)$/;

/** Contents of the files, read and compressed only once until a file changes. */
const kept = new Map<string, { changed: number; content: Promise<Buffer> }>();

/** Returns a file as a real host would send it. `address` is URL-encoded and can't lead out of the folder. */
export async function file(folder: string, address: string, { headers }: IncomingMessage): Promise<Answer> {
  // Decoding comes first so that encoded dots are resolved too. The leading slash makes normalize
  // drop any ".." at the start: "/../a.js" becomes "/a.js".
  const path = join(folder, normalize(`/${decodeURIComponent(address)}`));
  const found = await stat(path).catch(() => undefined);
  if (!found?.isFile()) throw new Refusal(404, { message: `${path} doesn't exist. Has it been built?` });

  const text = TEXTS[extname(path)];
  const accepted = String(headers['accept-encoding']);
  // Brotli is preferred when both are accepted. A missing header becomes the text "undefined",
  // which matches neither name, so the file is sent uncompressed, as are files outside TEXTS.
  const encoding = text && (['br', 'gzip'] as const).find((name) => accepted.includes(name));
  const common = {
    etag: `"${found.mtimeMs}${encoding ?? ''}"`,
    'cache-control': HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    vary: 'accept-encoding',
  };
  if (headers['if-none-match'] === common.etag) return { status: 304, headers: common };

  const key = `${path} ${encoding}`;
  // The promise is stored before it settles, so simultaneous requests share one read and
  // compression. The key includes the encoding because each variant has its own bytes.
  if (kept.get(key)?.changed !== found.mtimeMs) {
    const content = readFile(path);
    kept.set(key, { changed: found.mtimeMs, content: encoding ? content.then(COMPRESSIONS[encoding]) : content });
  }
  return {
    headers: {
      ...common,
      'content-type': text ? `${text}; charset=utf-8` : (OTHERS[extname(path)] ?? 'application/octet-stream'),
      ...(encoding && { 'content-encoding': encoding }),
    },
    body: await kept.get(key)!.content,
  };
}
