import { done } from '#common/forms/reveal';
import { jumpTo, moveTo, quadraticIn, quadraticOut } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';

/** Number of pictures per second while the die turns. */
const speed = 22;
/** The die's jumps: the height, and the duration in seconds. */
const jumps = [
  [130, 0.72],
  [56, 0.42],
  [16, 0.24],
] as const;
/** The height to which the free die jumps before it turns into the royal one, and the seconds for each direction. */
const [leap, leapTime] = [150, 0.5];

/** A die. `await die.roll(multiple)` throws it. Its first side shows a star and stands for ten. */
export class LuckyMoneyDiceItem extends Component {
  readonly picture!: Sprite;
  readonly shadow!: Node;
  /** The effect with which the free die turns into the royal one. */
  readonly burst!: Skeleton;
  /** The pictures of the sides and of the turning die, each for the free die and for the royal one. */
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
      // The die stops turning when it lands for the second time.
      if (high === jumps[1][0]) this.showSide(multiple);
    }
  }

  /** Jumps up, and comes down as the royal die. */
  async ennoble(): Promise<void> {
    const { node } = this.picture;
    this.rolling = 0.01;
    await done(node, moveTo(leapTime, 0, leap).easing(quadraticOut));
    this.look = 1;
    this.burst.setAnimation(0, 'animation');
    AudioManager.sound(AudioManager.GAME_SFX.jinbiget);
    await done(node, moveTo(leapTime, 0, 0).easing(quadraticIn));
    AudioManager.sound(AudioManager.GAME_SFX.item_drop);
    this.showSide(10);
  }

  private showSide(multiple: number): void {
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
