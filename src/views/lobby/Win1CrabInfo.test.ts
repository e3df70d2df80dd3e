/*
 * Opens the room description for several rooms and cannons and checks the condition it names and
 * whether it calls the room open.
 */
import { beforeAll, expect, test } from 'vitest';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import Win1CrabInfoPrefab from '../../../resources/Win1/Win1CrabInfo';
import { Win1CrabInfo } from './Win1CrabInfo';

beforeAll(async () => {
  await loadTables();
  await loadWindows();
});

// With 90, room 2 still asks for the cannon; with 100 it asks for gold but already reads as open,
// because the state depends on the cannon alone. Room 13 has no gold limit to name.
test.each([
  // The room, the cannon's multiple, the condition that is shown, and the text about whether the player may enter
  [1, 10, 'game_438', 'game_437'],
  [2, 90, 'game_122 ≥ 100', 'game_440'],
  [2, 100, 'CfgItem1410 ≥ 5K', 'game_437'],
  [4, 10_000, 'CfgItem1410 ≥ 1M', 'game_437'],
  [13, 10, 'game_122 ≥ 1', 'game_437'],
])('for room %i, a player with the multiple %i reads the condition %s', (room, cannon, asks, state) => {
  PlayerRecord.setCannon(cannon);
  const window = Win1CrabInfoPrefab.instantiate();
  enterScene().node.addChild(window);
  window.getComponent(Win1CrabInfo)?.setWinInfo(room);
  const texts = textsOf(window);
  expect([texts.includes(`game_768:\n${asks}`), texts.includes(state)]).toEqual([true, true]);
});
