import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import { G } from '#GameUtils/G';
import type { Fish, Room } from './parts';

/** The fish that the player's cannon follows while the lock item is active. */
export class Lock {
  fish: Fish | null = null;
  /** The id of the last fish. The next lock begins with the same fish if it is still on the screen. */
  private fishId: number | null = null;
  /** The place where the player has touched the empty sea. The next fish that comes there is chosen. */
  private touched: Point | null = null;

  constructor(
    private readonly room: Room,
    private readonly runs: () => boolean,
  ) {}

  /** Chooses the same fish as before if it can still be seen, otherwise the most valuable one. */
  choose(): void {
    if (!this.runs()) return;
    const { fish } = this.room;
    const before = this.fishId === null ? null : fish.getFishById(this.fishId).find((one) => one.chkIsInScreen());
    this.fish = before ?? fish.getMaxFishById();
  }

  /** Chooses the fish at a point that the player has touched. */
  pickAt(point: Point): void {
    const fish = this.room.hits.fishAt(point).find(canFollow);
    this.touched = fish ? null : point;
    if (!fish) return;
    if (fish !== this.fish) this.freeBullets();
    this.fish = fish;
  }

  /** Called when the lock's time is over. */
  end(): void {
    this.fishId = this.fish?.fishId ?? null;
    this.fish = this.touched = null;
    this.freeBullets();
  }

  /** Called when a fish has died or left. */
  drop(fishId: number): void {
    if (this.fish?.fishId === fishId) this.forget();
  }

  forget(): void {
    this.fish = null;
    this.fishId = null;
  }

  /** Called once a frame. */
  step(): void {
    if (!this.runs()) {
      // The player has moved to another seat.
      if (this.fish) this.forget();
      this.touched = null;
      return;
    }
    if (this.touched) this.pickAt(this.touched);
    const { fish } = this;
    if (!fish?.isValid || !fish.chkIsLive() || !fish.chkIsInScreen()) {
      this.forget();
      if (findsNext()) this.choose();
    } else if (fish.chkInVisible()) {
      this.room.bullets.clearBulletByFishId(fish.fishId);
      this.forget();
    }
  }

  private freeBullets(): void {
    const own = GameSceneData.getUserChairId();
    if (own !== null) this.room.bullets.onClearBulletFishId(own);
  }
}

/** Whether the lock finds the next fish by itself. If not, the player chooses it. */
const findsNext = (): boolean => G.SUODINGAUTO || G.KUANGBAOAUTO || GameSceneData.isRoom('temple');

function canFollow(fish: Fish): boolean {
  return fish.chkIsLive() && !fish.chkIsSpecialCallFish() && !fish.chkInVisible();
}
