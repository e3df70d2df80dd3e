import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, moveTo, sequence } from '#engine/actions/index';
import { Layout } from '#engine/controls/Layout';
import { host } from '#engine/host/Host';
import type { Node } from '#engine/Node';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import type { Room } from '../room/parts';
import { FoldOut } from '../sideButtons/FoldOut';
import { farewell } from './farewell';
import { leaveFor } from './leaveFor';

/** The room's menu, and every way out of the room. */
export class ModuleFishMenuLayer extends FoldOut {
  kefuBtnNode!: Node;
  fishGroupBtnNode!: Node;

  private room!: Room;
  /** Where it stands while it is folded. */
  private home = 0;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    observe(this, 'ExitAbandonMatch', GameSceneData.leaveForLobby);
    observe(this, 'LogoutResp', this.onGameOver);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_SERVER_KILL_PLAYER, this.doConfirmExit);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_GAME_EXIT, this.onWayBack);
    host.holdBack();
    this.home = this.node.x;
    this.kefuBtnNode.active = FunSwitchManager.getSwitchState('Kefu');
    this.fishGroupBtnNode.active = !GameSceneData.isRoom('match');
  }

  /** A finger at the screen's edge may have meant a fish: nobody leaves without a question. */
  private onWayBack(): void {
    host.holdBack();
    this.handleExit();
  }

  doKeFuClick(): void {
    this.open(112, () => Mgr.showWin1('Win1Feedback'));
  }

  doSettingClick(): void {
    this.open(113, () => Mgr.showWin1('Win1Setting'));
  }

  doFishGroupClick(): void {
    this.open(111, () => Mgr.showWin2('Win1FishGroup'));
  }

  doExitClick(): void {
    this.fold();
    RecodeData.sendRecodeById(110);
    this.handleExit();
  }

  /** Some should know something first. */
  handleExit(): void {
    const text = farewell(this.room.bombs.won);
    if (text === null) this.doConfirmExit();
    else {
      Alert.confirm(
        text,
        () => this.doConfirmExit(),
        () => this.room.cannon.setAutoPause(false),
      );
    }
  }

  /** Who was thrown out leaves without a question, and reads in the lobby why. */
  doConfirmExit(): void {
    if (GameSceneData.chkIsKickFromFish()) GameSceneData.leaveForLobby();
    else Mgr.showWin1('Win1ExitGame');
  }

  /** The server has settled the account. */
  private onGameOver(settlement: ResponseOf<'LogoutResp'>): void {
    PlayerRecord.settle(settlement);
    leaveFor(GameSceneData.getSendExitState());
  }

  /** It slides out of the screen's edge, and its button with it. */
  protected override emerge(): void {
    this.row.getComponent(Layout)?.updateLayout();
    this.slide(this.row.width * this.row.scale);
  }

  protected override withdraw(then: () => void): void {
    this.slide(0, then);
  }

  private slide(out: number, then = () => {}): void {
    this.node.stopAllActions();
    this.node.runAction(sequence(moveTo(0.4, this.home + out, this.node.y), call(then)));
  }

  private open(point: number, show: () => void): void {
    this.fold();
    RecodeData.sendRecodeById(point);
    this.room.cannon.setAutoPause(true);
    show();
  }
}
