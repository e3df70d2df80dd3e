import { showShop } from '#common/navigation/features';
import { Alert } from '#common/windows/Alert';
import { i18nMgr } from '#i18n/i18nMgr';

/** Tells the player that a VIP level is needed, and offers the shop's page with gold, because payments raise the level. */
export function offerUpgrade(level: number, button: string): void {
  Alert.confirmAuto(i18nMgr._getLabel('tip_345', [level]), button, 'common_7', () => showShop());
}
