import { Component } from '#engine/Component';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { AppConfig } from '../../cfg/AppConfig';
import { CommonUtils } from '../../common/CommonUtils';
import { FunSwitchManager } from '../../common/FunSwitchManager';
import { Mgr } from '../../common/Mgr';
import { tell } from '../../common/mgr/tell';
import { WinBase } from '../../common/WinBase';
import { UserConfigData } from '../../data/UserConfigData';
import { AudioManager } from '../../GameUtils/AudioManager';
import { SDKManager } from '../../platform/SDKManager';

/** Where the knob of a switch lies when it is on; when it is off, as far to the left. */
const knob = { x: 75, y: -4 };

/** Platforms that show the agreements themselves. */
const withoutAgreements = [10076, 10077];

const roomMenu = 'ModuleFishMenuLayer';

/** Sound, customer service, the agreements, and the ways out. */
export class Win1Setting extends WinBase {
  musicToggle: Toggle | null = null;
  effectToggle: Toggle | null = null;
  /** Changes nothing yet: there is no chat to block. */
  chatToggle: Toggle | null = null;
  kefuBtn: Node | null = null;
  logoffBtn: Node | null = null;
  agreements: Node | null = null;

  override onEnable(): void {
    const { musicToggle, effectToggle, chatToggle, kefuBtn, logoffBtn, agreements } = this;
    if (kefuBtn) kefuBtn.active = FunSwitchManager.getSwitchState('Kefu');
    if (logoffBtn) logoffBtn.active = UserConfigData.findCfg('DeleteUserShow')[0] === 1;
    if (agreements) agreements.active = !withoutAgreements.includes(AppConfig.release.APP_PLAT);
    if (effectToggle) effectToggle.isChecked = AudioManager.getEffectEnabled();
    if (musicToggle) musicToggle.isChecked = AudioManager.getSoundEnabled();
    for (const toggle of [musicToggle, effectToggle, chatToggle]) this.setIconPos(toggle);
  }

  setIconPos(toggle: Toggle | null): void {
    toggle?.node.getChildByName('Handle')?.setPosition(toggle.isChecked ? knob.x : -knob.x, knob.y);
  }

  onMusic(): void {
    const isOn = this.musicToggle?.isChecked ?? false;
    AudioManager.setSoundEnabled(isOn);
    this.setIconPos(this.musicToggle);
  }

  onEffect(): void {
    const isOn = this.effectToggle?.isChecked ?? false;
    AudioManager.setEffectEnabled(isOn);
    if (isOn) AudioManager.resumeEffect();
    this.setIconPos(this.effectToggle);
  }

  onChat(): void {
    this.setIconPos(this.chatToggle);
  }

  onService(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.showWin1('Win1Feedback');
  }

  /** Out of the lobby to the login; out of a room as its own exit button does. */
  onExit(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    if (stage.scene?.name === Mgr.getMainName()) {
      SDKManager.playerLoginOut();
      return;
    }
    const menu = stage.scene?.getComponentsInChildren(Component).find((one) => one.constructor.name === roomMenu);
    if (menu) tell(menu.node, roomMenu, 'doExitClick');
  }

  onClose(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.closeWin1();
    const canvas = stage.scene?.getChildByName('Canvas');
    if (canvas && stage.scene?.name === 'ViewFishing') tell(canvas, 'ViewFishing', 'setAutoPause', false);
  }

  /** Kind 1: the terms; else the privacy policy. */
  onAgreeBtnClicked(event: TouchEvent, kind: string): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.showWin1AgreeMent(Number(kind));
  }

  onLogOffBtnClicked(event: TouchEvent): void {
    CommonUtils.doubleClickAvoid(event);
    Mgr.showWin2('Win2DeleteAccount');
  }
}
