import { AppConfig } from '#cfg/AppConfig';
import { clock } from '#engine/time/Clock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import { TOP_MULTIPLE } from '#rules/room/multiples';
import { isAmong, type RoomPlace } from '#rules/rooms';
import type {
  BossRow,
  ComposeRow,
  DefineRow,
  FishRow,
  GuideRow,
  InvitationRow,
  ItemRow,
  OfferRow,
  PopupRow,
  PriceRow,
  RoomRow,
  SeaRow,
  Tables,
  TitleRow,
  UnlockRow,
  VipRow,
} from '#rules/Tables';
import { ActivityData } from './ActivityData';
import { BagData } from './BagData';
import { ConfigTables } from './ConfigTables';
import * as fishPaths from './fishPaths';
import * as inputChecks from './inputChecks';
import { PlayerRecord } from './PlayerRecord';
import { type SavedAccount, SavedAccounts } from './SavedAccounts';
import { seasonEvent, seasonText } from './seasonEvent';
import { UserConfigData } from './UserConfigData';

/** The season's currency, and the item that tells how to earn it: the channel's controller names them. */
const seasonCurrency = 5;
const seasonGuide = ItemId.MoneyPouch;
/** Levels of the "by" rooms. Their copies stand one below the other. */
const byLevels = 4;

/** VIP points for a yuan paid. */
export const vipPoints = 10;

/** Looks rows up in the configuration tables. Unless it says so, what it gives is the table's own row. */
export class FuncCfg {
  /** All that a login needs is there. Who comes too late for `ON_CONFIGERS_LOADED` asks here. */
  static isLoaded = false;
  private static started = false;
  private static isLoadConfig2 = false;

  // Accounts, inputs and ways have files of their own; shells and pages outside look for them here.
  static readonly getPathCfg = fishPaths.getPathCfg;
  static readonly getFishArrayPathCfg = fishPaths.getFishArrayPathCfg;
  static readonly getComposePath = fishPaths.getComposePath;
  static readonly getPathForSpecialPath = fishPaths.getPathForSpecialPath;
  static readonly chkValidPhone = inputChecks.chkValidPhone;
  static readonly chkValidCode = inputChecks.chkValidCode;
  static readonly chkValidAccount = inputChecks.chkValidAccount;
  /** The name misleads: true for what is there. */
  static readonly empty = (value: unknown): boolean => Boolean(value);
  static readonly getActivityisOpen = (id: number): boolean => ActivityData.isActivityOpen(id);
  static readonly getRegisterAccount = (): SavedAccount[] => SavedAccounts.getRegisterAccount();
  /** The password is taken and never kept. */
  static readonly saveRegisterAccount = (userName: string, _password: string, acType = 1): void =>
    SavedAccounts.saveRegisterAccount(userName, acType);

  /** Starts loading the tables, once. */
  static init(): void {
    if (this.started) return;
    this.started = true;
    ConfigTables.load('config', () => {
      this.isLoaded = true;
      LNotificationCenter.postNotification(NotifyKey.ON_CONFIGERS_LOADED);
      this.loadConfig2();
    });
  }

  /** Starts loading those that can wait, once. */
  static loadConfig2(): void {
    if (this.isLoadConfig2) return;
    this.isLoadConfig2 = true;
    ConfigTables.load('config2');
  }

  static findCfg<Name extends keyof Tables>(name: Name): Tables[Name] {
    return ConfigTables.find(name);
  }

  static getDefineValue(variable: string): DefineRow | undefined {
    return ConfigTables.find('CfgConfig').find((row) => row.Variable === variable);
  }

  static getAllItems(): ItemRow[] {
    return ConfigTables.find('CfgItem');
  }

