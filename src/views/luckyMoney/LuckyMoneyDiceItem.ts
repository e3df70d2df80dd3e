import { done } from '#common/forms/reveal';
import { jumpTo, moveTo, quadraticIn, quadraticOut } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';

/** Pictures of the turning die in a second. */
const speed = 22;
/** Its jumps: how high, and how many seconds. */
const jumps = [
  [130, 0.72],
  [56, 0.42],
  [16, 0.24],
] as const;
/** How high it leaps to become the royal one, and the seconds up and down. */
const [leap, leapTime] = [150, 0.5];

/** A die: `await die.roll(multiple)`. The first side, a star, stands for ten. */
export class LuckyMoneyDiceItem extends Component {
  readonly picture!: Sprite;
  readonly shadow!: Node;
  /** Where it becomes the royal one. */
  readonly burst!: Skeleton;
  /** Those of the free die, and of the royal one. */
  readonly sides: readonly (readonly SpriteFrame[])[] = [];
  readonly turning: readonly (readonly SpriteFrame[])[] = [];

  private look = 0;
  private rolling = 0;

  async roll(multiple: number): Promise<void> {
    const { node } = this.picture;
    this.rolling = 0.01;
    for (const [high, seconds] of jumps) {
      await done(node, jumpTo(seconds, 0, 0, high, 1));
      AudioManager.sound(AudioManager.GAME_SFX.item_drop);
      if (high === jumps[1][0]) this.lie(multiple);
    }
  }

  /** Leaps up, and comes down as the royal die. */
  async ennoble(): Promise<void> {
    const { node } = this.picture;
    this.rolling = 0.01;
    await done(node, moveTo(leapTime, 0, leap).easing(quadraticOut));
    this.look = 1;
    this.burst.setAnimation(0, 'animation');
    AudioManager.sound(AudioManager.GAME_SFX.jinbiget);
    await done(node, moveTo(leapTime, 0, 0).easing(quadraticIn));
    AudioManager.sound(AudioManager.GAME_SFX.item_drop);
    this.lie(10);
  }

  private lie(multiple: number): void {
    this.rolling = 0;
    this.picture.frame = this.sides[this.look]?.[multiple === 10 ? 0 : multiple - 1] ?? null;
  }

  override update(dt: number): void {
    const { rolling, picture, shadow } = this;
    const turning = this.turning[this.look] ?? [];
    shadow.scale = 1 - picture.node.y / 300;
    if (rolling === 0) return;
    this.rolling += dt;
    picture.frame = turning[Math.floor(rolling * speed) % turning.length] ?? null;
  }
}
