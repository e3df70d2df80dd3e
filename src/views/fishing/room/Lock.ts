import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import type { Fish, Room } from './parts';
import { cannonPlace } from './seatPlaces';

/** Behind the own cannon, where it can't point: up to so far beside the place that it turns about, and from so far below it on. */
const behind = { aside: 120, below: 40 };

/** The fish that the own cannon follows while the lock runs. */
export class Lock {
  fish: Fish | null = null;
  /** Outlives the lock: the next one begins with the same fish, if that is still to be seen. */
  private fishId: number | null = null;

  constructor(
    private readonly room: Room,
    private readonly runs: () => boolean,
  ) {}

  /** Takes the fish of before while it can be seen, else the most precious one. */
  choose(): void {
    if (!this.runs()) return;
    const { fish } = this.room;
    const before = this.fishId === null ? null : fish.getFishById(this.fishId).find((one) => one.chkIsInScreen() && this.canAim(one));
    this.fish = before ?? fish.getMaxFishById((one) => this.canAim(one));
  }

  /** The player touches the sea; false where no fish is that can be followed. */
  pickAt(point: Point): boolean {
    const fish = this.room.hits.fishAt(point).find((one) => canFollow(one) && this.canAim(one));
    if (!fish) return false;
    if (fish !== this.fish) this.freeBullets();
    this.fish = fish;
    return true;
  }

  /** The time of the lock is over. */
  end(): void {
    this.fishId = this.fish?.fishId ?? null;
    this.fish = null;
    this.freeBullets();
  }

  /** A fish has died. */
  drop(fishId: number): void {
    if (this.fish?.fishId === fishId) this.forget();
  }

  forget(): void {
    this.fish = null;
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
    if (!fish?.isValid || !fish.chkIsLive() || !fish.chkIsInScreen() || !this.canAim(fish)) {
      this.forget();
      this.choose();
    } else if (fish.chkInVisible()) {
      this.room.bullets.clearBulletByFishId(fish.fishId);
      this.forget();
    }
  }

  private canAim({ fishId }: Fish): boolean {
    const cannon = cannonPlace(GameSceneData.getUserChairId());
    const { x, y } = this.room.fish.getWorldPos(fishId);
    return cannon.y - y < behind.below || Math.abs(cannon.x - x) > behind.aside;
  }

  private freeBullets(): void {
    const own = GameSceneData.getUserChairId();
    if (own !== null) this.room.bullets.onClearBulletFishId(own);
  }
}

function canFollow(fish: Fish): boolean {
  return fish.chkIsLive() && !fish.chkIsSpecialCallFish() && !fish.chkInVisible();
}
