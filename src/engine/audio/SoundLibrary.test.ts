/*
 * Tests which sounds `SoundLibrary` keeps, shares and renders again. The renderer is a mock, so
 * the number of its calls shows whether a sound came from memory.
 */
import { expect, it, vi } from 'vitest';
import type { AudioOutput, Sound } from './AudioOutput';
import { SoundLibrary } from './SoundLibrary';
import type { MusicRecipe } from './SoundRecipe';

const music: MusicRecipe = { tempo: 60, instruments: {}, sections: {}, order: '' };
const output = { createSound: (): Sound => ({ play: vi.fn() }) } as unknown as AudioOutput;

function get(library: SoundLibrary, path: string, loop = true): Promise<Sound | undefined> {
  return new Promise((resolve) => library.get(path, loop, resolve));
}

it('forgets the sounds that were used longest ago when the memory is full', async () => {
  // Each sound has 5 × 2^20 samples of 4 bytes, which is 20 MiB. Two are expected to fit, but not
  // three.
  const render = vi.fn(async () => [new Float32Array(5 * 2 ** 20)]);
  const library = new SoundLibrary(() => music, output, render);
  await get(library, 'first');
  await get(library, 'second');
  // This makes `second` the one used longest ago, so `third` pushes it out and `first` stays.
  await get(library, 'first');
  await get(library, 'third');
  render.mockClear();
  await get(library, 'first');
  expect(render).not.toHaveBeenCalled();
  await get(library, 'second');
  expect(render).toHaveBeenCalledTimes(1);
});

it('renders a sound once for all requests, but music separately if it isn’t looped', async () => {
  const render = vi.fn(async () => [new Float32Array(1)]);
  const library = new SoundLibrary(() => music, output, render);
  await Promise.all([get(library, 'sea'), get(library, 'sea'), get(library, 'sea', false)]);
  // The third argument is whether the sound is looped. Both looped requests share one render,
  // although the second comes before the first is finished.
  expect(render.mock.calls.map((call: unknown[]) => call[2])).toEqual([true, false]);
});

it('reports a recipe with a mistake once, and returns undefined', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const library = new SoundLibrary(
    () => music,
    output,
    () => Promise.reject(new Error('There is no section "b"')),
  );
  expect(await get(library, 'sea')).toBeUndefined();
  expect(await get(library, 'sea')).toBeUndefined();
  expect(warn.mock.calls).toEqual([[expect.stringContaining('"sea": Error: There is no section "b"')]]);
  warn.mockRestore();
});
