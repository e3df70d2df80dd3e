/*
 * Joins a node to its row in the table of entries, found by `btnName`: loading settles visibility,
 * the click handler and the red point, and a click opens the row's window and then sends its
 * tracking point, if it has one.
 */
import { RecodeData } from '#data/RecodeData';
import { Component } from '#engine/Component';
import { consoleLog } from '#GameUtils/consoleLog';
import { showWin1 } from '../navigation/windows';
import { RedPointManager } from '../redPoints/RedPointManager';
import { findEntry } from './entries';
import { FunSwitchManager } from './FunSwitchManager';
import { TapButton } from './TapButton';

/** A button of the lobby or the room that opens a window. It is hidden while its feature isn't open to the player. */
export class CustomButton extends Component {
  static override readonly requires = [TapButton];

  btnName = '';

  override onLoad(): void {
    const { btnName, node } = this;
    if (!findEntry(btnName)) {
      node.active = false;
      consoleLog('======按钮配置错误，没有配置按钮功能的面板名称：', btnName);
    } else {
      // Decided once, at loading; a switch that changes later doesn't show or hide the button by
      // itself.
      node.active = this.getBtnVisible();
      node.events.on('click', this.onBtnClicked, this);
      this.setBtnRedPoint();
    }
  }

  getBtnVisible(): boolean {
    // For example, 'pigBtn' asks the switch 'Piggy', while 'shopBtn' has none and stays visible.
    const key = FunSwitchManager.switchName[this.btnName];
    return key === undefined || FunSwitchManager.getSwitchState(key);
  }

  setBtnRedPoint(): void {
    const { red, redAt = [] } = findEntry(this.btnName) ?? {};
    if (red) RedPointManager.onSetItemRedIcon(this.node, red, 0, ...redAt);
  }

  onBtnClicked(): void {
    const { window, point } = findEntry(this.btnName) ?? {};
    if (!window) return;
    showWin1(window);
    if (point) RecodeData.sendRecodeById(point);
  }
}
