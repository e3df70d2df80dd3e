import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { serverOf } from '#common/navigation/rooms';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { RoomInfo } from '#data/room/state';
import { UserConfigData } from '#data/UserConfigData';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { RoomRow } from '#rules/Tables';
import { dressGate } from '../dressGate';
import { maySit } from '../seatGate';
import { listTables, seats, type TableEntry } from './tables';

/** Lists the tables of a room. The room's server sends them to players who log in there without taking a seat. */
export class Win1ChooseSeats extends WinBase {
  /** The gate of the room, and the room's name. */
  readonly gate!: Skeleton;
  readonly titleImg!: Node;
  /** The button that scrolls to the private tables. Rooms without private tables show a hint instead. */
  readonly creatBtn!: Node;
  readonly clickTip!: Node;
  readonly list!: Rows<TableEntry>;

  private pServerCfg!: RoomRow;
  private room: RoomInfo | null = null;
  private hasTable = false;

  /** Must be called before the window opens. */
  onSetWinInfo(room: RoomRow): void {
    this.pServerCfg = room;
    const isTemple = room.GameName === 'temple';
    const hasPrivate = isTemple || room.Level === 4;
    this.creatBtn.active = hasPrivate;
    this.clickTip.active = !hasPrivate;
    dressGate(this.gate, this.titleImg, room);
  }

  override onLoad(): void {
    const ServerID = serverOf(this.pServerCfg);
    this.room = { ...this.pServerCfg, ServerID };
    GameSceneData.cacheRoomInfo(this.room);
    this.hears('GameDeskType', ({ DeskPlayerCount }) => this.list.fill(listTables(DeskPlayerCount, this.creatBtn.active)));
    // After a reconnection the player has to log in to the room's server again.
    this.asks('LoginResp', (login) => GameSceneData.onLoginResp(login), { UserID: PlayerRecord.UserID(), ServerID, AutoSit: false });
  }

  /** Logs out of the room's server, unless the player has chosen a table. */
  override onDestroy(): void {
    if (this.hasTable) return;
    SocketMananger.send('LogoutResp', {});
    // The player may be on the way to another room.
    if (GameSceneData.getCacheRoomInfo() === this.room) GameSceneData.clearPlayerData();
  }

  onCreatBtnClicked(): void {
    this.list.scrollToBottom(0.4);
  }

  onTable(table: TableEntry): void {
    if (!maySit(this.pServerCfg)) return;
    if (table.isPrivate) this.openPrivate(table);
    else if (table.Count >= seats) Alert.alertTxt('game_406', null, true);
    else this.sit(table);
  }

  /** Enters the room at this table. */
  sit({ ID }: TableEntry): void {
    this.hasTable = true;
    Mgr.showViewFishing({ TableID: ID });
  }

  private openPrivate(table: TableEntry): void {
    const vip = UserConfigData.findCfg('VipSuperRoom');
    if (table.Count > 0) Alert.alertTxt('game_404', null, true);
    else if (PlayerRecord.VipLevel() < vip) Alert.alertTxt(i18nMgr._getLabel('game_405') + vip, null, true);
    else Mgr.showWin2('Win2CreateRoom', (_window, create) => create.setWinInfo(this.pServerCfg, table, this));
  }
}
