import { expect, test, vi } from 'vitest';
import { importScript } from './importScript';

test('after an import has failed, its files are fetched until they are there, and only then imported again', async () => {
  const answers = [() => Promise.reject(new Error('offline')), async () => new Response('', { status: 503 }), async () => new Response('')];
  const fetched = vi.spyOn(globalThis, 'fetch').mockImplementation(() => (answers.shift() as () => Promise<Response>)());
  const run = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('window');
  const open = () => importScript(run, ['assets/Win1Mail.js']).catch(() => 'failed');
  expect([await open(), await open(), await open()]).toEqual(['failed', 'failed', 'failed']);
  expect(run).toHaveBeenCalledTimes(1);
  expect(await Promise.all([open(), open()])).toEqual(['window', 'window']);
  expect(fetched).toHaveBeenCalledTimes(3);
  fetched.mockRestore();
});
