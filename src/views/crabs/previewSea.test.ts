/*
 * Checks which sea `previewSea` names, using the loaded tables, since the thresholds are read from
 * there.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { previewSea } from './previewSea';

beforeAll(() => loadTables());

// The last row shows that the multiple decides, not the sea in which the player is.
test.each([
  [2, 1000, [2, 1000]],
  [3, 10_000, [3, 10_000]],
  [3, 1000, [2, 1000]],
])('in the sea of level %i, reaching the multiple %i opens the invitation %j', (Level, cannon, told) => {
  const setData = vi.fn();
  vi.spyOn(Mgr, 'showWin1').mockImplementation(((_name: string, prepare: (window: unknown, script: unknown) => void) =>
    prepare(null, { setData })) as never);
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level });
  previewSea(cannon);
  expect(setData.mock.calls[0]).toEqual(told);
});
