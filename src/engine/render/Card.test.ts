/*
 * Checks how Card keeps textures within its memory limits, with a fake `gl` instead of a graphics
 * card. The constructor of Card puts its own functions on Texture, so pictures come and go through
 * `Texture.send` and `Texture.release`. Some tests set `second` and `seen` by hand instead of
 * waiting, then look at which textures are away.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Texture } from '../draw/Texture';
import { Card } from './Card';
import type { Graphics } from './Graphics';

/**
 * Takes the place of ImageBitmap, so that Card's `instanceof` check holds and pictures can be sent
 * in pieces.
 */
class Bitmap {
  isOpen = true;
  close() {
    this.isOpen = false;
  }
}

const before = { send: Texture.send, release: Texture.release };
let card: Card;
let changes = 0;
beforeEach(() => {
  vi.stubGlobal('ImageBitmap', Bitmap);
  vi.stubGlobal('document', { hidden: false });
  // Every property is a function that returns a new object, so each call on `gl` succeeds.
  const gl = new Proxy({}, { get: () => () => ({}) });
  changes = 0;
  card = new Card({ gl, onBack() {} } as unknown as Graphics, () => changes++);
});
afterEach(() => {
  vi.unstubAllGlobals();
  Object.assign(Texture, before);
});

/** This size of 55 MB is too large for a sheet. */
async function picture(): Promise<{ texture: Texture; read: Bitmap[] }> {
  const read: Bitmap[] = [];
  const reload = async () => {
    read.push(new Bitmap());
    return read.at(-1) as unknown as ImageBitmap;
  };
  const texture = Object.assign(new Texture(await reload(), 3200, 3200), { reload });
  await Texture.send(texture);
  return { texture, read };
}

test('pictures are only kept on the graphics card, which removes those that weren’t seen for the longest time', async () => {
  card.second = 99;
  const pictures: Awaited<ReturnType<typeof picture>>[] = [];
  for (const seen of [2, 1, 99, 99]) {
    const next = await picture();
    // Sending sets `seen` to 99 + 2, so it is overwritten here. The fourth picture needs room when
    // 98 seconds have passed for the second one and 97 for the first, so the second goes.
    Object.assign(next.texture.gpu ?? {}, { seen });
    pictures.push(next);
  }
  expect(pictures.map(({ read }) => read.map(({ isOpen }) => isOpen))).toEqual([[false], [false], [false], [false]]);
  card.second = 100;
  card.sweep();
  expect(pictures.map(({ texture }) => texture.isAway)).toEqual([false, true, false, false]);
});

// Each picture has `seen` 2 while `second` is 0, so none counts as idle. Only the higher limit
// `peak` removes the first.
test('if very many pictures are sent before anything shows them, the first ones go', async () => {
  const pictures = [await picture(), await picture(), await picture(), await picture()];
  expect(pictures.map(({ texture }) => texture.isAway)).toEqual([true, false, false, false]);
});

test('while new pictures come, those that are drawn stay, and the others make room', async () => {
  const drawn = await picture();
  const others: Texture[] = [];
  for (let i = 0; i < 9; i++) {
    card.second += 10;
    card.find(drawn.texture);
    // `find` doesn't change `seen`. Without this, the drawn picture would become idle, too.
    Object.assign(drawn.texture.gpu ?? {}, { seen: card.second });
    others.push((await picture()).texture);
  }
  expect([drawn.texture.isAway, others.at(-1)?.isAway]).toEqual([false, false]);
  // There is no room for more than three.
  expect(others.filter(({ isAway }) => !isAway).length).toBeLessThan(3);
});

test('a removed picture is loaded again between the frames and replaced by a small copy meanwhile, unless it is disposed of', async () => {
  const { texture, read } = await picture();
  const size = () => card.find(texture)?.pixels.width;
  Texture.release(texture);
  // Read after the release, which counts as a change itself. Both calls of `size` share one
  // reload.
  const known = changes;
  expect([size(), size()]).toEqual([400, 400]);
  await vi.waitFor(() => expect(size()).toBe(3200));
  expect([read.length, changes]).toEqual([2, known + 1]);

  Texture.release(texture);
  card.find(texture);
  // The third bitmap is still on its way here, and must be closed when it arrives.
  texture.dispose();
  await vi.waitFor(() => expect(read[2]?.isOpen).toBe(false));
  expect(card.find(texture)).toBeNull();
});

test('pictures that stay while others leave are gathered on fewer sheets, one in each frame', async () => {
  const textures = Array.from({ length: 64 }, () => {
    const texture = new Texture(new Bitmap() as unknown as ImageBitmap, 500, 500);
    return Object.assign(texture, { kind: 'pictures', reload: async () => new Bitmap() });
  });
  for (const texture of textures) await Texture.send(texture);
  // Sixteen of them fill a sheet.
  const staying = textures.filter((texture, i) => i % 4 === 0 || Texture.release(texture));
  const places = () => staying.map((texture) => card.find(texture));
  const sheets = () => [...new Set(places().map((place) => place?.surface))];
  expect(sheets().length).toBe(4);
  // Each sheet has four pictures left, and each call moves one, so four calls empty a sheet.
  for (let i = 0; i < 4; i++) card.gather();
  expect(sheets().length).toBe(3);
  // Eight calls suffice for the other two sheets. The rest find nothing to move.
  for (let i = 0; i < 16; i++) card.gather();
  expect(sheets().length).toBe(1);
  const spots = places().map((place) => [sheets().indexOf(place?.surface), place?.u, place?.v].join());
  expect(new Set(spots).size, 'none covers another').toBe(staying.length);
});
