import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { RecodeData } from '../data/RecodeData';
import { consoleLog } from '../GameUtils/consoleLog';
import { FunSwitchManager } from './FunSwitchManager';
import { showWin1, showWin2, showWin3, showWin4 } from './mgr/windows';
import { RedPointManager } from './RedPointManager';
import { doubleClickAvoid } from './utils/clicks';

/** The window behind each button, and the point that is tracked when it is opened. */
const entries: Partial<Record<string, readonly [window: string, point?: number]>> = {
  bagBtn: ['Win1NewBag', 26],
  giftBtn: ['Win1GiftShop', 29],
  taskBtn: ['Win1Task', 33],
  mailBtn: ['Win1Mail', 35],
  shopBtn: ['Win1Shop'],
  goldCardBtn: ['Win1SuperVip', 10],
  vipBtn: ['Win1VipPower', 14],
  growBtn: ['Win1GrowthFund', 20],
  btnChkin: ['Win1ChkIn', 46],
  exchangeBtn: ['Win1Exchange', 47],
  btnOntimereward: ['Win1ontimeReward', 45],
  btn_red: ['Win1RedPackets'],
  phoneBtn: ['Win1BindTel'],
  findDragonBtn: ['Win1TreasureHunt', 48],
  seriousShopBtn: ['Win1MyseriousShop', 82],
  activityBtn: ['Win1Activity', 114],
  shareBtn: ['Win1NewRedPackets'],
  pigBtn: ['Win2Piggy'],
  bottleBtn: ['Win1Bottle'],
  newPlayerTaskBtn: ['Win1NewPlayerTask'],
  ArtifactBtn: ['Win1ArtifactView'],
  SaiJiBtn: ['Win1SaiJi'],
};

/** Where the red point lies on buttons whose picture doesn't fill their corner. */
const redPlaces: Partial<Record<string, readonly [x: number, y: number]>> = {
  bagBtn: [0.7, 0.6],
  giftBtn: [0.7, 0.6],
  taskBtn: [0.7, 0.6],
  mailBtn: [0.7, 0.6],
  activityBtn: [0.7, 0.6],
  SaiJiBtn: [0.7, 0.2],
};

const show = [showWin1, showWin2, showWin3, showWin4];

/** An entry of the lobby or the room: it opens a window, and is there only while its feature is open to the player. */
export class CustomButton extends Component {
  static override readonly requires = [Button];

  /** The layer of its window, 1 to 4. */
  showWinType = 0;
  btnName = '';

  override onLoad(): void {
    const { showWinType, btnName, node } = this;
    if (showWinType === 0) {
      node.active = false;
      consoleLog('======按钮配置错误，没有配置面板层级：', btnName);
    } else if (!entries[btnName]) {
      node.active = false;
      consoleLog('======按钮配置错误，没有配置按钮功能的面板名称：', btnName);
    } else {
      node.active = this.getBtnVisible();
      node.events.on('click', this.onBtnClicked, this);
      this.setBtnRedPoint();
    }
  }

  getBtnVisible(): boolean {
    const key = FunSwitchManager.switchName[this.btnName];
    return key === undefined || FunSwitchManager.getSwitchState(key);
  }

  setBtnRedPoint(): void {
    const { RedType, onSetItemRedIcon } = RedPointManager;
    const { btnName, node } = this;
    if (btnName in RedType) onSetItemRedIcon(node, RedType[btnName as keyof typeof RedType], 0, ...(redPlaces[btnName] ?? []));
  }

  onBtnClicked(event: TouchEvent): void {
    doubleClickAvoid(event);
    const [window, point] = entries[this.btnName] ?? [];
    if (!window) return;
    show[this.showWinType - 1]?.(window);
    if (point) RecodeData.sendRecodeById(point);
  }
}
