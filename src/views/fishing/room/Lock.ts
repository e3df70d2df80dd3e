import { GameSceneData } from '../../../data/room/GameSceneData';
import { G } from '../../../GameUtils/G';
import type { Fish, Room } from './parts';

/** Kinds that dive, and can't be followed then. */
const divers: readonly number[] = [1100, 1121, 1810];

/** The fish that the own cannon follows while the lock runs. */
export class Lock {
  fish: Fish | null = null;
  /** Before this one. */
  last: Fish | null = null;
  /** The player has picked it. */
  isPicked = false;
  /** Outlives the lock: the next one begins with the same fish, if that is still to be seen. */
  private fishId: number | null = null;

  constructor(
    private readonly room: Room,
    private readonly runs: () => boolean,
  ) {}

  /** Takes the fish of before, or the most precious one. */
  choose(): void {
    if (!this.runs()) return;
    const { fish } = this.room;
    const found = this.fishId === null ? fish.getMaxFishById() : (fish.getFishById(this.fishId)[0] ?? null);
    if (!found || (this.fishId !== null && !found.chkIsInScreen())) return;
    this.fish = this.last = found;
    this.fishId = found.fishId;
  }

  /** The player has touched a fish. */
  pick(fish: Fish): void {
    if (!this.runs() || fish === this.fish) return;
    this.freeBullets();
    this.isPicked = true;
    this.last = this.fish;
    this.fish = fish;
  }

  /** The time of the lock is over. */
  end(): void {
    this.fishId = this.fish?.fishId ?? null;
    this.fish = this.last = null;
    this.freeBullets();
  }

  /** A fish has died. */
  drop(fishId: number): void {
    if (this.fish?.fishId === fishId) this.forget();
  }

  forget(): void {
    this.fish = this.last = null;
    this.fishId = null;
  }

  /** Once a frame. */
  step(): void {
    const { fish } = this;
    if (!this.runs()) {
      // The player has changed seats.
      if (fish) this.forget();
      return;
    }
    if (!fish?.isValid || !fish.chkIsInScreen()) {
      this.forget();
      if (GameSceneData.isRoom('temple') || G.SUODINGAUTO || G.KUANGBAOAUTO) this.choose();
    } else if (divers.includes(fish.kindId) && fish.chkInVisible()) {
      this.room.bullets.clearBulletByFishId(fish.fishId);
      this.forget();
    }
  }

  private freeBullets(): void {
    const own = GameSceneData.getUserChairId();
    if (own !== null) this.room.bullets.onClearBulletFishId(own);
  }
}
