/*
 * Drives the fishing screen's controls with taps, server answers and a manual clock, and checks
 * what they send, show and display. The seats and the controls are built from their prefabs, while
 * the rest of the room is faked. Spies write outgoing messages to `sent`, and windows, texts and
 * shots to `seen`. Before each test, `enterRoom` seats the player and builds the screen. A test
 * that needs another room, chair or amount of gold calls it again, which also empties both
 * recordings, so it has to happen before the actions under test.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { GameScene } from '#cache/proto/schema';
import { Mgr } from '#common/Mgr';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { enterScene, textsOf } from '#common/testing/scene';
import { Alert } from '#common/windows/Alert';
import { ActivityData } from '#data/ActivityData';
import { BagData } from '#data/BagData';
import { ConfigTables } from '#data/ConfigTables';
import { NewPlayerTaskData } from '#data/NewPlayerTaskData';
import { PlayerRecord } from '#data/PlayerRecord';
import { fishingKing } from '#data/room/contests';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import type { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { CommandManager } from '#network/message/CommandManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { Draft, MessageName, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { SpecialGame } from '#rules/room/SpecialGame';
import seatsPrefab from '../../../../resources/Prefabs/room/seats';
import uiPrefab from '../../../../resources/Prefabs/room/ui';
import { BombMenu } from '../bombs/BombMenu';
import { leaveFor } from '../leaving/leaveFor';
import type { Room } from '../room/parts';
import { ModuleFishUInfoLayer } from '../seats/ModuleFishUInfoLayer';
import { fakeRoom } from '../testing/fakeRoom';
import { ModuleFishUILayer } from './ModuleFishUILayer';

/**
 * The player's user ID. It differs from the chairs 0 to 3, so code that mixes up the two doesn't
 * pass by chance.
 */
const own = 7;
const lists = { UserScore: [], GameType: [], BombPID: [], FishInfo: [], MatchScore: [], RechInfo: [] };
/**
 * The state of the room on entering. BulletTimes goes by chair: the first two players shoot with a
 * multiple of 10, so a single shot costs them 10.
 */
const scene: GameScene = {
  ...lists,
  BulletType: [0, 0, 0, 0],
  BulletTimes: [10, 10, 0, 0],
  MatchBullet: [5, 5],
  MatchIntegral: [0, 0],
  BuffInfo: [],
};

let clock: ManualClock;
let finger: Finger;
/**
 * Messages to the server in the order of sending, each as its name and body.
 */
let sent: [string, object][];
let room: Room;
let ui: ModuleFishUILayer;
let seats: ModuleFishUInfoLayer;
/** Everything that was shown: windows, short texts and shots. */
let seen: string[];
/** How players who have sat down were announced. */
let greeted: string[];

// The spies are set up once for the whole file. They look up `sent` and `seen` at each call, so
// they also fill the new arrays that are assigned before a test.
beforeAll(async () => {
  reportErrorsTo(() => {});
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  // `push` returns the new length, which is above 0, so callers are told that sending worked. No
  // answer comes by itself: a test has to deliver it with `answer`, or leave the request hanging.
  vi.spyOn(SocketMananger, 'send').mockImplementation((name, body) => sent.push([name, body as object]) > 0);
  for (const say of ['showWin1', 'showWin2', 'alertTxt', 'showMain', 'quickGame', 'enterRoom', 'showShop'] as const) {
    // Records the function's name and its arguments, separated by spaces, as in "showWin1
    // Win1Task". Callbacks are left out because they have no useful text. The cast fits the one
    // result to the different return types.
    vi.spyOn(Mgr, say).mockImplementation(
      (...args: unknown[]) => (seen.push([say, ...args.filter((one) => typeof one !== 'function')].join(' ')) > 0) as never,
    );
  }
  // Runs the order at once and hands it the recording `showWin1`, so the window of a pop-up is
  // found in `seen` like one that was opened directly. Then it reports success.
  vi.spyOn(Mgr, 'popUp').mockImplementation((order, { done }) => {
    order(Mgr.showWin1);
    done?.(true);
  });
  // Awards become one text of IDs and counts: 300 of item 0 and one of item 10301 give "awards
  // 0:300,10301:1".
  vi.spyOn(Mgr, 'showWin3AlertDrop').mockImplementation(
    (items) => void seen.push(`awards ${items?.map(({ ID, Counts }) => `${ID}:${Counts}`)}`),
  );
  await loadTables();
});

// The order matters: the finger needs the new clock, and the bag and the player's record must be
// filled before the room is built from them.
beforeEach(() => {
  clock = ManualClock.install();
  finger = new Finger(clock);
  [sent, seen] = [[], []];
  BagData.clearData();
  // 50 is the highest multiple that the player has unlocked. The default room would allow 90, so
  // this is what limits the steps between multiples.
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: own, Cannon: 50 });
  enterRoom();
});

/**
 * Enters a room from scratch, with fresh data, layers and recordings. Chair 1 is taken by the
 * other player, so `ChairID` must be another one. Passing undefined for `info` keeps the first
 * room while the chair is changed.
 */
