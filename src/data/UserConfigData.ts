import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { Cfg_Ver } from '#cfg/Cfg_Ver';
import { consoleLog } from '#GameUtils/consoleLog';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { readRecord } from '#GameUtils/json';
import { HttpManager } from '#network/http/HttpManager';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { switchDefaults } from '#rules/switchDefaults';
import { BagData } from './BagData';
import { PlayerRecord } from './PlayerRecord';

type Defaults = typeof switchDefaults;
type Fields = Record<string, unknown>;

const firstCharge = 3000;

/**
 * What is open to the player: the server's switches, the web backend's controller for the channel, the player's cards, and the offers that
 * they have bought once.
 */
export class UserConfigData {
  /** The server's switches by name, or null before they have arrived. */
  static SpreaderConfig: Fields | null = null;
  /** The player who has invited this one, or 0. */
  static inviteId = 0;
  /** When the player's account will be deleted, in seconds on the server's clock. */
  static DeleteEndTime = 0;
  /** The web backend's common configuration, or null if it couldn't be loaded. This version doesn't use it. */
  static phpCfg: Fields | null = null;
  private static totalController: Fields = {};
  private static firstRecharge: number[] = [];
  private static monthCard = 0;
  private static weekCard = 0;
  private static goldCard = 0;
  private static inHomeRegion = true;
  private static ip = '';

  static init(): void {
    observe(this, 'UserConfigResp', this.onReceiveData);
    observe(this, 'LoginLogoffFinishTimeResp', this.loginLogoffFinishTimeResp);
    HttpManager.getMessage(Cfg_Ver.URL_LOOKUP(), (text) => {
      const place = text === HttpManager.failed ? null : readRecord(text, 'address look-up');
      if (!place?.short_name) return;
      this.inHomeRegion = place.short_name === 'CN';
      this.ip = String(place.ip ?? '');
    });
  }

  static onReceiveData({ SpreaderConfig, AppendConfig }: ResponseOf<'UserConfigResp'>): void {
    if (SpreaderConfig) this.SpreaderConfig = readRecord(SpreaderConfig, 'switches') ?? this.SpreaderConfig;
    const append = AppendConfig ? readRecord(AppendConfig, 'cards') : null;
    if (append && Object.keys(append).length > 0) {
      this.monthCard = Number(append.MonthCard ?? 0);
      this.weekCard = Number(append.WeekCard ?? 0);
      this.goldCard = Number(append.GoldCard ?? 0);
      this.firstRecharge = Array.isArray(append.FirstRecharge) ? append.FirstRecharge.map(Number) : [];
    }
    consoleLog(this.SpreaderConfig, append);
  }

  /** Called when the player's account is going to be deleted. */
  static loginLogoffFinishTimeResp({ FinishTime = 0, SpreaderConfig }: ResponseOf<'LoginLogoffFinishTimeResp'>): void {
    this.DeleteEndTime = FinishTime;
    this.onReceiveData({ SpreaderConfig });
  }

  /** The value of a switch: the server's, else the caller's, else the built-in one. A caller's 0 or empty list counts as no value. */
  static findCfg<Name extends keyof Defaults>(name: Name): Defaults[Name];
  static findCfg<Value = number>(name: string, fallback?: Value): Value;
  static findCfg(name: string, fallback: unknown = 0): unknown {
    const value = this.SpreaderConfig?.[name];
    if (value !== undefined && value !== null && !isEmptyList(value)) return value;
    const isGiven = fallback !== 0 && !isEmptyList(fallback);
    return !isGiven && Object.hasOwn(switchDefaults, name) ? switchDefaults[name as keyof Defaults] : fallback;
  }

  static getTotalController(): Fields {
    return this.totalController;
  }

  static setTotalController(controller: Fields | null): void {
    this.totalController = controller ?? {};
  }

  static setPhpCfg(config: Fields | null): void {
    this.phpCfg = config;
  }

  // Shells outside of this repository call these two. There is nothing to return or to do.
  static getPhpCfg(): null {
    return null;
  }
  static saveRechargeState(): void {}

  /** An entry of the controller, or an empty list if it is missing. */
  static getControllerByKey(key: string): unknown {
    return this.totalController[key] ?? [];
  }

  /** An entry of the controller that should be a list. If it is anything else, this returns an empty list. */
  static getControllerList<Row = unknown>(key: string): Row[] {
    const entry = this.getControllerByKey(key);
    return Array.isArray(entry) ? entry : [];
  }

  /** Whether the client is in its home region, according to its internet address. */
  static get isLand(): boolean {
    return this.inHomeRegion;
  }

