import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { UserConfigData } from '#data/UserConfigData';
import { ItemId } from '#rules/ItemId';
import type { ItemRow } from '#rules/Tables';

/** An item in the bag's list. The list also shows items that the player doesn't have. */
export interface BagItem {
  readonly row: ItemRow;
  count: number;
  isChosen: boolean;
}

/** Phone credit, and the items from which it is made. They are hidden while phone credit can't be won. */
const phoneBills: readonly number[] = [ItemId.CreditShard, ItemId.CreditCard, ItemId.Phone];

export function bagItems(): BagItem[] {
  const hidden = [...UserConfigData.findCfg<number[]>('fPropBagShow', []), ...(UserConfigData.huaFeiDisable() ? phoneBills : [])];
  return FuncCfg.getAllItems()
    .filter(({ ID, Isvisible }) => Isvisible && !hidden.includes(ID))
    .sort((a, b) => a.Order - b.Order)
    .map((row) => ({ row, count: BagData.getItemCnt(row.ID), isChosen: false }));
}
