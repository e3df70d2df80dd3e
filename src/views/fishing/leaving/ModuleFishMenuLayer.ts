import { Mgr } from '#common/Mgr';
import { sceneName } from '#common/navigation/sceneBase';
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
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import type { Room } from '../room/parts';
import { FoldOut } from '../sideButtons/FoldOut';
import { farewell } from './farewell';
import { leaveFor } from './leaveFor';

/** Seconds to wait for the server's answer before it is asked again to let the player leave. */
const patience = 8;

/** The room's menu. It also handles all ways to leave the room. */
export class ModuleFishMenuLayer extends FoldOut {
  kefuBtnNode!: Node;
  fishGroupBtnNode!: Node;

  private room!: Room;
  /** The x of the menu while it is closed. */
  private home = 0;
  /** For how many seconds the server hasn't let the player leave. */
  private waited = 0;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    observe(this, 'ExitAbandonMatch', GameSceneData.leaveForLobby);
    observe(this, 'LogoutResp', this.onGameOver);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_SERVER_KILL_PLAYER, this.doConfirmExit);
    LNotificationCenter.addObserver(this, G.NotifyKey.ON_GAME_EXIT, this.onWayBack);
    // Otherwise the device's way back would leave the page. Must be called again after each use.
    host.holdBack();
    this.home = this.node.x;
    this.kefuBtnNode.active = FunSwitchManager.getSwitchState('Kefu');
    this.fishGroupBtnNode.active = !GameSceneData.isRoom('match');
    this.schedule(() => this.insist(), 1);
  }

  /**
   * Called when the player uses the device's way back. It always asks first, because a swipe from the screen's edge may have been meant for
   * a fish.
   */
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

  /** Asks whether the player wants to leave. Some players see a message first. */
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

  /**
   * Asks whether the player wants to leave. Players whom the server has removed from the room leave without a question, and see the reason
   * in the lobby.
   */
  doConfirmExit(): void {
    if (GameSceneData.chkIsKickFromFish()) GameSceneData.leaveForLobby();
    else Mgr.showWin1('Win1ExitGame');
  }

  /** Asks again to leave if the server has refused it or hasn't answered. Meanwhile the player can neither fire nor go anywhere else. */
  private insist(): void {
    const isStuck = gamestate.getstate() === GameState.isexiting && SocketMananger.loggedIn && sceneName() !== '';
    this.waited = isStuck ? this.waited + 1 : 0;
    if (this.waited < patience) return;
    this.waited = 0;
    SocketMananger.send('LogoutResp', {});
  }

  /** Called when the server has settled the account. Then the room is left. */
  private onGameOver(settlement: ResponseOf<'LogoutResp'>): void {
    PlayerRecord.settle(settlement);
    // Until the player has a seat here, it can only be about one that they have given up in the lobby.
    if (gamestate.getstate() === GameState.notInFishing) return;
    // If the answer comes twice, the first one has already led the player on.
    if (sceneName() !== '') leaveFor(GameSceneData.getSendExitState());
  }

  /** Lets the menu slide out of the screen's edge, together with its button. */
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
