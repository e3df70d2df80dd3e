import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/** Lets the festival's window announce a new level of the special ceremony, if the player has just reached one. */
export const announceLevel = (): void => LNotificationCenter.postNotification(NotifyKey.zqtdCheckLvUp);
