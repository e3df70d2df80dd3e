/*
 * Drives the blind box window through its server messages, taps and a clock that is moved by hand,
 * then looks at its texts, the open windows, the messages sent or the bag. Each test begins with
 * openRoom and announces the boxes before the tap or timeout that is meant to count, since the
 * window takes no choice without them. Awaiting arrival between steps of the clock gives pending
 * promises a turn. Afterwards the expected moments follow from the window's own delays.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { textsOf } from '#common/testing/scene';
import { BagData } from '#data/BagData';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ItemId } from '#rules/ItemId';
import bigWin from '../../../../resources/Prefabs/room/bigWin';
import WinSpBlindBox from '../../../../resources/Win1/WinSpBlindBox';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import { BigWin } from '../wins/BigWin';
import { WinSpBlindBox as Game } from './WinSpBlindBox';

/**
 * With these scores 900 is the best prize, and 700 is the one guessed when the time runs out.
 */
const Award = [700, 800, 900].map((Score, i) => ({ ID: i + 1, Score }));
/**
 * No times or swap counts are given, so the window falls back on its usual ones: 10 seconds to
 * choose, 3 to see, 10 to guess, and 5 swaps.
 */
const luckBoxCfg = [1, 2, 3].map((Level) => ({ Level, Award }));

beforeAll(() => prepareRooms({ 'Win1/WinSpBlindBox': WinSpBlindBox, 'Prefabs/room/bigWin': bigWin }));
// Puts the real send back, so that calls recorded in one test don't count in the next.
afterEach(() => void vi.restoreAllMocks());

test("a tap before the server has said what is in the boxes doesn't choose one", async () => {
  const { clock } = openRoom();
  Mgr.showWin1('WinSpBlindBox');
  await arrival();
  clock.play(0.5);
  const game = Mgr.getWin1()?.getComponent('WinSpBlindBox') as Game;
  game.onBoxBtnClicked(null, '1');
  // Only 2.5 seconds have passed by now, less than the 6 after which a window without boxes
  // closes.
  clock.play(2);
  hear('LuckBoxDeadInfoResp', { luckBoxCfg });
  game.onBoxBtnClicked(null, '2');
  // The chosen box waits and shakes for 1.45 seconds, then the three move for 1 and pause for 0.5,
  // so they open after 2.95.
  clock.play(3);
  expect(textsOf(game.node)).toEqual(expect.arrayContaining(['700', '800', '900']));
});

test.each([
  ['goes on for players who get their old seat back', true, [1, 0]],
  ['ends for players who have lost their seat, and shows what they get', false, [0, 1]],
])('after a lost connection the game %s', async (_, isKept, seen) => {
  const { room, clock } = openRoom();
  const play = async (seconds: number) => {
    clock.play(seconds, 30);
    await arrival();
  };
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  hear('LuckBoxDeadInfoResp', { luckBoxCfg });
  hear('GameCrash', { ChairID: 0, DeadInfo: [{ ID: 1, KindID: 550, Type: 51 }] });
  await play(2);
  sitDown();
  if (isKept) hear('LuckBoxDeadInfoResp', { luckBoxCfg });
  // The window looks for the boxes 2 seconds after the scene, so 2.5 takes it past that decision.
  await play(2.5);
  await play(1);
  const { node } = room;
  expect([node.getComponentsInChildren(Game).length, node.getComponentsInChildren(BigWin).length]).toEqual(seen);
});

test('a guess that was lost with the connection is sent again', async () => {
  const { room, clock } = openRoom();
  const play = async (seconds: number) => {
    for (let i = 0; i < seconds; i++) {
      clock.play(1, 30);
      await arrival();
    }
  };
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  hear('LuckBoxDeadInfoResp', { luckBoxCfg });
  hear('GameCrash', { ChairID: 0, DeadInfo: [{ ID: 1, KindID: 550, Type: 51 }] });
  const send = vi.spyOn(SocketMananger, 'send');
  const guesses = () => send.mock.calls.filter(([name]) => name === 'LuckBoxGainAwardReq').map(([, body]) => body);
  // Nobody taps, so level 1 and the box worth 700 are chosen by timeout, after about 30 seconds in
  // all.
  await play(45);
  const [guess, ...others] = guesses();
  sitDown();
  hear('LuckBoxDeadInfoResp', { luckBoxCfg });
  await play(3);
  expect([others, guesses()]).toEqual([[], [guess, guess]]);
});

