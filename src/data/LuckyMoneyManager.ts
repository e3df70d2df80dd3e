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

/** How far the player is with lucky money, and what it may bring. */
export class LuckyMoneyManager {
  static readonly instance = new LuckyMoneyManager();

  private paceInfo: ResponseOf<'GoodLuckGoldInfoReq'> | null = null;
  /** When the next daily sum comes, in milliseconds on the server's clock. */
  private next = 0;
  private timer: TimerHandle | null = null;
  private isFollowing = false;

  /** Asks for the player's progress, and follows it from now on. */
  init(): void {
    if (!this.isFollowing) {
      observe(this, 'GoodLuckGoldInfoReq', this.onRespGoodLuckGoldInfo);
      observe(this, 'GoodLuckGoldAwardReq', this.sendLuckyMoneyInfo);
      // A draw may have been paid for meanwhile.
      observe(this, 'ClientSocketReconnected', this.sendLuckyMoneyInfo);
      // A clock that goes a little fast asks before the server's midnight, and would wait for the next one.
      LNotificationCenter.addObserver(this, NotifyKey.InterDayRefesh, this.sendLuckyMoneyInfo);
    }
    this.isFollowing = true;
    this.sendLuckyMoneyInfo();
  }

  sendLuckyMoneyInfo(): void {
    SocketMananger.send('GoodLuckGoldInfoReq');
  }

  /** Whether the daily sum (1), the free dice (2) or the free wheel (3) waits for the player. */
  checkCanGetByType(type: number): boolean {
    const { LeftTimes = 0, AwardTimes = 0, AwardDays = 0 } = this.paceInfo ?? {};
    if (type === 1) return LeftTimes > 0 && this.getLimitValueByType(1) === 0;
    return type === 2 ? AwardTimes >= timesForDice : type === 3 && AwardDays >= daysForWheel;
  }

  /** Seconds until the daily sum (1), sums towards the dice (2), days towards the wheel (3). */
  getLimitValueByType(type: number): number {
    const { AwardTimes = 0, AwardDays = 0 } = this.paceInfo ?? {};
    if (type === 1) return Math.max(0, Math.ceil((this.next - GlobalTimer.getServerTimer()) / 1000));
    return type === 2 ? AwardTimes : AwardDays;
  }

  /** Daily sums that are left today. */
  getLuckyMoneyGetNum(): number {
    return this.paceInfo?.LeftTimes ?? 0;
  }

  getConfigByType(id: number): Tables['CfgHyj'][number] | undefined {
    return FuncCfg.findCfg('CfgHyj').find(({ ID }) => ID === id);
  }

  /** What the player's VIP level adds, in percent. */
  getCurVipAdd(): number {
    return this.getVipAddByLevel(PlayerRecord.VipLevel());
  }

  getVipAddByLevel(level: number): number {
    return FuncCfg.getVipData(level)?.LuckyAdd ?? 0;
  }

  /** What the player's artifacts add to such a draw, in percent. */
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

  /** Another player's progress is another. */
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
