import type { Point } from '#engine/Matrix';
import { FishRole } from '#rules/room/FishRole';
import type { ModuleFishBase } from './ModuleFishBase';

/** Combinations of fish that share an id: how many there are, a kind that must be among them (0 for any), and what the whole counts as. */
const combinations = [
  { count: 3, kind: 0, reward: 61 },
  { count: 4, kind: 8, reward: 62 },
  { count: 4, kind: 11, reward: 63 },
  { count: 5, kind: 0, reward: 64 },
];

/** The living fish, in the order in which they came, and the questions that other parts ask about them. */
export class Shoal {
  readonly all: ModuleFishBase[] = [];

  withId(id: number): ModuleFishBase[] {
    return this.all.filter((fish) => fish.fishId === id);
  }

  ofKind(kind: number): ModuleFishBase[] {
    return this.all.filter((fish) => fish.kindId === kind);
  }

  remove(fish: ModuleFishBase): boolean {
    const place = this.all.indexOf(fish);
    if (place >= 0) this.all.splice(place, 1);
    return place >= 0;
  }

  /** The kind that a catch of this id counts as, or 0 if no fish has the id. */
  kindOf(id: number): number {
    const fish = this.withId(id);
    const whole = combinations.find(({ count, kind }) => fish.length === count && (!kind || fish.some((one) => one.kindId === kind)));
    return whole?.reward ?? fish[0]?.kindId ?? 0;
  }

  catchesAll(id: number): boolean {
    return this.withId(id).some((fish) => fish.newType === FishRole.Charged);
  }

  /** The ids of all fish whose kind isn't higher than `kind`. */
  upTo(kind: number): number[] {
    return this.all.filter(({ kindId }) => kindId <= kind).map(({ fishId }) => fishId);
  }

  /** The most valuable fish that can be aimed at. */
  best(): ModuleFishBase | null {
    let best: ModuleFishBase | null = null;
    for (const fish of this.all) {
      const isBetter = fish.fishCfg.lock_order > (best?.fishCfg.lock_order ?? 0);
      if (isBetter && fish.chkIsInScreen() && !fish.motion.isWaiting && !fish.inVisible) best = fish;
    }
    return best;
  }

  inScreen(): number {
    let count = 0;
    for (const fish of this.all) if (fish.chkIsInScreen()) count++;
    return count;
  }

  /** The middle between some fish on the screen. Far outside the screen if there are none. */
  middle(belongs: (fish: ModuleFishBase) => boolean): Point {
    let [x, y, count] = [0, 0, 0];
    for (const fish of this.all) {
      if (!belongs(fish)) continue;
      x += fish.node.world.tx;
      y += fish.node.world.ty;
      count++;
    }
    return count > 0 ? { x: x / count, y: y / count } : { x: -1000, y: -1000 };
  }
}
