import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { ResManager } from '#common/res/ResManager';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { gamestate } from '#GameUtils/gamestate';
import { i18nMgr } from '#i18n/i18nMgr';
import type { TempleBoss } from '#rules/room/templeBosses';
import type { Room } from '../room/parts';
import { SceneType } from '../room/Scenery';
import { type BossTabs, hornsOf } from './BossTabs';
import type { Buying } from './Buying';
import type { Call } from './calls';

/** A button that calls something into the sea. It uses the item for that, or offers to buy one. */
export class CallButton extends Component {
  picture!: Sprite;
  /** The number of items that the player has, or the price of one. */
  txt!: Label;
  icon!: Node;
  timeDown!: Node;
  timeSp!: Sprite;
  /** The list of bosses to choose from. Only for the horn in the temple. */
  tabs: BossTabs | null = null;
  /** Called when the player buys the missing item. */
  buys: () => void = () => {};

  /** Creates a button for each call, as copies of `template`. */
  static all(calls: readonly Call[], template: CallButton, room: Room, buying: Buying, tabs: BossTabs | null = null): CallButton[] {
    return calls.map((call) => {
      const button = ResManager.instance().instantiateNode(template.node).getComponent(CallButton) as CallButton;
      template.node.parent?.addChild(button.node);
      button.join(call, room, buying);
      if (call.choosesBoss) button.tabs = tabs;
      return button;
    });
  }

  private call!: Call;
  private room!: Room;
  private buying!: Buying;
  private restsUntil = 0;

  join(call: Call, room: Room, buying: Buying): void {
    Object.assign(this, { call, room, buying });
    this.node.name = call.button;
    setSpriteFrame(this.picture, `res/ui/room/${call.picture}`);
  }

  refresh(): void {
    const { node, call, txt, icon, room } = this;
    node.active = GameSceneData.isIn(call.rooms) && !(call.changesSea && room.scenery.type !== SceneType.DEFULT);
    if (!node.active) return;
    const count = BagData.getItemCnt(call.item);
    const price = FuncCfg.getItemDataByID(call.item)?.BuyPrice ?? 0;
    icon.active = count === 0 && price > 0;
    txt.string = call.takes > 1 ? `${count}/${call.takes}` : `${icon.active ? price : count}`;
  }

  override update(): void {
    const left = (this.restsUntil - clock.now()) / 1000;
    if (this.timeDown.active !== left > 0) this.timeDown.active = left > 0;
    if (left > 0) this.timeSp.fillRange = left / this.call.rests;
  }

  onCall(): void {
    const { call } = this;
    if (clock.now() < this.restsUntil || !gamestate.chkCanSendInFishing() || this.isRefused()) return;
    if (this.tabs && GameSceneData.isRoom('temple')) this.tabs.toggle((boss) => this.callBoss(boss));
    else if (BagData.getItemCnt(call.item) >= call.takes) this.use();
    else if (!call.question) Mgr.alertTxt(call.none ?? '');
    else this.offer();
  }

  private use(): void {
    const { item, takes, rests, used } = this.call;
    if (!this.room.items.ask({ PID: item, Counts: takes, FishID: [] })) return;
    this.restsUntil = clock.now() + rests * 1000;
    used?.();
  }

  private isRefused(): boolean {
    const refusal = this.call.refusal?.(this.room);
    if (refusal) Mgr.alertTxt(refusal);
    return Boolean(refusal);
  }

  /**
   * Calls a boss, and buys the missing horns first. Checks again whether a boss can be called, because another player may have called one
   * while this player was choosing.
   */
  private callBoss(boss: TempleBoss): void {
    if (this.isRefused()) return;
    const { item } = this.call;
    const horns = hornsOf(boss);
    const missing = horns - BagData.getItemCnt(item);
    if (missing <= 0) this.room.items.ask({ PID: item, Counts: horns, FishID: [], FishType: boss.type });
    else Alert.confirm(i18nMgr._getLabel('tip_49', [horns, boss.name]), () => this.buy(missing, () => this.callBoss(boss)));
  }

  private buy(count: number, use: () => void): void {
    this.buys();
    const { item } = this.call;
    const vip = FuncCfg.getItemDataByID(item)?.VipLevel ?? 0;
    this.buying.buy({ item, count, vip, vipText: `${i18nMgr._getLabel('tip_57')}${vip}`, use });
  }

  private offer(): void {
    const { question, asksOnce } = this.call;
    // Another player may have called a boss while this player was reading the question.
    const buy = () => this.isRefused() || this.buy(1, () => this.onCall());
    if (!asksOnce) Alert.confirm(question, buy);
    else if (PlayerRecord.getDoNotTips()) buy();
    else {
      const confirm = (isChecked?: boolean) => {
        if (isChecked) PlayerRecord.setDoNotTips();
        buy();
      };
      Alert.confirmWithChkBox(question, confirm, () => {});
    }
  }
}
