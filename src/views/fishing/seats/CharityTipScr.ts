import { ResManager } from '#common/res/ResManager';
import { StepPaymentData } from '#data/StepPaymentData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { fmtSecToMMSS } from '#GameUtils/durations';
import { G } from '#GameUtils/G';
import type { Room } from '../room/parts';

/** Seconds that a player has to wait for the next claim, by the number of claims on this day. */
const waits = [0, 30, 60];

/** A sign above the player's own seat when the gold is used up. It counts down to the next claim of free coins, or leads to the shop. */
export class CharityTipScr extends Component {
  timeLabel!: Label;
  type1Node!: Node;
  /** Shown if the player has made all claims of this day. */
  type2Node!: Node;

  private room!: Room;
  private hasMore = false;
  /** The number of claims that the time of the next one depends on. */
  private used = -1;
  /** The time of the next claim, in milliseconds. */
  private due = 0;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    this.show();
    this.schedule(this.show, 0.5);
  }

  onCharTipClicked(): void {
    if (this.hasMore && clock.now() >= this.due) this.room.ui.doCharityReq();
    else {
      StepPaymentData.openFor(G.TopupQueneType.Bankrupt);
      if (this.hasMore) return;
    }
    ResManager.instance().destroyNode(this.node);
  }

  /** Called regularly, because the numbers may arrive late, and claims are counted anew at midnight. */
  private readonly show = (): void => {
    const { used, total } = this.room.ui.charity;
    if (used !== this.used) this.due = clock.now() + 1000 * (waits[Math.min(used, waits.length - 1)] ?? 0);
    this.used = used;
    this.hasMore = used < total;
    this.type1Node.active = this.hasMore;
    this.type2Node.active = !this.hasMore;
    const left = Math.ceil((this.due - clock.now()) / 1000);
    this.timeLabel.string = left > 0 ? fmtSecToMMSS(left) : '';
  };
}
