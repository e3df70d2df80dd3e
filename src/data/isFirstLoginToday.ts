import { clock } from '#engine/time/Clock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Player } from '#GameUtils/ports/Player';

/** Returns true once a day for each player on this device. It also switches the red point of the mysterious shop. */
export function isFirstLoginToday(): boolean {
  const key = `LoginTime${Player.id()}`;
  const mark = NotifyKey.ON_MYSERIOUS_SHOW_WARN;
  // Any other day counts, not only an earlier one: the device's clock may have been ahead.
  const isFirst = dayOf(Number(LS.get(key, '0'))) !== dayOf(clock.now());
  LS.set(mark, isFirst);
  if (isFirst) {
    LS.set(key, clock.now());
    LNotificationCenter.postNotification(mark);
  }
  return isFirst;
}

const dayOf = (ms: number) => new Date(ms).toDateString();
