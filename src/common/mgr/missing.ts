import { handOver } from './handOver';
import { alertTxt } from './overlays';

/** Tells the player that what should have opened can't be loaded or isn't there yet. */
export function tellMissing(): void {
  alertTxt('tip_25');
  handOver();
}
