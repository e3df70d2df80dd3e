import { CannonData } from '#data/CannonData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';

/** A cannon or wing that was won is worn at once, as soon as the player has it. Other items change nothing. */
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
