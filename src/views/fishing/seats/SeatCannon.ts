import { loadSpine } from '#common/res/loading';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { SkeletonData } from '#engine/animation/SkeletonData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { ModuleDanTouUVAni } from './ModuleDanTouUVAni';
import type { SeatPower } from './SeatPower';

/** What a cannon and its wings look like. */
export interface CannonLook {
  /** The path of the cannon's skeleton. Empty for a launcher that is drawn with pictures. */
  cannon: string;
  /** The cannon's number. */
  id: number;
  /** The speed at which the cannon's animations play. */
  speed?: number;
  /** The path of the wings' skeleton. Undefined without wings. */
  wing?: string;
  /** The scale of the right wing. The left wing is its mirror image. */
  wingScale?: readonly [number, number];
}

/** The part of the missing angle that the barrel turns in a second. It must be fast enough to arrive before the shot leaves the barrel. */
const swiftness = 40;

/** A cannon that turns together with its wings, and fires. It points up at rest. To let it point elsewhere at rest, turn its node. */
export class SeatCannon extends Component {
  /** Holds everything that turns. */
  barrel!: Node;
  cannon!: Skeleton;
  wings: Skeleton[] = [];
  launcher!: ModuleDanTouUVAni;
  /** The effect that shows that the cannon's shots are split. */
  split!: SeatPower;

  private release: (() => void) | null = null;
  private look: CannonLook | null = null;
  private aim = 0;

  override onLoad(): void {
    for (const skeleton of [this.cannon, ...this.wings]) skeleton.cacheMode = 'shared';
    this.cannon.onEvent = () => this.release?.();
  }

  /** Changes the looks. The old looks stay until the new ones are loaded. */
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

  /** Turns the cannon by -90 to 90 degrees, clockwise from straight ahead. */
  turn(degrees: number): void {
    this.aim = degrees;
  }

  /** Fires the cannon. `release` is called when the shot leaves the barrel, or at once if the cannon isn't loaded yet. */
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
