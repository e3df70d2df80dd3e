/*
 * Checks the changes of scene that can go wrong halfway: a second request while the first still
 * loads, a room that can't be loaded, and a logout during the loading of tables. Loads are
 * replaced by mocks that keep their callbacks, so each test decides when they finish.
 */
import { expect, test, vi } from 'vitest';
import { ConfigTables } from '#data/ConfigTables';
import { GameSceneData } from '#data/room/GameSceneData';
import { assets, type Loaded } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { useContent } from '../testing/content';
import { gotoScene } from './gotoScene';
import { showLogin, showViewFishing } from './places';

/** No scene can be loaded. */
vi.mock('./gotoScene', () => ({ gotoScene: vi.fn((_name: string, _done: unknown, missing?: () => void) => missing?.()) }));

test('the login scene appears only once and only when its pictures have loaded, even if it is requested twice', async () => {
  const scene = { instantiate: vi.fn(() => new Node()) };
  useContent({ prefabs: { 'scene/ViewLogin': scene } });
  await assets.request('prefab', 'scene/ViewLogin');
  stage.show('ViewMain', new Node());
  // Collects the callbacks of the loads, so that both requests are pending at the same time.
  const waiting: Loaded<Prefab>[] = [];
  const load = vi.spyOn(assets, 'load').mockImplementation((_kind, _path, done) => waiting.push(done as Loaded<Prefab>));

  showLogin();
  showLogin();
  // Later loads must work normally again, since the login scene itself is loaded when the
  // callbacks run.
  load.mockRestore();
  expect(stage.scene?.name).toBe('ViewMain');
  // The first callback shows the scene. The second finds it there and must not create another.
  for (const done of waiting) done(null, scene);
  expect([stage.scene?.name, scene.instantiate.mock.calls.length]).toEqual(['ViewLogin', 1]);
});

test("a player who stays in the lobby because a room can't be loaded isn't taken for being in that room", () => {
  vi.spyOn(ConfigTables, 'load').mockImplementation(async (_folder, loaded) => loaded?.());
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 1 });
  showViewFishing({});
  expect(GameSceneData.getCacheRoomInfo()).toBeNull();
});

test("the room doesn't open if the player was logged out while its tables were loading", () => {
  const loaded: (() => void)[] = [];
  vi.mocked(gotoScene).mockClear();
  vi.spyOn(ConfigTables, 'load').mockImplementation(async (_folder, done) => void (done && loaded.push(done)));
  // The count of calls runs on through both rounds, so the round that expects 0 has to come first.
  for (const isLoggedOut of [true, false]) {
    stage.show('ViewMain', new Node());
    showViewFishing({});
    // The scene changes between the request for the tables and their arrival, which
    // `showViewFishing` notices by comparing scenes.
    if (isLoggedOut) stage.show('ViewLogin', new Node());
    loaded.pop()?.();
    expect(vi.mocked(gotoScene).mock.calls.length).toBe(isLoggedOut ? 0 : 1);
  }
});
