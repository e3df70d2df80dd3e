import { AppConfig } from '#cfg/AppConfig';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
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

/** The season's currency, and the item that explains how to earn it. The channel's controller names both. */
const seasonCurrency = 5;
const seasonGuide = ItemId.MoneyPouch;
/** The number of levels of the "by" rooms. In the table, the three copies of these levels follow one another. */
const byLevels = 4;

/** VIP points for each yuan paid. */
export const vipPoints = 10;

/** Looks up rows in the configuration tables. Most methods return the table's own row, which must not be changed. */
export class FuncCfg {
  /** Whether all tables that a login needs have loaded. For code that starts after `ON_CONFIGERS_LOADED` was posted. */
  static isLoaded = false;
  private static started = false;
  private static isLoadConfig2 = false;

  // Accounts, inputs and paths have files of their own. Shells and pages outside of this repository look for these functions here.
  static readonly getPathCfg = fishPaths.getPathCfg;
  static readonly getFishArrayPathCfg = fishPaths.getFishArrayPathCfg;
  static readonly getComposePath = fishPaths.getComposePath;
  static readonly getPathForSpecialPath = fishPaths.getPathForSpecialPath;
  static readonly chkValidPhone = inputChecks.chkValidPhone;
  static readonly chkValidCode = inputChecks.chkValidCode;
  static readonly chkValidAccount = inputChecks.chkValidAccount;
  /** Despite its name, this returns true for a value that is not empty. */
  static readonly empty = (value: unknown): boolean => Boolean(value);
  static readonly getActivityisOpen = (id: number): boolean => ActivityData.isActivityOpen(id);
  static readonly getRegisterAccount = (): SavedAccount[] => SavedAccounts.getRegisterAccount();
  /** Saves the account. The password is ignored and never stored. */
  static readonly saveRegisterAccount = (userName: string, _password: string, acType = 1): void =>
    SavedAccounts.saveRegisterAccount(userName, acType);

  /** Starts to load the tables. Later calls change nothing. */
  static init(): void {
    if (this.started) return;
    this.started = true;
    ConfigTables.load('config', () => {
      this.isLoaded = true;
      LNotificationCenter.postNotification(NotifyKey.ON_CONFIGERS_LOADED);
      this.loadConfig2();
    });
  }

  /** Starts to load the tables that aren't needed at once. Later calls change nothing. */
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

  /** An item's row. For the season's currency and its guide, it is a copy with the texts of the current season. */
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

  /** A room's row by its id. */
  static getFishExplain(id: number): RoomRow | null {
    return ConfigTables.find('CfgStart').find((row) => row.ID === id) ?? null;
  }

  /**
   * The row of the room with this kind and level. The table has each room of the kind "by" three times: for players from VIP level 2 on,
   * for players whose cannon has reached the switch `jumpCannon`, and for all others.
   */
  static getServerCfg(kind: string, level?: number): RoomRow | null {
    const rooms = ConfigTables.find('CfgStart');
    const first = rooms.findIndex((row) => row.GameName === kind && (level === undefined || row.Level === level));
    const room = rooms[first + (kind === 'by' ? byLevels * copyForPlayer() : 0)];
    return first >= 0 && room?.GameName === kind ? room : null;
  }

  /** The sea of a room. Rooms without a sea of their own have the first one. */
  static getSea(room: Partial<RoomPlace>): SeaRow | undefined {
    const seas = ConfigTables.find('CfgSea');
    return seas.find(({ rooms }) => isAmong(rooms, room)) ?? seas[0];
  }

  /** How a kind of fish is announced in a room, or undefined if it is no boss there. */
  static getBossCfg(kind: number, room: Partial<RoomPlace>): BossRow | undefined {
    return ConfigTables.find('CfgBossComing').find(({ kindId, rooms }) => kindId === kind && isAmong(rooms, room));
  }

  /** The offers of a family that this client may sell. */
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

  /** The price of goods, in the format of the current language. */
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

  /** The difference between the payments for the player's VIP level and for the next one, or -1 at the highest level. */
  static getVipMoney(): number {
    return PlayerRecord.isMaxVIp() ? -1 : this.getNextVipAllRechange() - rechargeOf(PlayerRecord.VipLevel());
  }

