/*
 * Runs the HTTP helpers against a real local server that takes its answer from the request's path.
 * GET requests report failures to the callback as well, while POST requests stay silent unless
 * they succeed. The server records the type and body of each POST, so the encoding can be compared
 * too.
 */
import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { HttpManager } from './HttpManager';

/** Answers with the status and the text in the path, as in /200/text. For other paths, returns what was sent. */
let server: Server;
let base: string;
const posts: string[] = [];

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  server = createServer(async (request, response) => {
    // The path is split before it is decoded, so an escaped slash stays within the text.
    const [, status, text = ''] = (request.url as string).split('/').map(decodeURIComponent);
    let body = '';
    for await (const part of request) body += part;
    if (request.method === 'POST') posts.push(`${request.headers['content-type']} ${body}`);
    response.writeHead(Number(status) || 200).end(text);
  }).listen(0, '127.0.0.1');
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await once(server, 'listening');
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

test.each([
  ['/200/text', 'text', 200],
  ['/204/', '', 204],
  ['/404/missing', 'error_load_failed', 404],
  [':1/', 'error_load_failed', 0],
])('getMessage passes on the text and the status of %s', async (path, text, status) => {
  const answers: unknown[] = [];
  await HttpManager.getMessage(path.startsWith(':') ? `http://127.0.0.1${path}` : base + path, (...answer) => answers.push(answer));
  expect(answers).toEqual([[text, status]]);
});

test('a POST request only calls back if it has succeeded', async () => {
  const answers: unknown[] = [];
  const note = (...answer: unknown[]) => answers.push(answer);
  // Only the first of these calls back: 201 isn't accepted, and neither is a 200 whose text isn't
  // JSON.
  for (const path of ['/200/{}', '/201/{}', '/200/text']) await HttpManager.postJson(base + path, { a: 1 }, note);
  await HttpManager.postMessage(`${base}/200/[1]`, { name: 'x & y=z, 1/2', n: 1 }, note);
  expect(answers).toEqual([
    ['{}', 200],
    ['[1]', 200],
  ]);
  // Drops the first two of the three equal JSON posts, which leaves one of each kind.
  expect(posts.splice(0).slice(2)).toEqual([
    'application/json {"a":1}',
    'application/x-www-form-urlencoded name=x%20%26%20y%3Dz,%201/2&n=1',
  ]);
});
