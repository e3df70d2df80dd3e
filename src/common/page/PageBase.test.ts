/*
 * Checks how a page requests data, claims awards and plays stories, against a fake server and a
 * clock that the tests move by hand. Each test gets a new page whose first two requests are
 * already answered. It calls the page or pushes a message, plays the clock so that answers and
 * timeouts happen, and compares what was shown, booked and sent. The page's code after an `await`
 * goes on only when the test awaits too, hence the calls of `arrival`.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { ownPurse, unrevealed } from '#data/room/ownPurse';
import { type SeatPlayerInfo, state } from '#data/room/state';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { CommandManager } from '#network/message/CommandManager';
import { isWaiting } from '../navigation/overlays';
import { getWin3 } from '../navigation/windows';
import { arrival } from '../testing/content';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { playServer } from '../testing/server';
import { PageBase } from './PageBase';
import { tellRefusal } from './refusals';
import { request } from './requests';

class Page extends PageBase {
  readonly shown: unknown[] = [];
  day = 1;

  override onLoad(): void {
    this.asks('WeekTaskInfoResp', ({ Active }) => this.shown.push(Active));
    this.asks('TaskInfo', ({ TaskInfo }) => this.shown.push(TaskInfo));
    this.earns('TaskRewardInfo', ({ Award }) => Award);
    this.earns('TurnTableResq', ({ Award }) => Award);
    this.earns('ZhanLingGetLevelAwardResp', undefined, { refusals: { nothing: 'game_1295' } });
    this.earns('MoonCakeConvertReq', ({ Awards }) => ({ Info: Awards }), { refusals: 'game_1277' });
  }
  claim(TaskID: number): void {
    this.sends('TaskRewardInfo', { TaskID });
  }
  async bet(): Promise<void> {
    this.shown.push((await this.ask('FiveColourBetReq')).BetID);
  }
  /**
   * The strings in `shown` mark how far the story got. 'end' follows success and a rejected `ask`
   * alike, but not the destruction of the page during `ask`, whose promise then never settles.
   */
  async turn(): Promise<void> {
    try {
      const turn = await this.ask('TurnTableResq');
      this.shown.push('turns');
      await this.wait(2);
      this.shown.push(turn.Additon);
      await this.celebrate();
      this.shown.push('seen');
    } finally {
      this.shown.push('end');
    }
  }
}

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
let page: Page;
const errors: unknown[] = [];

beforeAll(() => loadWindows());
// The server must exist before the page enters the scene, because `Talk` sends the page's requests
// as soon as it is enabled. The last 0.1 seconds bring the answers, so `shown` starts as [7,
// 'day'].
beforeEach(() => {
  clock = ManualClock.install();
  errors.length = 0;
  reportErrorsTo((error) => errors.push(error));
  PlayerRecord.setScore(0);
  enterScene();
  server = playServer({
    WeekTaskInfoResp: () => ({ Active: 7 }),
    TaskInfo: () => ({ TaskInfo: 'day' }),
    TaskRewardInfo: () => ({ Award: { ID: 0, Counts: 5 } }),
    TurnTableResq: () => ({ Additon: 3, Award: { Info: [{ ID: 0, Counts: 9 }] } }),
  });
  page = new Node().addComponent(Page);
  stage.scene?.addChild(page.node);
  clock.play(0.1);
});
// The clock runs on before the scene goes, so that requests still waiting time out here, and the
// check at the end sees any error they cause.
afterEach(() => {
  gamestate.changeState(GameState.unknown);
  clock.play(10);
  stage.scene?.destroy();
  expect(errors).toEqual([]);
});

/**
 * `take` empties the server's list, so each call gives just the names sent since the one before.
 */
const names = () => server.take().map(([name]) => name);
const toasts = () => textsOf(stage.scene?.getChildByName('Toast') ?? null);

test('a page requests its data whenever it is shown, and after an award, a purchase and a reconnect', () => {
  const both = ['WeekTaskInfoResp', 'TaskInfo'];
  expect([names(), page.shown]).toEqual([both, [7, 'day']]);
  page.node.active = false;
  page.node.active = true;
  expect(names()).toEqual(both);
  // The answers must come in before the next step. A request whose name is still waiting for an
  // answer would be held back, and `names` would miss it.
  clock.play(0.1);
  page.claim(5);
  clock.play(0.1);
  expect(names()).toEqual(['TaskRewardInfo', ...both]);
  clock.play(0.1);
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
  expect(names()).toEqual(both);
  clock.play(0.1);
  LNotificationCenter.postNotification(NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, 64);
  expect(names()).toEqual(both);
});

