/*
 * Checks how awards are credited and how their pages queue up. Most tests hand lists to
 * `showWin3AlertDrop`, move the manual clock and then compare the open page, the balances and the
 * number of callbacks. The queue belongs to the module and not to a scene, so pages survive a
 * change of scene, and a test has to leave the queue empty for the next one.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { PlayerRecord } from '#data/PlayerRecord';
import { type SeatPlayerInfo, state } from '#data/room/state';
import { loadTables } from '#data/testing/content';
import { assets } from '#engine/assets/Assets';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import { AutoDefine } from '#rules/room/AutoDefine';
import { connectionLost } from '../navigation/connectionLost';
import { closeWin3, getWin3, showWin1 } from '../navigation/windows';
import { arrival } from '../testing/content';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { credit, forgetPages, showAward, showWin3AlertDrop } from './awards';

let clock: ManualClock;
let reporter: ReturnType<typeof reportErrorsTo>;
let errors: number;

beforeAll(() => loadWindows());

beforeEach(() => {
  clock = ManualClock.install();
  errors = 0;
  reporter = reportErrorsTo(() => errors++);
  // The expected balances below start from these: 1000 gold, 10 diamonds and 3 tickets.
  PlayerRecord.setScore(1000);
  PlayerRecord.setDiamond(10);
  PlayerRecord.setLottery(3);
  BagData.clearData();
  enterScene();
});
afterEach(() => {
  // The queue of pages outlives a test: let it run empty before the next one.
  clock.play(5);
  reportErrorsTo(reporter);
  stage.scene?.destroy();
});

/**
 * Gold, diamonds and tickets, in this order.
 */
const balance = () => [PlayerRecord.Score(), PlayerRecord.Diamond(), PlayerRecord.Lottery()];
/** The numbers on the page that is open. */
const page = () => textsOf(getWin3()).filter((text) => /^\d+K?$/.test(text));
/**
 * The ids differ, so no two entries can be merged into one.
 */
const items = (count: number) => Array.from({ length: count }, (_, i) => ({ ID: 10000 + i, Counts: i + 1 }));

test("if a page can't be shown, the player gets its awards and the next page opens", async () => {
  // Only the first load is sent to a missing path. The inner call reaches the real `load` again,
  // because the replacement works once.
  vi.spyOn(assets, 'load').mockImplementationOnce((kind, _, done) => assets.load(kind, 'Win3/Missing', done));
  const closed: string[] = [];
  showWin3AlertDrop([{ ID: 0, Counts: 5 }], null, true, () => closed.push('first'));
  await arrival();
  clock.play(0.1);
  showWin3AlertDrop([{ ID: 0, Counts: 6 }], null, true, () => closed.push('second'));
  // 1000 + 5 + 6 = 1011: the failed page still credits its 5 and calls back, and its failure is
  // reported once.
  expect([closed, errors, balance()[0], page()]).toEqual([['first'], 1, 1011, ['6']]);
  clock.play(4);
  expect(closed).toEqual(['first', 'second']);
});

test('a long list is shown page by page, and the callback comes once, after the last page', () => {
  let closed = 0;
  showWin3AlertDrop(items(30), { closeCallBack: () => closed++ });
  const pages: number[] = [];
  for (let i = 0; i < 3; i++) {
    pages.push(page().length);
    expect(closed).toBe(0);
    // A page closes by itself within this time, which brings up the next one.
    clock.play(3.1);
  }
  expect([pages, closed, getWin3()]).toEqual([[12, 12, 6], 1, null]);
});

test('awards, including tickets, are added before their page opens', () => {
  const list = [
    { ID: 0, Counts: 100 },
    { ID: 0, Counts: 50 },
    { ID: 1, Counts: 5 },
    { ID: 2, Counts: 9 },
    { ID: 10016, Counts: 2 },
  ];
  showWin3AlertDrop(list);
  // Two entries of gold add up: 1000 + 100 + 50 = 1150. Diamonds become 10 + 5 and tickets 3 + 9.
  expect([balance(), BagData.getItemCnt(10016)]).toEqual([[1150, 15, 12], 2]);
  closeWin3();
  clock.play(0.1);
  // With false as the third argument the page opens without crediting, so the balances stay as
  // they were.
  showWin3AlertDrop(list, null, false);
  expect(balance()).toEqual([1150, 15, 12]);
});

test('if a window or a new scene closes a page, the next page opens', () => {
  let closed = 0;
  showWin3AlertDrop([{ ID: 0, Counts: 1 }], null, true, () => closed++);
  showWin3AlertDrop([{ ID: 0, Counts: 2 }], null, true, () => {});
  showWin3AlertDrop([{ ID: 0, Counts: 3 }]);
  expect(page()).toEqual(['1']);
  // Another window closes the first page, and this counts as closing: its callback comes and the
  // second page follows.
  showWin1('plain' as string);
  clock.play(0.1);
  expect([page(), closed]).toEqual([['2'], 1]);
  enterScene('ViewFishing');
  clock.play(0.1);
  expect(page()).toEqual(['3']);
});