function enterRoom(info = { GameName: 'by', Level: 1, MinCannon: 10, MaxCannon: 90 }, Score = 1000, ChairID = 0): void {
  GameSceneData.clearPlayerData();
  GameSceneData.cacheRoomInfo(info);
  GameSceneData.onPlayerSitDown({
    Info: [
      { ChairID, UserID: own, Score, Diamond: 10 },
      { ChairID: 1, UserID: 8, Score: 500 },
    ],
  });
  // Has to follow the sitting down, because the turn of the seats depends on the player's own
  // chair.
  GameSceneData.calcuteOffsetChair();
  // A copy, so that changes to the room's data can't reach the constant that the next room starts
  // with.
  GameSceneData.onReceiveData(structuredClone(scene));
  const base = enterScene('ViewFishing');
  const layers = [seatsPrefab, uiPrefab].map((prefab) => prefab.instantiate());
  seats = layers[0]?.getComponent(ModuleFishUInfoLayer) as ModuleFishUInfoLayer;
  ui = layers[1]?.getComponent(ModuleFishUILayer) as ModuleFishUILayer;
  greeted = [];
  // Takes the place of the layer with the great effects. How a player is greeted is recorded as a
  // word, so a test can tell the two kinds of entrance apart.
  const high = {
    sides: layers[1],
    crtVipEnterEffect: () => greeted.push('guest'),
    crtCsEnterEffect: () => greeted.push('god of wealth'),
    playJiujijin() {},
  };
  // An empty sea without bosses. A test that needs a crowded one replaces the function on this
  // object.
  const fish = { getAllFishes: () => [], getAllFishesInScreen: () => 0, getBossFishesCount: () => ({ cnt: 0 }) };
  // The parts that the tests watch or change. `chkCanShoot` agrees to each shot, so whether the
  // cannon fires depends on the checks in front of it, such as the one for payment.
  room = fakeRoom(
    {
      ...{ ui, seats, fish, high, nets: { prepare() {} }, bullets: { chkCanShoot: () => true }, pushes: { mineAble: true } },
      cannon: { setAutoPause: (on: boolean) => seen.push(`pause ${on}`), wear: () => seen.push('another cannon') },
      shooting: { setEndWithNoBulletByZSS: () => seen.push('contest over'), onShoot: () => seen.push('shot') },
    },
    base.node,
  );
  // The room is handed over before the layers enter the scene, so it is there by the time their
  // components run.
  for (const part of [seats, ui]) part.join(room);
  for (const layer of layers) {
    // Moves the layer's origin half a stage to the left and up from the middle, where the base
    // node has its own.
    layer.setPosition(-stage.width / 2, stage.height / 2);
    base.node.addChild(layer);
  }
  ui.onSceneInited();
  // Drops what entering the room has sent and shown, so that tests only see the results of their
  // own steps. `greeted` isn't emptied here.
  [sent, seen] = [[], []];
}

/**
 * Delivers a message as if the server had sent it, under the key by which its listeners know it.
 * They have run when this returns, so a test can check the result in the next line.
 */
const answer = <Name extends MessageName>(name: Name, body: Draft<ResponseOf<Name>>) =>
  LNotificationCenter.postNotification(CommandManager.findMsg(name).key, body);

// A shot costs 10, so 9 gold is too little. With the double shot it costs 20, and 19 is one short.
// In the temple, time bullets are counted instead of gold, so 1,000 gold doesn't help. An empty
// text means that nothing happened: neither a shot nor a window.
test.each([
  ['a paid one', 'by', 1, 1000, 'shot'],
  ['too little gold', 'by', 1, 9, 'pause true, showWin1 Win1BreakBag'],
  ['the double shot costs double', 'by', 1, 19, 'pause true, showWin1 Win1BreakBag'],
  ['too little gold, but a wheel is still showing a win', 'by', 1, 9, 'shot'],
  ['too little gold, but a koi still counts its win', 'by', 1, 9, ''],
  ['too few time bullets', 'temple', 1, 1000, 'pause true, showWin1 Win1TimeChange'],
  ['after a refusal', 'by', 1, 1000, ''],
])('a shot: %s', (what, GameName, Level, gold, expected) => {
  enterRoom({ GameName, Level, MinCannon: 10, MaxCannon: 90 }, gold);
  if (what === 'the double shot costs double') room.items.states.start(0, 'double', 60);
  // The first check fails with 9 gold. Then the 500 that are still being shown are paid out, and
  // the second check passes with 509.
  if (what.includes('wheel')) room.ledger.owe(0, 500);
  if (what.includes('koi')) GameSceneData.setSpecialGameType(0, SpecialGame.Koi);
  // This is the mark that a refusal leaves behind. While it is set, a further shot neither fires
  // nor opens the window again, even though 1,000 gold would be enough.
  room.shooting.notEnoughBullets = what === 'after a refusal';
  ui.doShoot([{ x: 600, y: 400 }]);
  expect(seen.join(', ')).toBe(expected);
});

test('an item is used once however often it is tapped while the connection hangs, and a missing one is bought first', () => {
  // Two are in stock, so a second request would be possible. Only the missing answer to the first
  // one holds it back.
  BagData.setItemCnt(10001, 2);
  ui.refreshUI();
  const [lock, freeze] = ui.useItemLayer.buttons;
  for (let i = 0; i < 3; i++) {
    lock?.onClickCallBack();
    clock.play(4);
  }
  expect(sent).toEqual([['UseProp', { PID: 10001, Counts: 1 }]]);
  sent = [];
  freeze?.onClickCallBack();
  // The purchase has to be confirmed before the item is used, which is why UseProp comes second.
  answer('BuyProp', { Diamond: 6, Info: { Info: [{ ID: 10003, Counts: 1 }] } });
  expect(sent).toEqual([
    ['BuyProp', { ID: 10003, Counts: 1 }],
    ['UseProp', { PID: 10003, Counts: 1 }],
  ]);
  // An answer without items is no purchase: its 0 must not replace the 6 diamonds that are left.
  answer('BuyProp', { Diamond: 0 });
  expect(PlayerRecord.Diamond()).toBe(6);
});

