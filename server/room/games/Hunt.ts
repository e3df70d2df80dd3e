import type { Fish, FishRecord } from '../fish/Fish';
import { isCommon, takeAlong } from '../fish/takeAlong';
import { Game } from './Game';

/** How far around a place a robot's shot reaches, and how many fish it meets there at most. */
const REACH = 220;
const VICTIMS = 4;

/** A game in which fish are hit. Those whose worth fits into what it still pays are taken along; its end brings the rest. */
export abstract class Hunt extends Game {
  protected catch(ids: readonly number[]): FishRecord[] {
    const { sea, clock } = this.table;
    const met = [...new Set(ids)].flatMap((id) => sea.find(id) ?? []).filter((fish) => fish.canBeHit(clock.now()));
    const { DeadInfo, taken } = takeAlong(sea, met, this.price, this.left);
    this.left -= taken;
    this.won += taken;
    return DeadInfo;
  }

  protected override move(now: number): void {
    const around = this.table.sea.inView(now).filter(isCommon);
    const place = this.dice.pick(around)?.placeAt(now);
    if (!place) return;
    const isNear = (fish: Fish) => {
      const { x, y } = fish.placeAt(now);
      return Math.hypot(x - place.x, y - place.y) < REACH;
    };
    const near = around.filter(isNear).slice(0, VICTIMS);
    this.aim(
      place,
      near.map(({ id }) => id),
    );
  }

  /** A robot shoots at a place, and meets these there. */
  protected abstract aim(place: { x: number; y: number }, fish: number[]): void;
}
