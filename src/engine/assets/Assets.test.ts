/*
 * Checks how an asset store shares loads, frees pictures and brings them back, without a server or
 * a graphics card. Each test builds its own store with `setup`, whose reader notes every file it
 * is asked for, so the tests can prove what was read and, above all, what wasn't. Tests about the
 * graphics card spy on the static methods of `Texture` and restore them at the end, because those
 * are shared by all tests. Many expectations rest on `moment`, which grows with each request, so
 * the order of the requests in a test matters.
 */
import { expect, test, vi } from 'vitest';
import { Texture } from '../draw/Texture';
import { Node } from '../Node';
import { reportErrorsTo } from '../report';
import { Assets } from './Assets';
import type { AtlasFile } from './Content';
import type { Prefab } from './Prefab';

/** Three pictures, each on its own page. */
const atlas: AtlasFile = {
  pages: [1, 2, 3].map((page) => ({ file: `sea${page}.webp`, width: 64, height: 64, scale: 2 })),
  frames: { crab: [0, 0, 0, 20, 10, 3, 4, 16, 16], eel: [1, 0, 0, 20, 10, 0, 0, 10, 5], ray: [2, 0, 0, 20, 10, 0, 0, 10, 5] },
};

function setup() {
  const assets = new Assets();
  const read: string[] = [];
  const broken = new Set<string>();
  const prefabs: Record<string, Prefab> = {};
  // Notes the file before it looks in `broken`, so failed reads are in the list too. As the
  // function is async, the error arrives as a rejected promise.
  const fetch = async <T>(file: string, content: T): Promise<T> => {
    read.push(file);
    if (broken.has(file)) throw new Error(`${file}: 404`);
    return content;
  };
  // `res/seaweed` begins with the same letters as `res/sea` but doesn't lie below it, which the
  // test of `list` at the end needs.
  const atlases = { 'res/sea': 'sea.json', 'res/sea/deep': 'deep.json', 'res/seaweed': 'weed.json' };
  assets.setup(
    { atlases, skeletons: {}, fonts: {}, tables: {}, texts: {}, sounds: '' },
    {
      json: (file) => fetch(file, atlas),
      picture: (file) => fetch(file, new Texture(null, 64, 64)),
      prefab: async (path) => prefabs[path] ?? Promise.reject('no prefab'),
    },
  );
  return { assets, read, broken, prefabs };
}

test('an asset that is requested several times is read once, and later requests get it at once', async () => {
  const { assets, read } = setup();
  // The second request comes while the first is still under way, so both wait for the same
  // promise.
  const [one, other] = await Promise.all([assets.request('frame', 'res/sea/crab'), assets.request('frame', 'res/sea/crab')]);
  expect(one).toBe(other);
  expect(read).toEqual(['sea.json', 'sea1.webp']);
  let given: unknown;
  assets.load('frame', 'res/sea/crab', (_, frame) => {
    given = frame;
  });
  // There is no await after `load`, so this only holds if the callback ran before `load` returned.
  expect(given).toBe(one);
});

test('a strip only loads the pages of its own pictures', async () => {
  const { assets, read } = setup();
  // The last part of the path, "ee", is the beginning of a name: it matches eel but not crab,
  // whose page stays unread.
  const loaded = await assets.request('strip', 'res/sea/ee');
  expect([read, loaded.frame('eel')?.name, loaded.frame('crab')]).toEqual([['sea.json', 'sea2.webp'], 'eel', null]);
});

test('releaseSince frees assets and their pages, except those that were used since, or that a prefab still shows', async () => {
  const { assets, read, prefabs } = setup();
  const load = () => Promise.all(['crab', 'eel', 'ray'].map((name) => assets.request('frame', `res/sea/${name}`)));
  await assets.request('frame', 'res/sea/crab');
  // The moment is 1 here, after one load. Crab was loaded at 1, which isn't later than `entered`,
  // so `releaseSince` leaves it alone however long ago it was used.
  const entered = assets.moment;
  const [crab, eel] = await load();
  prefabs.window = { instantiate: () => new Node(), shows: ['frame:res/sea/eel'] };
  await assets.request('prefab', 'window');
  const left = assets.moment;
  // Asks for the prefab again after `left`: the moment goes from 5 to 6, so the prefab counts as
  // used and protects the eel that it shows. Ray was last asked for before `left` and is
  // forgotten.
  await assets.request('prefab', 'window');
  assets.releaseSince(entered, left);
  expect(assets.get('frame', 'res/sea/ray')).toBeNull();
  // Empties the same array that the reader writes to. After that only ray's page is read: the
  // atlas's list of pictures was kept, so `sea.json` isn't needed again.
  read.length = 0;
  expect((await load()).slice(0, 2)).toEqual([crab, eel]);
  expect(read).toEqual(['sea3.webp']);
});

