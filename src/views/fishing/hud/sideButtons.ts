/*
 * Decides which buttons a column folds out in the current room, and opens the window behind a
 * chosen one. A button holds only its entry's name; window, tracking point and switch are looked
 * up in the shared entries.
 */
import { type EntryName, entries } from '../../../common/entries';
import { FunSwitchManager } from '../../../common/FunSwitchManager';
import { Mgr } from '../../../common/Mgr';
import { RecodeData } from '../../../data/RecodeData';
import { GameSceneData } from '../../../data/room/GameSceneData';

/** A button that one of the columns folds out. */
export interface SideButton {
  column: 'xshdBtn' | 'xsflBtn';
  entry: EntryName;
  /** In the room's own pictures. */
  picture: string;
  text: string;
  /** Rooms of that kind do without it. */
  not?: string;
}

/** In their order. */
const sideButtons: readonly SideButton[] = [
  { column: 'xshdBtn', entry: 'activityBtn', picture: 'activity', text: 'ui_events', not: 'temple' },
  { column: 'xsflBtn', entry: 'taskBtn', picture: 'tasks', text: 'tip_410', not: 'temple' },
];

export function sideButtonsOf(column: SideButton['column']): SideButton[] {
  // Room and switches are read anew on each call, so a list kept by the caller can go stale. In
  // the temple, both buttons drop out.
  return sideButtons.filter((one) => one.column === column && !(one.not && GameSceneData.isRoom(one.not)) && isOpen(one.entry));
}

export function openSideButton({ entry }: SideButton): void {
  const { window, point } = entries[entry] as { window: string; point?: number };
  // A missing point, or 0, sends nothing, but the window still opens.
  if (point) RecodeData.sendRecodeById(point);
  Mgr.showWin1(window);
}

function isOpen(entry: EntryName): boolean {
  const name = (entries[entry] as { switch?: string }).switch;
  // An entry without a switch counts as open.
  return name === undefined || FunSwitchManager.getSwitchState(name);
}
