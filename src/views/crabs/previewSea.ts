import { Mgr } from '#common/Mgr';
import type { ShowWindow } from '#common/navigation/windows';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { firstRooms } from '#rules/rooms';

/** The multiple that opens the second sea. */
const secondSea = 100;

/** Invites the player to the sea that this multiple of the cannon opens. */
export function previewSea(cannon: number, show: ShowWindow = Mgr.showWin1): void {
  const level = [2, 3, 4].findLast((one) => (FuncCfg.getServerCfg('by', one)?.MinCannon ?? cannon + 1) <= cannon);
  if (level) show('Win1WanFaPreview', (_window, preview) => preview.setData(level - 1, cannon));
}

/** Shows the second sea to players in a first room who have just become able to enter it. */
export function inviteToSecondSea(show: ShowWindow): void {
  if (GameSceneData.isIn(firstRooms) && PlayerRecord.Cannon() === secondSea) show('Win1CrabPreview');
}