test('a page ignores messages about the awards and bets of other players at the table', async () => {
  vi.spyOn(PlayerRecord, 'UserID').mockReturnValue(7);
  state.players[1] = { ChairID: 1, UserID: 7 } as SeatPlayerInfo;
  server.answers.TurnTableResq = undefined;
  page.shown.length = 0;
  page.turn();
  page.bet();
  const Award = { Info: [{ ID: 0, Counts: 9 }] };
  // Each round first checks that the messages of the round before had no effect. Only the last
  // pair is the player's own: user 7 in chair 1. `BetID` repeats the user, so the 7 in `shown`
  // tells which bet was accepted.
  for (const [ChairID, UserID] of [
    [3, 8],
    [undefined, 8],
    [1, 7],
  ] as const) {
    expect([page.shown, PlayerRecord.Score()]).toEqual([[], 0]);
    server.push('TurnTableResq', { ChairID, Award });
    server.push('FiveColourBetReq', { UserID, BetID: UserID });
    await arrival();
  }
  expect([page.shown, PlayerRecord.Score()]).toEqual([['turns', 7], 9]);
  state.players[1] = null;
});

test.each(['DrakanResqWheel', 'ExchangeProp', 'onHyperionScoreResp'] as const)(
  'an answer %s without a chair is for chair 0',
  async (name) => {
    vi.spyOn(PlayerRecord, 'UserID').mockReturnValue(7);
    state.players[1] = { ChairID: 1, UserID: 7 } as SeatPlayerInfo;
    const heard: unknown[] = [];
    request({ owner: heard, name, answered: ({ ChairID }) => heard.push(ChairID) });
    // The player sits in chair 1. A missing chair means 0, so this message must be dropped, or
    // `heard` would begin with `undefined`.
    server.push(name, {});
    server.push(name, { ChairID: 1 });
    await arrival();
    expect(heard).toEqual([1]);
    state.players[1] = null;
  },
);

test("the same claim isn't sent twice, and another claim waits for the first answer", () => {
  names();
  page.claim(5);
  page.claim(5);
  page.claim(6);
  expect(server.take()).toEqual([['TaskRewardInfo', { TaskID: 5 }]]);
  clock.play(0.06);
  expect(server.take()).toContainEqual(['TaskRewardInfo', { TaskID: 6 }]);
  clock.play(0.1);
  // Two claims were answered with 5 gold each. If the repeated one had been sent as well, this
  // would be 15.
  expect(PlayerRecord.Score()).toBe(10);
});

test('after a claim that is refused or never answered, the page requests its data again', () => {
  names();
  // An answer without an award makes `earn` call `askAnew`. The error and the silence further down
  // take another way: they end the request itself, and the `failed` callback of `sends` calls
  // `askAll`.
  server.answers.TaskRewardInfo = () => ({});
  page.claim(5);
  clock.play(0.1);
  expect(names()).toEqual(['TaskRewardInfo', 'WeekTaskInfoResp', 'TaskInfo']);
  clock.play(0.1);
  server.answers.TaskRewardInfo = undefined;
  page.claim(5);
  server.push('OperateError', { ErrorCode: 0 });
  expect(names()).toEqual(['TaskRewardInfo', 'WeekTaskInfoResp', 'TaskInfo']);
  clock.play(0.1);
  page.claim(5);
  clock.play(9, 10);
  expect(names()).toEqual(['TaskRewardInfo', 'WeekTaskInfoResp', 'TaskInfo']);
});

test("the player gets the award of every answer that isn't a refusal, even if its number is unknown", () => {
  for (const ResCode of [0, 1, 7])
    server.push('ZhanLingGetLevelAwardResp', { ResCode, CfgAward: { Info: [{ ID: 0, Counts: 10 + ResCode }] } });
  clock.play(0.1);
  // Number 1 is the refusal `nothing`: its text is told and its 11 gold isn't given. Number 7 has
  // no text, but its award counts, so the score is 10 + 17 = 27.
  expect([PlayerRecord.Score(), toasts()]).toEqual([27, ['game_1295']]);
});

test('a single text for refusals is told for every number except that of success', () => {
  const told = [0, 1, 7].map((ResCode) => {
    server.push('MoonCakeConvertReq', { ResCode, Awards: ResCode ? [] : [{ ID: 0, Counts: 5 }] });
    clock.play(0.1);
    const texts = toasts();
    clock.play(3);
    return texts;
  });
  expect([PlayerRecord.Score(), told]).toEqual([5, [[], ['game_1277'], ['game_1277']]]);
});

