import { LoadRes } from '#cfg/LoadRes';
import { checkGameJumpState } from '#common/navigation/jump';
import { roomController } from '#common/navigation/roomController';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { assets } from '#engine/assets/Assets';
import type { Component } from '#engine/Component';
import type { VirtualList } from '#engine/controls/VirtualList';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import { specialDo } from '#platform/editions';
import type { OutPromptRow, RoomRow } from '#rules/Tables';
import { Win1ExitGameItemScr } from './Win1ExitGameItemScr';

/** The ids of offers that only some players get. */
const phoneBill = 29;
const bindPhone = 26;

/** The window that asks whether the player wants to leave the room, and offers other things to do. */
export class Win1ExitGame extends WinBase {
  readonly list!: VirtualList;
  promtList: OutPromptRow[] = [];

  private controller: Component | null = null;

  override onLoad(): void {
    this.controller = roomController();
    this.promtList = (currentRoom()?.OutPrompt ?? []).flatMap((id) => findOffer(id) ?? []);
    this.list.count = this.promtList.length;
    // The lobby's pictures have left the graphics card. They come back while the player reads.
    assets.preload('prefab', 'scene/ViewMain');
    for (const letterings of ['lobby', 'hall/btn']) assets.preload('atlas', i18nMgr.getSpritePath(letterings));
  }

  onListVRender(row: Node, index: number): void {
    const offer = this.promtList[index];
    if (offer) row.getComponent(Win1ExitGameItemScr)?.setItemInfo(offer, this.controller);
  }

  onBackToHallBtnClicked(): void {
    GameSceneData.leaveForLobby();
    this.close();
  }
}

/** Returns the row of the player's room, or the table's first row if there is none. */
function currentRoom(): RoomRow | undefined {
  const { GameName, Level } = GameSceneData.getCacheRoomInfo() ?? {};
  const table = FuncCfg.findCfg('CfgStart');
  const rooms = table.filter((row) => row.GameName === GameName);
  return (rooms.length > 1 ? rooms.find((row) => row.Level === Level) : rooms[0]) ?? table[0];
}

/** Returns null if the offer isn't open to the player. */
function findOffer(id: number): OutPromptRow | null {
  if (id === phoneBill && !mayWinPhoneBills()) return null;
  if (id === bindPhone && !FunSwitchManager.getSwitchState('bandPhone')) return null;
  const offer = FuncCfg.findCfg('CfgOutPrompt').find((row) => row.Id === id);
  return offer && checkGameJumpState(offer) ? offer : null;
}

function mayWinPhoneBills(): boolean {
  const isOff = specialDo() && UserConfigData.huaFeiDisable();
  return !isOff && PlayerRecord.VipLevel() >= LoadRes.getAreaSwitch('exitPhoneBill');
}
