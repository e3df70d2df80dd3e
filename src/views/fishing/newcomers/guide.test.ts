/*
 * Plays whole fishing rooms on a clock moved by hand, to check the hints for new players: which
 * hand, window or sheet appears, what makes it wait, and that it comes only once. Most tests enter
 * through come, feed in server messages with hear and read the visible step with shown. Storage
 * and the current guide are reset before each test, but not between two calls of come within one,
 * so the second call shows whether a hint is repeated.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { textsOf } from '#common/testing/scene';
import { BagData } from '#data/BagData';
import { CaiShenData } from '#data/CaiShenData';
import { type Guide, NewHandData } from '#data/NewHandData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { assets } from '#engine/assets/Assets';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import type { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import type { ManualClock } from '#engine/time/ManualClock';
import { NewPlayerHand } from '#GamePrefab/NewPlayerHand';
import { SocketMananger } from '#network/socket/SocketMananger';
import NewPlayerHandPrefab from '../../../../resources/Prefabs/NewPlayerHand';
import { sample as unfoldEvents } from '../../../../resources/Prefabs/room/sideButtons';
import tasknewbie from '../../../../resources/Prefabs/tasknewbie';
import Win1Setting from '../../../../resources/Win1/Win1Setting';
import Win1TaskNewbie from '../../../../resources/Win1/Win1TaskNewbie';
import Win1WanFaPreview from '../../../../resources/Win1/Win1WanFaPreview';
import Win2FirstCharge from '../../../../resources/Win2/Win2FirstCharge';
import hand from '../../../../resources/Win4/Win4NewHand';
import { previewSea } from '../../crabs/previewSea';
import { Win4NewHand } from '../../guide/Win4NewHand';
import { Win1TaskNewbie as QuestWindow } from '../../tasks/Win1TaskNewbie';
import { ModuleBossComing } from '../bosses/ModuleBossComing';
import { ModuleFishExtraLayer } from '../hud/ModuleFishExtraLayer';
import { ModuleFishCouponLotteryTip } from '../pools/ModuleFishCouponLotteryTip';
import { hear, openRoom, own, prepareRooms, sitDown } from '../testing/openRoom';
import type { ViewFishing } from '../ViewFishing';
import { ModuleFishUITaskNewbieLayer } from './ModuleFishUITaskNewbieLayer';
import { ModuleNewTask } from './ModuleNewTask';

/**
 * The names of the messages that the client has sent, in order and without their contents.
 */
let sent: string[];
/**
 * Assigned anew with each room that a test opens, so helpers must read the variable when they run
 * and not keep a copy.
 */
let clock: ManualClock;
let room: ViewFishing;

beforeAll(async () => {
  reportErrorsTo(() => {});
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(assets, 'preload').mockImplementation(() => {});
  await prepareRooms({
    'Win4/Win4NewHand': hand,
    'Win1/Win1Setting': Win1Setting,
    'Win1/Win1TaskNewbie': Win1TaskNewbie,
    'Win1/Win1WanFaPreview': Win1WanFaPreview,
    'Win2/Win2FirstCharge': Win2FirstCharge,
    'Prefabs/tasknewbie': tasknewbie,
    'Prefabs/NewPlayerHand': NewPlayerHandPrefab,
  });
  // Nothing goes out. As push returns the new length, which is at least 1, the caller is told each
  // time that sending worked. The variable is read on each call, so a test can start a new record
  // by assigning an empty array.
  vi.spyOn(SocketMananger, 'send').mockImplementation((name) => sent.push(name) > 0);
});
beforeEach(() => {
  sent = [];
  useStorage(new MemoryStorage());
  // NewHandData is shared by the tests, so the step that the last one reached is set back to the
  // greeting.
  NewHandData.setNewHandConfig('guide_welcome');
});

/**
 * Opens a room with the given multiple, fills the bag and sits down. What begins does happens
 * after that but before the clock runs, so it can still get ahead of the first hint.
 */
function come(cannon: number, stones = 3, begins = () => {}): void {
  ({ room, clock } = openRoom({}, cannon));
  BagData.clearData();
  BagData.setItemCnt(10104, stones);
  sitDown();
  begins();
  clock.play(2.5, 30);
}

/** The step that a hand shows now, or null. */
function shown(): Guide | number | null {
  if (Mgr.getWin4()?.name !== 'Win4NewHand') return null;
  const guide = NewHandData.getNewHandConfig();
  // The greeting is a plain string, while other steps are objects of which only the multiple is
  // returned: the step for 20 gives 20.
  return guide === 'guide_welcome' || !guide ? guide : guide.unlockmultiple;
}

