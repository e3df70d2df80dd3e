/*
 * Posts server messages as notifications and checks the red points, the sign-in state and the
 * bought offers that `RedPointManager` derives from them. The manager is one shared object that
 * starts to observe messages only at its first `init`; the `init` before each test just empties
 * its state. The first button is set up while the prefab is still held back, so that the first
 * test can compare it before and after the arrival. Later tests need the prefab to be loaded.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { Node } from '#engine/Node';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import type { MessageName, ResponseOf } from '#proto/messages';
import { arrival, useContent } from '../testing/content';
import { RedPointManager } from './RedPointManager';

vi.spyOn(console, 'debug').mockImplementation(() => {});
/**
 * These methods can be taken off the object because they work on the module's variables and not on
 * `this`.
 */
const { getRedState, onSetItemRedIcon, productPointInfo } = RedPointManager;

const tell = <Name extends MessageName>(name: Name, reply?: ResponseOf<Name>) =>
  LNotificationCenter.postNotification(CommandManager.findMsg(name).key, reply);
/**
 * Half of this size is 50 by 30, so the usual place of 0.85 puts a point at 42.5 and 25.5.
 */
const button = () => Object.assign(new Node('button'), { width: 100, height: 60 });
const shown = (node: Node) => node.children.map((point) => [point.x, point.y, point.active]);

/** A button that existed before the prefab had loaded, and how many points it had then. */
const early = button();
let earlyPoints: number;

beforeAll(async () => {
  // Takes over the promise's `done` below, so that the setup itself decides when the prefab
  // arrives.
  let prefabArrives = (_prefab: Prefab) => {};
  useContent({
    prefabs: {
      'Toast/redPointPre': new Promise<Prefab>((done) => {
        prefabArrives = done;
      }),
    },
  });
  RedPointManager.init();
  onSetItemRedIcon(early, 'mail');
  // Lit while there is no point to show it: the state must be kept and applied once the prefab is
  // there.
  productPointInfo('mail', true);
  earlyPoints = early.children.length;
  prefabArrives({ instantiate: () => new Node('red') });
  await arrival();
});
// This forgets `early` as a carrier but doesn't touch its point, which therefore still shows as
// active in the first test.
beforeEach(() => RedPointManager.init());

test('a button that existed before the prefab had loaded gets its point afterwards', () => {
  expect([earlyPoints, shown(early)]).toEqual([0, [[42.5, 25.5, true]]]);
});

test('if the prefab could not be loaded at the login, it is loaded for the next button', async () => {
  // With the prefab still in `assets`, setting the icon would add the point at once and never
  // reach the loading.
  assets.release('prefab:Toast/redPointPre');
  const next = button();
  onSetItemRedIcon(next, 'mail');
  await arrival();
  expect(shown(next)).toEqual([[42.5, 25.5, false]]);
});

test('a point shows the state of its part, and moves to another button only if its own was destroyed', () => {
  const [first, second] = [button(), button()];
  onSetItemRedIcon(first, 'hzjActive', 101, -1, 0);
  // The second button becomes the carrier of part 101 but takes over the existing point, which
  // remains a child of the first. Later changes therefore still show there.
  onSetItemRedIcon(second, 'hzjActive', 101);
  expect([shown(first), shown(second)]).toEqual([[[-50, 0, false]], []]);
  productPointInfo('hzjActive', 1, 101);
  productPointInfo('hzjActive', true, 102);
  expect(shown(first)).toEqual([[-50, 0, true]]);
  first.destroy();
  // A change of state doesn't replace the destroyed point. Only the next `onSetItemRedIcon` finds
  // it invalid and lets a new one be made, at the usual place.
  productPointInfo('hzjActive', 0, 101);
  onSetItemRedIcon(second, 'hzjActive', 101);
  expect(shown(second)).toEqual([[42.5, 25.5, false]]);
});

test('the button for free gold is lit when other buttons with free gifts are', () => {
  const free = button();
  onSetItemRedIcon(free, 'freeBtn');
  productPointInfo('phoneBlind', true);
  expect(shown(free)[0]?.[2]).toBe(true);
  productPointInfo('phoneBlind', false);
  expect(shown(free)[0]?.[2]).toBe(false);
});

test('a push lights exactly the points that it names', () => {
  // A key is a module and its state, and only state 0 lights the point. So "4_0" lights "qiri" and
  // sets the sign-in state to 1, while "4_2" below gives 2.
  tell('ReddotPush', { Key: ['1_0', '4_0', '5_0'] });
  expect([getRedState('mail'), getRedState('sign'), getRedState('qiri'), RedPointManager.chkWarnForSign()]).toEqual([true, false, true, 1]);
  tell('ReddotPush', undefined);
  expect(getRedState('mail')).toBe(true);
  tell('ReddotPush', { Key: ['4_2', '2_0'] });
  expect([getRedState('mail'), getRedState('sign'), getRedState('qiri'), RedPointManager.chkWarnForSign()]).toEqual([
    false,
    true,
    false,
    2,
  ]);
  // Unlike a missing body, an empty list switches off everything that a push can light.
  tell('ReddotPush', { Key: [] });
  expect([getRedState('sign'), RedPointManager.chkWarnForSign()]).toEqual([false, 0]);
});