test('an automatic rage continues in another room, also during a koi’s show, but only when the player has touched the sea there', () => {
  GameSceneData.setSpecialGameType(0, SpecialGame.Koi);
  PlayerRecord.setCannon(300);
  G.KUANGBAOAUTO = true;
  BagData.setItemCnt(ItemId.Rage, 2);
  clock.play(2);
  // Nothing may have been sent in the two seconds before the touch, although the switch is on and
  // the item is in stock.
  const before = sent.length;
  ui.onTouch();
  clock.play(1);
  // The switch is global. It is reset before the expectation, so that a failure here doesn't carry
  // over into the next tests.
  G.KUANGBAOAUTO = false;
  expect([before, sent]).toEqual([0, [['UseProp', { PID: ItemId.Rage, Counts: 1 }]]]);
});

test('an item whose purchase was refused isn’t used when something else has been bought', () => {
  ui.useItemLayer.buttons[1]?.onClickCallBack();
  // Now the player owns the item, so a lack of stock can't be what prevents its use. The answer
  // below brings 10000 instead of 10003, and the pending wish must not react to it.
  BagData.setItemCnt(10003, 1);
  sent = [];
  answer('BuyProp', { Diamond: 6, Info: { Info: [{ ID: 10000, Counts: 1 }] } });
  expect(sent).toEqual([]);
});

test("during a formation, players can't buy items that can't be used then", () => {
  // Changes the fake in place, because the parts already hold this room. The first tip comes from
  // the item's button, the second from the bomb's, and neither of them sends a purchase.
  Object.assign(room.pushes, { mineAble: false, hasFormation: true });
  ui.useItemLayer.buttons[1]?.onClickCallBack();
  ui.node.getComponentInChildren(BombMenu)?.buttons[0]?.onClickCallBack();
  expect([sent, seen]).toEqual([[], ['alertTxt tip_575', 'alertTxt tip_162']]);
});

test('a bomb that has just dropped isn’t thrown by a finger that fires where the row of bombs opens', () => {
  BagData.setItemCnt(ItemId.NuclearBomb, 1);
  ui.refreshUI();
  const tap = () => ui.node.getComponentInChildren(BombMenu)?.buttons[0]?.onClickCallBack();
  // This tap comes right after the button has appeared and is ignored. The same tap counts 1.1
  // seconds later.
  tap();
  const before = sent.length;
  clock.play(1.1);
  tap();
  expect([before, sent]).toEqual([0, [['UseProp', { PID: ItemId.NuclearBomb, Counts: 1 }]]]);
});

test('the first lamp can be used in a crowded sea, even if it has to be bought with the last diamonds', () => {
  Object.assign(room.fish, { getAllFishesInScreen: () => 30 });
  // Switches off the question before the purchase, so that the tap sends BuyProp directly.
  PlayerRecord.setDoNotTips();
  const lamp = ui.extraLayer.openCalls.find('btnBtnShenDeng');
  lamp?.onCall();
  const before = PlayerRecord.Diamond();
  // The answer names no diamonds, which stands for 0. Since it does contain an item, the purchase
  // is valid and the player's diamonds have to drop to 0.
  answer('BuyProp', { Info: { Info: [{ ID: 10022, Counts: 1 }] } });
  clock.play(2);
  lamp?.onCall();
  expect([sent.map(([name]) => name), seen]).toEqual([['BuyProp', 'UseProp'], ['alertTxt tip_53']]);
  expect([before > 0, PlayerRecord.Diamond()]).toEqual([true, 0]);
});

test('a bomb and a lamp are used once however often they are tapped while the connection hangs', () => {
  // Two of each, so it isn't the stock that stops the second and third tap.
  for (const item of [ItemId.NuclearBomb, ItemId.Lamp]) BagData.setItemCnt(item, 2);
  for (let i = 0; i < 3; i++) {
    ui.node.getComponentInChildren(BombMenu)?.buttons[0]?.onClickCallBack();
    ui.extraLayer.openCalls.find('btnBtnShenDeng')?.onCall();
    clock.play(4);
  }
  // Other messages may be sent during these twelve seconds, so only the uses of items are
  // compared.
  expect(sent.filter(([name]) => name === 'UseProp').map(([, body]) => body)).toEqual([
    { PID: ItemId.NuclearBomb, Counts: 1 },
    { PID: ItemId.Lamp, Counts: 1, FishID: [] },
  ]);
});

test('a new multiple is unlocked automatically, even if the side buttons are hidden, then booked once and selected', () => {
  ui.doClearIconState(false);
  BagData.setItemCnt(10104, 30);
  ui.refreshUI();
  // The request isn't made at once: the clock runs a little beyond ten seconds before it is
  // expected.
  clock.play(10.1);
  expect(sent).toEqual([['UnlockCannon', {}]]);
  sent = [];
  const prize = { Info: [{ ID: 10301, Counts: 1 }] };
  // Books all parts of the answer: the multiple goes from 50 to 60, the 30 items are used up, the
  // prize arrives, and 1,000 gold becomes 1,300. Then the new multiple is selected with a message
  // of its own.
  answer('UnlockCannon', { ChairID: 0, Cannon: 60, AwardScore: 300, AwardProp: prize });
  expect([PlayerRecord.Cannon(), BagData.getItemCnt(10104), BagData.getItemCnt(10301), GameSceneData.getPlayerScore(0)]).toEqual([
    60, 0, 1, 1300,
  ]);
  expect([seen, sent.at(-1)]).toEqual([['awards 0:300,10301:1'], ['ChangeBulletTimes', { BulletTimes: 60 }]]);
  sent = [];
  // Neither another player's new multiple nor an answer without one may change the player's
  // multiple and gold, or select anything.
  answer('UnlockCannon', { ChairID: 1, Cannon: 70, AwardScore: 300 });
  answer('UnlockCannon', { ChairID: 0 });
  expect([PlayerRecord.Cannon(), GameSceneData.getPlayerScore(0), sent]).toEqual([60, 1300, []]);
});

