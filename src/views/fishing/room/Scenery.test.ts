import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '#engine/assets/Assets';
import { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { arrival } from '../../../common/testContent';
import { FuncCfg } from '../../../data/FuncCfg';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';

const seas = () => FuncCfg.findCfg('CfgSea').map(({ name }) => name);
let room: ViewFishing;
let clock: ManualClock;
let lastId = 0;

beforeAll(async () => {
  await prepareRooms();
  const atlas = { frame: () => SpriteFrame.whole(new Texture(null, 320, 100)) };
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

/** What lies over the room's own sea when all has come to rest. */
async function over(): Promise<string[]> {
  for (let i = 0; i < 4; i++) {
    await arrival();
    clock.play(2, 20);
  }
  return room.cont.children.map(({ name }) => name).filter((name) => seas().includes(name));
}

test('the last boss that has come shows its sea; nothing of it stays when all have gone', async () => {
  const [maiden, phoenix] = [comes(600), comes(6001)];
  expect(await over()).toEqual(['storm']);
  dies(phoenix);
  expect(await over()).toEqual(['palace']);
  dies(maiden);
  expect(await over()).toEqual([]);
});

test('a scene changes in the middle of a fight, and again before its pictures have come', async () => {
  comes(6001);
  expect(await over()).toEqual(['storm']);
  changes(1, [6001]);
  expect(await over()).toEqual(['storm']);
  changes(2);
  expect(room.fishLayer.getAllFishes()).toEqual([]);
  changes(1);
  changes(2);
  changes(1);
  expect(await over()).toEqual(['stage']);
  sitDown();
  expect(await over()).toEqual([]);
});
