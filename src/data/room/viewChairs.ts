import { getUserChairId } from './seats';
import type { Chair } from './state';

/** Corners of the table by view chair: the own seat is always at the bottom. */
export const ViewTag = ['leftbottom', 'rightbottom', 'righttop', 'lefttop'] as const;
export type Corner = (typeof ViewTag)[number];
export const ViewChairId: Readonly<Record<Corner, number>> = { leftbottom: 0, rightbottom: 1, righttop: 2, lefttop: 3 };

/** So many chairs the table is turned. */
let turned = 0;

/** The player sits across the table, so that everything is shown turned by half a turn. */
export function chkIsMirror(): boolean {
  return (getUserChairId() ?? 0) >= 2;
}

/** For the scene's begin, when the own chair is known. */
export function calcuteOffsetChair(): void {
  turned = chkIsMirror() ? 2 : 0;
}

/** Where the player sees a chair. */
export function getViewChairId(chair: Chair): number {
  return ((chair ?? 0) + turned) % 4;
}

export function getPlayerViewTag(chair: Chair): Corner {
  return ViewTag[getViewChairId(chair)] as Corner;
}
