import type { PropItemInfo } from '#cache/proto/schema';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { CannonRow } from '#rules/Tables';
import { CannonData } from './CannonData';
import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

/** An item in the bag. `Expire` is in seconds on the server's clock; 0 and undefined mean never. */
type HeldItem = Pick<PropItemInfo, 'Expire'> & { ID: number; Counts: number };

const headPicture = 8;

/** Currencies that the server awards like items. The player's record holds their balances. */
const moneys: Partial<Record<number, { get: () => number; set: (count: number) => void }>> = {
  [ItemId.Vouchers]: { get: PlayerRecord.SMoney, set: PlayerRecord.setSMoney },
  [ItemId.RedeemTokens]: { get: PlayerRecord.YiLingCounts, set: PlayerRecord.setYiLingCounts },
};

/** The player's items: the server's latest list, and all changes since then. Currencies are in the player's record. */
export class BagData {
  private static readonly items = new Map<number, HeldItem>();

  static init(): void {
    observe(this, 'BackPackResp', this.onReceiveData);
    // After a quick login, the bag may arrive before the tables have loaded.
    LNotificationCenter.addObserver(this, NotifyKey.ON_CONFIGERS_LOADED, () => this.tellCannons(CannonData.CannonID()));
  }

  static onReceiveData({ Info, CannonID = 0 }: ResponseOf<'BackPackResp'>): void {
    this.items.clear();
    for (const { ID = 0, Counts = 0, Expire } of Info?.Info ?? []) this.items.set(ID, { ID, Counts, Expire });
    this.tellCannons(CannonID);
    this.tellChests();
  }

  /** Changes the number of an item or the balance of a currency, and lets everything that shows it refresh. */
  static updateItem(id: number, change: number, expire?: number): void {
    if (id === ItemId.Gold) PlayerRecord.addScore(change);
    else if (id === ItemId.Diamonds) PlayerRecord.addDiamond(change);
    else this.addItemCnt(id, change, expire);
    LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_USER_INFO);
  }

  /** Changes the number of an item. It ignores gold and diamonds: callers that award them here also set the new balance. */
  static addItemCnt(id: number, change: number, expire?: number): void {
    if (id === ItemId.Gold || id === ItemId.Diamonds) return;
    if (id === ItemId.Tickets) {
      PlayerRecord.addLottery(change);
      return;
    }
    const held = moneys[id]?.get() ?? this.getItemCnt(id);
    // If a cannon or wings that the player has for some days come again without an expiry, they are the player's for good.
    const isForGood = change > 0 && this.getCannonCfg(id) !== null;
    this.setItemCnt(id, held + change, expire ? GlobalTimer.endOf(expire) : (expire ?? (isForGood ? 0 : undefined)));
  }

  /** Sets the number of an item. Without `expire` its expiry stays as it is. */
  static setItemCnt(id: number, count: number, expire?: number): void {
    const money = moneys[id];
    if (money) {
      money.set(count);
      return;
    }
    // If the player has a cannon or wings for good, an award for some days doesn't change that.
    const item = { ID: id, Counts: count, Expire: this.hasLook(id) ? 0 : (expire ?? this.items.get(id)?.Expire) };
    this.items.set(id, item);
    CannonData.onGetNewItem(id, item.Expire);
    if (id === ItemId.TreasureChest) this.tellChests();
  }

  static getItemCnt(id: number): number {
    return this.items.get(id)?.Counts ?? 0;
  }

  /** When an item expires, 0 if it never does, or null if the player doesn't have it. */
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

  /** Whether the player has this cannon or these wings for good. */
  static hasLook(id: number): boolean {
    const { Counts = 0, Expire = 0 } = this.items.get(id) ?? {};
    return Counts > 0 && !(Expire > 0) && this.getCannonCfg(id) !== null;
  }

  /** Whether an item is in the bag and hasn't expired. Its number doesn't matter. */
  static chkItemValid(id: number): boolean {
    const item = this.items.get(id);
    return item !== undefined && (!item.Expire || item.Expire > GlobalTimer.getServerTimeM());
  }

  /** The pictures that the player may choose for themselves. */
  static getAllHaveHeads(): number[] {
    return ConfigTables.find('CfgItem')
      .filter(({ ID, ItemType }) => ItemType === headPicture && this.chkItemValid(ID))
      .map(({ ID }) => ID);
  }

  /** The row of the cannon or the wings that an item stands for, or null. */
  static getCannonCfg(id: unknown): CannonRow | null {
    if (typeof id !== 'number') return null;
    if (CannonData.isCannon(id)) return CannonData.getCannonCfg(id);
    return id > 10301 && id < 10400 ? CannonData.getWingCfg(id) : null;
  }

  static hasChests(): boolean {
    return this.getItemCnt(ItemId.TreasureChest) > 0;
  }

  /** Shows or hides the red point on the lobby's bag: it tells that there are treasure chests in it. */
  private static tellChests(): void {
    LNotificationCenter.postNotification(NotifyKey.ON_BAG_BOX_OPEN, this.hasChests());
  }

  private static tellCannons(worn: number): void {
    CannonData.init();
    for (const { ID, Expire } of this.items.values()) CannonData.onGetNewItem(ID, Expire);
    CannonData.setCannonID(worn);
  }
}
