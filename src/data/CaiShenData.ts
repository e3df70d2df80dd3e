import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Ui } from '#GameUtils/ports/Ui';
import { observeTwins, sendTwin } from '#network/message/twins';
import { outcomeOf } from '#proto/answers';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import type { OfferRow, Tables } from '#rules/Tables';
import { type Hunt, huntAfter } from '#rules/wealth';
import { ConfigTables } from './ConfigTables';
import { FuncCfg } from './FuncCfg';
import { PlayerRecord } from './PlayerRecord';

type Level = Tables['CfgCs'][number];

/** A fund and its two tracks: the deluxe one comes first, then the ordinary one. */
export interface WealthFund {
  Order: number;
  Info: Tables['CfgCsjj'];
  /** The level up to which each track has paid out. */
  Level: [number, number];
  /** 1 if the track was bought. */
  Status: [number, number];
  payCfg: OfferRow[];
}

/** The player's god of wealth, who collects gold while the player is away. */
export class CaiShenData {
  private static status = 0;
  private static activationCannon = 0;
  private static level = 1;
  private static stage = 1;
  private static experience = 0;
  /** The seconds whose gold hasn't been claimed yet, and all seconds that were collected today. */
  private static seconds = 0;
  private static totalSeconds = 0;
  /** When the server sent these two numbers, in milliseconds on its clock. */
  private static toldAt = 0;
  private static funds: WealthFund[] = [];

  static init(): void {
    observeTwins(this, 'WealthInfoResp', this.onInfo);
    observeTwins(this, 'WealthGetScoreResp', ({ Score = 0, Seconds = 0, TotalSeconds = 0 }) => {
      this.hearTimes(Seconds, TotalSeconds);
      this.refreshRedPoint();
      if (Score > 0) Ui.showAwards([{ ID: ItemId.Gold, Counts: Score }]);
    });
    observeTwins(this, 'WealthLevelUpResp', this.onLevelUp);
    observeTwins(this, 'WealthOrderUpResp', (answer) => {
      if (outcomeOf('WealthOrderUpResp', answer) === 'refused') return;
      this.stage = answer.Order ?? 1;
      this.refreshRedPoint();
      Ui.open('Win2GodOfWealthUpGrade');
    });
    observeTwins(this, 'WealthfundItem', this.onFunds);
    observeTwins(this, 'WealthFundAwardReq', ({ Award, Order, Type = 1, Level = 0 }) => {
      if (!Award) return;
      const fund = this.funds.find((one) => one.Order === Order);
      if (fund) fund.Level[Type - 1] = Level;
      Ui.showAwards(Award.Info);
    });
    observeTwins(this, 'WealthActiveResp', () => sendTwin('WealthInfoResp'));
    LNotificationCenter.addObserver(this, NotifyKey.caishenExp, (gained: number) => {
      this.experience += gained;
      this.refreshRedPoint();
    });
  }

  /** 1 if the god of wealth has been activated, else 0. */
  static getStatus(): number {
    return this.status;
  }

  /** The cannon multiple that activates the god of wealth. */
  static getActiviteLv(): number {
    return this.activationCannon;
  }

  static getNowData(): Level | undefined {
    return this.getDataByLv(this.level) ?? this.getAllData().find(({ Stage }) => Stage === this.stage);
  }

  static getNowStage(): number {
    return this.stage;
  }

  static getNowExp(): number {
    return this.experience;
  }

  static getAllData(): Level[] {
    return ConfigTables.find('CfgCs');
  }

  /** The levels, in one list for each stage. */
  static getStageDatas(): Level[][] {
    const rows = this.getAllData();
    return [...new Set(rows.map(({ Stage }) => Stage))].map((stage) => rows.filter(({ Stage }) => Stage === stage));
  }

  static getDataByLv(level: number): Level | undefined {
    return this.getAllData().find((row) => row.Level === level);
  }

  static getMaxData(): Level | undefined {
    return this.getAllData().at(-1);
  }

  /** The next level, or undefined at the last one. */
  static getNextLvData(): Level | undefined {
    return this.getDataByLv((this.getNowData()?.Level ?? 0) + 1);
  }

  /** The next 50 levels, beginning with the player's own. If the last stage hasn't been reached, the very last level is added. */
  static getNext50Data(): Level[] {
    const [now, last] = [this.getNowData(), this.getMaxData()];
    if (!now || !last || now === last) return now ? [now] : [];
    const next = this.getAllData().filter(({ Level }) => Level >= now.Level && Level < Math.min(now.Level + 50, last.Level));
    return now.Stage === last.Stage ? next : [...next, last];
  }

