/*
 * Pushes messages about the god of wealth to his button in the fishing room and reads back its
 * face, its percentage and its red dot. `CaiShenData` stands between the two: it is set up once
 * and keeps its state from test to test, so each test first pushes a `WealthInfoResp_BY` with the
 * level and experience that it starts from.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { CaiShenData } from '#data/CaiShenData';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Ui } from '#GameUtils/ports/Ui';
import wealthButton from '../../../resources/Prefabs/room/wealthButton';
import { ModuleCsBtn } from './ModuleCsBtn';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
let button: ModuleCsBtn;

beforeAll(async () => {
  await loadTables();
  await loadWindows();
  Ui.open = () => {};
  CaiShenData.init();
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene('ViewFishing');
  server = playServer();
  button = wealthButton.instantiate().getComponent(ModuleCsBtn) as ModuleCsBtn;
  button.node.active = true;
  stage.scene?.addChild(button.node);
});

/**
 * The god is awake in all tests. Each push adds the level, tier and experience that matter to it.
 */
const god = { ActiveStatus: 1, ActiveCannon: 1000 };
const shown = () => [button.way.shown, button.percent.string, button.red.active];

test('items from fish fill the bar; then a tap asks for the next level, and the gifts of the level after it are shown for a while', () => {
  // Level 1 needs 10 experience, so 4 gives 40%.
  server.push('WealthInfoResp_BY', { ...god, Level: 1, Order: 1, Experience: 4 });
  expect(shown()).toEqual(['grows', '40%', false]);
  // 4 + 9 = 13 is more than the 10 needed, but the label stops at 100%.
  LNotificationCenter.postNotification(NotifyKey.caishenExp, 9);
  expect(shown()).toEqual(['levelUp', '100%', true]);
  tapText('game_1593', clock);
  expect(server.take().map(([name]) => name)).toEqual(['WealthLevelUpResp_BY']);

  const grow = (Level: number) => server.push('WealthLevelUpResp_BY', { Level, Experience: 0, Award: { Info: [] } });
  grow(2);
  // The second rise comes 2 seconds after the first, so the preview must start its 3 seconds anew.
  // At second 4 it is still there, though the first timer would have ended at 3; after 1.1 more it
  // is gone.
  clock.play(2);
  grow(3);
  clock.play(2);
  expect([button.level.string, ...shown(), button.preview.active]).toEqual(['3', 'grows', '0%', false, true]);
  clock.play(1.1);
  expect(button.preview.active).toBe(false);
});

test.each([
  [1, '1'],
  [2, '2'],
])('after an answer with the outcome %i the god is at level %s, because only 1 is a refusal', (ResCode, level) => {
  server.push('WealthInfoResp_BY', { ...god, Level: 1, Order: 1, Experience: 10 });
  // Both answers name level 2, so only `ResCode` decides whether the button moves on from level 1.
  server.push('WealthLevelUpResp_BY', { ResCode, Level: 2, Experience: 0 });
  expect(button.level.string).toBe(level);
});

test('at the end of a tier a tap opens the god’s window, and at the last level it does nothing', () => {
  const opened = vi.spyOn(Mgr, 'showWin1').mockResolvedValue();
  // Level 50 ends the first tier. Although the experience is more than enough, the tap must send
  // nothing.
  server.push('WealthInfoResp_BY', { ...god, Level: 50, Order: 1, Experience: 1e6 });
  tapText('game_1512', clock);
  expect([opened.mock.calls[0]?.[0], server.take()]).toEqual(['Win1GodOfWealth', []]);
  // No level follows 350, so the bar is hidden, and even a huge experience leaves the face at
  // "grows".
  server.push('WealthInfoResp_BY', { ...god, Level: 350, Order: 7, Experience: 1e9 });
  expect([button.way.shown, button.bar.node.active]).toEqual(['grows', false]);
});

test('if the server refuses a new level, the bar shows how much is really missing', () => {
  gamestate.changeState(GameState.fishing);
  // The server has counted the last fish already, whose item is still falling.
  const told = { ...god, Level: 1, Order: 1, Experience: 6 };
  server.answers.WealthInfoResp_BY = () => told;
  server.answers.WealthLevelUpResp_BY = () => ({ ResCode: 1, Level: 1, Experience: 6 });
  server.push('WealthInfoResp_BY', told);
  // The button counts 6 + 5 = 11 of 10 and offers the level, while the server still has 6 and
  // refuses it.
  LNotificationCenter.postNotification(NotifyKey.caishenExp, 5);
  expect(shown()).toEqual(['levelUp', '100%', true]);
  tapText('game_1593', clock);
  clock.play(0.5);
  // Set back ahead of the last expectation, because a line after it wouldn't run if that failed.
  gamestate.changeState(GameState.unknown);
  expect(shown()).toEqual(['grows', '60%', false]);
});
