import { StepPaymentData } from '#data/StepPaymentData';
import { loop } from '#engine/Loop';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { isCover } from '../windows/PopIn';
import { whenGone } from '../windows/whenGone';
import { connectionLost } from './connectionLost';
import { sceneBase } from './sceneBase';

/** Windows of the layers 1 and 2 that were ordered and haven't opened yet. */
export const coming = new Set<object>();
export const layers = [1, 2, 3, 4] as const;
/** The frame of the latest `handOver`. If several windows close in the same frame, it happens only once. */
let latest = -1;

/**
 * Whether the player is doing nothing: no change of scenes has begun, and no window is open or about to open, also none outside of the
 * layers, such as the rankings.
 */
export function isIdle(): boolean {
  const base = sceneBase();
  return base !== null && !base.isLeaving && !isCovered() && layers.every((layer) => !base.getWin(layer));
}

/** Whether a window covers the scene and catches its touches, or is about to do so. */
export function isCovered(): boolean {
  return coming.size > 0 || sceneBase()?.node.children.some(isCover) === true;
}

/**
 * Called when a window has closed or a scene has begun. If no window of the layers 1 and 2 is open or about to open, cannons fire again,
 * and the next pop-up may open.
 */
export function handOver(base = sceneBase()): void {
  if (!base || base !== sceneBase() || base.isLeaving || connectionLost.isShowing || latest === loop.frame) return;
  if (coming.size > 0 || base.getWin(1) || base.getWin(2)) return;
  latest = loop.frame;
  LNotificationCenter.postNotification(NotifyKey.ON_RESUME_AUTO_UNLOCK_CANNON);
  LNotificationCenter.postNotification(NotifyKey.ON_AUTO_SHOOT_RESUME);
  // The player may still see awards, a message or the rankings. The next pop-up waits for them.
  const cover = base.node.children.find(isCover);
  if (cover) whenGone(cover, () => handOver(base));
  else StepPaymentData.onCompeleteTopup();
}
