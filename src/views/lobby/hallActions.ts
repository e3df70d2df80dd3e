import { Mgr } from '#common/Mgr';
import { moonWindow } from '#common/navigation/specialRoom';
import { type Entry, entries } from '#common/windows/entries';
import { RecodeData } from '#data/RecodeData';
import { type HallButton, hallButtonIds } from '#rules/lobby';

const buttons = Object.keys(hallButtonIds) as HallButton[];

/** Opens the window of the lobby's button with this id. Drawers and unknown ids are ignored. */
export function actHallBtn(id: number): void {
  const button = buttons.find((name) => hallButtonIds[name] === id);
  if (!button || button === 'goldBtn' || button === 'moreBtn') return;
  const { window, point }: Entry = entries[button];
  Mgr.showWin1(button === 'btnHHYY' ? moonWindow() : window);
  if (point) RecodeData.sendRecodeById(point);
}
