import { getUserChairId } from './seats';
import type { Chair } from './state';

/** The corners of the screen, in the order of the view chairs. The player's own seat is always at the bottom. */
export const ViewTag = ['leftbottom', 'rightbottom', 'righttop', 'lefttop'] as const;
export type Corner = (typeof ViewTag)[number];
export const ViewChairId: Readonly<Record<Corner, number>> = { leftbottom: 0, rightbottom: 1, righttop: 2, lefttop: 3 };

/** By how many chairs the table is rotated on the player's screen. */
let turned = 0;

/** Whether the player sits on the other side of the table. Then everything is shown rotated by half a turn. */
export function chkIsMirror(): boolean {
  return (getUserChairId() ?? 0) >= 2;
}

/** Called when a scene begins, because the player's own chair is known then. */
export function calcuteOffsetChair(): void {
  turned = chkIsMirror() ? 2 : 0;
}

/** The place at which the player sees a chair. */
export function getViewChairId(chair: Chair): number {
  return ((chair ?? 0) + turned) % 4;
}

export function getPlayerViewTag(chair: Chair): Corner {
  return ViewTag[getViewChairId(chair)] as Corner;
}
