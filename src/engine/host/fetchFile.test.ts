/*
 * Checks with a mocked `fetch` that an HTML answer makes `fetchJson` request the file again, this
 * time with `no-cache`.
 */
import { expect, test, vi } from 'vitest';
import { ManualClock } from '../time/ManualClock';
import { fetchJson } from './fetchFile';

test('a hotel’s login page isn’t taken for a file, even if the browser has kept it under the file’s name', async () => {
  const clock = ManualClock.install();
  const page = () => new Response('<p>Welcome</p>', { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
  const fetched = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (_address, options) => (options?.cache === 'no-cache' ? new Response('{"fish":1}') : page()));
  const file = fetchJson('/content/fish.json');
  // Each poll moves the manual clock on, so that a retry waiting for it can come.
  await vi.waitFor(() => {
    clock.play(1);
    expect(fetched).toHaveBeenCalledTimes(2);
  });
  expect(await file).toEqual({ fish: 1 });
  fetched.mockRestore();
});
