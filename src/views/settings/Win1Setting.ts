import { Mgr } from '#common/Mgr';
import { tell } from '#common/navigation/tell';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { WinBase } from '#common/windows/WinBase';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { AudioManager } from '#GameUtils/AudioManager';
import { SDKManager } from '#platform/SDKManager';
import { hasAgreements } from '../account/hasAgreements';

const roomMenu = 'ModuleFishMenuLayer';

/** The settings: sound, chat, customer service, the agreements, and the exit. */
export class Win1Setting extends WinBase {
  readonly musicToggle!: Toggle;
  readonly effectToggle!: Toggle;
  /** If it is checked, messages of other players are hidden. */
  readonly chatToggle!: Toggle;
  readonly kefuBtn!: Node;
  readonly logoffBtn!: Node;
  readonly agreements!: Node;

  override onEnable(): void {
    this.kefuBtn.active = FunSwitchManager.getSwitchState('Kefu');
    this.logoffBtn.active = UserConfigData.findCfg('DeleteUserShow')[0] === 1;
    this.agreements.active = hasAgreements();
    this.effectToggle.isChecked = AudioManager.getEffectEnabled();
    this.musicToggle.isChecked = AudioManager.getSoundEnabled();
    this.chatToggle.isChecked = GameSceneData.isChatBlocked();
  }

  onMusic(): void {
    AudioManager.setSoundEnabled(this.musicToggle.isChecked);
  }

  onEffect(): void {
    const { isChecked } = this.effectToggle;
    AudioManager.setEffectEnabled(isChecked);
    if (isChecked) AudioManager.resumeEffect();
  }

  onChat(): void {
    GameSceneData.blockChat(this.chatToggle.isChecked);
  }

  onService(): void {
    Mgr.showWin1('Win1Feedback');
  }

  /** Leaves the lobby for the login, or leaves a room like the exit button of the room's menu. */
  onExit(): void {
    if (stage.scene?.name === Mgr.getMainName()) {
      SDKManager.playerLoginOut();
      return;
    }
    const menu = stage.scene?.getComponentsInChildren(Component).find((one) => one.constructor.name === roomMenu);
    if (menu) tell(menu.node, roomMenu, 'doExitClick');
  }

  /** Kind 1 opens the terms, every other kind the privacy policy. */
  onAgreeBtnClicked(_event: TouchEvent, kind: string): void {
    Mgr.showWin1AgreeMent(Number(kind));
  }

  onLogOffBtnClicked(): void {
    Mgr.showWin2('Win2DeleteAccount');
  }
}