test('a reward for coming that was claimed calls nobody any more, also if its window is closed when the answer comes', () => {
  // Only the number of rows matters here: with three, a count of 2 leaves the state at 2, and a
  // count of 3 ends the sign-in with 0.
  vi.spyOn(ConfigTables, 'find').mockReturnValue([1, 2, 3] as never);
  // The award may be empty but must be present, because answers without one are ignored.
  const Award = { Info: [] };
  const states = () => [getRedState('sign'), getRedState('qiri'), RedPointManager.chkWarnForSign()];
  tell('ReddotPush', { Key: ['2_0', '4_0'] });
  expect(states()).toEqual([true, true, 1]);
  tell('SignInResp', { Award });
  tell('WeekSignAwardX', { Counts: 2, Award });
  expect(states()).toEqual([false, false, 2]);
  tell('WeekSignAwardX', { Counts: 3, Award });
  expect(states()).toEqual([false, false, 0]);
});

test('the next player has nothing of the previous one', () => {
  tell('ReddotPush', { Key: ['1_0', '4_0'] });
  tell('DailyRecharge', { ID: [8001] });
  tell('SCQiXiChuangGuanRed', { ShowCG: true });
  // Has to be read before `init` resets it, to prove that the message had set it.
  const trial = RedPointManager.isShowCGAni;
  RedPointManager.init();
  expect([getRedState('mail'), RedPointManager.chkWarnForSign(), RedPointManager.checkCanBuy(8001)]).toEqual([false, 0, true]);
  expect([trial, RedPointManager.isShowCGAni]).toEqual([true, false]);
});

test('the VIP button is lit until the player has claimed the gifts of all levels that they have reached', () => {
  const prize = [[0, 0, 1000]];
  vi.spyOn(ConfigTables, 'find').mockReturnValue([1, 2, 3].map((vipLevel) => ({ vipLevel, prize })) as never);
  PlayerRecord.setVipLevel(2);
  const waits = (...Record: number[]) => {
    tell('VipGiftRecordResp', { Record });
    return getRedState('vipPower');
  };
  // Level 3 has a prize too, but the player is only at level 2, so claims for 2 and 1 are enough,
  // in either order.
  expect([waits(), waits(2), waits(2, 1)]).toEqual([true, true, false]);
});

// The states are read after the last reply of a row, so each row shows what a second message
// clears and what it leaves. Part 101 goes out because it is reset each time, whereas 300 and 3063
// stay lit until a message names them. 6001 is named without a state, which counts as off. For
// newcomers, activity 3 on day 1 gives part 10 * 3 + 1 = 31.
test.each<[name: MessageName, replies: object[], lit: [type: Parameters<typeof getRedState>[0], part: number, on: boolean][]]>([
  [
    'ActivityRedDotResp',
    [
      {
        ActivityState: [
          { ID: 105, State: 1 },
          { ID: 107, State: 1 },
          { ID: 101, State: 1 },
          { ID: 300, State: 1 },
          { ID: 3063, State: 1 },
          { ID: 3065, State: 1 },
          { ID: 6001, State: 1 },
        ],
      },
      {
        ActivityState: [{ ID: 102, State: 1 }, { ID: 103, State: 0 }, { ID: 6001 }],
      },
    ],
    [
      ['xsdzz', 0, false],
      ['qlsf', 107, false],
      ['hzjActive', 101, false],
      ['hzjActive', 102, true],
      ['hzjActive', 103, false],
      ['hzjActive', 300, true],
      ['active', 3063, true],
      ['active', 6001, false],
      ['carnival', 0, true],
    ],
  ],
  [
    'XinShouRedDotResp',
    [{ Info: [{ ActivityID: 1, Days: [2, 6] }] }, { Info: [{ ActivityID: 3, Days: [1] }] }],
    [
      ['newPlayerActive', 12, false],
      ['newPlayerActive', 16, false],
      ['newPlayerActive', 31, true],
    ],
  ],
  [
    'ZhanLingRedDotResp',
    [
      { WhatWeek: [2], SuperLevel: true, Shop: true },
      { WhatWeek: [7], CntAward: true },
    ],
    [
      ['sjZL', 2, false],
      ['sjZL', 7, true],
      ['sjZL', 11, false],
      ['sjZL', 13, true],
      ['sjZL', 15, false],
    ],
  ],
  [
    'SCQiXiChuangGuanRed',
    [
      { ShowRed: true, Level: 3 },
      { ShowRed: false, Level: 3 },
    ],
    [['qixicg', 3, true]],
  ],
])('%s switches exactly its own points', (name, replies, lit) => {
  for (const reply of replies) tell(name, reply);
  expect(lit.map(([type, part]) => [type, part, getRedState(type, part)])).toEqual(lit);
});

test('an offer can be bought until the server lists it as bought', () => {
  expect(RedPointManager.checkCanBuy(8001)).toBe(true);
  tell('DailyRecharge', { ID: [8001] });
  expect([RedPointManager.checkCanBuy(8001), RedPointManager.checkCanBuy(8002)]).toEqual([false, true]);
});

test('the button for tasks is lit while a reward or a box can be claimed', () => {
  const day = (Active: number, claimed: number) => ({
    TaskConfig: JSON.stringify([{ ID: 1, Type: 1, Total: 1, Active: 20 }]),
    ActiveConfig: JSON.stringify([{ ID: 7, Active: 20, Award: [0, 5] }]),
    TaskInfo: JSON.stringify({ Active, ActiveID: [], Task: [[1, 1, claimed]] }),
  });
  // First the task's reward waits. Once it is claimed, the box still needs 20 points and the
  // player has 0, so nothing waits. With 20 points the box does.
  const lit = [day(0, 0), day(0, 1), day(20, 1)].map((reply) => {
    tell('TaskInfo', reply);
    return getRedState('task');
  });
  expect(lit).toEqual([true, false, true]);
});
