import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { CannonRow } from '#rules/Tables';
import type { PropItemInfo } from '../../.cache/proto/schema';
import { CannonData } from './CannonData';
import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

/** `Expire`: seconds on the server's clock; 0 or undefined for never. */
type HeldItem = Pick<PropItemInfo, 'Expire'> & { ID: number; Counts: number };

const headPicture = 8;

/** Money that comes and goes as items do. */
const moneys: Partial<Record<number, { get: () => number; set: (count: number) => void }>> = {
  [ItemId.Vouchers]: { get: PlayerRecord.SMoney, set: PlayerRecord.setSMoney },
  [ItemId.RedeemTokens]: { get: PlayerRecord.YiLingCounts, set: PlayerRecord.setYiLingCounts },
};

const chestsKey = () => `chests${PlayerRecord.UserID()}`;

/** The player's items, as the server last told them and with what has come and gone since. Money lies in the player's record. */
export class BagData {
  private static readonly items = new Map<number, HeldItem>();

  static init(): void {
    observe(this, 'BackPackResp', this.onReceiveData);
    // A quick login may be answered before the tables are there.
    LNotificationCenter.addObserver(this, NotifyKey.ON_CONFIGERS_LOADED, () => this.tellCannons(CannonData.CannonID()));
  }

  static onReceiveData({ Info, CannonID = 0 }: ResponseOf<'BackPackResp'>): void {
    this.items.clear();
    for (const { ID = 0, Counts = 0, Expire } of Info?.Info ?? []) this.items.set(ID, { ID, Counts, Expire });
    this.tellCannons(CannonID);
    this.tellChests();
  }

  /** Adds to what the player has, money too, and lets everyone show it. */
  static updateItem(id: number, change: number, expire?: number): void {
    if (id === ItemId.Gold) PlayerRecord.addScore(change);
    else if (id === ItemId.Diamonds) PlayerRecord.addDiamond(change);
    else this.addItemCnt(id, change, expire);
    LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_USER_INFO);
  }

  /** Adds to an item. Gold and diamonds are left alone: whoever awards them here also tells their new balance. */
  static addItemCnt(id: number, change: number, expire?: number): void {
    if (id === ItemId.Gold || id === ItemId.Diamonds) return;
    if (id === ItemId.Tickets) {
      PlayerRecord.addLottery(change);
      return;
    }
    const held = moneys[id]?.get() ?? this.getItemCnt(id);
    // Whoever has a look for a time has it for good when it comes without a limit.
    const isForGood = change > 0 && this.getCannonCfg(id) !== null;
    this.setItemCnt(id, held + change, expire ?? (isForGood ? 0 : undefined));
  }

  /** Without `expire` the item keeps the one it has. */
  static setItemCnt(id: number, count: number, expire?: number): void {
    const money = moneys[id];
    if (money) {
      money.set(count);
      return;
    }
    // A look that the player has for good isn't taken away by a few days more.
    const item = { ID: id, Counts: count, Expire: this.hasLook(id) ? 0 : (expire ?? this.items.get(id)?.Expire) };
    this.items.set(id, item);
    CannonData.onGetNewItem(id, item.Expire);
    if (id === ItemId.TreasureChest) this.tellChests();
  }

  static getItemCnt(id: number): number {
    return this.items.get(id)?.Counts ?? 0;
  }

  /** 0 for an item without a limit, null for one that isn't there. */
  static getItemExpire(id: number): number | null {
    const item = this.items.get(id);
    return item ? (item.Expire ?? 0) : null;
  }

  static getItemById(id: number): HeldItem | undefined {
    return this.items.get(id);
  }

  static getAllItems(): ReadonlyMap<number, HeldItem> {
    return this.items;
  }

  static clearItem(id: number): void {
    this.items.delete(id);
  }

  static clearData(): void {
    this.items.clear();
  }

  /** A cannon or wings that the player has for good. */
  static hasLook(id: number): boolean {
    const { Counts = 0, Expire = 0 } = this.items.get(id) ?? {};
    return Counts > 0 && !(Expire > 0) && this.getCannonCfg(id) !== null;
  }

  /** There, and not run out. Its count doesn't matter. */
  static chkItemValid(id: number): boolean {
    const item = this.items.get(id);
    return item !== undefined && (!item.Expire || item.Expire > GlobalTimer.getServerTimeM());
  }

  /** The head pictures that the player may wear. */
  static getAllHaveHeads(): number[] {
    return ConfigTables.find('CfgItem')
      .filter(({ ID, ItemType }) => ItemType === headPicture && this.chkItemValid(ID))
      .map(({ ID }) => ID);
  }

  /** The cannon or wing that an item is. */
  static getCannonCfg(id: unknown): CannonRow | null {
    if (typeof id !== 'number') return null;
    if (CannonData.isCannon(id)) return CannonData.getCannonCfg(id);
    return id > 10301 && id < 10400 ? CannonData.getWingCfg(id) : null;
  }

  /** There are some that may still be opened today. */
  static hasChests(): boolean {
    return this.getItemCnt(ItemId.TreasureChest) > 0 && LS.get(chestsKey()) !== GlobalTimer.today();
  }

  /** The player has opened as many as a day allows. */
  static endChests(): void {
    LS.set(chestsKey(), GlobalTimer.today());
    this.tellChests();
  }

  /** The lobby's bag shows a red point while there are some to open. */
  private static tellChests(): void {
    LNotificationCenter.postNotification(NotifyKey.ON_BAG_BOX_OPEN, this.hasChests());
  }

  private static tellCannons(worn: number): void {
    CannonData.init();
    for (const { ID, Expire } of this.items.values()) CannonData.onGetNewItem(ID, Expire);
    CannonData.setCannonID(worn);
  }
}
