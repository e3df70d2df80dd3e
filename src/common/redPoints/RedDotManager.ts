import { consoleLog } from '#GameUtils/consoleLog';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/** Red dots that the client itself switches, by their numbers. A `RedDot` shows them. */
export class RedDotManager {
  static readonly instance = new RedDotManager();

  /** The free packs of the shop. */
  readonly redDotConfig: Readonly<Record<number, string>> = { 100: '每日免费礼包', 101: '每周免费礼包', 102: '每月免费礼包' };
  private readonly redDotList = new Set<number>();

  openRedDot(id: number): void {
    this.redDotList.add(id);
    consoleLog('openRedDot', id);
    LNotificationCenter.postNotification(NotifyKey.REFRESH_RED_DOT);
  }

  closeRedDot(id: number): void {
    consoleLog('closeRedDot', id);
    if (this.redDotList.delete(id)) LNotificationCenter.postNotification(NotifyKey.REFRESH_RED_DOT);
  }

  /** Whether one of them is open. */
  checkRedDot(...ids: number[]): boolean {
    consoleLog('checkRedDot', ids);
    return ids.some((id) => this.redDotList.has(id));
  }

  /** For the login scene. Dots that are shown stay until they are next asked. */
  clear(): void {
    consoleLog('clearRedDot', [...this.redDotList]);
    this.redDotList.clear();
  }
}
