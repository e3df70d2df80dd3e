import { CannonData } from '#data/CannonData';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';
import { firstVipCannon } from '#rules/cannonWing';
import type { CannonRow } from '#rules/Tables';

/** A cannon or a wing in a list. */
export interface Wearable {
  readonly row: CannonRow;
  readonly isWorn: boolean;
  isChosen: boolean;
}

export const wearables = (rows: readonly CannonRow[], worn: number | null): Wearable[] =>
  rows.map((row) => ({ row, isWorn: isWorn(row, worn), isChosen: false }));

/** Sorts cannons or wings: those that the player owns come first, and within both groups the finest one does. */
export const finestFirst = (rows: readonly CannonRow[]): CannonRow[] =>
  rows.toSorted((a, b) => Number(CannonData.chkIsValid(b)) - Number(CannonData.chkIsValid(a)) || b.Order - a.Order);

/** The cannon of a VIP level may be stored as its item's id or as the VIP level. */
function isWorn({ ItemId, VIP }: CannonRow, worn: number | null): boolean {
  return ItemId === worn || (ItemId >= firstVipCannon && VIP === worn);
}

/** How long the player can still use a cannon or a wing. */
export function timeLeft({ Expire }: CannonRow): string {
  return Expire ? fmtSecToLnDHM(Expire - GlobalTimer.getServerTimeM()) : i18nMgr._getLabel('game_70');
}
