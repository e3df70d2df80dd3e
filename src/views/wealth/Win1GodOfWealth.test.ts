/*
 * Runs the god of wealth's window with its pages and follow-up windows on a played server. `god`
 * is the server's record of him: `open` sets it, waking and rising replace it, and requests for
 * his data return it. The tests follow him from waking through several levels, over the end of a
 * tier, and through the collecting of his gold, and compare the player's score with what the
 * server paid.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { CaiShenData } from '#data/CaiShenData';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import type { ResponseOf } from '#proto/messages';
import page1 from '../../../resources/Win1/godofwealth/godofwealthtype1';
import page2 from '../../../resources/Win1/godofwealth/godofwealthtype2';
import page3 from '../../../resources/Win1/godofwealth/godofwealthtype3';
import window from '../../../resources/Win1/Win1GodOfWealth';
import upGrade from '../../../resources/Win2/Win2GodOfWealthUpGrade';
import upLv from '../../../resources/Win2/Win2GodOfWealthUpLv';
import Win4NewHand from '../../../resources/Win4/Win4NewHand';
import '../../wiring';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
let god: Partial<ResponseOf<'WealthInfoResp'>>;

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1GodOfWealth': window,
    'Win1/godofwealth/godofwealthtype1': page1,
    'Win1/godofwealth/godofwealthtype2': page2,
    'Win1/godofwealth/godofwealthtype3': page3,
    'Win2/Win2GodOfWealthUpGrade': upGrade,
    'Win2/Win2GodOfWealthUpLv': upLv,
    'Win4/Win4NewHand': Win4NewHand,
  });
  CaiShenData.init();
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
  PlayerRecord.setScore(0);
  // One request lifts him straight to level 4, whatever level he had, and pays 3000 gold. The
  // record is changed as well, so that a later request for his data doesn't take him back.
  const grow = () => {
    god = { ...god, Level: 4, Experience: 1 };
    return { Level: 4, Experience: 1, Award: { Info: [{ ID: 0, Counts: 3000 }] } };
  };
  const wake = () => {
    god = { ...god, ActiveStatus: 1 };
    return {};
  };
  server = playServer({
    // Functions, so that they return the record as it is at the time of the request and not as it
    // was during setup.
    WealthInfoResp: () => god,
    WealthInfoResp_BY: () => god,
    WealthActiveResp: wake,
    WealthActiveResp_BY: wake,
    WealthLevelUpResp: grow,
    WealthLevelUpResp_BY: grow,
    // Leaves `god` in the old tier. A test that goes on after this must change the tier itself.
    WealthOrderUpResp: () => ({ Order: 2 }),
    WealthGetScoreResp: () => ({ Score: 500, Seconds: 0, TotalSeconds: 20 }),
  });
});
afterEach(() => {
  // The game state is shared by the tests, and the first one may leave it at fishing, where the
  // requests have other names.
  gamestate.changeState(GameState.unknown);
  clock.play(5);
  stage.scene?.destroy();
});

function open(state: Partial<ResponseOf<'WealthInfoResp'>>): void {
  // `state` comes last, so its fields replace the defaults: `Level: 50` wins over 1.
  god = { ActiveStatus: 1, ActiveCannon: 0, Level: 1, Order: 1, ...state };
  // Sent before the window opens, because its `onLoad` already decides by these data whether to
  // wake the god and which page comes first.
  server.push('WealthInfoResp', god);
  Mgr.showWin1('Win1GodOfWealth');
  clock.play(1);
}
const texts = () => new Set(textsOf(stage.scene));
const sent = () => server.take().map(([name]) => name);

// The same steps run twice, as the requests carry the ending `_BY` during fishing.
test.each([
  [GameState.notInFishing, ''],
  [GameState.fishing, '_BY'],
])('in state %i the god wakes, rises three levels at once, and the window counts them one by one', async (state, twin) => {
  gamestate.changeState(state);
  open({ ActiveStatus: 0, Experience: 40 });
  tapText('game_1520', clock);
  clock.play(0.5);
  // Requests for data are left out, since only the order of waking and rising matters here.
  expect(sent().filter((name) => !/^(WealthInfo|RedundantResp)/.test(name))).toEqual([
    `WealthActiveResp${twin}`,
    `WealthLevelUpResp${twin}`,
  ]);
  // Finds the text that consists of a single digit, which is enough for levels 1 to 4.
  const level = () => textsOf(Mgr.getWin2()).find((text) => /^\d$/.test(text));
  // The answer already says 4, but the window starts at the old level and takes one step in each
  // 0.7 seconds.
  expect(level()).toBe('1');
  for (const next of ['2', '3', '4']) {
    clock.play(0.7);
    await arrival();
    expect(level()).toBe(next);
  }
});

test('at the end of a tier the button first leads to the next tier; only then can the god rise again, and his gift is paid once', () => {
  open({ Level: 50, Experience: 1e6 });
  expect(texts()).toContain('game_1555');
  expect(Mgr.getWin4()).toMatchObject({ name: 'Win4NewHand', opacity: 255 });
  tapText('tip_589', clock);
  clock.play(0.5);
  expect(Mgr.getWin4()).toBeNull();
  expect([texts().has('game_1521'), texts().has('game_1520')]).toEqual([true, false]);
  // Brings the record in line with the tier that the next line announces.
  god = { ...god, Order: 2 };
  server.push('WealthOrderUpResp', { Order: 2 });
  expect([texts().has('game_1521'), texts().has('game_1520')]).toEqual([false, true]);
  Mgr.closeWin2();
  tapText('game_1520', clock);
  clock.play(0.5);
  // The score began at 0, so a gift paid twice would give 6000.
  expect(PlayerRecord.Score()).toBe(3000);
});

test('the shown gold grows all the time, and the player gets the amount that the server has counted', () => {
  open({ Seconds: 10, TotalSeconds: 10 });
  tapText('game_1513', clock);
  clock.play(2);
  // Accepts 290 to 309, so the exact moment of the last drawing doesn't matter.
  expect([...texts()].some((text) => /^(29|30)\d$/.test(text))).toBe(true);
  tapText('art_13', clock);
  clock.play(0.5);
  // The 500 come from the server's answer, not from the roughly 300 on the screen.
  expect(PlayerRecord.Score()).toBe(500);
});
