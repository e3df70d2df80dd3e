import { ResManager } from '#common/res/ResManager';
import { StepPaymentData } from '#data/StepPaymentData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { fmtSecToMMSS } from '#GameUtils/durations';
import { G } from '#GameUtils/G';
import type { Room } from '../room/parts';

/** Seconds between two claims of a day, by how many there were. */
const waits = [0, 30, 60];

/** Over the own seat of a player without gold: counts down to the next claim on free coins, or leads to what can be bought. */
export class CharityTipScr extends Component {
  timeLabel!: Label;
  type1Node!: Node;
  /** All has been claimed today. */
  type2Node!: Node;

  private room!: Room;
  private hasMore = false;
  /** When the next claim is due, in milliseconds. */
  private due = 0;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    const { used, total } = this.room.ui.charity;
    this.hasMore = used < total;
    this.due = clock.now() + 1000 * (waits[Math.min(used, waits.length - 1)] ?? 0);
    this.type1Node.active = this.hasMore;
    this.type2Node.active = !this.hasMore;
    this.show();
    if (this.hasMore) this.schedule(this.show, 0.5);
  }

  onCharTipClicked(): void {
    if (this.hasMore && clock.now() >= this.due) this.room.ui.doCharityReq();
    else {
      StepPaymentData.openFor(G.TopupQueneType.Bankrupt);
      if (this.hasMore) return;
    }
    ResManager.instance().destroyNode(this.node);
  }

  private readonly show = (): void => {
    const left = Math.ceil((this.due - clock.now()) / 1000);
    this.timeLabel.string = left > 0 ? fmtSecToMMSS(left) : '';
  };
}
