import { StepPaymentData } from '#data/StepPaymentData';
import { loop } from '#engine/Loop';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { isCover } from '../windows/PopIn';
import { connectionLost } from './connectionLost';
import { sceneBase } from './sceneBase';

/** Full windows that have been asked for and aren't there yet. */
export const coming = new Set<object>();
export const layers = [1, 2, 3, 4] as const;
/** The step in which it happened last: windows that go together hand over once. */
let latest = -1;

/** The player has begun nothing: the scene stays, and no window stands in it or is on its way. */
export function isIdle(): boolean {
  const base = sceneBase();
  return base !== null && !base.isLeaving && coming.size === 0 && layers.every((layer) => !base.getWin(layer));
}

/** A window keeps touches from the scene, or is on its way. */
export function isCovered(): boolean {
  return coming.size > 0 || sceneBase()?.node.children.some(isCover) === true;
}

/** A window of the scene has gone, or the scene has just begun. When no full one stands and none is on its way, cannons fire again and the next pop-up may come. */
export function handOver(base = sceneBase()): void {
  if (!base || base !== sceneBase() || base.isLeaving || connectionLost.isShowing || latest === loop.frame) return;
  if (coming.size > 0 || base.getWin(1) || base.getWin(2)) return;
  latest = loop.frame;
  LNotificationCenter.postNotification(NotifyKey.ON_RESUME_AUTO_UNLOCK_CANNON);
  LNotificationCenter.postNotification(NotifyKey.ON_AUTO_SHOOT_RESUME);
  StepPaymentData.onCompeleteTopup();
}