test('two fish that are caught together bring two games, each with its own boxes', async () => {
  const { room, clock } = openRoom();
  const play = async (seconds: number) => {
    clock.play(seconds, 30);
    await arrival();
  };
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  hear('GameCrash', { ChairID: 0, DeadInfo: [1, 2].map((ID) => ({ ID, KindID: 550, Type: 51 })) });
  // The codes tell the two sets apart. A window keeps the first set it gets and ignores later
  // ones.
  for (const OnlyCode of ['71', '72']) hear('LuckBoxDeadInfoResp', { luckBoxCfg: luckBoxCfg.map((level) => ({ ...level, OnlyCode })) });
  const guess = vi.spyOn(SocketMananger, 'send');
  for (let games = 0; games < 2; games++) {
    for (let i = 0; i < 45; i++) await play(1);
    hear('LuckBoxGainAwardReq', { ChairID: 0, WinScore: 700 });
    // The answer starts the 5 seconds of rest before the window closes, so 10 leave room for the
    // next game.
    for (let i = 0; i < 10; i++) await play(1);
  }
  const codes = guess.mock.calls.flatMap(([name, body]) =>
    name === 'LuckBoxGainAwardReq' ? [(body as { OnlyOpCode: string }).OnlyOpCode] : [],
  );
  expect(codes).toEqual(['71', '72']);
});

test.each([
  ['if the best prize was found, it shines', 900, true],
  ['if another prize was found, only the chosen box shines', 700, false],
])('%s', async (_, score, isBest) => {
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  hear('LuckBoxDeadInfoResp', { luckBoxCfg });
  Mgr.showWin1('WinSpBlindBox');
  await arrival();
  clock.play(0.5);
  const game = Mgr.getWin1()?.getComponent('WinSpBlindBox') as Game;
  game.onBoxBtnClicked(null, '0');
  // The swaps end about 10 seconds after the tap and guessing lasts 10 more, so at 15 a tap still
  // counts.
  clock.play(15, 30);
  // Swapping moves the nodes but not their order in boxArr. Sorted by x, a box's index is the
  // place that a tap names.
  const boxes = game.boxArr.toSorted((one, other) => one.node.x - other.node.x);
  const guessed = boxes.findIndex((box) => box.score === score);
  game.onBoxBtnClicked(null, `${guessed}`);
  hear('LuckBoxGainAwardReq', { ChairID: 0, WinScore: score });
  expect([game.best.active, boxes.findIndex(({ glow }) => glow.active)]).toEqual([isBest, guessed]);
});

test('items in the boxes are shown beside the coins, and the player gets those of the chosen box', async () => {
  const { room, clock } = openRoom();
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  const items = { Info: [{ ID: ItemId.BronzeBullet, Counts: 3 }] };
  hear('LuckBoxDeadInfoResp', { luckBoxCfg: [{ Level: 1, Award: Award.map((prize) => ({ ...prize, Award: items })) }] });
  Mgr.showWin1('WinSpBlindBox');
  await arrival();
  clock.play(0.5);
  const game = Mgr.getWin1()?.getComponent('WinSpBlindBox') as Game;
  game.onBoxBtnClicked(null, '0');
  // By now the boxes are open and the countdown has left its initial 3, which would otherwise look
  // like another item count.
  clock.play(4, 30);
  expect(textsOf(game.node).filter((text) => text === '3')).toHaveLength(3);
  // The answer for the other chair comes first. If it were credited too, the bag would hold 6.
  for (const ChairID of [1, 0]) hear('LuckBoxGainAwardReq', { ChairID, WinScore: 700, AwardProps: items });
  expect(BagData.getItemCnt(ItemId.BronzeBullet)).toBe(3);
});
