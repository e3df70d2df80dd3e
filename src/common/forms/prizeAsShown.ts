import { UserConfigData } from '#data/UserConfigData';
import { i18nMgr } from '#i18n/i18nMgr';
import type { AwardItem } from '#rules/AwardItem';
import { ItemId } from '#rules/ItemId';

const unnamedPhone = 11000;

/** Replaces phones and gift cards in rankings by whatever the payment channel allows to show: their names, or coupons. */
export function prizeAsShown(award: AwardItem): AwardItem {
  const switched = UserConfigData.findCfg('IsShowPhone');
  const isNamed = switched === 0 && !UserConfigData.specialDo();
  if (award.ID === ItemId.ShoppingCard && isNamed) return { ...award, Words: i18nMgr._getLabel('{a}京东卡', [award.Counts ?? 0]) };
  if (award.ID !== ItemId.Phone || isNamed) return award;
  return switched === 2
    ? { ...award, ID: ItemId.Tickets, Words: i18nMgr._getLabel('40万鱼券') }
    : { ...award, ID: unnamedPhone, Words: i18nMgr._getLabel('高端手机') };
}
