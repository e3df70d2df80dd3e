import { CannonData } from '#data/CannonData';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';
import { firstVipCannon } from '#rules/cannonWing';
import type { CannonRow } from '#rules/Tables';

/** A cannon or a wing among others. */
export interface Wearable {
  readonly row: CannonRow;
  readonly isWorn: boolean;
  isChosen: boolean;
}

export const wearables = (rows: readonly CannonRow[], worn: number | null): Wearable[] =>
  rows.map((row) => ({ row, isWorn: isWorn(row, worn), isChosen: false }));

/** What the player owns stands before all else, each from the finest on. */
export const finestFirst = (rows: readonly CannonRow[]): CannonRow[] =>
  rows.toSorted((a, b) => Number(CannonData.chkIsValid(b)) - Number(CannonData.chkIsValid(a)) || b.Order - a.Order);

/** A VIP level's cannon goes by its item or by the bare level. */
function isWorn({ ItemId, VIP }: CannonRow, worn: number | null): boolean {
  return ItemId === worn || (ItemId >= firstVipCannon && VIP === worn);
}

/** How long the player still has it. */
export function timeLeft({ Expire }: CannonRow): string {
  return Expire ? fmtSecToLnDHM(Expire - GlobalTimer.getServerTimeM()) : i18nMgr._getLabel('game_70');
}
