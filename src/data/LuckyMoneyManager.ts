import { clock, type TimerHandle } from '#engine/time/Clock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { luckyDraws } from '#rules/artifacts';
import { Draw, daysForWheel, raisedSum, timesForDice } from '#rules/luckyMoney';
import type { Tables } from '#rules/Tables';
import { ArtifactData } from './ArtifactData';
import { FuncCfg } from './FuncCfg';
import { PlayerRecord } from './PlayerRecord';

/** The player's progress with lucky money, and what it can bring. */
export class LuckyMoneyManager {
  static readonly instance = new LuckyMoneyManager();

  private paceInfo: ResponseOf<'GoodLuckGoldInfoReq'> | null = null;
  /** When the next daily sum can be claimed, in milliseconds on the server's clock. */
  private next = 0;
  private timer: TimerHandle | null = null;
  private isFollowing = false;

  /** Requests the player's progress, and keeps it up to date from then on. */
  init(): void {
    if (!this.isFollowing) {
      observe(this, 'GoodLuckGoldInfoReq', this.onRespGoodLuckGoldInfo);
      observe(this, 'GoodLuckGoldAwardReq', this.sendLuckyMoneyInfo);
      // A draw may have been paid for while the connection was lost.
      observe(this, 'ClientSocketReconnected', this.sendLuckyMoneyInfo);
      // If this device's clock is a little fast, it reports midnight before the server's day has changed. Without this request the player
      // would wait for another day.
      LNotificationCenter.addObserver(this, NotifyKey.InterDayRefesh, this.sendLuckyMoneyInfo);
    }
    this.isFollowing = true;
    this.sendLuckyMoneyInfo();
  }

  sendLuckyMoneyInfo(): void {
    SocketMananger.send('GoodLuckGoldInfoReq');
  }

  /** Whether the player can claim the daily sum (1), the free dice (2) or the free wheel (3). */
  checkCanGetByType(type: number): boolean {
    const { LeftTimes = 0, AwardTimes = 0, AwardDays = 0 } = this.paceInfo ?? {};
    if (type === 1) return LeftTimes > 0 && this.getLimitValueByType(1) === 0;
    return type === 2 ? AwardTimes >= timesForDice : type === 3 && AwardDays >= daysForWheel;
  }

  /** Seconds until the daily sum (1), the number of sums that count for the dice (2), or of days that count for the wheel (3). */
  getLimitValueByType(type: number): number {
    const { AwardTimes = 0, AwardDays = 0 } = this.paceInfo ?? {};
    if (type === 1) return Math.max(0, Math.ceil((this.next - GlobalTimer.getServerTimer()) / 1000));
    return type === 2 ? AwardTimes : AwardDays;
  }

  /** How many daily sums the player can still claim today. */
  getLuckyMoneyGetNum(): number {
    return this.paceInfo?.LeftTimes ?? 0;
  }

  getConfigByType(id: number): Tables['CfgHyj'][number] | undefined {
    return FuncCfg.findCfg('CfgHyj').find(({ ID }) => ID === id);
  }

  /** By how many percent the player's VIP level raises the sums. */
  getCurVipAdd(): number {
    return this.getVipAddByLevel(PlayerRecord.VipLevel());
  }

  getVipAddByLevel(level: number): number {
    return FuncCfg.getVipData(level)?.LuckyAdd ?? 0;
  }

  /** By how many percent the player's artifacts raise the sums of a draw. */
  getArtifactAdd(id: number): number {
    const raises = luckyDraws[id];
    return raises ? Math.round(ArtifactData.getBonus(raises) * 100) : 0;
  }

  getGoldAwardByType(id: number, multiple: number): number {
    const [, sum = 0] = this.getConfigByType(id)?.Award ?? [];
    return raisedSum(sum, id === Draw.daily ? 1 : multiple, this.getCurVipAdd() + this.getArtifactAdd(id));
  }

  getMaxAwardByType(id: number): number {
    return this.getGoldAwardByType(id, Math.max(0, ...(this.getConfigByType(id)?.Content ?? [])));
  }

  /** Forgets the progress, because another player may log in. */
  clear(): void {
    this.paceInfo = null;
    this.next = 0;
    this.stop();
  }

  private onRespGoodLuckGoldInfo(pace: ResponseOf<'GoodLuckGoldInfoReq'>): void {
    this.paceInfo = pace;
    const { LeftTimes = 0, LeftSeconds = 0 } = pace;
    const now = GlobalTimer.getServerTimer();
    this.next = LeftTimes > 0 ? now + LeftSeconds * 1000 : GlobalTimer.getMidnight();
    this.stop();
    if (this.next > now) this.timer = clock.after(this.next - now, () => this.sendLuckyMoneyInfo());
    LNotificationCenter.postNotification(NotifyKey.REFRESH_LUCKY_MONEY_INFO);
  }

  private stop(): void {
    if (this.timer !== null) clock.cancel(this.timer);
    this.timer = null;
  }
}