  /** For the season's currency and its guide a copy with the season's own texts. */
  static getItemDataByID(id: number): ItemRow | undefined {
    const row = this.getAllItems().find(({ ID }) => ID === id);
    const [, , , , name, description] = seasonEvent();
    if (!row || !name) return row;
    if (id === seasonCurrency) return { ...row, Name: i18nMgr._getLabel(name), Description: i18nMgr._getLabel(description ?? '') };
    if (id !== seasonGuide) return row;
    return { ...row, Description: seasonText(row.Description) };
  }

  static getMemberTitle(): TitleRow[] {
    return ConfigTables.find('CfgMemberTitles');
  }

  static getItemSensitive(): string[] {
    return ConfigTables.find('CfgSensitive');
  }

  static getFishCfg(kind: number): FishRow | undefined {
    return ConfigTables.find('CfgFish').find((row) => row.kindId === kind);
  }

  static getCompose(recipe: number): ComposeRow | undefined {
    return ConfigTables.find('CfgCompose').find((row) => row.make_id === recipe);
  }

  static getCfgPopupUi(id: number): PopupRow | undefined {
    return ConfigTables.find('CfgPopupUi').find((row) => row.Id === id);
  }

  /** A room by its id. */
  static getFishExplain(id: number): RoomRow | null {
    return ConfigTables.find('CfgStart').find((row) => row.ID === id) ?? null;
  }

  /**
   * The room of a kind and level. Rooms of the kind "by" stand in the table three times, for players of the VIP level 2 and
   * above, for those whose cannon has reached the switch `jumpCannon`, and for all others.
   */
  static getServerCfg(kind: string, level?: number): RoomRow | null {
    const rooms = ConfigTables.find('CfgStart');
    const first = rooms.findIndex((row) => row.GameName === kind && (level === undefined || row.Level === level));
    const room = rooms[first + (kind === 'by' ? byLevels * copyForPlayer() : 0)];
    return first >= 0 && room?.GameName === kind ? room : null;
  }

  /** The sea of a room; rooms without one of their own have the first. */
  static getSea(room: Partial<RoomPlace>): SeaRow | undefined {
    const seas = ConfigTables.find('CfgSea');
    return seas.find(({ rooms }) => isAmong(rooms, room)) ?? seas[0];
  }

  /** How a kind of fish is announced in a room; nothing where it is no boss. */
  static getBossCfg(kind: number, room: Partial<RoomPlace>): BossRow | undefined {
    return ConfigTables.find('CfgBossComing').find(({ kindId, rooms }) => kindId === kind && isAmong(rooms, room));
  }

  /** Offers of a family for this client. */
  static getPaymentCfg(type: number): OfferRow[] {
    const os = AppConfig.release.APP_CHANEL === 652 ? 2 : 1;
    return ConfigTables.find('CfgPreferential').filter((row) => row.type === type && (row.OS === 0 || row.OS === os));
  }

  static getPaymentCfgById(id: number): OfferRow | null {
    return ConfigTables.find('CfgPreferential').find((row) => row.id === id) ?? null;
  }

  static getQuickRecharge(id: number): PriceRow | null {
    return ConfigTables.find('CfgQuickRecharge').find((row) => row.ID === id) ?? null;
  }

  /** What goods cost, as players of the current language read it. */
  static getMePay(id: number): string {
    const price = this.getQuickRecharge(id);
    if (!price) return '';
    if (price.Pay === 0) return i18nMgr._getLabel('new248');
    const language = i18nMgr.getLanguage();
    if (language === 'en') return `$ ${price.Mpay}`;
    return language === 'id' ? `IDR ${price.IPay}` : `￥ ${price.Pay / 10}`;
  }

  static getVipData(level: number): VipRow | null {
    return ConfigTables.find('CfgVipPower')[level - 1] ?? null;
  }

  /** How much lies between the player's VIP level and the next; -1 at the top. */
  static getVipMoney(): number {
    return PlayerRecord.isMaxVIp() ? -1 : this.getNextVipAllRechange() - rechargeOf(PlayerRecord.VipLevel());
  }

