/*
 * Sends a room the server's messages about bosses and scene changes, and checks by the node names
 * in `room.cont` which sea covers the room's own. The helpers use the shared `room` and `clock` of
 * the running test. Seas load asynchronously and fade by the manual clock, so a test must await
 * `over` before it looks at the result.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { arrival } from '#common/testing/content';
import { FuncCfg } from '#data/FuncCfg';
import { assets } from '#engine/assets/Assets';
import { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { GreatFish } from '#rules/GreatFish';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';

const seas = () => FuncCfg.findCfg('CfgSea').map(({ name }) => name);
let room: ViewFishing;
let clock: ManualClock;
let lastId = 0;

beforeAll(async () => {
  await prepareRooms();
  const atlas = { frame: () => SpriteFrame.whole(new Texture(null, 320, 100)) };
  // Bound before the spy replaces it, so that the mock can pass other paths on without calling
  // itself.
  const request = assets.request.bind(assets);
  vi.spyOn(assets, 'request').mockImplementation((kind, path) =>
    path.startsWith('res/bg/') ? Promise.resolve(atlas as never) : request(kind, path),
  );
});
beforeEach(() => {
  ({ room, clock } = openRoom({ Level: 3 }));
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
});
afterAll(() => stage.scene?.destroy());

const comes = (KindID: number) => {
  hear('FishOut', { Info: { ID: ++lastId, KindID, Path: 75, LifeTime: 60, CreateTime: clock.now(), Params: [] } });
  return lastId;
};
const dies = (ID: number) => hear('GameCrash', { ChairID: 0, DeadInfo: [{ ID, Params: [] }] });
const changes = (SceneID: number, RetainFishID: number[] = []) => hear('ChangeSceneResp', { SceneID, RetainFishID });

/** The names of the seas that cover the room's own, after all changes have ended. */
async function over(): Promise<string[]> {
  // A replaced sea stays for 1.1 seconds after the next one is added: a delay of 1 and a fade of
  // 0.1. The rounds play 8 seconds in all, with time for loading before each.
  for (let i = 0; i < 4; i++) {
    await arrival();
    clock.play(2, 20);
  }
  return room.cont.children.map(({ name }) => name).filter((name) => seas().includes(name));
}

test('the last boss that has come shows its sea, and nothing of it stays when all bosses have gone', async () => {
  // The owners are 600 and then 6001, so the later one's sea wins. When that boss dies, 600 is the
  // last again.
  const [maiden, phoenix] = [comes(600), comes(6001)];
  expect(await over()).toEqual(['storm']);
  dies(phoenix);
  expect(await over()).toEqual(['palace']);
  dies(maiden);
  expect(await over()).toEqual([]);
});

test('the sea can change in the middle of a fight, and again before its pictures have loaded', async () => {
  comes(6001);
  expect(await over()).toEqual(['storm']);
  // `RetainFishID` is given kinds here, not the ids from `comes`. The scene becomes the last
  // owner, so its sea replaces that of the boss that stays.
  changes(1, [6001]);
  expect(await over()).toEqual(['stage']);
  comes(600);
  expect(await over()).toEqual(['palace']);
  changes(2);
  expect(room.fishLayer.getAllFishes()).toEqual([]);
  // There is no waiting in between, so several seas may be loading at once. Only the latest may be
  // added.
  changes(1);
  changes(2);
  changes(1);
  expect(await over()).toEqual(['stage']);
  sitDown();
  expect(await over()).toEqual([]);
});

test.each([
  [GreatFish.RockStar, 'stage'],
  [GreatFish.ThunderDragon, 'thunder'],
])('boss %i has its sea, also if the server doesn’t change the scene', async (kind, sea) => {
  // Assigned to the shared variables, because `comes` and `over` use them.
  ({ room, clock } = openRoom({ Level: 4 }));
  room.setParams({ UserID: own, ServerID: 104 });
  sitDown();
  const boss = comes(kind);
  expect(await over()).toEqual([sea]);
  dies(boss);
  expect(await over()).toEqual([]);
});

test('the lamps of the Rock Star’s stage show the state of his fight, also to players who join late', async () => {
  const king = { ID: 77, KindID: 1100, Path: 75, LifeTime: 70, Params: [2, 3, 0, 0, 0] };
  sitDown({ FishInfo: [{ ...king, CreateTime: clock.now() }] });
  changes(1, [1100]);
  const colour = async () => {
    await over();
    return room.cont.children.find(({ name }) => name === 'stage')?.children[0]?.color;
  };
  const hot = await colour();
  hear('GhostKingOnDeadResq', { ChairId: 0, FishType: 44, IsKill: true, CurHitCount: 1, TotalHitCount: 2, ShowScoreArray: [0, 5] });
  const wild = await colour();
  // Scene 0 sets the mood back to 0. Otherwise the next stage would start with the last colour,
  // 0xff8478.
  changes(0);
  changes(1);
  expect([hot, wild, await colour()]).toEqual([0xffc8a0, 0xff8478, 0xffffff]);
});
