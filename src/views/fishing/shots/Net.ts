import { elasticOut } from '#engine/actions/easings';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Node } from '#engine/Node';

/** How a net looks when it lies open. */
export interface NetLook {
  /** One picture springs open; several show by themselves how the net opens. */
  readonly frames: readonly SpriteFrame[];
  /** For each of several pictures. */
  readonly seconds: number;
  readonly size: number;
}

/** Seconds: a single picture springs open, and fades meanwhile. */
const opens = 1;
const fadesFrom = 0.2;
const fades = 0.5;
const springs = elasticOut(0.3);
/** Several pictures fade once the last was shown. */
const stripFades = 0.2;

/** One net: it opens, fades and is used again. */
export class Net {
  readonly node = new Node('zhen');
  private readonly sprite = this.node.addComponent(Sprite);
  private look!: NetLook;
  private age = 0;

  open(look: NetLook, x: number, y: number): void {
    this.look = look;
    this.age = 0;
    this.node.setPosition(x, y);
    this.step(0);
  }

  /** False once it has faded. */
  step(dt: number): boolean {
    this.age += dt;
    const { node, sprite, age } = this;
    const { frames, seconds, size } = this.look;
    const isStill = frames.length === 1;
    const shown = isStill ? fadesFrom : frames.length * seconds;
    const left = 1 - (age - shown) / (isStill ? fades : stripFades);
    sprite.frame = frames[Math.min(Math.floor(age / seconds), frames.length - 1)] ?? null;
    node.setScale(isStill ? size * springs(Math.min(age / opens, 1)) : size);
    node.opacity = 255 * Math.min(left, 1);
    return left > 0;
  }
}
