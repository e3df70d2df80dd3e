import { done } from '#common/forms/reveal';
import { jumpTo } from '#engine/actions/index';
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

/** A die: `await die.roll(multiple)`. The first side, a star, stands for ten. */
export class LuckyMoneyDiceItem extends Component {
  readonly picture!: Sprite;
  readonly shadow!: Node;
  readonly sides: readonly SpriteFrame[] = [];
  readonly turning: readonly SpriteFrame[] = [];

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

  private lie(multiple: number): void {
    this.rolling = 0;
    this.picture.frame = this.sides[multiple === 10 ? 0 : multiple - 1] ?? null;
  }

  override update(dt: number): void {
    const { rolling, turning, picture, shadow } = this;
    shadow.scale = 1 - picture.node.y / 300;
    if (rolling === 0) return;
    this.rolling += dt;
    picture.frame = turning[Math.floor(rolling * speed) % turning.length] ?? null;
  }
}
