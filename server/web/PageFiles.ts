import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.avif': 'image/avif',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
};

/** The types whose files are compressed already. */
const dense = /^(image\/(?!svg|x-icon)|audio\/|font\/woff)/;

/**
 * Names that contain a hash of the file's content: eight characters after a dash, unlike any plain word, or sixteen digits after a point.
 */
const hashed = /(-(?=[\w-]*[A-Z0-9_])[\w-]{8}|\.[0-9a-f]{16})\.\w+$/;

const pack = {
  identity: async (data: Buffer) => data,
  // The best quality would take fifteen times as long, and save only another twelfth.
  br: (data: Buffer) => promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
};

/**
 * Serves the files of the built page. They are kept in memory until they change on disk, so that thousands of slow downloads don't need a
 * copy each.
 */
export class PageFiles {
  private readonly kept = new Map<string, { version: string; data: Promise<Buffer> }>();

  constructor(private readonly folder: string) {}

  /** Answers the request if the page has such a file. Otherwise returns false. */
  async answer(path: string, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const file = this.fileAt(path);
    const stats = file ? await stat(file).catch(() => undefined) : undefined;
    if (!file || !stats?.isFile()) return false;

    const type = types[extname(file)] ?? 'application/octet-stream';
    const accepted = String(request.headers['accept-encoding'] ?? '');
    const encoding = dense.test(type) ? 'identity' : accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : 'identity';
    const version = `"${stats.mtimeMs.toString(36)}-${stats.size.toString(36)}-${encoding}"`;
    const headers = {
      ETag: version,
      'Cache-Control': hashed.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      // Unlike other answers, files don't vary by Origin. Safari names it when it preloads a file, but not when the page asks for the same
      // file, so it would load such files twice at every visit.
      Vary: 'Accept-Encoding',
    };
    if (request.headers['if-none-match'] === version) {
      response.writeHead(304, headers).end();
      return true;
    }
    const data = await this.read(file, encoding, version);
    if (encoding !== 'identity') response.setHeader('Content-Encoding', encoding);
    response.writeHead(200, { ...headers, 'Content-Type': type, 'Content-Length': data.length }).end(data);
    return true;
  }

  /**
   * The file for a path. Refuses segments that begin with a dot, because they lead out of the folder or to hidden files, and backslashes,
   * because they separate folders on some systems.
   */
  private fileAt(path: string): string | undefined {
    let plain: string;
    try {
      plain = decodeURIComponent(path);
    } catch {
      return undefined;
    }
    if (/(^|\/)\.|[\\\0]/.test(plain)) return undefined;
    return join(this.folder, plain.endsWith('/') ? `${plain}index.html` : plain);
  }

  private read(file: string, encoding: keyof typeof pack, version: string): Promise<Buffer> {
    const key = `${encoding} ${file}`;
    const kept = this.kept.get(key);
    if (kept?.version === version) return kept.data;
    // The build has already compressed the files whose names contain a hash.
    const packed = encoding === 'br' && hashed.test(file) ? readFile(`${file}.br`) : Promise.reject();
    const data = packed.catch(() => readFile(file).then(pack[encoding]));
    this.kept.set(key, { version, data });
    data.catch(() => this.kept.delete(key));
    return data;
  }
}
