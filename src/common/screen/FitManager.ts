import { host } from '#engine/host/Host';
import { clock } from '#engine/time/Clock';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';

/** For how many milliseconds a device that was turned may still report its old edges. */
const settlesIn = 250;

/** Posts a notification when the screen was turned. */
export class FitManager {
  private static started = false;

  /** Called when the program starts. Later calls change nothing. */
  static init(): void {
    if (this.started) return;
    this.started = true;
    host.events.on('turn', () => {
      clock.after(settlesIn, () => LNotificationCenter.postNotification(G.NotifyKey.ON_ORIENTATION_CHANGE));
    });
  }
}
