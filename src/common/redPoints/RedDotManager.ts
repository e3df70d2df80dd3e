import { consoleLog } from '#GameUtils/consoleLog';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';

/** Red dots that the client itself switches on and off, by their numbers. `RedDot` shows them. */
export class RedDotManager {
  static readonly instance = new RedDotManager();

  /** The dots for the shop's free packs. */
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

  /** Whether one of these dots is on. */
  checkRedDot(...ids: number[]): boolean {
    consoleLog('checkRedDot', ids);
    return ids.some((id) => this.redDotList.has(id));
  }

  /** Called when the login scene starts. Dots that are visible stay until they are next refreshed. */
  clear(): void {
    consoleLog('clearRedDot', [...this.redDotList]);
    this.redDotList.clear();
  }
}
