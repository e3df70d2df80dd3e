import { WinBase } from '#common/windows/WinBase';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/** Leads to the pages that bring experience for the special ceremony. */
export class Win4HHYYTeDianJump extends WinBase {
  onGo(_event: unknown, page: string): void {
    LNotificationCenter.postNotification(NotifyKey.ChangeActivity, Number(page));
    this.close();
  }
}
