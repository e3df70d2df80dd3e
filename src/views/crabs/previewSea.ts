import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';

/** Shows the sea that a multiple opens, unless the player has gone there or further. */
export function previewSea(cannon: number): void {
  const level = [2, 3, 4].findLast((one) => (FuncCfg.getServerCfg('by', one)?.MinCannon ?? cannon + 1) <= cannon);
  if (level && level > (GameSceneData.getCacheRoomInfo()?.Level ?? 0))
    Mgr.showWin1('Win1WanFaPreview', (_window, preview) => preview.setData(level - 1, cannon));
}