  /** How much the player has paid since they reached their VIP level, or -1 at the highest level. */
  static getCurRechangeMoney(): number {
    return PlayerRecord.isMaxVIp() ? -1 : PlayerRecord.TotalRecharge() - rechargeOf(PlayerRecord.VipLevel());
  }

  /** The total payments for the next VIP level, or 0 at the highest level. */
  static getNextVipAllRechange(): number {
    return PlayerRecord.isMaxVIp() ? 0 : rechargeOf(PlayerRecord.VipLevel() + 1);
  }

  /** The next higher multiple, or -1 if there is none. */
  static getNextPaoTimes(multiple: number): number {
    return unlockStep(multiple, 1)?.multiple ?? -1;
  }

  /** The next lower multiple, or -1 if there is none. */
  static getLastPaoTimes(multiple: number): number {
    return unlockStep(multiple, -1)?.multiple ?? -1;
  }

  /** How many reinforced stones it takes to unlock a multiple. */
  static getNeedDiamond(multiple: number): number {
    return unlockStep(multiple)?.Diomends ?? 0;
  }

  /** How much gold the player gets for unlocking a multiple. */
  static getUnLockTimeScore(multiple: number): number {
    return unlockStep(multiple)?.score ?? 0;
  }

  static chkIsMaxTime(multiple: number): boolean {
    return multiple >= TOP_MULTIPLE;
  }

  static getShareAwardData(type: number): InvitationRow[] {
    return ConfigTables.find('CfgInvitationTask').filter((row) => row.Type === type);
  }

  /** The guide's step that follows the unlocking of a multiple. */
  static getNewHandCfg(multiple: number): GuideRow | null {
    return ConfigTables.find('CfgNewHand').find((row) => row.unlockmultiple === multiple) ?? null;
  }

  /** The guide's step for players who have enough of an item. */
  static getNewHandCfgByItemId(item: number): GuideRow | null {
    const isEnough = ([id, count]: [number, number]) => id === item && count <= BagData.getItemCnt(id);
    return ConfigTables.find('CfgNewHand').find((row) => row.type === 2 && row.item.some(isEnough)) ?? null;
  }

  static getNewHandCfgById(id: number): GuideRow | null {
    return ConfigTables.find('CfgNewHand').find((row) => row.type === 3 && row.id === id) ?? null;
  }

  /** When the next world boss comes: "13:10". Kind 0 is the white tiger, any other kind the black tortoise. */
  static getLastTime(kind = 0): string {
    const times = (this.getDefineValue(kind === 0 ? 'World_Boss4' : 'World_Boss4_2')?.Value5 ?? []) as string[];
    const now = GlobalTimer.dateAt();
    const minutes = now.getHours() * 60 + now.getMinutes();
    return times.find((time) => minutesOf(time) > minutes) ?? times[0] ?? '';
  }

  /** How many nets a hit opens with a cannon. The cannon of a VIP level is given as that level. */
  static getBulletCnt(cannon: number, multiple: number): number {
    if (cannon === 0) return multiple < 40 ? 1 : 2;
    if (cannon === 1) return 2;
    return (cannon >= 2 && cannon <= 10) || [10204, 10207, 10225].includes(cannon) ? 3 : 1;
  }
}

/** Which of the three copies of the "by" rooms the player belongs to. */
export function copyForPlayer(): 0 | 1 | 2 {
  if (PlayerRecord.VipLevel() >= 2) return 0;
  return PlayerRecord.Cannon() >= UserConfigData.findCfg('jumpCannon') ? 1 : 2;
}

function rechargeOf(level: number): number {
  return FuncCfg.getVipData(level)?.Recharge ?? 0;
}

/** The row of a multiple, or the one `further` rows after it. It is undefined if the table doesn't have the multiple. */
function unlockStep(multiple: number, further = 0): UnlockRow | undefined {
  const rows = ConfigTables.find(UserConfigData.transferCfgUnLockConnon());
  const place = rows.findIndex((row) => row.multiple === multiple);
  return place < 0 ? undefined : rows[place + further];
}

function minutesOf(time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
}
