import type { Fish, FishRecord } from '../fish/Fish';
import { isCommon, takeAlong } from '../fish/takeAlong';
import { Game } from './Game';

/** How far around its target a robot's shot reaches, and the most fish that it hits there. */
const REACH = 220;
const VICTIMS = 4;
/** For how many milliseconds a robot aims at one fish. */
const HOLDS = 1200;

/** A game in which fish are hit. They die if their worth fits into what the game still pays, and its end pays the rest. */
export abstract class Hunt extends Game {
  private prey?: Fish;
  private letsGoAt = 0;

  protected catch(ids: readonly number[], most = this.left): FishRecord[] {
    const { sea, clock } = this.table;
    const met = [...new Set(ids)].flatMap((id) => sea.find(id) ?? []).filter((fish) => fish.canBeHit(clock.now()));
    const { DeadInfo, taken } = takeAlong(sea, met, this.price, most);
    this.left -= taken;
    this.won += taken;
    return DeadInfo;
  }

  protected override move(now: number): void {
    const around = this.table.sea.inView(now).filter(isCommon);
    if (now >= this.letsGoAt || !this.prey || !around.includes(this.prey)) {
      this.prey = this.dice.pick(around);
      this.letsGoAt = now + HOLDS;
    }
    const place = this.prey?.placeAt(now);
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

  /** Shoots at a place for a robot, and hits these fish. */
  protected abstract aim(place: { x: number; y: number }, fish: number[]): void;
}
