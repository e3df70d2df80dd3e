import { Mgr } from '#common/Mgr';
import type { ShowWindow } from '#common/navigation/windows';
import { FuncCfg } from '#data/FuncCfg';

/** Invites the player to the sea that this multiple of the cannon opens. */
export function previewSea(cannon: number, show: ShowWindow = Mgr.showWin1): void {
  const level = [2, 3, 4].findLast((one) => (FuncCfg.getServerCfg('by', one)?.MinCannon ?? cannon + 1) <= cannon);
  if (level) show('Win1WanFaPreview', (_window, preview) => preview.setData(level - 1, cannon));
}