test('awards that arrive while a page waits are added to that page', () => {
  // Some servers leave out the id of gold, which is 0.
  for (const award of [{ ID: 0, Counts: 1 }, { Counts: 2 }, { ID: 0, Counts: 3 }]) showWin3AlertDrop([award]);
  // Items that expire keep their own cells even when their ids are equal, so the label for one day
  // appears twice.
  for (let i = 0; i < 2; i++) showWin3AlertDrop([{ ID: 10016, Counts: 1, Expire: 86_400 }]);
  clock.play(3.1);
  expect([page(), balance()[0]]).toEqual([['5'], 1006]);
  expect(textsOf(getWin3()).filter((text) => text === 'common_18')).toHaveLength(2);
});

test('pages wait until the lost connection is confirmed', () => {
  connectionLost.show('lost', () => {});
  showWin3AlertDrop([{ ID: 0, Counts: 77 }]);
  clock.play(5);
  expect(getWin3()).toBeNull();
  // Reaching the login scene isn't enough to release the page; it opens in the main scene.
  enterScene('ViewLogin');
  clock.play(1);
  expect(getWin3()).toBeNull();
  enterScene('ViewMain');
  clock.play(1);
  expect(page()).toEqual(['77']);
});

test("the next player doesn't see the awards of the previous one", () => {
  for (const Counts of [1, 2]) showWin3AlertDrop([{ ID: 0, Counts }], null, true, () => {});
  enterScene('ViewLogin');
  // Without this the second page would still be waiting when the next player enters the main
  // scene.
  forgetPages();
  enterScene('ViewMain');
  clock.play(1);
  expect(getWin3()).toBeNull();
});

test('all awards are added at once, so a balance that arrives while pages wait stays right', () => {
  showWin3AlertDrop(items(13).map(({ Counts }) => ({ ID: 0, Counts })));
  // 1 + 2 + … + 13 = 91, credited before any page has closed.
  expect(balance()[0]).toBe(1091);
  // Stands for a balance from the server that already includes the awards. It must still be 5000
  // at the end, so closing pages may not add anything.
  PlayerRecord.setScore(5000);
  clock.play(7);
  expect([getWin3(), balance()[0]]).toEqual([null, 5000]);
});

test('if the scene ends while a page is loading, the page opens in the next scene', () => {
  // The scene changes after the page was requested but before its loading starts. The page then
  // opens in the new scene, and its callback hasn't come, since it was never closed.
  const load = vi.spyOn(assets, 'load').mockImplementationOnce((...request) => {
    enterScene('ViewFishing');
    assets.load(...request);
  });
  let closed = 0;
  showWin3AlertDrop([{ ID: 0, Counts: 8 }], null, true, () => closed++);
  clock.play(0.1);
  expect([page(), closed]).toEqual([['8'], 0]);
  load.mockRestore();
});

test('at a table awards go to the seat, the others learn of the gold, and a new cannon is put on', async () => {
  await loadTables();
  CannonData.init();
  vi.spyOn(PlayerRecord, 'UserID').mockReturnValue(7);
  const seat = { ChairID: 2, UserID: 7, Score: 1000, Diamond: 10, Lottery: 3 } as SeatPlayerInfo;
  // The seat's index in `players` is its `ChairID`, and its `UserID` matches the mocked one, which
  // marks it as the player's own.
  state.players[2] = seat;
  const sent = vi.spyOn(SocketMananger, 'send').mockReturnValue(undefined);
  gamestate.changeState(GameState.fishing);
  credit([
    { ID: 0, Counts: 40 },
    { ID: 1, Counts: 3 },
    { ID: 2, Counts: 8 },
    { ID: 10203, Counts: 1 },
  ]);
  expect([seat, balance(), CannonData.getPaoId()]).toMatchObject([{ Score: 1040, Diamond: 13, Lottery: 11 }, [1040, 13, 11], 10203]);
  // One message goes out, with the 40 gold; the diamonds, the tickets and the cannon aren't
  // announced.
  expect(sent.mock.calls).toEqual([['RedundantResp', { Type: AutoDefine.AwardPool, SubType: 40 }]]);
  // The game state and the seats are shared by the whole module, so they are put back for the
  // tests that follow.
  gamestate.changeState(GameState.notInFishing);
  state.players[2] = null;
  vi.restoreAllMocks();
});

test('awards of games outside of this repository are added only at a table, and show how long they last', () => {
  let closed = 0;
  // What was given has an expiry but no count, so the 2 comes from the second list.
  const show = () => showAward([{ ID: 10001, Expire: 7200 }], [{ ID: 10001, Counts: 2 }], () => closed++);
  show();
  // Read while the page is open, because it closes by itself during the next four seconds.
  const [shown, inLobby] = [textsOf(getWin3()).join(), BagData.getItemCnt(10001)];
  clock.play(4);
  gamestate.changeState(GameState.fishing);
  show();
  clock.play(4);
  gamestate.changeState(GameState.notInFishing);
  showAward([], [{ ID: 10001, Counts: 2 }], () => closed++);
  // Nothing was added in the lobby, and 2 at the table, although both calls showed a page and
  // called back.
  expect([inLobby, BagData.getItemCnt(10001), closed]).toEqual([0, 2, 2]);
  expect(shown).toContain('common_19');
});
