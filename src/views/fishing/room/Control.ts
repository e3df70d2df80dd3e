import type { Component } from '#engine/Component';
import type { Collider } from '#engine/collision/Collider';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { FishItemInfo } from '../../../../.cache/proto/schema';
import type { Fish } from './parts';
import type { TimedState } from './TimedStates';

/** What an item of the bar does to a seat for a while. */
export type RunningItem = 'lock' | 'freeze' | 'double' | 'split';

/** The room's controller, as its parts see it. */
export interface Control extends Component {
  /** Screen shakes move it. */
  readonly cameraNode: Node;
  /** Between the sea and its fish. */
  readonly cont: Node;
  /** Between the sea and the news; its origin is the upper left corner. */
  readonly panels: Node;
  readonly SceneType: number;
  readonly isAutoShoot: boolean;
  /** An item runs for the own seat. */
  readonly issuoding: boolean;
  readonly doubleTempleing: boolean;
  readonly fenlieing: boolean;
  readonly baozouing: boolean;
  /** A hero whom the player has beaten strikes, and holds the own cannon. */
  readonly plotBossState: boolean;
  /** Nuclear bombs may be dropped: no formation is in the way. */
  readonly mineAble: boolean;
  /** Gold that the player's bomb heads have won in this room, by item. */
  readonly bombsWon: ReadonlyMap<number, number>;
  /** What the golden pig's pool holds; 0 while nobody knows. */
  readonly glodpigScore: number;
  /** Seconds that an item still runs at the own seat, and that it runs in all; 0 when it doesn't. */
  timeLeft(item: RunningItem): number;
  timeOf(item: RunningItem): number;
  /** An item runs at a seat. */
  runsAt(chair: number, item: TimedState): boolean;
  chkIsBingDong(): boolean;

  /** The fish that the own lock holds. */
  readonly suodingFish: Fish | null;
  /** Somebody keeps the own cannon from firing: `pauseFire`, `setAutoPause`. */
  readonly isFirePaused: boolean;
  /** The player can't pay for a shot; the next touch clears it. */
  readonly notEnoughBullets: boolean;

  // Fingers on the sea, each call with one point
  doTouchesBegin(points: readonly Point[]): void;
  doTouchesMoved(points: readonly Point[]): void;
  doTouchesEnded(points: readonly Point[]): void;
  doTouchesCancelled(points: readonly Point[]): void;
  /** Something has met a fish: a bullet, or a probe that picks one. */
  onCollision(fish: Collider, other: Collider): void;
  /** The player has picked a fish to lock. */
  doSuoDinging(fish: Fish): void;
  /** No fish with that id is left. */
  onFishGone(id: number): void;
  /** An answer that names dead fish. Without `pays` their money comes another way. */
  dealFishDeadInfo(answer: { ChairID?: number; DeadInfo: readonly FishItemInfo[]; Cannon?: number }, pays?: boolean): void;

  doAutoShoot(on: boolean): void;
  /** The cannon rests while somebody holds such a token. */
  pauseFire(reason: string): () => void;
  setAutoPause(on: boolean): void;
  setNoBullets(on: boolean): void;
  /** A contest is over for the player: no bullets are left. */
  setEndWithNoBulletByZSS(): void;
  changeToTargetPao(): void;
  onShoot(from: Point, angle: number): void;
  /** The shot of a seat that holds the laser or a rocket; false for an ordinary cannon. */
  fireSpecial(chair: number, from: Point, angle: number): boolean;
  /** The player has touched the sea; true when a special game takes it. */
  tapSpecial(point: Point): boolean;
  /** The player has picked a fish for a bomb head. */
  doSendBomb(fish: Fish): void;
  /** A seat's rocket has met a fish. */
  rocketPhysics(chair: number, fish: Fish): void;
  chkMusic(): void;
  /** A boss of that kind has come, or the last of them has gone: some bring a sea of their own. */
  outBossChangeBg(isThere: boolean, kind: number): void;
  /** The sea hesitates for a moment, at a great catch. */
  slowDown(seconds: number): void;
  shakeScreen(times?: number): void;
  shakeScreenAct(): void;
}
