/*
 * Plays catches in a room and feeds the server's messages by hand, to check when the wheels ask,
 * when the coins arrive and how long the cannon stays paused. `catchGirl` prepares each test: it
 * opens the room, seats two players, reports a catch and then tells the rates. After that a test
 * moves the time with `play`, answers with `hear`, and reads the requests from `sent`. That list
 * is shared by the tests and emptied for each catch, so the tests can't run side by side.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { loseAll } from '#common/page/requests';
import { playOn } from '#common/testing/content';
import { enterScene, textsOf } from '#common/testing/scene';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { MessageName } from '#proto/messages';
import ModuleFishUIDragonGirlLayer from '../../../../resources/Prefabs/ModuleFishUIDragonGirlLayer';
import seatWheel from '../../../../resources/Prefabs/room/seatWheel';
import treasureFlight from '../../../../resources/Prefabs/room/treasureFlight';
import Win1DragonGirlScorll from '../../../../resources/Win1/Win1DragonGirlScorll';
import Win1DragonGirlWheels from '../../../../resources/Win1/Win1DragonGirlWheels';
import Win1HSBX from '../../../../resources/Win1/Win1HSBX';
import Win3AlertFadaCai from '../../../../resources/Win3/Win3AlertFadaCai';
import { hear, openRoom, prepareRooms, sitDown } from '../testing/openRoom';

const [own, other] = [0, 1];
const sent: MessageName[] = [];
const rates = { DrakanCfg: [100, 250, 0, 150, 600, 200, 0, 400].map((Rate) => ({ Rate })) };

beforeAll(async () => {
  await prepareRooms({
    'Prefabs/ModuleFishUIDragonGirlLayer': ModuleFishUIDragonGirlLayer,
    'Prefabs/room/seatWheel': seatWheel,
    'Prefabs/room/treasureFlight': treasureFlight,
    'Win1/Win1DragonGirlScorll': Win1DragonGirlScorll,
    'Win1/Win1DragonGirlWheels': Win1DragonGirlWheels,
    'Win1/Win1HSBX': Win1HSBX,
    'Win3/Win3AlertFadaCai': Win3AlertFadaCai,
  });
  // Nothing reaches a server from here on. Only the names of the requests are kept, in their
  // order, without their contents.
  SocketMananger.send = (name) => void sent.push(name);
  // The pictures are missing in this test.
  reportErrorsTo(() => {});
});
// Otherwise the windows would wait forever for the clock of an earlier test.
beforeEach(loseAll);
afterAll(() => stage.scene?.destroy());

/**
 * The `ID` tells two catches apart, so a second catch in the same test passes another one.
 */
const isCaught = (KindID: number, ID = 5) =>
  hear('GameCrash', { ChairID: own, Cannon: 1000, DeadInfo: [{ ID, KindID, Type: 19, Score: 0 }] });

/** Opens a room in which the player has caught the dragon girl, or the fish that brings one of her greater wheels. */
async function catchGirl(KindID: number) {
  const { room, clock } = openRoom({ Level: 3 });
  room.setParams({ UserID: 7, ServerID: 103 });
  sitDown();
  hear('PlayerSitDown', { Info: [{ ChairID: other, UserID: 8, Score: 500 }] });
  // What was sent while the room opened and the players sat down doesn't count. The list starts
  // with the catch.
  sent.length = 0;
  /** Lets time pass, and waits for promises in between. */
  const play = (seconds: number) => playOn(clock, seconds, 30);
  await play(1);
  isCaught(KindID);
  await play(1);
  hear('DrakanConfig', { Drakan1: rates, Drakan2: rates, Drakan3: rates });
  return { room, play };
}

const coins = () => GameSceneData.getPlayerScore(own);
/**
 * The entry with the ID 0 goes to the score: 500 at the seat and 400,000 from here make the
 * 400,500 that the tests expect. The other item leaves the score alone.
 */
const Award = {
  Info: [
    { ID: 0, Counts: 400_000 },
    { ID: 10759, Counts: 1 },
  ],
};
/**
 * Asking for the rates is no turn of a wheel, so it is left out.
 */
const asked = () => sent.filter((name) => name.startsWith('Drakan') && name !== 'DrakanConfig');

