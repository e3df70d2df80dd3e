import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { WheelEvent } from '#rules/dragonGirl';
import { awardOfEvent, TreasureKind } from '../dragonGirl/treasureAwards';
import { Slot } from '../effects/Slot';
import { SeatPuffer } from '../games/SeatPuffer';
import { isAboveButtons, overCannon } from '../room/seatPlaces';

const distance = 185;
const pufferDistance = 150;
/** The place of the wheel's words at a seat with buttons below it, measured from the wheel. */
const beside = { x: 205, y: 10 };
/** Seconds after which a disc is removed even if the message that ends it has been lost. */
const longest = 80;
/**
 * Seconds for which other players see the wheel turn after its result has arrived, and seconds between the two results that it may have.
 */
const runsOn = 5;
const second = 8;

/** Discs above the seats of other players who are playing a game in a window: the dragon girl's wheel or a puffer. */
export class SeatDiscs {
  private readonly slots: readonly Slot[];
  /** The chairs whose disc is shown or loading. */
  private readonly playing = new Set<number>();

  constructor(
    private readonly owner: Component,
    layer: Node,
  ) {
    this.slots = Slot.forChairs(layer);
  }

  show(chair: number): void {
    this.lay('room/seatWheel', chair, distance, (wheel) => {
      if (isAboveButtons(chair)) wheel.getChildByName('words')?.setPosition(beside.x, beside.y);
    });
  }

  /** Shows a puffer together with its prize. */
  showPuffer(chair: number, score: number): void {
    this.lay('room/seatPuffer', chair, pufferDistance, (node) => node.getComponent(SeatPuffer)?.init(score));
  }

  /** Shows the new prize of a puffer that was hit. If the prize is 0, the puffer bursts. */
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

  /** Called when a player's wheel has its result. The disc is removed a little later, and the award is shown. */
  stop(chair: number, event: number, count: number, times?: number): void {
    const tell = (score: number, award: number, ...more: number[]) =>
      LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, score, award, chair, ...more);
    this.owner.scheduleOnce(() => {
      if (!this.playing.has(chair)) return;
      this.end(chair);
      const award = awardOfEvent[event];
      if (award === undefined || (event === WheelEvent.Beast && count === 0) || (event === WheelEvent.Points && !times)) return;
      const points = event === WheelEvent.Points && times;
      tell(count, award, ...(points ? [points] : []));
      if (points) this.owner.scheduleOnce(() => tell(points, TreasureKind.girlsPoints), second);
    }, runsOn);
  }
}
