import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import type { Part, Room } from '../fishing/room/parts';
import { suits } from './suits';

/** Seconds in which a suit flies to the player's seat. */
const flight = 1.6;
const [some, full] = [0xffffff, 0xffe37a];

/** The panel of the second room that shows the player's suits. */
export class ModuleFishUICrabInfoLayer extends Component implements Part {
  readonly panel!: TopPanel;
  /** The total number of suits. On narrow screens, nothing else is shown. */
  readonly all!: Label;
  readonly lbls!: readonly Label[];
  readonly icons!: readonly Node[];
  /** Marks the suits of which the player can't have more. */
  readonly iMax!: readonly Node[];
  /** Shown if the player has any suits. */
  readonly effect!: Node;

  private room: Room | null = null;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    this.panel.come();
    for (const name of ['ConvertCrab', 'ConvertCrabAll'] as const) observe(this, name, ({ Prop }) => this.onTraded(Prop));
    LNotificationCenter.addObserver(this, NotifyKey.ON_SUITS, (suit?: number) => this.refreshUI(suit));
    LNotificationCenter.addObserver(this, NotifyKey.onSceneInited, () => this.initUI());
    this.initUI();
  }

  onBtnClick(): void {
    Mgr.showWin1('Win1CrabChargeAndRank');
  }

  initUI(): void {
    const counts = PlayerRecord.getCrabInfo() ?? [];
    const most = PlayerRecord.getMaxCrabInfo() ?? [];
    for (const [i, label] of this.lbls.entries()) {
      const count = counts[i] ?? 0;
      const isFull = count > 0 && count >= (most[i] ?? 0);
      label.string = `${count}`;
      label.node.color = isFull ? full : some;
      const [icon, mark] = [this.icons[i], this.iMax[i]];
      if (icon) icon.opacity = count > 0 ? 255 : 120;
      if (mark) mark.active = isFull;
    }
    const sum = counts.reduce((all, count) => all + count, 0);
    this.all.string = `${sum}`;
    this.effect.active = sum > 0;
  }

  /** Called when a suit flies to the seat. Updates the numbers afterwards, and explains the first suit. */
  private refreshUI(suit?: number): void {
    this.scheduleOnce(() => this.initUI(), flight);
    const isHanging = this.panel.body.y === 0;
    const guide = suit && isHanging && FuncCfg.getNewHandCfgByItemId(suit);
    if (guide) this.room?.ui.point(guide, () => this.panel.node);
  }

  /** Sets the numbers that the server sends after an exchange. */
  private onTraded(left: ResponseOf<'ConvertCrab'>['Prop']): void {
    if (!left) return;
    const counts = PlayerRecord.getCrabInfo() ?? [];
    const told = new Map(left.Info.map(({ ID = 0, Counts = 0 }) => [ID, Counts]));
    for (const [suit, count] of told) BagData.setItemCnt(suit, count);
    // The server needn't name suits whose number stays the same.
    PlayerRecord.setCrabInfo(suits.map((suit, i) => told.get(suit) ?? counts[i] ?? 0));
    this.initUI();
  }
}
