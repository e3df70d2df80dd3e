/*
 * Drives the season's windows against a played server: the tests enter a scene, fix answers or
 * shared state, and check the texts shown or the requests sent. Time comes from a manual clock,
 * which they play forward so that windows can open and close before the next check. SaiJiInfoDate
 * is shared between the tests and outlives the scene, so some of them set its fields directly
 * before they open a window.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { passes } from '#rules/season';
import Win1SaiJi, { answers } from '../../../resources/Win1/Win1SaiJi';
import SeasonWeeks, { answers as challenges } from '../../../resources/Win2/Season/SeasonWeeks';
import Win2SJTaskAndChall from '../../../resources/Win2/Win2SJTaskAndChall';
import Win3SJGift from '../../../resources/Win3/Win3SJGift';
import Win4SJGetReward from '../../../resources/Win4/Win4SJGetReward';

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1SaiJi': Win1SaiJi,
    'Win2/Win2SJTaskAndChall': Win2SJTaskAndChall,
    'Win2/Season/SeasonWeeks': SeasonWeeks,
    'Win3/Win3SJGift': Win3SJGift,
    'Win4/Win4SJGetReward': Win4SJGetReward,
  });
});
afterEach(() => stage.scene?.destroy());

test('a claim pays once, shows what a pass would add, and then announces the new level', () => {
  const clock = ManualClock.install();
  PlayerRecord.setScore(0);
  enterScene();
  let CurLevel = 12;
  const info = answers.ZhanLingSeasonLevelInfoResp?.({}) as object;
  const award = { Info: [{ ID: 0, Counts: 700 }] };
  const server = playServer({
    // Reads CurLevel at the time of the request: 12 with nothing claimed before the claim, 13 with
    // everything claimed after it.
    ZhanLingSeasonLevelInfoResp: () => ({ ...info, CurLevel, GotCommonLevel: CurLevel === 13 ? 13 : 0 }),
    ZhanLingGetLevelAwardResp: () => {
      CurLevel = 13;
      return { CfgAward: award, RealAward: award };
    },
  });
  const tap = (text: string) => {
    tapText(text, clock);
    clock.play(1);
  };
  Mgr.showWin1('Win1SaiJi');
  clock.play(1);
  tap('game_481');
  expect(textsOf(Mgr.getWin4())).toEqual(expect.arrayContaining(['season_supreme_adds', '700']));
  tap('common_6');
  expect(textsOf(Mgr.getWin4())).toEqual(expect.arrayContaining(['season_level_up', '13']));
  tap('common_6');
  expect(Mgr.getWin4()).toBeNull();
  // Everything up to level 13 is claimed now, so this tap must end in a toast instead of a second
  // request.
  tap('game_481');
  expect([PlayerRecord.Score(), Mgr.getWin4()]).toEqual([700, null]);
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toContain('game_1296');
  expect(server.take().filter(([name]) => name === 'ZhanLingGetLevelAwardResp')).toHaveLength(1);
});

// Nothing waits in either case; a GotCommonLevel of 0 selects the first text, and 5 the second.
test.each([
  [0, 'game_1295'],
  [5, 'game_1296'],
])('a player at level %i who has nothing left to claim reads %s', (CurLevel, text) => {
  const clock = ManualClock.install();
  enterScene();
  playServer({ ZhanLingSeasonLevelInfoResp: () => ({ CurLevel, GotCommonLevel: CurLevel }) });
  Mgr.showWin1('Win1SaiJi');
  clock.play(1);
  tapText('game_481', clock);
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toContain(text);
});

test('a tap anywhere on a level with an award to claim claims all awards', () => {
  const clock = ManualClock.install();
  enterScene();
  const server = playServer({ ZhanLingSeasonLevelInfoResp: () => ({ CurLevel: 5, GotCommonLevel: 4 }) });
  Mgr.showWin1('Win1SaiJi');
  clock.play(1);
  // Drops the requests sent while the window opened, so the checks below see just those caused by
  // taps.
  server.take();
  // The common awards are claimed up to level 4 and the player is at 5, so level 4 is done while
  // level 5 waits.
  tapText('4', clock);
  expect(server.take()).toEqual([]);
  tapText('5', clock);
  expect(server.take()).toEqual([['ZhanLingGetLevelAwardResp', {}]]);
});

test('the weeks that have begun are open even for a player who was faster than the answer about the season', () => {
  const clock = ManualClock.install();
  enterScene();
  // Clears what earlier tests left, so the window really opens before the season is known.
  SaiJiInfoDate.saiJiInfo = null;
  const server = playServer({ ...challenges, ZhanLingSeasonLevelInfoResp: () => undefined });
  Mgr.showWin2('Win2SJTaskAndChall');
  clock.play(0.4);
  // The answer comes after the window has opened, so its tabs must be unlocked by the update for
  // the tap on the third week to work.
  server.push('ZhanLingSeasonLevelInfoResp', { CurWeek: 3 });
  for (const week of ['game_1317', 'game_1318']) tapText(week, clock);
  clock.play(0.4);
  // The fourth week hasn't begun, so a tap on it changes nothing.
  expect(textsOf(Mgr.getWin2())).toContain('season_progress_3');
});

test.each([0, 1])('a player who claims all challenges and gets nothing, with the outcome %i, reads so', (ResCode) => {
  const clock = ManualClock.install();
  enterScene();
  playServer({ ...challenges, ZhanLingGetAllTaskAwardResp: () => ({ ResCode, CfgAward: { Info: [] } }) });
  Mgr.showWin2('Win2SJTaskAndChall');
  clock.play(0.6);
  tapText('game_481', clock);
  clock.play(0.2);
  // The toast must hold this text alone; a second message beside it would fail the test.
  expect(textsOf(stage.scene?.getChildByName('Toast') ?? null)).toEqual(['game_1323']);
});

test('only the steps of the pool that the server calls claimable can be opened, whatever the points say', () => {
  const clock = ManualClock.install();
  enterScene();
  // The 3000 points reach all three steps, but only the second has the claimable state, 2.
  const server = playServer({ ZhanLingExpGiftBagInfo: () => ({ IntegralRate: 3000, IntegralAwardState: [1, 2, 0], CntAwardState: [] }) });
  Mgr.showWin3('Win3SJGift');
  clock.play(1);
  server.take();
  for (const step of ['3K', '1K', '2K']) {
    tapText(step, clock);
    clock.play(0.3);
  }
  // GetType 2 is the line that counts points, and GetID counts its steps from 1, so this is the
  // step 2K.
  expect(server.take()).toEqual([['ZhanLingExpGiftBagAwardReq', { GetType: 2, GetID: 2 }]]);
});

// The two levels lie on either side of the check against TOP, where the text of the offer changes
// but its button stays the same.
test.each([
  [99, 'game_1486'],
  [100, 'CfgItem1874'],
])('a player with the deluxe pass is offered level packs at level %i', (CurLevel, words) => {
  const clock = ManualClock.install();
  enterScene();
  playServer({});
  SaiJiInfoDate.saiJiInfo = { GotSuper: true, GotGls: true, CurLevel };
  SaiJiInfoDate.showRewardWin([{ ID: 0, Counts: 700 }]);
  clock.play(1);
  expect(textsOf(Mgr.getWin4())).toEqual(expect.arrayContaining([words, 'game_1293']));
  // Replaces the real opening, so the tap is checked by its call alone and no pool window loads.
  const opened = vi.spyOn(Mgr, 'showWin3').mockResolvedValue();
  tapText('game_1293', clock);
  expect(opened.mock.calls).toEqual([['Win3SJGift']]);
  opened.mockRestore();
});

// Goods 0 stands for a pass that is no longer known, which falls back to the first card.
test.each([
  [passes.supreme, ['game_1303']],
  [passes.upgrade, ['game_1305', 'game_1306', 'game_1298']],
  [passes.deluxe, ['game_1303', 'game_1305', 'game_1306', 'game_1298']],
  [0, ['game_1303']],
])('a player who has bought the pass %i sees exactly the benefits of that pass', (goods, cards) => {
  const clock = ManualClock.install();
  enterScene();
  SaiJiInfoDate.payJiFeiPoint = goods;
  SaiJiInfoDate.onPaySuccess([]);
  clock.play(1);
  expect(textsOf(Mgr.getWin4()).filter((text) => text.startsWith('game_1') && text !== 'game_1477')).toEqual(cards);
});