// Item 2 is the coupon. In the last case the same five coupons come twice, as the new total and as
// an award, and must give 5 rather than 10.
test.each([
  ['a new multiple', () => answer('UnlockCannon', { ChairID: 0, Cannon: 60, AwardProp: { Info: [{ ID: 2, Counts: 5 }] } })],
  ['a new level', () => answer('UserLevelUpResp', { UserID: own, Level: 2, Award: [{ ID: 2, Counts: 5 }] })],
  ['a level with the new total', () => answer('UserLevelUpResp', { UserID: own, Level: 2, Lottery: 5, Award: [{ ID: 2, Counts: 5 }] })],
])('coupons that come with %s count once, and are still there after a fish has dropped more', (_, brings) => {
  brings();
  const before = PlayerRecord.Lottery();
  // The catch is booked through the data of the room, but the total is read from the player's
  // record. 5 and 3 only make 8 if the earlier coupons have reached both.
  GameSceneData.addPlayerLottery(0, 3);
  expect([before, PlayerRecord.Lottery()]).toEqual([5, 8]);
});

test('a double tap unlocks only one multiple', () => {
  // The step to 60 takes 30 of these, so 600 would be enough for more than one request. What stops
  // the second and third tap is that the first is still unanswered.
  BagData.setItemCnt(10104, 600);
  ui.refreshUI();
  for (let i = 0; i < 3; i++) {
    ui.extraLayer.unlock.doPaoUPClick();
    clock.play(0.4);
  }
  expect(sent).toEqual([['UnlockCannon', {}]]);
});

test("the fishing kings' contest stays visible when the side buttons are hidden", () => {
  enterRoom({ GameName: 'by', Level: 3, MinCannon: 10, MaxCannon: 90 });
  const { running } = ui.extraLayer;
  Object.assign(fishingKing, { isShown: true, until: GlobalTimer.getServerTimeM() + 60 });
  // Updates the row right away instead of waiting for its next turn. A row that can't be seen
  // counts as 0, so hiding all of it would be noticed.
  const shown = () => {
    running.look();
    return running.node.awake ? running.count : 0;
  };
  const steps = [shown()];
  for (const all of [false, true]) {
    ui.doClearIconState(all);
    steps.push(shown());
  }
  // The contest is shared by all tests, so it is switched off before the expectation can fail.
  fishingKing.isShown = false;
  // Hiding the side buttons takes away one of the two entries. The contest is the one that stays.
  expect(steps).toEqual([2, 1, 2]);
});

test('multiples change one by one, and after the highest one it is shown what the next one needs', () => {
  // Makes a step and plays the server: the requested multiple is sent back as confirmed. If
  // nothing was requested, as at the upper end, there is nothing to confirm and the seat goes on
  // showing its old number.
  const step = (by: 1 | -1) => {
    ui.stepMultiple(by);
    const [, body] = sent.pop() ?? [];
    if (body) answer('ChangeBulletTimes', { ChairID: 0, ...body });
    return seats.seats[0]?.paoTimesTxt.string;
  };
  // From 10, four steps lead to 50. The fifth sends nothing, and the step down then starts from
  // 50, not from a multiple that was merely attempted.
  expect([step(1), step(1), step(1), step(1), step(1), step(-1)]).toEqual(['20', '30', '40', '50', '50', '40']);
});

test('free coins are only requested once at a time, and are booked once', () => {
  answer('queryCharityAwardResp', { UsedCounts: 0, TotalCounts: 4 });
  ui.doCharityReq();
  // The first request is still open, so this one is dropped.
  ui.doCharityReq();
  expect(sent).toEqual([['CharityAwardResp', {}]]);
  const more = { PlusAward: { Info: [{ ID: 0, Counts: 500 }] } };
  answer('CharityAwardResp', { CharityScore: 3000, UsedCounts: 1, PlusAward: more });
  // 1,000 gold, 3,000 free coins and 500 from the extra award make 4,500. The seat and the
  // player's record must agree.
  expect([GameSceneData.getPlayerScore(0), PlayerRecord.Score(), ui.charity.used]).toEqual([4500, 4500, 1]);
  ui.doCharityReq();
  clock.pass(60);
  // The server hasn't answered the last request.
  ui.doCharityReq();
  // One request before the answer, one after it, and one more when a minute has passed without an
  // answer. A lost answer therefore doesn't block the button for good.
  expect(sent.filter(([name]) => name === 'CharityAwardResp')).toHaveLength(3);
});

test("players who can't pay for a shot are marked until they have enough gold", () => {
  const marked = () => seats.seats.map((seat) => seat.bank.active);
  GameSceneData.updatePlayerScore(0, 9);
  GameSceneData.updatePlayerScore(1, 10);
  seats.onUserDataRefresh();
  // 9 gold doesn't pay for a shot of 10, but exactly 10 does. Empty seats aren't marked.
  expect(marked()).toEqual([true, false, false, false]);
  room.ledger.owe(0, 500);
  seats.onUserDataRefresh();
  // The win of 500 that is still owed counts as well, so the mark disappears and the cannon's
  // pause ends.
  expect([marked()[0], seen]).toEqual([false, ['pause false']]);
});