// The number at the end is the time in seconds after which the wheels must have asked by
// themselves.
test.each([
  [54, 'DrakanResqWheel', 6],
  [91, 'DrakanSuperReq', 21],
  [92, 'DrakanSuperReq', 21],
] as const)('the wheels of kind %i turn by themselves, ask once, and pay when they have told the award', async (kind, request, seconds) => {
  const { room, play } = await catchGirl(kind);
  await play(seconds);
  expect([asked(), room.room.cannon.isPaused]).toEqual([[request], true]);
  // An answer for the other seat comes first. It must not be taken for the player's own, which
  // would pay 7 and use up the turn.
  hear('DrakanResqWheel', { ChairID: other, TurntableID: 2, EventID: 3, Award: { Info: [{ Counts: 7 }] } });
  hear(request, { ChairID: own, TurntableID: 8, EventID: 1, Times: 2640, Award });
  // The answer alone pays nothing. After 5 seconds the score is still 500, and after 13 it is
  // 400,500.
  await play(5);
  expect(coins()).toBe(500);
  await play(8);
  expect([coins(), sent.filter((name) => name === 'RedundantResp').length]).toEqual([400_500, 1]);
  // The great win is announced, the award flies to the seat, then a scroll shows the points.
  for (let i = 0; i < 12 && !Mgr.getWin1(); i++) await play(1);
  expect([textsOf(Mgr.getWin1())[0], PlayerRecord.getDrakanScore(), room.room.cannon.isPaused]).toEqual(['game_45', 2640, true]);
  // The scroll has gone by itself, and only then is the cannon free. The score is compared again
  // because the award must not be paid twice.
  await play(6);
  expect([coins(), room.room.cannon.isPaused, Mgr.getWin1()]).toEqual([400_500, false, null]);
});

test('the award is paid at once when the window is closed, and when the server turns a forgotten wheel', async () => {
  const { room, play } = await catchGirl(54);
  await play(6);
  hear('DrakanResqWheel', { ChairID: own, TurntableID: 8, EventID: 2, Award });
  // The award is known here but not yet paid, so destroying the window must pay it without waiting
  // for the wheel.
  room.node.getChildByName('Win1DragonGirlWheels')?.destroy();
  await play(0.2);
  expect([coins(), room.room.cannon.isPaused]).toEqual([400_500, false]);
  // No window is open now and nothing was caught since, yet the answer pays directly: 400,500 and
  // 400,000 make 800,500.
  hear('DrakanResqWheel', { ChairID: own, TurntableID: 8, EventID: 2, Award });
  expect(coins()).toBe(800_500);
});

test.each([
  ['the dragon girl', 54, 19, 'DrakanResqWheel'],
  ['the octopus', 91, 19, 'DrakanSuperReq'],
  ['the god of wealth', 350, 20, 'TurnTableResq'],
  ['the dragon', 46, 22, 'TurnTableNSResq'],
] as const)('if other wheels were open for too long, those of %s turn without a window, and pay', async (_, KindID, Type, request) => {
  const { room, play } = await catchGirl(92);
  // This catch has to wait, because the wheels of kind 92 are still open. It has waited 61 seconds
  // when the result is checked.
  hear('GameCrash', { ChairID: own, Cannon: 1000, DeadInfo: [{ ID: 6, KindID, Type, Score: 0 }] });
  await play(58);
  // This answer brings no award, so the coins at the end can only come from the second catch.
  hear('DrakanSuperReq', { ChairID: own, TurntableID: 8 });
  const open = () => room.node.children.filter(({ name }) => name.endsWith('Wheels')).length;
  // The octopus uses the same request as the wheels that were open first. Without this, their
  // request would be counted too.
  sent.length = 0;
  room.node.getChildByName('Win1DragonGirlWheels')?.destroy();
  await play(3);
  expect([open(), room.room.cannon.isPaused, sent.filter((name) => name === request).length]).toEqual([0, false, 1]);
  hear(request, { ChairID: own, TurntableID: 8, Award });
  expect(coins()).toBe(400_500);
});

