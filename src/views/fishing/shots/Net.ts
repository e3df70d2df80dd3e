import { elasticOut } from '#engine/actions/easings';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Node } from '#engine/Node';

/** What an open net looks like. */
export interface NetLook {
  /** A single picture springs open. Several pictures show the opening themselves. */
  readonly frames: readonly SpriteFrame[];
  /** Seconds for which each picture is shown, if there are several. */
  readonly seconds: number;
  readonly size: number;
}

/** Seconds in which a single picture springs open, after which it starts to fade, and in which it fades. */
const opens = 1;
const fadesFrom = 0.2;
const fades = 0.5;
const springs = elasticOut(0.3);
/** Seconds in which a net of several pictures fades after the last one. */
const stripFades = 0.2;

/** One net. It opens and fades, and is then used again. */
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

  /** Moves the net's animation on. Returns false when the net has faded. */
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
