import type { PayButton } from '#common/forms/PayButton';
import { ownedOf } from '#common/items/purse';
import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { readKingsPrices } from '#rules/dragonKing';
import { ItemId } from '#rules/ItemId';

/**
 * Shows the price on the button that calls the dragon king. Players with too few diamonds see a short text instead of the shop, which would
 * cover the sea.
 */
export function priceCall(button: PayButton): void {
  const { call } = readKingsPrices(FuncCfg.findCfg('CfgConfig'));
  button.cost = [ItemId.Diamonds, call];
  button.lacks = () => {
    const isPoor = ownedOf(ItemId.Diamonds) < call;
    if (isPoor) Mgr.alertTxt('tip_67');
    return isPoor;
  };
}
