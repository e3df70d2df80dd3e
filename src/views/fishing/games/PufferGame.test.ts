import { afterAll, beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import bigWin from '../../../../resources/Prefabs/room/bigWin';
import Win1Citun from '../../../../resources/Win1/Win1Citun';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { BigWin } from '../wins/BigWin';
import { Win1Citun as Puffer } from './Win1Citun';

beforeAll(async () => {
  await prepareRooms({ 'Prefabs/room/bigWin': bigWin, 'Win1/Win1Citun': Win1Citun });
  // Pictures are missing here.
  reportErrorsTo(() => {});
});
afterAll(() => stage.scene?.destroy());

function sitAtTable() {
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  const play = async (seconds: number) => {
    clock.play(seconds, 30);
    await arrival();
  };
  return { room, play };
}

test('who comes back to a puffer sees how likely it bursts by now, and the time that is left', async () => {
  const { play } = sitAtTable();
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 700, GameTimes: 2, GameTime: 40 });
  await play(1.5);
  const { chance, time } = Mgr.getWin1()?.getComponent(Puffer) ?? {};
  expect([chance?.string, time?.string]).toEqual(['15%', '40']);
});

test('what the puffer has held is counted up when its window has gone', async () => {
  const { room, play } = sitAtTable();
  const seen = () => [Mgr.getWin1()?.name, room.node.getComponentsInChildren(BigWin).length];
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 300 });
  await play(2);
  const before = seen();
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameOver: 1, GameScore: 700 });
  await play(2);
  expect([before, seen()]).toEqual([
    ['Win1Citun', 0],
    [undefined, 1],
  ]);
});

test.each([
  ['goes on', 6, ['Win1Citun', '40']],
  ['has ended', 0, [undefined, undefined]],
])('who comes back on another line sees that the puffer %s', async (_, type, seen) => {
  const { play } = sitAtTable();
  hear('SpecialGameRespX', { ChairID: 0, GameType: 6, GameScore: 700 });
  await play(2);
  sitDown({ GameType: [type, 0, 0, 0] });
  if (type) hear('SpecialGameRespX', { ChairID: 0, GameType: type, GameScore: 700, GameTime: 40 });
  await play(1.5);
  const window = Mgr.getWin1();
  expect([window?.name, window?.getComponent(Puffer)?.time.string]).toEqual(seen);
});
