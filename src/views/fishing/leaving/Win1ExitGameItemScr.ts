import { Mgr } from '#common/Mgr';
import { gameJump } from '#common/navigation/jump';
import { Res } from '#common/res/Res';
import { ResManager } from '#common/res/ResManager';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { i18nLabel } from '#i18n/i18nLabel';
import type { OutPromptRow } from '#rules/Tables';

/** The values of `GoType`: an offer leads to another room, to a window in this room, or to the lobby. */
const [room, inRoom, lobby] = [1, 2, 3];
/** The ids of rooms that this client has. For the others, players need the app. */
const rooms = [10001, 10002, 10003, 10004, 10008, 10009, 10010];

/** A row with something that the player could do instead of leaving. */
export class Win1ExitGameItemScr extends Component {
  readonly desLabel!: Label;
  /** The node that is copied for each prize. */
  readonly awardItem!: Node;
  readonly parentNode!: Node;

  private info: OutPromptRow | null = null;
  private controller: Component | null = null;

  setItemInfo(info: OutPromptRow, controller: Component | null): void {
    this.info = info;
    this.controller = controller;
    const title = this.desLabel.getComponent(i18nLabel);
    if (title) title.string = info.TargetTitle;
    ResManager.instance().destroyAllChildrenNode(this.parentNode);
    for (const [id, count] of info.ShowPrize) this.addPrize(id, count);
  }

  onGoBtnClicked(): void {
    const { info, controller } = this;
    if (!info) return;
    Mgr.closeWin1();
    const { GoType, GoTarget } = info;
    if (GoType === lobby || (GoType === room && rooms.includes(GoTarget))) {
      GameSceneData.setSendExitState('jump', 1, info, controller);
      return;
    }
    if (GoType === inRoom) gameJump(info);
    else Mgr.showDownApk();
  }

  private addPrize(id: number, count: number): void {
    const { awardItem, parentNode } = this;
    const cell = ResManager.instance().instantiateNode(awardItem);
    const item = Res.imgItem(id);
    item.scale = 0.7;
    cell.active = true;
    cell.y = 0;
    cell.getChildByName('item')?.addChild(item);
    const label = cell.getComponentInChildren(Label);
    if (label) label.string = `x${shortNumber(count)}`;
    parentNode.addChild(cell);
  }
}
