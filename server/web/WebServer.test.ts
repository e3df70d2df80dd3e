/*
 * Tests over real connections how the server answers HTTP calls: first with the files of a built
 * page, then with the handlers of the web backend. Each test starts its own server on a free port,
 * with a page in a temporary folder or a tiny feature as its content. Most calls go through
 * `call`, which leaves bodies compressed; raw sockets are used where the test must control the
 * pieces or the order of what is sent. Servers and folders are cleaned up by the hooks that
 * `startTestServer` and `temporaryFolder` register.
 */
import { once } from 'node:events';
import { mkdirSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import type { Feature } from '../Feature';
import { limits } from '../limits';
import { call } from '../testing/call';
import { startTestServer, temporaryFolder } from '../testing/startTestServer';

describe('the page', () => {
  function buildPage(): string {
    const folder = temporaryFolder();
    mkdirSync(join(folder, 'page/assets'), { recursive: true });
    // This file lies beside the page's folder and `.hidden` lies inside it, so the test of refused
    // paths has something real to miss in both places.
    writeFileSync(join(folder, 'secret.txt'), 'secret');
    writeFileSync(join(folder, 'page/.hidden'), 'secret');
    writeFileSync(join(folder, 'page/index.html'), '<p>sea</p>'.repeat(100));
    writeFileSync(join(folder, 'page/assets/main-Bx3_kQ9z.js'), 'fish();'.repeat(100));
    // “backdrop” is as long as a hash, eight characters after a dash, but has no capital, digit or
    // underscore. It must therefore count as a plain word and get `no-cache`, or browsers would
    // keep an outdated picture for a year.
    writeFileSync(join(folder, 'page/assets/open-backdrop.png'), 'pixels');
    writeFileSync(join(folder, 'page/assets/reef.0123456789abcdef.webp'), 'pixels');
    return join(folder, 'page');
  }

  it.each([
    ['/', 'br, gzip', 'text/html; charset=utf-8', 'br', 'no-cache'],
    ['/index.html?channel=1', 'gzip', 'text/html; charset=utf-8', 'gzip', 'no-cache'],
    ['/assets/main-Bx3_kQ9z.js', '', 'text/javascript; charset=utf-8', undefined, 'public, max-age=31536000, immutable'],
    ['/assets/reef.0123456789abcdef.webp', 'br', 'image/webp', undefined, 'public, max-age=31536000, immutable'],
    ['/assets/open-backdrop.png', 'br, gzip', 'image/png', undefined, 'no-cache'],
  ])('serves %s to a browser that takes "%s"', async (path, accepted, type, encoding, caching) => {
    const { port } = await startTestServer({ page: buildPage() });
    const { status, headers } = await call(port, path, { headers: { 'Accept-Encoding': accepted } });
    expect([status, headers['content-type'], headers['content-encoding'], headers['cache-control']]).toEqual([
      200,
      type,
      encoding,
      caching,
    ]);
    expect(headers.vary).toBe('Accept-Encoding');
    // The ETag includes the encoding, so the second call must accept the same encodings as the
    // first to get a 304.
    const again = await call(port, path, { headers: { 'Accept-Encoding': accepted, 'If-None-Match': String(headers.etag) } });
    expect([again.status, again.body.length]).toEqual([304, 0]);
  });

  it('serves the compressed files that the build has made', async () => {
    const page = buildPage();
    // This isn't valid Brotli. Getting exactly these bytes back proves that the server passes on
    // the file from the build instead of compressing the script itself.
    writeFileSync(join(page, 'assets/main-Bx3_kQ9z.js.br'), 'packed');
    const { port } = await startTestServer({ page });
    const [best, plain] = await Promise.all(
      ['br', ''].map((accepted) => call(port, '/assets/main-Bx3_kQ9z.js', { headers: { 'Accept-Encoding': accepted } })),
    );
    expect([String(best?.body), String(plain?.body).slice(0, 7)]).toEqual(['packed', 'fish();']);
  });

  it('answers one request after the other, so that answers which nobody reads can’t fill the memory', async () => {
    const { port } = await startTestServer({ page: buildPage() });
    const ask = 'GET / HTTP/1.1\r\nHost: localhost\r\n\r\n';
    const socket = connect(port, '127.0.0.1');
    socket.write(ask);
    expect(String((await once(socket, 'data'))[0])).toContain('200 OK');
    socket.write(ask);
    expect(String((await once(socket, 'data'))[0])).toContain('200 OK');
    // The page has 1000 bytes and is sent uncompressed here, so answers to all 1002 requests would
    // exceed a million bytes. Fewer than 10,000 received means that the server closed the
    // connection after a handful.
    socket.write(ask.repeat(1000));
    socket.resume();
    await once(socket, 'close');
    expect(socket.bytesRead).toBeLessThan(10_000);
  });

  it('serves the new content of a file that has changed', async () => {
    const page = buildPage();
    const { port } = await startTestServer({ page });
    // Brings the old content into the server's memory, without which the next call would prove
    // nothing.
    await call(port, '/');
    // The size drops from 1000 bytes to 3, so the version changes even if the file's time happens
    // to stay the same.
    writeFileSync(join(page, 'index.html'), 'new');
    expect(String((await call(port, '/')).body)).toBe('new');
  });

  // The paths cover dots and slashes in plain and encoded form, a backslash, a null byte, an
  // escape that can't be decoded, and a folder instead of a file. All get the same answer, which
  // doesn't tell whether something exists there.
  it.each([
    '/../secret.txt',
    '/%2e%2e/secret.txt',
    '/..%2fsecret.txt',
    '/assets/..%2f..%2fsecret.txt',
    '/..%5csecret.txt',
    '/.hidden',
    '/%00',
    '/%',
    '//secret.txt',
    '/assets',
  ])('serves no file outside of its folder: %s', async (path) => {
    const { port } = await startTestServer({ page: buildPage() });
    const { status, body } = await call(port, path);
    expect([status, String(body)]).toEqual([404, 'there is nothing at this address']);
  });
});

describe('the web backend', () => {
  // The handlers return what they were given, so a reply shows how the server has parsed the query
  // or the body.
  const echo: Feature = {
    web: {
      'POST /echo': ({ body }) => body,
      'GET /echo': ({ query }) => query,
      'GET /fault': () => {
        throw new Error('inner matters');
      },
    },
  };

  // The oversized body is a string of `limits.postedBytes` letters plus two quotes, so it is just
  // two bytes over the limit. It must be refused for its size, with 413, before anyone notices
  // that it isn't an object, which would be 400.
  it.each([
    ['GET', '/echo?a=1&b=x%20y', undefined, undefined, 200, '{"a":"1","b":"x y"}'],
    ['POST', '/echo', 'application/x-www-form-urlencoded', 'a=1&b=x%20y', 200, '{"a":"1","b":"x y"}'],
    ['POST', '/echo', 'application/json; charset=utf-8', '{"a":[1]}', 200, '{"a":[1]}'],
    ['POST', '/echo', 'application/json', '{"a":', 400, 'broken JSON'],
    ['POST', '/echo', 'application/json', '[]', 400, 'a JSON object is expected'],
    ['POST', '/echo', 'text/xml', '<a/>', 415, 'neither JSON nor a form'],
    ['POST', '/echo', 'application/json', `"${'a'.repeat(limits.postedBytes)}"`, 413, `more than ${limits.postedBytes} bytes`],
    ['GET', '/fault', undefined, undefined, 500, 'failed'],
    ['DELETE', '/echo', undefined, undefined, 404, 'there is nothing at this address'],
  ])('%s %s (%s)', async (method, path, type, body, status, answer) => {
    const { port } = await startTestServer({ features: { echo } });
    const reply = await call(port, path, { method, body, headers: type ? { 'Content-Type': type } : {} });
    expect(reply.status).toBe(status);
    expect(String(reply.body)).toContain(answer);
    expect(String(reply.body)).not.toContain('inner matters');
  });

  it('closes the connection of a call that comes in thousands of tiny pieces, which would fill the memory', async () => {
    const { port, lines } = await startTestServer({ features: { echo } });
    const socket = connect(port, '127.0.0.1')
      .on('error', () => {})
      .resume();
    socket.write('POST /echo HTTP/1.1\r\nHost: localhost\r\nTransfer-Encoding: chunked\r\n\r\n');
    // Each piece carries a single byte, and the closing piece of length 0 is never sent. The call
    // thus can't end by itself, and `close` comes only if the server gives up.
    socket.write('1\r\nx\r\n'.repeat(100 * limits.pieces));
    await once(socket, 'close');
    expect(lines).toEqual([expect.stringContaining(`more than ${limits.pieces} pieces`)]);
  });

  it.each([
    [{}, 'http://sea.example'],
    [{ 'X-Forwarded-Proto': 'https' }, 'https://sea.example'],
  ])('knows under which address a player with the headers %o has reached it', async (headers, origin) => {
    const { port } = await startTestServer({ features: { here: { web: { 'GET /here': (request) => request.origin } } } });
    expect(String((await call(port, '/here', { headers: { Host: 'sea.example', ...headers } })).body)).toBe(origin);
  });

  it('sends a device’s cookie back, so that Safari keeps it, but no other cookie', async () => {
    const { port } = await startTestServer({ features: { echo } });
    const cookiesFor = async (Cookie: string) => (await call(port, '/echo', { headers: { Cookie } })).headers['set-cookie'];
    // The value stays the same and only the lifetime is renewed: 31,536,000 seconds are 365 days.
    expect(await cookiesFor('a=1; sea-device=abc; b=2')).toEqual(['sea-device=abc; Max-Age=31536000; Path=/; SameSite=Lax']);
    expect(await cookiesFor('a=1')).toBeUndefined();
  });

  // Port 5173 isn't the server's own, so even the local pages are of another origin. Browsers send
  // the text `null` for pages without a proper origin, such as sandboxed frames, and it must not
  // pass as a missing header. Without the allowing header, a browser withholds the answer from the
  // page.
  it.each([
    ['http://localhost:5173', 204, 'http://localhost:5173'],
    ['http://127.0.0.1:5173', 204, 'http://127.0.0.1:5173'],
    ['http://elsewhere.example', 403, undefined],
    ['null', 403, undefined],
  ])('answers a page from %s with status %d', async (origin, status, allowed) => {
    const { port } = await startTestServer({ features: { echo } });
    const { headers, ...reply } = await call(port, '/echo', { method: 'OPTIONS', headers: { Origin: origin } });
    expect([reply.status, headers['access-control-allow-origin']]).toEqual([status, allowed]);
  });
});