  static isIpWhite(): boolean {
    return this.getControllerList('IPConfig').includes(this.ip);
  }

  static getCanAutoFire(): boolean {
    return BagData.chkItemValid(ItemId.AutoFireCard);
  }

  /** The steps of the cannon's ladder that the player has bought. */
  static getPreferentail(): number[] {
    return this.firstRecharge.filter((id) => (id > 7000 && id <= 7100) || id === 10002);
  }

  static chkHasFirstRecharge(): boolean {
    return AppConfig.release.APP_CHANEL === 652 || this.getFirstRecharge(firstCharge);
  }

  /** Whether the player has bought an offer that is sold only once. */
  static getFirstRecharge(id: number): boolean {
    return this.firstRecharge.includes(id);
  }

  /** Remembers a purchase that is possible only once. 1 stands for the first charge, which raises the cannon's multiple to at least 100. */
  static setFirstRecharge(id: number): void {
    this.firstRecharge.push(id === 1 ? firstCharge : id);
    if (id === 1) PlayerRecord.setCannon(Math.max(100, PlayerRecord.Cannon()));
  }

  /** Adds all purchases that are possible only once, as the server lists them. */
  static addFirstRecharges(ids: readonly number[]): void {
    this.firstRecharge = [...new Set([...this.firstRecharge, ...ids])];
  }

  /**
   * Forgets the cards and the purchases, because another player may log in next. Some servers send nothing about a player who has bought
   * nothing.
   */
  static forgetPurchases(): void {
    this.firstRecharge = [];
    this.monthCard = this.weekCard = this.goldCard = 0;
  }

  /** 1 while the card's reward can be claimed. */
  static getMonthCardState(): number {
    return this.monthCard;
  }

  static setMonthCardState(state: number): void {
    this.monthCard = state;
  }

  static getWeekCardState(): number {
    return this.weekCard;
  }

  static setWeekCardState(state: number): void {
    this.weekCard = state;
  }

  static getGoldCardState(): number {
    return this.goldCard;
  }

  static setGoldCardState(state: number): void {
    this.goldCard = state;
  }

  static get_phoneBill(): number {
    return this.findCfg('phoneBill');
  }

  /** Whether phone bills can't be won. */
  static huaFeiDisable(): boolean {
    return this.findCfg('huaFeiDisable') === 1;
  }

  /** Whether this channel has texts of its own for phone rewards. */
  static specialDo(): boolean {
    return AppConfig.release.APP_CHANEL === 671;
  }

  static xsdzzOpen(): boolean {
    return isOpenOnChannel('AnimalOpenVip');
  }

  static qlsfOpen(): boolean {
    return isOpenOnChannel('QiLinOpenVip');
  }

  /** Whether the player belongs to a campaign: players who registered during one play in rooms of their own while it lasts. */
  static needEnterCPL(): boolean {
    const now = GlobalTimer.getServerTimeM();
    const registered = PlayerRecord.getRegistTimes();
    const campaigns: unknown = this.findCfg('cplSwitch');
    for (const [start = -1, end = 0, maxVip] of Array.isArray(campaigns) ? (campaigns as number[][]) : []) {
      if (start === -1 || maxVip === undefined) return false;
      const during = (moment: number) => moment >= start && moment < end;
      if (during(registered) && during(now) && PlayerRecord.VipLevel() <= maxVip) return true;
    }
    return false;
  }

  static transferGameName(name: string): string {
    return name === 'by' && this.needEnterCPL() ? 'cpl' : name;
  }

  /** The number of the room with the same level in the campaign's rooms. Other players keep the given room. */
  static transferGameID(id: number): number | undefined {
    if (!this.needEnterCPL()) return id;
    return id >= 1 && id <= 12 ? 2001 + ((id - 1) % 4) : undefined;
  }

  static transferCfgUnLockConnon(): 'CfgUnLockConnon' | 'CfgUnLockConnoncpl' {
    return this.needEnterCPL() ? 'CfgUnLockConnoncpl' : 'CfgUnLockConnon';
  }
}

/**
 * Whether something is open on this channel. The controller lists the channels; a list that begins with -1 means all of them. On the local
 * server everything is open.
 */
function isOpenOnChannel(key: string): boolean {
  const { SERVER_HOST, APP_CHANEL } = AppConfig.release;
  const channels = UserConfigData.getControllerList<number>(key);
  return SERVER_HOST.startsWith(addresses.local.game) || channels[0] === -1 || channels.includes(APP_CHANEL);
}

function isEmptyList(value: unknown): boolean {
  return Array.isArray(value) && value.length === 0;
}