// Each seat has two numbers. The player's are gold or time bullets, and diamonds. In a contest,
// the other player's seat shows points and bullets instead.
test.each([
  ['by', 2, ['1,000', '10'], ['500', '0']],
  ['temple', 1, ['70', '10'], ['40', '0']],
  ['match', 1, ['1,000', '10'], ['6', '8']],
])('in the room "%s" %i the own numbers are %j, those of others %j', (GameName, Level, ownNumbers, others) => {
  enterRoom({ GameName, Level, MinCannon: 10, MaxCannon: 90 });
  // All kinds of numbers are set in each of the rooms, so the result shows which of them the room
  // picks.
  GameSceneData.updatePlayerTimeBulletCnt(0, 70);
  GameSceneData.updatePlayerTimeBulletCnt(1, 40);
  GameSceneData.setMatchAttr(1, 'MatchIntegral', 6);
  GameSceneData.setMatchAttr(1, 'MatchBullet', 8);
  seats.onUserDataRefresh();
  clock.play(1);
  const numbers = [0, 1].map((i) => [seats.seats[i]?.plate.text1.string, seats.seats[i]?.plate.text2.string]);
  expect(numbers).toEqual([ownNumbers, others]);
});

test("a contest ends once when the player's bullets are used up", () => {
  enterRoom({ GameName: 'match', Level: 1, MinCannon: 100, MaxCannon: 100 });
  let ends = 0;
  LNotificationCenter.addObserver({}, NotifyKey.ON_MATCH_END, () => ends++);
  // The second 0 repeats a state that has already been handled. It must bring neither another
  // notification nor another call to the room.
  for (const left of [1, 0, 0]) {
    GameSceneData.setMatchAttr(0, 'MatchBullet', left);
    seats.onUserDataRefresh();
  }
  expect([ends, seen]).toEqual([1, ['contest over']]);
});

test("the player's seat is at the bottom, whatever the chair, and everything that belongs to it moves there", () => {
  enterRoom(undefined, 1000, 3);
  const free = () => seats.seats.map(({ freeTag }) => freeTag);
  // Chair 3 is shown at seat 1, and chair 1 at seat 3: both are turned by two places. A tag is
  // true where nobody sits.
  expect([seats.seats[1]?.isSelf, seats.own.node.parent === seats.seats[1]?.node, free()]).toEqual([
    true,
    true,
    [true, false, true, false],
  ]);
  answer('ChangeBulletTimes', { ChairID: 1, BulletTimes: 40 });
  expect(seats.seats[3]?.paoTimesTxt.string).toBe('40');
  // The data comes first, so that the layer finds the chair empty when it is told. After that, the
  // position asked for chair 1 is the zero point.
  GameSceneData.onPlayerStandUp({ ChairID: 1 });
  ui.onPlayerStandUp({ ChairID: 1 });
  expect(free()).toEqual([true, false, true, true]);
  expect(seats.getIconWorldPos(1, 1)).toEqual({ x: 0, y: 0 });
});

test.each([
  ['by', 1, 'god of wealth'],
  ['by', 0, 'guest'],
  ['temple', 1, 'guest'],
])('to a room of the kind %s a player whose god of wealth has the status %i comes as a %s', (GameName, CsStatus, expected) => {
  enterRoom({ GameName, Level: 1, MinCannon: 10, MaxCannon: 90 });
  // Greetings from the entrance itself get a second to appear, and are then dropped.
  clock.play(1);
  greeted = [];
  // The second time, the player comes back after a lost connection.
  for (const Info of [
    [{ ChairID: 2, UserID: 9, WealthActiveStatus: CsStatus }],
    [{ ChairID: 2, UserID: 9, WealthActiveStatus: CsStatus }],
  ]) {
    GameSceneData.onPlayerSitDown({ Info });
    ui.onPlayerSitDown({ Info });
    clock.play(1);
  }
  expect(greeted).toEqual([expected]);
});

// The menu of a cannon at the right covers the place of the running events, so these are hidden
// too. At the left they stay.
test.each([
  ['left', 0, true],
  ['right', 3, false],
])(
  "a tap on the player's cannon at the %s opens its menu instead of the buttons in its place, and a second tap closes it",
  (_side, chair, hasEvents) => {
    enterRoom(undefined, 1000, chair);
    const shown = [seats.own.cannonMenu.node, seats.own.aside, ui.extraLayer.running.node];
    const tap = () => {
      finger.down(seats.getCannonWorldPos(chair) ?? { x: 0, y: 0 });
      finger.up();
      // Long enough for the change to finish before the nodes are read.
      clock.play(0.7);
      return shown.map(({ active }) => active);
    };
    expect([tap(), tap()]).toEqual([
      [true, false, hasEvents],
      [false, true, true],
    ]);
  },
);

// Without a target, the player goes to the main view, or straight into a quick game after being
// raised to 100. Targets that aren't rooms, such as "jump", lead to the main view too. In each
// case the cached room is forgotten.
test.each([
  [null, false, 'showMain'],
  [null, true, 'quickGame 100'],
  [{ key: 'by', value: 3, params: [] }, false, 'enterRoom by 3'],
  [{ key: 'temple', value: 1, params: [] }, false, 'enterRoom temple 1'],
  [{ key: 'jump', value: 1, params: [{ GoType: 1, GoTarget: 10004 }] }, false, 'showMain'],
  [{ key: 'loaderror', value: 1, params: [] }, false, 'showMain'],
])('left for %j, raised to 100 in the room: %j leads to %s', (next, wasRaised, expected) => {
  GameSceneData.setCannon10To100(wasRaised);
  leaveFor(next);
  expect([seen, GameSceneData.getCacheRoomInfo()]).toEqual([[expected], null]);
});

