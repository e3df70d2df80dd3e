/*
 * Checks that a SoundRenderer still delivers samples when there is no `Worker` to construct, and
 * when the one it has constructed reports an error.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { SoundRenderer } from './SoundRenderer';

const tap = { layers: [{ wave: 'sine' as const }] };

afterEach(() => vi.unstubAllGlobals());

it('renders without a worker if workers aren’t available', async () => {
  const renderer = new SoundRenderer();
  expect(await renderer.render(tap, 8000, true)).toEqual([expect.any(Float32Array)]);
  await expect(renderer.render({ layers: [{ wave: 'sine', notes: 'H1' }] }, 8000, true)).rejects.toThrow('H1');
});

it('renders requests itself if the worker can’t start', async () => {
  const worker = { postMessage: vi.fn(), onerror: () => {} };
  vi.stubGlobal('Worker', function Worker() {
    return worker;
  });
  const renderer = new SoundRenderer();
  const waiting = renderer.render(tap, 8000, true);
  expect(worker.postMessage).toHaveBeenCalledTimes(1);
  worker.onerror();
  expect(await waiting).toEqual([expect.any(Float32Array)]);
  // The failure is remembered: this second request is rendered without the worker too, so the
  // number of messages posted to it stays at one.
  await renderer.render(tap, 8000, true);
  expect(worker.postMessage).toHaveBeenCalledTimes(1);
});