test('new players are greeted until they fire, and never again', () => {
  come(10);
  expect(shown()).toBe('guide_welcome');
  room.ui.doShoot([{ x: 100, y: 300 }]);
  // The clock hasn't moved since the shot, so the greeting must vanish at once.
  expect(shown()).toBeNull();
  come(10);
  expect(shown()).toBeNull();
});

test("players who fire before the greeting comes aren't greeted", () => {
  come(10, 0, () => room.ui.doShoot([{ x: 100, y: 300 }]));
  expect(shown()).toBeNull();
});

test.each([10, 20, 60, 80, 300, 400])(
  'with the multiple %i a hand points at something on the screen, once, and disappears by itself',
  (cannon) => {
    // With the multiple 10 and the usual three stones the greeting would come, as in the first
    // test. Ten stones bring the hand instead.
    come(cannon, cannon === 10 ? 10 : 0);
    expect(shown()).toBe(cannon);
    // If there is no hand, the x of 9999 fails the check below, so a missing hand can't pass for
    // one on the screen.
    const { x, y } = Mgr.getWin4()?.getComponent(Win4NewHand)?.handNode.position ?? { x: 9999, y: 0 };
    expect(Math.abs(x) < 667 && Math.abs(y) < 375).toBe(true);
    clock.play(16, 30);
    expect(shown()).toBeNull();
    // The same storage is still in use, so the hand must stay away this time.
    come(cannon, cannon === 10 ? 10 : 0);
    expect(shown()).toBeNull();
  },
);

test('a hand waits until a window is closed, and the next multiple waits until the hand has shown the bomb', () => {
  come(20, 15);
  // The hand has already come once. Closing it and resetting the storage and the guide makes the
  // same room owe it again, now with a window in the way.
  Mgr.closeWin4();
  useStorage(new MemoryStorage());
  NewHandData.setNewHandConfig('guide_welcome');
  Mgr.showWin1('Win1Setting');
  clock.play(11, 30);
  expect([shown(), sent.includes('UnlockCannon')]).toEqual([null, false]);
  Mgr.closeWin1();
  clock.play(2, 30);
  expect(shown()).toBe(20);
  clock.play(26, 30);
  expect([shown(), sent.includes('UnlockCannon')]).toEqual([null, true]);
});

test("no hand points at the bomb while a formation swims, because the bomb can't be used", () => {
  come(20, 0, () => hear('FishArrayOut', { ArrayType: 2, Info: [] }));
  expect(shown()).toBeNull();
  // Long enough for the formation to be over. The hand was only put off and must still come.
  clock.play(42, 30);
  expect(shown()).toBe(20);
});

test('when the first prize can be drawn from the pool of coupons, a hand points at the banner once, and the banner stays as long as the hand', () => {
  const banner = () => room.node.getComponentInChildren(ModuleFishCouponLotteryTip)?.nodeFishCouponTip.active;
  // Enters a new room and reports the pool's amount. The first prize needs 1000, so 900 brings no
  // hand and 1100 does. 1200 would be enough too, but by then the hand has been shown.
  const play = (AwardPool: number) => {
    come(30);
    hear('PoolInfoResp', { AwardPool, Config: [{ AwardPool: 1000 }, { AwardPool: 5000 }] });
    clock.play(3, 30);
    // Gives null without a hand, and otherwise the whole guide. The multiple alone wouldn't
    // identify it, because it is 10 here, as for the hand that belongs to the multiple 10.
    return shown() && NewHandData.getNewHandConfig();
  };
  expect(play(900)).toBeNull();
  expect(play(1100)).toMatchObject({ operation: 'tip_542' });
  clock.play(9, 30);
  // Hand and banner are read together twice, once while both must be there and once when both must
  // be gone.
  expect([shown(), banner()]).toEqual([10, true]);
  clock.play(10, 30);
  expect([shown(), banner()]).toEqual([null, false]);
  expect(play(1200)).toBeNull();
});

test('the hand at the god of wealth closes the column of buttons that covers him', () => {
  const needed = vi.spyOn(CaiShenData, 'getActiviteLv').mockReturnValue(100);
  ({ room, clock } = openRoom({ Level: 2 }, 200));
  sitDown();
  const { xshdBtn, node } = room.node.getComponentInChildren(ModuleFishExtraLayer) as ModuleFishExtraLayer;
  // Unfolded before the clock runs, so that the column is already open when the hand arrives.
  unfoldEvents(node);
  clock.play(2.5, 30);
  expect([shown(), xshdBtn.row.active]).toEqual([100, false]);
  // Gives the tests below the real level again, since CaiShenData is shared.
  needed.mockRestore();
});

