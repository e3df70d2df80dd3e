/*
 * Shows whether a private table costs the player something and, on confirmation, checks the fee
 * and the table before it hands the table back to the window that lists the tables. That window
 * enters the room. `setWinInfo` has to run before `onCreate`, which relies on the table, the
 * chooser and the currency stored there.
 */
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { ItemId } from '#rules/ItemId';
import { privateTable } from '#rules/rooms';
import type { RoomRow } from '#rules/Tables';
import type { TableEntry } from './tables';

/** The window that lists the tables. */
interface Chooser {
  /**
   * Enters the room without checking the room's limits again. The list of tables checks them
   * before it opens this window.
   */
  sit(table: TableEntry): void;
}

/** Opens a private table. The server charges a fee for it. */
export class Win2CreateRoom extends WinBase {
  readonly costNode!: Node;
  readonly freeNode!: Node;
  readonly coin!: Sprite;

  private table!: TableEntry;
  private chooser!: Chooser;
  private takesJade = false;

  setWinInfo({ GameName, Level }: RoomRow, table: TableEntry, chooser: Chooser): void {
    this.table = table;
    this.chooser = chooser;
    // The temple at level 1 takes its fee in jade, all other rooms in gold. The amount is the same
    // number in both currencies.
    this.takesJade = GameName === 'temple' && Level === 1;
    const isFree = PlayerRecord.VipLevel() >= privateTable.freeFrom;
    this.costNode.active = !isFree;
    this.freeNode.active = isFree;
    if (this.takesJade) setSpriteFrame(this.coin, resPaths.imgItemPath(ItemId.Jade));
  }

  onCreate(): void {
    const has = this.takesJade ? BagData.getItemCnt(ItemId.Jade) : PlayerRecord.Score();
    // The visibility of `costNode` also records whether a fee is due, so hiding it for another
    // reason would skip this check. Owning exactly the fee is enough. Nothing is deducted here.
    if (this.costNode.active && has < privateTable.fee) Mgr.alertTxt(this.takesJade ? 'tip_763' : 'tip_764');
    else if (this.table.Count >= 1) Mgr.alertTxt('game_404');
    else this.chooser.sit(this.table);
  }
}