  /** The gold per second, the seconds whose gold hasn't been claimed yet, and all seconds that were collected today. */
  static getOnHookInfos(): [goldPerSecond: number, seconds: number, totalSeconds: number] {
    return [(this.getNowData()?.GoldPermin ?? 0) / 60, this.seconds, this.totalSeconds];
  }

  /** By how much the god of wealth raises the player's highest multiple in the dragon king's rooms. */
  static getExtraMultiple(): number {
    return this.status === 0 ? 0 : (this.getNowData()?.ExtraMultiple ?? 0);
  }

  /** What the god of wealth has collected until now. It is nothing while he isn't activated. */
  static getHunt(): Hunt {
    const now = this.getNowData();
    if (!now || this.status === 0) return { gold: 0, left: 60 * (now?.TotalTime ?? 0), isOver: true };
    return huntAfter(now, this.seconds, this.totalSeconds, (GlobalTimer.getServerTimer() - this.toldAt) / 1000);
  }

  /** The multiple that the player must reach before they can activate the god of wealth, or 0 if they have reached it or activated him. */
  static getMissingCannon(): number {
    return this.status === 0 && PlayerRecord.Cannon() < this.activationCannon ? this.activationCannon : 0;
  }

  /** Whether the next level belongs to another stage, which the player must reach first. */
  static chkCanUpGrade(): boolean {
    const next = this.getNextLvData();
    return next !== undefined && next.Stage !== this.stage;
  }

  /** Whether the player has enough experience for the next level, no matter which stage it belongs to. */
  static hasGrown(): boolean {
    return this.status !== 0 && this.experience >= (this.getNowData()?.Exp ?? 0) && this.getNextLvData() !== undefined;
  }

  static getJijinShowInfo(): readonly WealthFund[] {
    return this.funds;
  }

  private static hearTimes(seconds: number, totalSeconds: number): void {
    this.seconds = seconds;
    this.totalSeconds = totalSeconds;
    this.toldAt = GlobalTimer.getServerTimer();
  }

  private static onInfo(info: ResponseOf<'WealthInfoResp'>): void {
    this.status = info.ActiveStatus ?? 0;
    this.activationCannon = info.ActiveCannon ?? 0;
    const isAwake = this.status !== 0;
    this.level = (isAwake && info.Level) || 1;
    this.stage = (isAwake && info.Order) || 1;
    this.experience = info.Experience ?? 0;
    this.hearTimes(info.Seconds ?? 0, info.TotalSeconds ?? 0);
    this.refreshRedPoint();
  }

  private static onLevelUp(answer: ResponseOf<'WealthLevelUpResp'>): void {
    // Servers may use any other number for a success.
    if (outcomeOf('WealthLevelUpResp', answer) === 'refused') {
      // An item that was still falling when the server last told the experience has been counted twice.
      sendTwin('WealthInfoResp');
      return;
    }
    const { Level = 0, Experience = 0, Award } = answer;
    const before = this.level;
    const spent = this.getAllData().filter((row) => row.Level >= before && row.Level < Level);
    // The server's number doesn't contain the experience that came after its answer. The next answer will contain it.
    const left = this.experience - spent.reduce((sum, { Exp }) => sum + Exp, 0);
    this.experience = Math.max(0, Math.min(left, Experience));
    this.level = Level;
    this.refreshRedPoint();
    Ui.credit(Award?.Info ?? []);
    Ui.open('Win2GodOfWealthUpLv', 'initAward', before, Award);
  }

  private static onFunds({ WealthFunds }: ResponseOf<'WealthfundItem'>): void {
    const offers = FuncCfg.getPaymentCfg(OfferFamily.WealthFunds);
    const all = WealthFunds.map(({ Order = 0, Level: [deluxe = 0, usual = 0], Status: [first = 0, second = 0] }): WealthFund => {
      const Info = ConfigTables.find('CfgCsjj').filter(({ Type }) => Type === Order);
      return { Order, Info, Level: [deluxe, usual], Status: [first, second], payCfg: offers.slice(2 * Order - 2, 2 * Order) };
    });
    const isOver = ({ Info, Level, Status }: WealthFund) =>
      Status.every((bought) => bought === 1) && Level.every((paid) => paid >= (Info.at(-1)?.Level ?? 0));
    this.funds = all.filter((fund) => fund.Order <= this.stage && !isOver(fund)).sort((a, b) => a.Order - b.Order);
  }

  private static refreshRedPoint(): void {
    const [gold, seconds, today] = this.getOnHookInfos();
    const hasTime = today < 60 * (this.getNowData()?.TotalTime ?? 0);
    Ui.redPoint('caiShenBtn', this.chkCanUpGrade(), 1);
    Ui.redPoint('caiShenBtn', gold * seconds > 0 || hasTime, 2);
    Ui.redPoint('caiShenBtn', this.hasGrown() && !this.chkCanUpGrade(), 3);
  }
}
