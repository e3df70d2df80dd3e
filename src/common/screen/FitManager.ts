import { host } from '#engine/host/Host';
import { clock } from '#engine/time/Clock';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';

/** Milliseconds until a device that was turned knows its new edges. */
const settlesIn = 250;

/** Tells the client when the screen was turned. */
export class FitManager {
  private static started = false;

  /** For the program's start; later calls change nothing. */
  static init(): void {
    if (this.started) return;
    this.started = true;
    host.events.on('turn', () => {
      clock.after(settlesIn, () => LNotificationCenter.postNotification(G.NotifyKey.ON_ORIENTATION_CHANGE));
    });
  }
}