test('pictures that the next scene hasn’t asked for leave the graphics card', async () => {
  const { assets } = setup();
  const load = (name: string) => assets.request('frame', `res/sea/${name}`);
  const [, eel] = [await load('crab'), await load('eel')];
  const left = assets.moment;
  // Crab is asked for at moment 3, after `left` at 2, so its page is needed. Eel was last asked
  // for at 2, and its page goes.
  await load('crab');
  // The mock only records the call, so the texture itself isn't touched.
  const release = vi.spyOn(Texture, 'release').mockReturnValue();
  assets.putAway(left);
  expect(release.mock.calls).toEqual([[eel.texture]]);
  release.mockRestore();
});

test('an asset whose pictures have left the graphics card is loaded only when they are back', async () => {
  const { assets } = setup();
  const eel = await assets.request('frame', 'res/sea/eel');
  eel.texture.reload = vi.fn();
  const send = vi.spyOn(Texture, 'send').mockResolvedValue();
  // The strip is a new asset although its page was loaded for the frame, so `request` doesn't go
  // through `bringBack`. The page must be sent while the atlas loads the strip.
  await assets.request('strip', 'res/sea/ee');
  expect(send.mock.calls).toEqual([[eel.texture]]);
  send.mockRestore();
});

test('a prefab is returned only when its pictures are back on the graphics card, while a strip of pictures is returned at once', async () => {
  const { assets, prefabs } = setup();
  const [crab, eel] = await Promise.all([assets.request('frame', 'res/sea/crab'), assets.request('strip', 'res/sea/ee')]);
  const away = eel.frame('eel')?.texture as Texture;
  // With `reload` set, the page counts as having left the graphics card.
  away.reload = vi.fn();
  prefabs.window = { instantiate: () => new Node(), shows: ['frame:res/sea/crab', 'strip:res/sea/ee'] };
  const window = await assets.request('prefab', 'window');
  let comeBack = () => {};
  // The promise stays open until `comeBack` is called, so the test decides when the page is back.
  const send = vi.spyOn(Texture, 'send').mockReturnValueOnce(new Promise((back) => (comeBack = back)));
  const given = vi.fn();
  assets.load('prefab', 'window', given);
  // Lets waiting promise callbacks run, so that a callback that didn't wait for the page would
  // show up in `given`.
  await Promise.resolve();
  expect([send.mock.calls, given.mock.calls]).toEqual([[[away]], []]);
  expect(crab.texture).not.toBe(away);
  comeBack();
  await vi.waitFor(() => expect(given).toHaveBeenCalledWith(null, window));
  const strip = vi.fn();
  assets.load('strip', 'res/sea/ee', strip);
  // The page still counts as away, since `comeBack` only settles the promise. Loading the strip
  // therefore sends it a second time, but the strip's callback has already run.
  expect([send.mock.calls.length, strip.mock.calls.length]).toEqual([2, 1]);
  send.mockRestore();
});

test('a failed load is reported to its caller, and a later request tries again', async () => {
  const { assets, broken } = setup();
  broken.add('sea2.webp');
  // Puts both arguments of the callback into one text: a null error or a null frame gives
  // "undefined", so success reads "undefined eel".
  const load = () =>
    new Promise<string>((told) => assets.load('frame', 'res/sea/eel', (error, frame) => told(`${error?.message} ${frame?.name}`)));
  expect(await load()).toBe('sea2.webp: 404 undefined');
  broken.clear();
  expect(await load()).toBe('undefined eel');
});

test('an error in a callback is reported, whether or not the asset was loaded already', async () => {
  const { assets } = setup();
  const errors: unknown[] = [];
  // Keeps the previous receiver of errors, which is put back before the check so that later tests
  // report as usual.
  const before = reportErrorsTo((error) => errors.push(error));
  const fail = () => {
    throw new Error('broken');
  };
  assets.load('atlas', 'res/sea', fail);
  // Joins the load that is already under way. The failing callback was registered first, so it has
  // run when this returns, and the next `load` finds the atlas in memory.
  await assets.request('atlas', 'res/sea');
  assets.load('atlas', 'res/sea', fail);
  reportErrorsTo(before);
  expect(errors).toHaveLength(2);
});

test.each([
  ['res/sea', ['res/sea', 'res/sea/deep']],
  ['res', ['res/sea', 'res/sea/deep', 'res/seaweed']],
  ['', ['res/sea', 'res/sea/deep', 'res/seaweed']],
])('the folder "%s" contains %j', (folder, paths) => {
  // A path matches if it equals the folder or begins with the folder and a slash, so "res/sea"
  // leaves out "res/seaweed".
  expect(setup().assets.list('atlas', folder)).toEqual(paths);
});
