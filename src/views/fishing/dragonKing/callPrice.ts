import type { PayButton } from '#common/forms/PayButton';
import { ownedOf } from '#common/items/purse';
import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { readKingsPrices } from '#rules/dragonKing';
import { ItemId } from '#rules/ItemId';

/** The button calls the dragon king. Whoever has too few diamonds is told so, and not led away from the sea. */
export function priceCall(button: PayButton): void {
  const { call } = readKingsPrices(FuncCfg.findCfg('CfgConfig'));
  button.cost = [ItemId.Diamonds, call];
  button.lacks = () => {
    const isPoor = ownedOf(ItemId.Diamonds) < call;
    if (isPoor) Mgr.alertTxt('tip_67');
    return isPoor;
  };
}
