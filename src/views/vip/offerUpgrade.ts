import { showShop } from '#common/navigation/features';
import { Alert } from '#common/windows/Alert';
import { i18nMgr } from '#i18n/i18nMgr';

/** Tells who hasn't reached that VIP level, and leads to the gold of the shop: what is paid there raises it. */
export function offerUpgrade(level: number, button: string): void {
  Alert.confirmAuto(i18nMgr._getLabel('tip_345', [level]), button, 'common_7', () => showShop(1));
}
