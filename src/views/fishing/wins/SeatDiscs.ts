import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { awardOfEvent, pointsEvent, TreasureKind } from '../dragonGirl/treasureAwards';
import { Slot } from '../effects/Slot';
import { SeatPuffer } from '../games/SeatPuffer';
import { overCannon } from '../room/seatPlaces';

const distance = 185;
const pufferDistance = 150;
/** Seconds after which a disc goes by itself: the message that ends it must have been lost. */
const longest = 80;
/** Seconds for which others see the wheel run on although its result is known, and seconds between its two results. */
const runsOn = 5;
const second = 8;

/** What stands over the seats of other players who play a game in a window of their own: the dragon girl's wheel, or a puffer. */
export class SeatDiscs {
  private readonly slots: readonly Slot[];
  /** Chairs that have one, or will as soon as it is loaded. */
  private readonly playing = new Set<number>();

  constructor(
    private readonly owner: Component,
    layer: Node,
  ) {
    this.slots = Slot.forChairs(layer);
  }

  show(chair: number): void {
    this.lay('room/seatWheel', chair, distance);
  }

  /** A puffer, with the prize that it holds. */
  showPuffer(chair: number, score: number): void {
    this.lay('room/seatPuffer', chair, pufferDistance, (node) => node.getComponent(SeatPuffer)?.init(score));
  }

  /** The puffer was hit; without a prize it bursts. */
  changeScore(chair: number, score: number): void {
    this.slots[chair]?.node?.getComponent(SeatPuffer)?.changeScore(score);
  }

  /** Removes the disc of a chair, or all of them. */
  end(chair?: number): void {
    if (chair === undefined) {
      for (const one of this.playing) this.end(one);
      return;
    }
    this.playing.delete(chair);
    this.slots[chair]?.clear();
  }

  private lay(path: string, chair: number, distance: number, prepare?: (node: Node) => void): void {
    const slot = this.slots[chair];
    this.playing.add(chair);
    slot?.show(path, overCannon(chair, distance, distance), (node) => {
      prepare?.(node);
      this.owner.scheduleOnce(() => slot.node === node && this.end(chair), longest);
    });
  }

  /** The wheel has stopped: a little later the disc goes, and the result is told. */
  stop(chair: number, event: number, count: number, times?: number): void {
    const tell = (score: number, award: number, ...more: number[]) =>
      LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, score, award, chair, ...more);
    this.owner.scheduleOnce(() => {
      if (!this.playing.has(chair)) return;
      this.end(chair);
      const award = awardOfEvent[event];
      if (award === undefined || (event === 4 && count === 0) || (event === pointsEvent && !times)) return;
      const points = event === pointsEvent && times;
      tell(count, award, ...(points ? [points] : []));
      if (points) this.owner.scheduleOnce(() => tell(points, TreasureKind.girlsPoints), second);
    }, runsOn);
  }
}
