/*
 * Checks when `importScript` fetches a script's files before importing it. The module remembers
 * failures and fetched files between calls, so each test works on a fresh copy and builds up that
 * memory through the order of its calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';

let importScript: typeof import('./importScript').importScript;

beforeEach(async () => {
  // No import has failed yet.
  vi.resetModules();
  // Only an import after the reset gets a module whose `hasFailed` is false and whose `brought` is
  // empty.
  ({ importScript } = await import('./importScript'));
});

test('after an import has failed, its files are fetched until they are there, and only then imported again', async () => {
  const answers = [
    () => Promise.reject(new Error('offline')),
    async () => new Response('', { status: 503 }),
    async () => new Response('a hotel’s login page', { headers: { 'Content-Type': 'text/html' } }),
    async () => new Response(''),
  ];
  const fetched = vi.spyOn(globalThis, 'fetch').mockImplementation(() => (answers.shift() as () => Promise<Response>)());
  const run = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('window');
  const open = () => importScript(run, ['assets/Win1Mail.js']).catch(() => 'failed');
  // The first call fails in `run` without fetching. The next three use up the offline, 503 and
  // login page answers, so `run` isn't reached again.
  expect([await open(), await open(), await open(), await open()]).toEqual(['failed', 'failed', 'failed', 'failed']);
  expect(run).toHaveBeenCalledTimes(1);
  // Both calls share one fetch through `brought`, which makes four in all.
  expect(await Promise.all([open(), open()])).toEqual(['window', 'window']);
  expect(fetched).toHaveBeenCalledTimes(4);
  fetched.mockRestore();
});

test('after an import has failed, files that other imports have used aren’t fetched again, because the server may no longer have them', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 404 }));
  const open = (run: () => Promise<string>) => importScript(run, ['assets/lobby.js']);
  await open(async () => 'lobby');
  await importScript(() => Promise.reject(new Error('gone')), ['assets/Win1Bag.js']).catch(() => {});
  // A fetch would get the 404 and fail this import.
  expect(await open(async () => 'alert')).toBe('alert');
  fetched.mockRestore();
});
