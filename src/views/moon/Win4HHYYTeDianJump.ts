import { WinBase } from '#common/windows/WinBase';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/** Where experience for the special ceremony is to be had. */
export class Win4HHYYTeDianJump extends WinBase {
  onGo(_event: unknown, page: string): void {
    LNotificationCenter.postNotification(NotifyKey.ChangeActivity, Number(page));
    this.close();
  }
}