test('a hand waits while the side bars are hidden', () => {
  // The bars are hidden before the clock runs, so the hand is due while they are away.
  come(20, 0, () => room.ui.doClearIconState(false));
  expect(shown()).toBeNull();
  room.ui.doClearIconState(true);
  clock.play(2.5, 30);
  expect(shown()).toBe(20);
  Mgr.closeWin4();
});

test('a hand is invisible while a window covers its target', () => {
  come(20);
  // Lets some time pass before each reading, so that the hand can react to what has changed.
  const opacity = () => {
    clock.play(1, 30);
    return Mgr.getWin4()?.opacity;
  };
  const seen = [opacity()];
  void Mgr.showWin('Win1/Win1Setting');
  seen.push(opacity());
  // This window hangs in the room's own node, so it is found there by name and destroyed directly.
  room.node.getChildByName('Win1Setting')?.destroy();
  expect([...seen, opacity()]).toEqual([255, 0, 255]);
});

test.each([
  [70, 'Win2FirstCharge'],
  [1000, 'Win1WanFaPreview'],
  [10_000, 'Win1WanFaPreview'],
])('with the multiple %i the window %s opens by itself, once, when players who come with that multiple have fired', (cannon, name) => {
  NewHandData.saveNewHandTaskInfo(null);
  const opened = () => {
    come(cannon);
    hear('BYTaskInfoReq', { Info: [{ ID: 1, Cnum: 3 }] });
    // The first step does nothing, so each visit yields a pair: the window that is open before the
    // shot and the one after it.
    return [() => {}, () => room.ui.doShoot([{ x: 100, y: 300 }])].map((does) => {
      does();
      clock.play(2, 30);
      return Mgr.getwinName().find(Boolean);
    });
  };
  // On the first visit the window comes only after the shot, and on the second it doesn't come at
  // all.
  expect([opened(), opened()]).toEqual([
    [undefined, name],
    [undefined, undefined],
  ]);
});

test.each([
  [2, 'tip_618'],
  [3, 'common_6'],
])('in the sea of level %i, the button under the preview of the third sea says %s', (Level, text) => {
  // The multiple is 1000 in both cases, so the level alone decides what the button says.
  ({ clock } = openRoom({ Level }, 1000));
  previewSea(1000);
  clock.play(1, 30);
  expect(textsOf(Mgr.getWin1())).toContain(text);
});

test('players who reach the second sea by a purchase are invited there once, however many quests the purchase completes', () => {
  const opened = vi.fn();
  // Carries out each order at once and reports it as done, with a spy in place of the function
  // that opens windows. The spy thus records what would have been opened.
  const popUp = vi.spyOn(Mgr, 'popUp').mockImplementation((order, { done }) => {
    order(opened);
    done?.(true);
  });
  come(90);
  PlayerRecord.setCannon(100);
  // Two quests are rewarded after the multiple has gone from 90 to 100. Each could trigger the
  // invitation, but only one may come.
  for (const Lottery of [12, 17]) {
    hear('BYTaskRewardReq', { ChairID: 0, Lottery, Award: { Info: [{ ID: 2, Counts: 5 }] } });
    Mgr.closeWin3();
  }
  clock.play(8, 30);
  expect(opened.mock.calls.map(([name]) => name)).toEqual(['Win1CrabPreview']);
  popUp.mockRestore();
});

test('the window of the quests opens on the first page, and a red point says on which one a reward can be claimed', () => {
  come(10);
  room.ui.doShoot([{ x: 100, y: 300 }]);
  hear('BYTaskInfoReq', { Info: [{ ID: 23, Cnum: 1 }] });
  room.node.getComponentInChildren(ModuleFishUITaskNewbieLayer)?.onTaskBtnClicked();
  clock.play(1, 30);
  // The reward waits on the third page, yet the window shows a text of the first: the red point
  // doesn't choose the page.
  expect(textsOf(Mgr.getWin1())).toContain('Cfgfish_task1001');
  expect(
    Mgr.getWin1()
      ?.getComponent(QuestWindow)
      ?.reds.map(({ active }) => active),
  ).toEqual([false, false, true]);
});