test('players who have thrown bomb heads see what these have won before the window of the exit', () => {
  // Keeps the question from opening, and records its text and callback so that the test can answer
  // it.
  const asked = vi.spyOn(Alert, 'confirm').mockImplementation(() => {});
  ui.menuLayer.doExitClick();
  expect([seen, asked.mock.calls.length]).toEqual([['showWin1 Win1ExitGame'], 0]);
  room.bombs.won.set(10016, 90_000).set(10018, 1_500_000);
  ui.menuLayer.doExitClick();
  // Read before the spy is restored, because restoring it can clear its calls.
  const [[text, leave] = []] = asked.mock.calls;
  asked.mockRestore();
  // Texts appear as their keys here, so this shows which pieces the question is made of, and in
  // what order.
  expect(text).toBe('tip_878tip_879tip_881tip_882tip_883');
  leave?.();
  expect(seen).toEqual(['showWin1 Win1ExitGame', 'showWin1 Win1ExitGame']);
});

test('an automatic item is switched off when the server refuses it', () => {
  BagData.addItemCnt(10001, 5);
  G.SUODINGAUTO = true;
  ui.onTouch();
  clock.play(0.1);
  // Four more would be in stock and the switch was on, so without this refusal the item would be
  // requested again during the next five seconds.
  ui.doUsePropBack({ PID: 10001, ResCode: 2 });
  clock.play(5);
  expect([sent, G.SUODINGAUTO]).toEqual([[['UseProp', { PID: 10001, Counts: 1 }]], false]);
});

function touchSea(): void {
  finger.down({ x: 700, y: 400 });
  finger.up();
}

/** The names of the visible buttons for events and gifts, in the columns and outside of them. */
function entriesOf(): string[] {
  // Looks only at a button's own `active`, so the buttons of a closed column are listed too. The
  // order is that of the two columns, then the buttons at the side.
  const { xshdBtn, xsflBtn, left2 } = ui.extraLayer;
  const shown = [xshdBtn.entries, xsflBtn.entries, left2].flatMap(({ node }) => node.children);
  return shown.filter(({ active }) => active).map(({ name }) => name);
}

test.each([
  [2, 'Win1NewPlayerQiHangShengDian', () => answer('SCOpenQHSD', {})],
  [2, 'Win1QiXiCGStart', () => answer('SCGetQiXiGift', { GiftInfo: [] })],
  [3, 'Win1JingXiLB', () => LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo)],
])('in the room %i the window %s opens by itself when its moment has come', (Level, name, tell) => {
  RedPointManager.isShowCGAni = true;
  enterRoom({ GameName: 'by', Level, MinCannon: 10, MaxCannon: 90 });
  // The surprise is offered in all three cases, but only the room that is told to check it may
  // open its window.
  answer('LongnvSurpriseGiftResp', { IsActive: true, LeftSeconds: 60 });
  clock.play(3, 30);
  // A copy, because `seen` itself goes on growing.
  const before = [...seen];
  tell();
  touchSea();
  clock.play(3, 30);
  expect([before, seen]).toEqual([[], [`showWin1 ${name}`]]);
});

test('the day’s surprise has its button as long as it can be bought, and opens by itself only if the server wants that', () => {
  enterRoom({ GameName: 'by', Level: 3, MinCannon: 10, MaxCannon: 90 });
  // Without `IsActive`, the remaining time alone is enough for the button, but not for the window.
  answer('LongnvSurpriseGiftResp', { LeftSeconds: 60 });
  LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);
  clock.play(5, 30);
  expect([ui.extraLayer.running.find('surpriseBtn')?.node.active, seen]).toEqual([true, []]);
});

test('a festival greets players who have just come after their first touch, so that its window can’t catch their first shots', () => {
  enterRoom({ GameName: 'by', Level: 2, MinCannon: 10, MaxCannon: 90 });
  answer('SCOpenQHSD', {});
  // Ten seconds without a touch must not bring the window. After the first one, three are enough.
  clock.play(10, 30);
  const before = [...seen];
  touchSea();
  clock.play(3, 30);
  expect([before, seen]).toEqual([[], ['showWin1 Win1NewPlayerQiHangShengDian']]);
});

test('no window opens by itself while the player taps, or holds a finger on the sea', () => {
  enterRoom({ GameName: 'by', Level: 3, MinCannon: 10, MaxCannon: 90 });
  clock.play(3, 30);
  answer('LongnvSurpriseGiftResp', { IsActive: true, LeftSeconds: 60 });
  // Asked for twice, the window must still open only once.
  for (let wins = 0; wins < 2; wins++) LNotificationCenter.postNotification(NotifyKey.checkJxLBInfo);
  // Taps come every 0.8 seconds, so the sea is never at rest for long. Then the finger stays down
  // for five seconds, which must hold the window back as well.
  for (let i = 0; i < 6; i++) {
    touchSea();
    clock.play(0.8, 30);
  }
  finger.down({ x: 700, y: 400 });
  clock.play(5, 30);
  // The taps also fire shots, so only windows are compared.
  const before = seen.filter((one) => one.startsWith('showWin'));
  finger.up();
  clock.play(8, 30);
  expect([before, seen.filter((one) => one.startsWith('showWin'))]).toEqual([[], ['showWin1 Win1JingXiLB']]);
});

test("players who reach the season's multiple in the room see what the season brings", () => {
  const told = vi.spyOn(SaiJiInfoDate, 'showStartWin').mockResolvedValue();
  PlayerRecord.setCannon(10);
  // The default room was entered with a multiple of 50. Entering again with 10 is needed to start
  // below the season's multiple and reach it inside the room.
  enterRoom();
  clock.play(5, 30);
  const before = told.mock.calls.length;
  PlayerRecord.setCannon(20);
  clock.play(5, 30);
  expect([before, told.mock.calls.length]).toEqual([0, 1]);
  told.mockRestore();
});

