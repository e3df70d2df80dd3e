/*
 * Opens the window of funds on a played server and checks claiming, closing and swiping. The
 * server's answers read the shared `fund`, and a claim changes it, so each test must set it before
 * `open`. The god's level and tier are pushed before every test, because they decide how much of a
 * fund can be claimed.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { CaiShenData } from '#data/CaiShenData';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import window from '../../../resources/Win1/Win1Csjj';
import '../../wiring';
import { Win1Csjj } from './Win1Csjj';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
/** The first tier's fund, for the deluxe and the ordinary track: up to which level it has paid, and whether it is bought. */
let fund: { Level: number[]; Status: number[] };

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1Csjj': window });
  CaiShenData.init();
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
  // Starts from zero, so that the score afterwards is exactly the gold of the claim.
  PlayerRecord.setScore(0);
  server = playServer({
    WealthfundItem_BY: () => ({ WealthFunds: [{ Order: 1, ...fund }] }),
    WealthFundAwardReq_BY({ Order, Type = 0 }) {
      // `Type` counts tracks from 1, the arrays from 0: a claim with `Type` 2 sets `Level[1]` to
      // 50, so the track has paid everything.
      fund.Level[Type - 1] = 50;
      return { Order, Type, Level: 50, Award: { Info: [{ ID: 0, Counts: 700 }] } };
    },
  });
  server.push('WealthInfoResp', { ActiveStatus: 1, Level: 50, Order: 1 });
});
afterEach(() => {
  clock.play(5);
  stage.scene?.destroy();
});

const open = () => {
  Mgr.showWin1('Win1Csjj');
  clock.play(1);
};

test('the gold of a bought track is claimed once, while the other track is still for sale', () => {
  // The deluxe track isn't bought, the ordinary one is and has paid nothing yet. The only claim
  // must therefore carry `Type` 2.
  fund = { Level: [0, 0], Status: [0, 1] };
  open();
  tapText('art_13', clock);
  clock.play(0.5);
  const claims = server.take().filter(([name]) => name === 'WealthFundAwardReq_BY');
  expect([claims, PlayerRecord.Score()]).toEqual([[['WealthFundAwardReq_BY', { Order: 1, Type: 2 }]], 700]);
  const texts = textsOf(Mgr.getWin1());
  expect(['art_13', 'game_1596', 'game_1563'].map((text) => texts.includes(text))).toEqual([false, true, true]);
});

test('the window closes when the last fund has paid everything', () => {
  // The deluxe track has already paid up to 50. The claim brings the ordinary one there too, which
  // leaves no fund to show.
  fund = { Level: [50, 0], Status: [1, 1] };
  open();
  tapText('art_13', clock);
  clock.play(1);
  expect(Mgr.getWin1()).toBeNull();
});

test('a swipe to the side turns to the next fund, and a swipe back returns', () => {
  fund = { Level: [0, 0], Status: [0, 0] };
  server.push('WealthInfoResp', { ActiveStatus: 1, Level: 60, Order: 2 });
  open();
  // Pushed, because the answer set up above holds only the first tier's fund. The window listens
  // for this message outside its own requests, too.
  server.push('WealthfundItem_BY', { WealthFunds: [1, 2].map((Order) => ({ Order, ...fund })) });
  const funds = Mgr.getWin1()?.getComponentInChildren(Win1Csjj) as Win1Csjj;
  // A move to the left (-120) leads to the second and last fund, where only the left arrow
  // remains. The move to the right leads back to the first.
  const seen = [-120, 120].map((way) => {
    const finger = new Finger(clock);
    finger.down(funds.page);
    finger.move(way, 0);
    finger.up();
    return [funds.leftNode.active, funds.rightNode.active];
  });
  expect(seen).toEqual([
    [true, false],
    [false, true],
  ]);
});
