import { CannonData } from '#data/CannonData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';

/** Puts on a cannon or wings that the player has won. Other items, and those the player doesn't have yet, change nothing. */
export function wear(id: number): void {
  if (!CannonData.isCannonorWing(id)) return;
  if (CannonData.isWing(id)) {
    if (CannonData.chkIsValid(CannonData.getWingCfg(id))) CannonData.setWingId(id);
  } else if (CannonData.chkIsHave(id)) {
    CannonData.setPaoId(id);
  }
  LNotificationCenter.postNotification(G.NotifyKey.ON_CHANGE_TOTARGETPAO);
  LNotificationCenter.postNotification(G.NotifyKey.ON_COIN_BUFF);
}
