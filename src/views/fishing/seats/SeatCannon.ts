import { loadSpine } from '#common/res/loading';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { SkeletonData } from '#engine/animation/SkeletonData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { ModuleDanTouUVAni } from './ModuleDanTouUVAni';
import type { SeatPower } from './SeatPower';

/** How a cannon and its wings look. */
export interface CannonLook {
  /** Path of its skeleton; "" for one that is drawn by frames. */
  cannon: string;
  /** Its number. */
  id: number;
  /** How fast that plays. */
  speed?: number;
  /** Path of a wing's skeleton; none without wings. */
  wing?: string;
  /** Size of the right wing; the left one is its mirror image. */
  wingScale?: readonly [number, number];
}

/** A part of the way to its aim that the barrel turns in a second: it is there before the shot leaves it. */
const swiftness = 40;

/** A cannon that turns with its wings and fires. At rest it points up; whoever places it turns its node. */
export class SeatCannon extends Component {
  /** Everything that turns. */
  barrel!: Node;
  cannon!: Skeleton;
  wings: Skeleton[] = [];
  launcher!: ModuleDanTouUVAni;
  /** Its shots scatter. */
  split!: SeatPower;

  private release: (() => void) | null = null;
  private look: CannonLook | null = null;
  private aim = 0;

  override onLoad(): void {
    for (const skeleton of [this.cannon, ...this.wings]) skeleton.cacheMode = 'shared';
    this.cannon.onEvent = () => this.release?.();
  }

  /** The old look stays until the new one has come. */
  wear(look: CannonLook): void {
    const before = this.look;
    this.look = look;
    this.launcher.playStart(look.id);
    if (!look.cannon) this.cannon.data = null;
    else if (before?.cannon !== look.cannon) {
      this.load(look.cannon, (data) => {
        this.cannon.data = data;
        this.cannon.timeScale = look.speed ?? 1;
        this.cannon.setAnimation(0, 'stand', true);
      });
    }
    this.wearWings(look, before?.wing);
  }

  /** Degrees from straight ahead, clockwise: -90 to 90. */
  turn(degrees: number): void {
    this.aim = degrees;
  }

  /** Calls back when the shot leaves the barrel: at once while there is no cannon to be seen. */
  fire(release: () => void): void {
    const { cannon } = this;
    this.release = release;
    if (!cannon.data) {
      this.launcher.playShoot();
      release();
      return;
    }
    cannon.setAnimation(0, 'animation');
    cannon.addAnimation(0, 'stand', true);
  }

  override update(dt: number): void {
    const { barrel, aim } = this;
    const left = aim - barrel.rotation;
    if (left !== 0) barrel.rotation = Math.abs(left) < 0.5 ? aim : barrel.rotation + left * Math.min(1, dt * swiftness);
  }

  private wearWings({ wing, wingScale = [1, 1] }: CannonLook, before: string | undefined): void {
    const [x, y] = wingScale;
    for (const [i, half] of this.wings.entries()) half.node.setScale(i === 0 ? x : -x, y);
    if (wing === before) return;
    if (!wing) for (const half of this.wings) half.node.active = false;
    else {
      this.load(wing, (data) => {
        for (const half of this.wings) {
          half.node.active = true;
          half.data = data;
          half.setAnimation(0, 'start');
          half.addAnimation(0, 'standby', true);
        }
      });
    }
  }

  private load(path: string, show: (data: SkeletonData) => void): void {
    loadSpine(path, (data) => {
      if (this.isValid && (this.look?.cannon === path || this.look?.wing === path)) show(data);
    });
  }
}
