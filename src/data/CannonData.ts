import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { firstVipCannon, getCannonWing, lastVipCannon } from '#rules/cannonWing';
import { ItemId } from '#rules/ItemId';
import type { CannonRow, DefineRow } from '#rules/Tables';
import { ConfigTables } from './ConfigTables';
import { PlayerRecord } from './PlayerRecord';

/** All looks of cannons and wings, which of them the player owns, and which are worn. */
export class CannonData {
  static plusItemCfg: DefineRow | undefined;
  private static cannons: CannonRow[] = [];
  private static wings: CannonRow[] = [];
  private static cannonID = 0;
  private static paoId = 0;
  private static wingId = 0;

  /** Forgets what the player owns: the bag is told anew. */
  static init(): void {
    const rows = [...ConfigTables.find('CfgCannonAndWing')].sort((a, b) => a.Order - b.Order || a.ID - b.ID);
    for (const row of rows) Object.assign(row, { isHave: false, Expire: 0 });
    this.cannons = rows.filter((row) => row.CannonType === 0);
    this.wings = rows.filter((row) => row.CannonType === 1);
    this.plusItemCfg = ConfigTables.find('CfgConfig').find((row) => row.Variable === 'PlusWing');
    this.initVipCannon();
  }

  /** Gives the player the cannons of the VIP level. The plain one gets its second barrel with the multiple 40. */
  static initVipCannon(): void {
    for (const row of this.cannons) {
      if (row.ItemId < firstVipCannon) continue;
      row.isHave = row.VIP <= PlayerRecord.VipLevel();
      if (row.VIP === 0) Object.assign(row, plainCannon(PlayerRecord.Cannon() >= 40));
    }
  }

  /** `expire`: seconds on the server's clock; 0 or undefined for never. */
  static onGetNewItem(id: number, expire?: number): void {
    const rows = id > 10200 && id < 10300 ? this.cannons : id > 10301 && id < 10400 ? this.wings : [];
    const row = rows.find(({ ItemId }) => ItemId === id);
    if (row) Object.assign(row, { isHave: true, Expire: expire });
  }

  /** Takes cannon and wing as the server packs them into one number. */
  static setCannonID(id: number): void {
    this.cannonID = id;
    const [cannon, wing] = getCannonWing(id);
    this.setPaoId(cannon);
    this.setWingId(wing);
  }

  static CannonID(): number {
    return this.cannonID;
  }

  /** Wears a cannon. In place of one that isn't there, or not any more, it is the VIP level's. */
  static setPaoId(id: number): void {
    const wanted = id === ItemId.DoubleBarrel ? 0 : id;
    this.paoId = this.chkIsHave(wanted) ? wanted : this.vipCannon();
  }

  /** The worn cannon: an item, or 0 to 12 for a VIP level's. */
  static getPaoId(): number {
    return this.paoId;
  }

  static setWingId(id: number): void {
    this.wingId = this.chkIsValid(this.getWingCfg(id)) ? id : 0;
  }

  /** 0 when none is worn. */
  static getWingId(): number {
    return this.wingId;
  }

  /** Owned, and not run out. */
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

  /** The cannon or wing of an item. */
  static getCfg(id: number): CannonRow | null {
    return ConfigTables.find('CfgCannonAndWing').find((row) => row.ItemId === id) ?? null;
  }

  /** The list itself: whoever sorts it sorts it for all. */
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