test('the card shows the next unfinished task, and each reward is booked once', () => {
  come(10);
  hear('BYTaskInfoReq', {
    Info: [
      { ID: 1, Cnum: 60 },
      { ID: 2, Cnum: 60 },
    ],
  });
  const card = room.node.getComponentInChildren(ModuleFishUITaskNewbieLayer);
  // A count of 60 completes the first task, so the card moves on to the second, at 60 of 100,
  // while the red point stays on for the reward.
  expect([card?.proLabel.string, card?.red.active]).toEqual(['(60/100)', true]);
  sent = [];
  // Lottery is the new balance and already contains the award of 5. Adding the award again would
  // give 17 instead of 12.
  hear('BYTaskRewardReq', { ChairID: 0, Lottery: 12, Award: { Info: [{ ID: 2, Counts: 5 }] } });
  expect(PlayerRecord.Lottery()).toBe(12);
  // This message brings no balance, so the 2000 must be added to the score that the player has,
  // here 500.
  hear('BYTaskRewardReq', { ChairID: 0, Award: { Info: [{ ID: 0, Counts: 2000 }] } });
  expect([PlayerRecord.Score(), sent]).toEqual([2500, expect.arrayContaining(['RedundantResp'])]);
});

test("the sheet about new players' bullets comes out again when its text changes", () => {
  come(100);
  const week = stage.scene?.getComponentInChildren(ModuleNewTask) as ModuleNewTask;
  UserConfigData.SpreaderConfig = { NewUserActivity: [0, 0] };
  week.activityStatusResp(true);
  NewHandData.saveToLocal('playerSev', 1);
  GameSceneData.setPaoTimes(0, 50);
  hear('XinShouTotalBulletsResp', { LeftBullets: 9, TotalBullets: 10, MinCannon: 50 });
  // The activity asks for a multiple of 50. Going from 9 bullets to 8 leaves the kind of text as
  // it was, so the sheet stays in. A multiple of 40 is too small and brings out upCannon, and 0
  // bullets left bring out lockNode.
  const told = [
    [8, 50],
    [undefined, 40],
    [0, 50],
  ].map(([LeftBullets, multiple = 0]) => {
    // Gives the sheet time to go in again, so that each reading concerns only the message that
    // follows.
    clock.play(5, 30);
    GameSceneData.setPaoTimes(0, multiple);
    hear('GameCrash', { ChairID: 0, LeftBullets });
    const { innerNode, unLockNode, upCannon, lockNode } = week;
    // Either false while the sheet is in, or one digit for each of the three texts: 010 means that
    // only the second is visible.
    return innerNode.active && [unLockNode, upCannon, lockNode].map(({ active }) => Number(active)).join('');
  });
  expect(told).toEqual([false, '010', '001']);
});

test("the hand at the first week's activity points to the right side after the player has changed seats", () => {
  come(100);
  const week = stage.scene?.getComponentInChildren(ModuleNewTask) as ModuleNewTask;
  UserConfigData.SpreaderConfig = { NewUserActivity: [0, 0] };
  week.activityStatusResp(true);
  const { bubble } = week.node.getComponentInChildren(NewPlayerHand) as NewPlayerHand;
  // The same hand is moved to both sides in turn, so it can't pass merely by having started on the
  // right one.
  for (const side of [1, -1] as const) {
    week.standAt(week.node.parent as Node, side);
    expect(Math.sign(bubble.x)).toBe(side);
  }
});

test("only one hand points at the first week's activity, also if the player has fired enough bullets on another device", () => {
  come(100);
  const week = stage.scene?.getComponentInChildren(ModuleNewTask) as ModuleNewTask;
  UserConfigData.SpreaderConfig = { NewUserActivity: [0, 0] };
  GameSceneData.setPaoTimes(0, 50);
  // Without LeftBullets, no more bullets are needed. The message comes before the activity is
  // switched on, as it does when the bullets were fired elsewhere.
  hear('XinShouTotalBulletsResp', { TotalBullets: 10, MinCannon: 50 });
  week.activityStatusResp(true);
  clock.play(0.1);
  expect(week.node.getComponentsInChildren(NewPlayerHand)).toHaveLength(1);
});

test("the text about the first week's activity makes way for a boss's banner, and then comes back", () => {
  // The room gets another ServerID and the player sits down again, all before the clock runs.
  come(100, 3, () => {
    room.setParams({ UserID: own, ServerID: 101 });
    sitDown();
  });
  const week = stage.scene?.getComponentInChildren(ModuleNewTask) as ModuleNewTask;
  UserConfigData.SpreaderConfig = { NewUserActivity: [0, 0] };
  week.activityStatusResp(true);
  // The node is fetched once, before the banner changes, so the test also shows that this very
  // hand comes back and isn't replaced by a new one.
  const { node } = week.node.getComponentInChildren(NewPlayerHand) as NewPlayerHand;
  const banner = room.node.getComponentInChildren(ModuleBossComing)?.node as Node;
  const seen = [true, false].map((isThere) => {
    banner.active = isThere;
    clock.play(5, 30);
    return node.awake;
  });
  expect(seen).toEqual([false, true]);
});