test('for answers without awards, an unknown number counts as a failure', () => {
  const tell = (ResCode: number) => tellRefusal('YueXuaYouYuanTpResp', { ResCode }, { failed: 'game_1222' }, 'game_1222');
  // The elements are evaluated from left to right, so the first `toasts` looks before the number 7
  // is told.
  expect([tell(0), toasts(), tell(7), toasts()]).toEqual([false, [], true, ['game_1222']]);
});

test.each([true, false])('an award is given exactly once, even if the page was closed (in a room to the seat: %s)', (isInRoom) => {
  let seat = 0;
  // In a room the gold goes to the seat instead of the player's score, and the claim is answered
  // under its twin's name, `TaskRewardInfo_BY`. An award given twice would make 10 of the 5.
  Object.assign(ownPurse, { addScore: (gold: number) => (seat += gold) });
  if (isInRoom) gamestate.changeState(GameState.fishing);
  server.answers.TaskRewardInfo_BY = server.answers.TaskRewardInfo;
  page.claim(5);
  page.node.destroy();
  clock.play(0.1);
  expect([PlayerRecord.Score(), seat, textsOf(getWin3()).includes('5')]).toEqual(isInRoom ? [0, 5, true] : [5, 0, true]);
});

test("the player gets an answer's awards even if it comes very late or the page was closed", () => {
  let sold = 0;
  server.answers.TaskRewardInfo = undefined;
  page.claim(5);
  request({ owner: page, name: 'SellProp', answered: ({ SellScore = 0 }) => (sold += SellScore) });
  clock.play(9, 10);
  // The wait has run out and the page is gone. `earn` still finds this page, because the late
  // answer is matched with the request that it sent.
  page.node.destroy();
  clock.play(0.1);
  server.push('TaskRewardInfo', { Award: { ID: 0, Counts: 5 } });
  server.push('SellProp', { SellScore: 3 });
  expect([PlayerRecord.Score(), sold]).toEqual([5, 3]);
});

test("the player gets a story's award at once, and sees it at the story's end", async () => {
  page.shown.length = 0;
  page.turn();
  clock.play(0.1);
  await arrival();
  clock.play(1);
  // One second into the wait of two, the 9 gold is already booked, and `unrevealed` counts the
  // same 9 until `celebrate` takes it out.
  expect([page.shown, PlayerRecord.Score(), unrevealed.gold, getWin3()]).toEqual([['turns'], 9, 9, null]);
  clock.play(1.1);
  await arrival();
  expect([page.shown, unrevealed.gold, textsOf(getWin3()).includes('9')]).toEqual([['turns', 3], 0, true]);
  clock.play(4);
  await arrival();
  expect(page.shown).toEqual(['turns', 3, 'seen', 'end']);
});

test("the gold at the seat doesn't change before a story has shown what it has won", () => {
  const shown: number[] = [];
  let gold = 0;
  Object.assign(ownPurse, {
    addScore(more: number) {
      gold += more;
      // This is the gold that a seat can show. `earn` keeps each item before booking it, which
      // gives 9 - 9, 9 - 9 and 13 - 13. Booking first would show 9, and keeping all three items at
      // once would show 9 - 13 = -4.
      shown.push(gold - unrevealed.gold);
    },
  });
  gamestate.changeState(GameState.fishing);
  server.answers.TurnTableResq = () => ({ Award: { Info: [9, 0, 4].map((Counts) => ({ ID: 0, Counts })) } });
  page.turn();
  clock.play(0.1);
  expect([gold, shown]).toEqual([13, [0, 0, 0]]);
});

test('the requests of a closed window no longer mask the screen', () => {
  server.answers.WeekTaskInfoResp = undefined;
  page.refresh();
  clock.play(1);
  // One second without an answer is enough to mask the screen, so the `false` below results from
  // destroying the page.
  const before = isWaiting();
  page.node.destroy();
  clock.play(1);
  expect([before, isWaiting()]).toEqual([true, false]);
});

test.each([
  ['a refusal', () => server.push('OperateError', { ErrorCode: 5 }), 0, []],
  ['silence', () => {}, 7.2, ['server_35']],
])('%s ends the wait for an answer, and the player is told', async (_, answer, seconds, said) => {
  server.answers.TurnTableResq = undefined;
  page.shown.length = 0;
  // The rejection becomes a plain value here, so that it doesn't count as unhandled while the
  // clock plays.
  const story = page.turn().catch((error) => error);
  clock.play(1);
  expect(isWaiting()).toBe(true);
  answer();
  clock.play(seconds);
  // `ask` rejects before the story can add 'turns', so `shown` holds only the 'end' from its
  // `finally`.
  expect(String(await story)).toContain('no answer');
  expect([page.shown, toasts()]).toEqual([['end'], said]);
});
