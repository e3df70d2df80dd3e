import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { LNotificationCenter } from '../../../GameUtils/LNotificationCenter';
import { NotifyKey } from '../../../GameUtils/NotifyKey';
import { awardOfEvent, pointsEvent, TreasureKind } from '../dragonGirl/treasureAwards';
import { Slot } from '../effects/Slot';
import { SeatPuffer } from '../games/SeatPuffer';
import { overCannon } from '../room/seatPlaces';

const distance = 185;
const pufferDistance = 150;
/** Seconds after which its end was lost on the way. */
const longest = 80;
/** Seconds in which the others see the wheel run on after its result is known, and between its two results. */
const runsOn = 5;
const second = 8;

/** What stands over the seat of another player, who plays a game in a window of his own: a wheel, or a puffer. There is one at a time. */
export class SeatDiscs {
  private readonly slot: Slot;
  /** Whose it is. */
  private chair: number | null = null;

  constructor(
    private readonly owner: Component,
    layer: Node,
  ) {
    this.slot = new Slot(layer);
  }

  show(chair: number): void {
    this.lay('room/seatWheel', chair, distance);
  }

  /** With its prize. */
  showPuffer(chair: number, score: number): void {
    this.lay('room/seatPuffer', chair, pufferDistance, (node) => node.getComponent(SeatPuffer)?.init(score));
  }

  /** The puffer was hit; without a prize it bursts. */
  changeScore(chair: number, score: number): void {
    if (this.chair === chair) this.slot.node?.getComponent(SeatPuffer)?.changeScore(score);
  }

  /** That of a chair, or whosever it is. */
  end(chair = this.chair): void {
    if (this.chair !== chair) return;
    this.slot.clear();
    this.chair = null;
  }

  private lay(path: string, chair: number, distance: number, prepare?: (node: Node) => void): void {
    this.end();
    this.chair = chair;
    this.slot.show(path, overCannon(chair, distance, distance), (node) => {
      prepare?.(node);
      this.owner.scheduleOnce(() => this.slot.node === node && this.end(), longest);
    });
  }

  /** The wheel has stopped: a little later the disc goes, and the result is told. */
  stop(chair: number, event: number, count: number, times?: number): void {
    const tell = (score: number, award: number, ...more: number[]) =>
      LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, score, award, chair, ...more);
    this.owner.scheduleOnce(() => {
      if (this.chair !== chair) return;
      this.end();
      const award = awardOfEvent[event];
      if (award === undefined || (event === 4 && count === 0) || (event === pointsEvent && !times)) return;
      const points = event === pointsEvent && times;
      tell(count, award, ...(points ? [points] : []));
      if (points) this.owner.scheduleOnce(() => tell(points, TreasureKind.girlsPoints), second);
    }, runsOn);
  }
}
