import { above } from '../../GameUtils/above';
import { alertTxt } from './overlays';
import { sceneBase } from './sceneBase';

/** Tells the player that what should have opened can't be loaded or isn't there yet. */
export function tellMissing(): void {
  alertTxt('tip_25');
  // With no other window open, nobody else would let the next pop-up come.
  if (!sceneBase()?.getWin(1) && !sceneBase()?.getWin(2)) above.popups.onCompeleteTopup();
}