  /** How much the player has paid since reaching the VIP level; -1 at the top. */
  static getCurRechangeMoney(): number {
    return PlayerRecord.isMaxVIp() ? -1 : PlayerRecord.TotalRecharge() - rechargeOf(PlayerRecord.VipLevel());
  }

  /** What the next VIP level takes in all; 0 at the top. */
  static getNextVipAllRechange(): number {
    return PlayerRecord.isMaxVIp() ? 0 : rechargeOf(PlayerRecord.VipLevel() + 1);
  }

  /** The multiple after this one; -1 when there is none. */
  static getNextPaoTimes(multiple: number): number {
    return unlockStep(multiple, 1)?.multiple ?? -1;
  }

  static getLastPaoTimes(multiple: number): number {
    return unlockStep(multiple, -1)?.multiple ?? -1;
  }

  /** Reinforced stones that unlocking a multiple takes. */
  static getNeedDiamond(multiple: number): number {
    return unlockStep(multiple)?.Diomends ?? 0;
  }

  /** Gold that unlocking a multiple brings. */
  static getUnLockTimeScore(multiple: number): number {
    return unlockStep(multiple)?.score ?? 0;
  }

  static chkIsMaxTime(multiple: number): boolean {
    return multiple >= TOP_MULTIPLE;
  }

  static getShareAwardData(type: number): InvitationRow[] {
    return ConfigTables.find('CfgInvitationTask').filter((row) => row.Type === type);
  }

  /** The guide's step that comes with a multiple. */
  static getNewHandCfg(multiple: number): GuideRow | null {
    return ConfigTables.find('CfgNewHand').find((row) => row.unlockmultiple === multiple) ?? null;
  }

  /** The guide's step for whoever holds enough of an item. */
  static getNewHandCfgByItemId(item: number): GuideRow | null {
    const isEnough = ([id, count]: [number, number]) => id === item && count <= BagData.getItemCnt(id);
    return ConfigTables.find('CfgNewHand').find((row) => row.type === 2 && row.item.some(isEnough)) ?? null;
  }

  static getNewHandCfgById(id: number): GuideRow | null {
    return ConfigTables.find('CfgNewHand').find((row) => row.type === 3 && row.id === id) ?? null;
  }

  /** When a world boss comes next, by the device's clock: "13:10". 0 is the white tiger, another kind the black tortoise. */
  static getLastTime(kind = 0): string {
    const times = (this.getDefineValue(kind === 0 ? 'World_Boss4' : 'World_Boss4_2')?.Value5 ?? []) as string[];
    const now = new Date(clock.now());
    const minutes = now.getHours() * 60 + now.getMinutes();
    return times.find((time) => minutesOf(time) > minutes) ?? times[0] ?? '';
  }

  /** Nets that a hit opens, by the cannon; that of a VIP level counts by its bare level. */
  static getBulletCnt(cannon: number, multiple: number): number {
    if (cannon === 0) return multiple < 40 ? 1 : 2;
    if (cannon === 1) return 2;
    return (cannon >= 2 && cannon <= 10) || [10204, 10207, 10225].includes(cannon) ? 3 : 1;
  }
}

/** Which of the three copies of the "by" rooms is the player's. */
export function copyForPlayer(): 0 | 1 | 2 {
  if (PlayerRecord.VipLevel() >= 2) return 0;
  return PlayerRecord.Cannon() >= UserConfigData.findCfg('jumpCannon') ? 1 : 2;
}

function rechargeOf(level: number): number {
  return FuncCfg.getVipData(level)?.Recharge ?? 0;
}

/** The row of a multiple, or the one so many rows further; none for a multiple that the table lacks. */
function unlockStep(multiple: number, further = 0): UnlockRow | undefined {
  const rows = ConfigTables.find(UserConfigData.transferCfgUnLockConnon());
  const place = rows.findIndex((row) => row.multiple === multiple);
  return place < 0 ? undefined : rows[place + further];
}

function minutesOf(time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
}
