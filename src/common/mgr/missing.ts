import { handOver } from './handOver';
import { alertTxt } from './overlays';

/** Tells the player that what should have opened can't be loaded. */
export function tellMissing(): void {
  alertTxt('server_35');
  handOver();
}