test('a column shows the buttons of the room, and they open their windows', () => {
  enterRoom({ GameName: 'by', Level: 2, MinCannon: 10, MaxCannon: 90 });
  const { xsflBtn, xshdBtn } = ui.extraLayer;
  xsflBtn.doFoldClick();
  clock.play(1, 30);
  expect([xshdBtn.isFold, xsflBtn.isFold]).toEqual([true, false]);
  // A tap through the scene, not a direct call, so the button also has to lie open under the
  // finger.
  finger.tap(xsflBtn.entries.find('taskBtn')?.node as Node);
  expect(seen).toEqual(['showWin1 Win1Task']);
});

test('an open row stays open until its button is tapped again, and only closes by itself if another row needs its space', () => {
  enterRoom({ GameName: 'by', Level: 3, MinCannon: 10, MaxCannon: 90 });
  const { xsflBtn, xshdBtn, calls, bombs } = ui.extraLayer;
  ui.menuLayer.doFoldClick();
  clock.play(6, 30);
  // The row of the nuclear bomb has its own space, so it has to stay open through all that
  // follows.
  const nuclear = bombs.showNuclear();
  const open = () => {
    clock.play(1, 30);
    // In this order: the menu, the two columns, the calls, the bomb.
    return [ui.menuLayer, xshdBtn, xsflBtn, calls].map(({ row }) => row.awake).concat(nuclear.awake);
  };
  for (const column of [xshdBtn, xsflBtn]) column.doFoldClick();
  ui.onTouch();
  // The columns have taken the menu's place. Touching the sea closes none of them.
  expect(open()).toEqual([false, true, true, false, true]);
  calls.doFoldClick();
  // The calls only need the space of the second column, so the first one stays open.
  expect(open()).toEqual([false, true, false, true, true]);
});

test('the button of the next sea shows how near it is, and is hidden while the menu is open', () => {
  enterRoom({ GameName: 'by', Level: 3, MinCannon: 1000, MaxCannon: 9500 });
  PlayerRecord.setCannon(4000);
  clock.play(1, 30);
  const way = ui.extraLayer.left2.find('nextRoomBtn');
  const isSeen = () => way?.node.scale === 1;
  // 0.4 is 4,000 of 10,000. The gauge measures up to the next sea, not to this room's highest
  // multiple of 9,500. The button is hidden by its scale, so that is what is read.
  expect([way?.gauge.progress, isSeen()]).toEqual([0.4, true]);
  ui.menuLayer.doFoldClick();
  expect(isSeen()).toBe(false);
  ui.menuLayer.doFoldClick();
  expect(isSeen()).toBe(true);
});

test('the menu slides out together with its button, and returns to its place even if it is closed halfway', () => {
  const { node, row } = ui.menuLayer;
  const home = node.x;
  const fold = (seconds: number) => {
    ui.menuLayer.doFoldClick();
    clock.play(seconds, 30);
    return [node.x - home, row.awake];
  };
  expect(fold(1)).toEqual([row.width * row.scale, true]);
  // Interrupts the movement twice, closing and then opening again. If a new movement took the
  // current position for its starting place, the menu would end up beside it.
  fold(0.2);
  fold(0.2);
  expect(fold(1)).toEqual([0, false]);
});

test('a first room has no columns: their buttons are at the side', () => {
  const shown = ['octopusBtn', 'activityBtn', 'SaiJiBtn', 'taskBtn', 'firstchargeBtn', 'coinCritBtn'];
  // The order counts too. The message is shown when the lists differ.
  expect(entriesOf(), 'if a new button belongs into first rooms, add it to this list').toEqual(shown);
  expect([ui.extraLayer.xshdBtn.node.active, ui.extraLayer.xsflBtn.node.active]).toEqual([false, false]);
});

test('the sea king’s tasks have a button as soon as the server says who may see it', () => {
  clock.play(1, 30);
  const before = entriesOf().includes('seaLegend');
  UserConfigData.SpreaderConfig = { ShowSeaKing: [20, 0] };
  clock.play(1, 30);
  const after = entriesOf().includes('seaLegend');
  // Shared by all tests, so it is reset before the expectation.
  UserConfigData.SpreaderConfig = null;
  expect([before, after]).toEqual([false, true]);
});

test('players who don’t want to be asked about the lamp any more are still asked about more expensive calls', () => {
  const asked = vi.spyOn(Alert, 'Win3Alert').mockImplementation(() => {});
  // The room is entered again below, because this replaces the record with which the first one was
  // built.
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: own, Cannon: 10_000, Diamond: 900, VipLevel: 9 });
  enterRoom({ GameName: 'by', Level: 4, MinCannon: 10_000, MaxCannon: 90_000 });
  PlayerRecord.setDoNotTips();
  for (const name of ['callTempleBoss', 'btnBtnShenDeng']) ui.extraLayer.openCalls.find(name)?.onCall();
  // The lamp is bought without a question. The single question belongs to the temple's boss, for
  // which nothing is sent until it is answered.
  expect([sent, asked.mock.calls.length]).toEqual([[['BuyProp', { ID: 10022, Counts: 1 }]], 1]);
  asked.mockRestore();
});

