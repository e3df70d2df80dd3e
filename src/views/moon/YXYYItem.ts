import type { ItemStrip } from '#common/forms/ItemStrip';
import { done } from '#common/forms/reveal';
import { scaleTo } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import type { ResponseOf } from '#proto/messages';
import { TOUR_CHOICES } from '#rules/moonTour';

type Floor = ResponseOf<'YueXiaYouYuanInfoResp'>;
export type Cell = Floor['FloorInfo'][number];

/** The award of a cell that is still covered. */
const nothing = { ID: -1, Counts: 0 };

/** A cell of the tour through the moonlit garden. */
export class YXYYItem extends Component {
  readonly back!: Node;
  readonly front!: Node;
  readonly plus!: Node;
  readonly light!: Node;
  readonly portal!: Node;
  readonly award!: ItemStrip;

  cell: Cell | null = null;
  private controller: { onCell(cell: Cell): unknown } | null = null;

  setController(controller: { onCell(cell: Cell): unknown }): void {
    this.controller = controller;
  }

  setItemInfo({ FloorInfo, IsOpen, IsLock }: Floor, index: number): void {
    this.cell = FloorInfo[index] ?? null;
    const isChoice = !IsOpen && index < TOUR_CHOICES;
    // Until the first cell is uncovered, a server may still send what the floor contains.
    this.show(IsOpen && !IsLock ? null : this.cell, isChoice);
    this.light.active = isChoice && this.isKnown;
    this.plus.active = isChoice && !this.isKnown;
  }

  /** Covers the award. */
  openCard(seconds: number): Promise<void> {
    return this.turn(seconds, () => this.show(null));
  }

  /** Uncovers the award. A treasure is shown as an item first. A portal takes its place when the floor is shown again. */
  seakCard(seconds: number, found: Cell): Promise<void> {
    return this.turn(seconds, () => this.show({ ...found, IsBigAward: false }));
  }

  onTap(): unknown {
    return this.cell && this.controller?.onCell(this.cell);
  }

  private get isKnown(): boolean {
    return (this.cell?.Award ?? nothing).ID !== nothing.ID;
  }

  private async turn(seconds: number, show: () => void): Promise<void> {
    await new Promise<void>((goOn) => this.scheduleOnce(() => goOn(), seconds));
    AudioManager.sound(AudioManager.GAME_SFX.turntable5);
    await done(this.node, scaleTo(0.12, 0, 1));
    this.light.active = false;
    this.plus.active = false;
    show();
    await done(this.node, scaleTo(0.12, 1, 1));
  }

  private show(cell: Cell | null, isChoice = false): void {
    const { ID = 0, Counts = 0 } = cell?.Award ?? nothing;
    this.front.active = isChoice || ID !== nothing.ID;
    this.back.active = !this.front.active;
    // A treasure that the player has still to choose is not shown as a portal.
    this.portal.active = !isChoice && (cell?.IsBigAward ?? false);
    this.award.fill(ID === nothing.ID || this.portal.active ? [] : [{ ID, Counts }]);
  }
}