test('if the window closes before the wheel has turned, it turns without the window, and pays', async () => {
  const { room, play } = await catchGirl(54);
  await play(1);
  room.node.getChildByName('Win1DragonGirlWheels')?.destroy();
  await play(1);
  // Exactly one request: closing the window early must neither lose the turn nor ask for it twice.
  expect(asked()).toEqual(['DrakanResqWheel']);
  hear('DrakanResqWheel', { ChairID: own, TurntableID: 8, EventID: 2, Award });
  expect(coins()).toBe(400_500);
});

test('players keep their diamonds when a server fills in a 0 for them in the result of a wheel', async () => {
  const { play } = await catchGirl(54);
  GameSceneData.updatePlayerDiamond(own, 30);
  await play(6);
  hear('DrakanResqWheel', { ChairID: own, TurntableID: 8, EventID: 2, Award, Diamond: 0 });
  // Long enough for the wheels to finish and pay, so the diamonds are compared after the whole
  // answer has been used.
  await play(14);
  expect([coins(), PlayerRecord.Diamond()]).toEqual([400_500, 30]);
});

test('the wheels of the next catch don’t cover a royal chest', async () => {
  const { room, play } = await catchGirl(54);
  isCaught(54, 6);
  await play(6);
  // The chest is told before the wheel's answer, but must wait until the award has been shown.
  hear('LongNvHuangShiBoxResp', { Award, LeftSeconds: 15, LeftTimes: 3 });
  hear('DrakanResqWheel', { ChairID: own, TurntableID: 8, EventID: 6, Award });
  for (let i = 0; i < 30 && !Mgr.getWin1(); i++) await play(1);
  await play(5);
  const wheels = () => room.node.getChildByName('Win1DragonGirlWheels')?.name;
  // Read before the chest closes, because the waiting wheels open as soon as it is gone.
  const seen = [Mgr.getWin1()?.name, wheels()];
  Mgr.closeWin1();
  await play(3);
  expect([...seen, wheels()]).toEqual(['Win1HSBX', undefined, 'Win1DragonGirlWheels']);
});

test('a royal chest doesn’t open in the lobby if the player was led there while the win was announced', async () => {
  const { play } = await catchGirl(54);
  await play(6);
  hear('LongNvHuangShiBoxResp', { Award, LeftSeconds: 15, LeftTimes: 3 });
  hear('DrakanResqWheel', { ChairID: own, TurntableID: 8, EventID: 6, Award });
  for (let i = 0; i < 30 && !Mgr.getWin3(); i++) await play(1);
  const seen = Mgr.getWin3()?.name;
  // Replaces the room's scene while the great win is still announced. What was to follow in the
  // room must not follow here.
  enterScene();
  await play(2);
  expect([seen, Mgr.getWin1()]).toEqual(['Win3AlertFadaCai', null]);
});

test('the wheels of the next catch don’t cover the scroll with the points', async () => {
  const { room, play } = await catchGirl(54);
  const wheels = () => room.node.getChildByName('Win1DragonGirlWheels');
  wheels()?.destroy();
  await play(2);
  // The first wheels are closed already, so only the scroll can hold back the catch that comes
  // next.
  hear('SpecialGameRespX', { ChairID: own, GameType: 20, GameScore: 5000, GameIntegral: 12 });
  isCaught(54, 6);
  await play(3);
  const seen = [Mgr.getWin1()?.name, wheels()?.name];
  await play(4);
  expect([...seen, wheels()?.name]).toEqual(['Win1DragonGirlScorll', undefined, 'Win1DragonGirlWheels']);
});

test.each([
  ['the dragon girl', 19, 1],
  ['the god of wealth', 20, 0],
  ['the dragon', 22, 0],
])("above another player's seat, only the dragon girl's wheel is shown: %s", async (_, Type, discs) => {
  // The KindID is the same in each row, so only the Type can make the difference. The player's own
  // wheels don't add to the count, or the rows with 0 would fail.
  const { room, play } = await catchGirl(54);
  hear('GameCrash', { ChairID: other, Cannon: 1000, DeadInfo: [{ ID: 6, KindID: 350, Type, Score: 0 }] });
  await play(1);
  expect(textsOf(room.node).filter((text) => text === 'art_101')).toHaveLength(discs);
});
