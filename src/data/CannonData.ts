import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { firstVipCannon, getCannonWing, lastVipCannon } from '#rules/cannonWing';
import { ItemId } from '#rules/ItemId';
import type { CannonRow, DefineRow } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

/** All cannons and wings: which of them the player owns, and which ones are put on. */
export class CannonData {
  static plusItemCfg: DefineRow | undefined;
  private static cannons: CannonRow[] = [];
  private static wings: CannonRow[] = [];
  private static cannonID = 0;
  private static paoId = 0;
  private static wingId = 0;

  /** Loads the tables again and forgets what the player owns. Call this before the bag is read. */
  static init(): void {
    const rows = [...ConfigTables.find('CfgCannonAndWing')].sort((a, b) => a.Order - b.Order || a.ID - b.ID);
    for (const row of rows) Object.assign(row, { isHave: false, Expire: 0 });
    this.cannons = rows.filter((row) => row.CannonType === 0);
    this.wings = rows.filter((row) => row.CannonType === 1);
    this.plusItemCfg = ConfigTables.find('CfgConfig').find((row) => row.Variable === 'PlusWing');
    this.initVipCannon();
  }

  /** Gives the player the cannons of their VIP level. From the multiple 40 on, the plain cannon has a second barrel. */
  static initVipCannon(): void {
    for (const row of this.cannons) {
      if (row.ItemId < firstVipCannon) continue;
      row.isHave = row.VIP <= PlayerRecord.VipLevel();
      if (row.VIP === 0) Object.assign(row, plainCannon(PlayerRecord.Cannon() >= 40));
    }
  }

  /** Adds a cannon or wings to those that the player owns. `expire` is in seconds on the server's clock; 0 and undefined mean never. */
  static onGetNewItem(id: number, expire?: number): void {
    const rows = id > 10200 && id < 10300 ? this.cannons : id > 10301 && id < 10400 ? this.wings : [];
    const row = rows.find(({ ItemId }) => ItemId === id);
    if (row) Object.assign(row, { isHave: true, Expire: expire });
  }

  /** Puts on a cannon and wings. The server packs both into one number. */
  static setCannonID(id: number): void {
    this.cannonID = id;
    const [cannon, wing] = getCannonWing(id);
    this.setPaoId(cannon);
    this.setWingId(wing);
  }

  static CannonID(): number {
    return this.cannonID;
  }

  /** Puts on a cannon. If the player doesn't own it, or it has expired, this is the cannon of their VIP level. */
  static setPaoId(id: number): void {
    const wanted = id === ItemId.DoubleBarrel ? 0 : id;
    this.paoId = this.chkIsHave(wanted) ? wanted : this.vipCannon();
  }

  /** The cannon that is put on: an item's number, or 0 to 12 for the cannon of a VIP level. */
  static getPaoId(): number {
    return this.paoId;
  }

  static setWingId(id: number): void {
    this.wingId = this.chkIsValid(this.getWingCfg(id)) ? id : 0;
  }

  /** The wings that are put on, or 0. */
  static getWingId(): number {
    return this.wingId;
  }

  /** Whether the player owns a cannon or wings that haven't expired. */
  static chkIsValid(row: CannonRow | null): boolean {
    return row?.isHave === true && (!row.Expire || row.Expire > GlobalTimer.getServerTimeM());
  }

  static chkIsHave(id: number): boolean {
    return this.chkIsValid(this.getCannonCfg(id));
  }

  static curPaochkIsValid(): boolean {
    return (this.paoId <= 12 && this.paoId <= PlayerRecord.VipLevel()) || this.chkIsHave(this.paoId);
  }

  static getCannonCfg(id: number): CannonRow | null {
    const item = id >= 0 && id <= 12 ? firstVipCannon + id : id;
    return this.cannons.find((row) => row.ItemId === item) ?? null;
  }

  static getWingCfg(id: number): CannonRow | null {
    return this.wings.find((row) => row.ItemId === id) ?? null;
  }

  /** The row of an item that is a cannon or wings. */
  static getCfg(id: number): CannonRow | null {
    return ConfigTables.find('CfgCannonAndWing').find((row) => row.ItemId === id) ?? null;
  }

  /** The original list, which everybody shares: a caller that sorts it changes it for all. */
  static getAllCannon(): CannonRow[] {
    return this.cannons;
  }

  static getAllWing(): CannonRow[] {
    return this.wings;
  }

  static getTotalCannonCnt(): number {
    return this.cannons.length;
  }

  static getTotalWingCnts(): number {
    return this.wings.length;
  }

  static getAllHaveCannon(): CannonRow[] {
    return this.cannons.filter((row) => this.chkIsValid(row));
  }

  static getAllDisHaveCannon(): CannonRow[] {
    return this.cannons.filter((row) => !this.chkIsValid(row));
  }

  static getAllHaveWing(): CannonRow[] {
    return this.wings.filter((row) => this.chkIsValid(row));
  }

  static getAllDisHaveWing(): CannonRow[] {
    return this.wings.filter((row) => !this.chkIsValid(row));
  }

  static isCannon(id: number): boolean {
    return id >= firstVipCannon || (id > 10200 && id < 10300);
  }

  static isWing(id: number): boolean {
    return id >= 10300 && id < 10400;
  }

  static isCannonorWing(id: number): boolean {
    return id > 10200 && this.getCfg(id) !== null;
  }

  static vipCannon(): number {
    return firstVipCannon + PlayerRecord.VipLevel();
  }

  static MaxVipPaoID(): number {
    return lastVipCannon;
  }
}

function plainCannon(isDouble: boolean): Partial<CannonRow> {
  const path = isDouble ? 'res/ani/pao/v0shuang' : 'res/ani/pao/v0';
  return { AniPath: path, Icon: path, Bullet: isDouble ? 'v_zidan0shuang' : 'v_zidan0dan' };
}