test('the button of the first weeks’ tasks shows that a reward can be claimed', () => {
  const button = () => ui.extraLayer.left2.find('newPlayerTaskBtn');
  UserConfigData.SpreaderConfig = { ShowNewGift: [10, 0] };
  NewPlayerTaskData.getInstance();
  answer('TaskBy30DayInfoResp', { DayIndex: 1, TaskInfos: [] });
  clock.play(1, 30);
  const before = button()?.red.active;
  // Takes the ID of an existing task from the tables, so the test doesn't depend on a fixed
  // number.
  answer('UpdateTask30DayCanDoneTaskResp', { CanDoneTaskID: ConfigTables.find('CfgMonthTask')[0]?.TaskId });
  clock.play(1, 30);
  const after = button()?.red.active;
  UserConfigData.SpreaderConfig = null;
  expect([before, after]).toEqual([false, true]);
});

test('events appear and disappear by the server’s times, and only open while they run', () => {
  enterRoom({ GameName: 'by', Level: 2, MinCannon: 10, MaxCannon: 90 });
  ActivityData.init();
  UserConfigData.setTotalController({ QiLinOpenVip: [-1] });
  answer('ActivityList', { Info: [{ ActivityID: 3048 }] });
  const now = GlobalTimer.getServerTimeM();
  // Runs from 5 to 20 seconds after now: hidden at first, visible after the eight seconds below.
  answer('DoubleDanTimeListResp', { Info: [{ ID: 108, StartTime: now + 5, EndTime: now + 20 }] });
  answer('YearMonsterInfoResp', { BossLevel: 19, IsOutYearMonster: true, NextCallTime: now + 83 });
  expect(entriesOf()).not.toContain('qlsfBtn');
  clock.play(8, 30);
  expect(entriesOf()).toContain('qlsfBtn');
  expect(entriesOf()).not.toContain('sdhdBtn');
  const button = ui.extraLayer.xshdBtn.entries.find('qlsfBtn');
  // Counts down to `NextCallTime`, not to the end of the event, which is only twelve seconds away
  // by then.
  expect(button?.text.string).toBe('01:16');
  expect(textsOf(ui.extraLayer.beastHint.node)).toEqual(['beast_seldom']);
  const times = { Info: [{ ID: 108, StartTime: now, EndTime: now + 20 }] };
  button?.onTap();
  // A tap asks for the times again, and the window waits for the answer. The repeated answer must
  // not open a second one.
  answer('DoubleDanTimeListResp', times);
  answer('DoubleDanTimeListResp', times);
  expect(seen.splice(0)).toEqual(['showWin1 Win1ActivityQLSF']);
  button?.onTap();
  // The event is over by now according to the server, so the tap gives a tip. The button itself
  // only disappears with the next update, which is why it is still there right after.
  answer('DoubleDanTimeListResp', { Info: [] });
  expect(seen).toEqual(['alertTxt tip_60']);
  expect(entriesOf()).toContain('qlsfBtn');
  clock.play(1, 30);
  expect(entriesOf()).not.toContain('qlsfBtn');
});

// A gift that isn't bought comes first, even when the rest is complete. Once it is bought, the
// story opens until all is done, and then the tap opens nothing.
test.each([
  ['a gift that isn’t bought', { GiftInfo: [{ GoodsId: 8342 }], IsComplete: true }, 'showWin1 Win1QiXiGift'],
  ['the gift is bought', { GiftInfo: [{ GoodsId: 8342, IsBuy: true }] }, 'showWin1 Win1QiXiCG'],
  ['all is done', { GiftInfo: [{ GoodsId: 8342, IsBuy: true }], IsComplete: true }, undefined],
])('the lovers’ feast, %s', (_, love, opened) => {
  enterRoom({ GameName: 'by', Level: 2, MinCannon: 10, MaxCannon: 90 });
  answer('SCGetQiXiGift', love);
  clock.play(1, 30);
  ui.extraLayer.xshdBtn.entries.find('qixiBtn')?.onTap();
  expect(seen[0]).toBe(opened);
});

test('the pool of coupons shows its stage, and its banner appears when it has grown', () => {
  enterRoom({ GameName: 'by', Level: 2, MinCannon: 10, MaxCannon: 90 });
  const tip = ui.extraLayer.modFishCoupon;
  const Config = [100, 200, 400].map((AwardPool) => ({ AwardPool, Award: [] }));
  const seenNow = () => [
    tip.nodeFishCouponTip.active,
    tip.currentPlate.node.active,
    tip.nodeRedPoint.active,
    tip.proBarPool.progress,
    tip.labCurPool.string,
  ];
  // Without the stages, the pool can't be shown yet, so the banner stays hidden.
  ui.updateAwardPool({ AwardPool: 50 });
  expect(tip.nodeFishCouponTip.active).toBe(false);
  ui.updateAwardPool({ AwardPool: 50, Config });
  clock.play(0.1);
  // 50 is half of the first stage, 100, and no stage has been reached.
  expect(seenNow()).toEqual([true, false, false, 0.5, '50']);
  clock.play(5, 30);
  // The amount is unchanged, so the banner, which has gone in the meantime, must not return.
  ui.updateAwardPool({ AwardPool: 50 });
  expect(tip.nodeFishCouponTip.active).toBe(false);
  ui.updateAwardPool({ AwardPool: 450 });
  clock.play(2, 60);
  // 450 is beyond the last stage, 400. The bar stops at 1, while the text shows the full amount.
  expect(seenNow()).toEqual([true, true, true, 1, '450']);
});

test('coupons from the sea are counted as soon as they are caught', () => {
  enterRoom({ GameName: 'by', Level: 2, MinCannon: 10, MaxCannon: 90 });
  // Only the fields that matter for coupons are filled in, hence the cast.
  GameSceneData.onCrashBack({ ChairID: 0, Lottery: 12 } as ResponseOf<'GameCrash'>);
  ui.refreshUI();
  expect(ui.extraLayer.modFishCoupon.labFishTick.string).toBe('12');
});
