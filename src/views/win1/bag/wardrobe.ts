import { CannonData } from '../../../data/CannonData';
import type { CannonRow } from '../../../data/rows/items';
import { fmtSecToLnDHM } from '../../../GameUtils/func/durations';
import { GlobalTimer } from '../../../GameUtils/GlobalTimer';
import { i18nMgr } from '../../../i18n/i18nMgr';

/** A cannon or a wing among others. */
export interface Wearable {
  readonly row: CannonRow;
  readonly isWorn: boolean;
  isChosen: boolean;
}

/** What is worn comes first, then what the player owns, each from the finest on. The first one is chosen. */
export function wardrobe(rows: readonly CannonRow[], worn: number | null): Wearable[] {
  const place = (row: CannonRow) => (isWorn(row, worn) ? 0 : CannonData.chkIsValid(row) ? 1 : 2);
  return rows
    .toSorted((a, b) => place(a) - place(b) || b.Order - a.Order)
    .map((row, i) => ({ row, isWorn: isWorn(row, worn), isChosen: i === 0 }));
}

/** A VIP level's cannon goes by its item or by the bare level. */
function isWorn({ ItemId, CannonType, VIP }: CannonRow, worn: number | null): boolean {
  return ItemId === worn || (CannonType === 0 && ItemId >= 90000 && VIP === worn);
}

/** How long the player still has it. */
export function timeLeft({ Expire }: CannonRow): string {
  return Expire ? fmtSecToLnDHM(Expire - GlobalTimer.getServerTimeM()) : i18nMgr._getLabel('game_70');
}
