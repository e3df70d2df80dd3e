import { Sprite } from '../draw/Sprite';
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { Node } from '../Node';

/** Seconds until a pressed button has its pressed size, and until a released one has its normal size again. */
const pressTime = 0.06;
const releaseTime = 0.12;

export interface PressRules {
  readonly pressScale: number;
  readonly pressFrame: SpriteFrame | null;
}

/** Changes a node's look while a finger is on it, and restores it afterwards. */
export class PressLook {
  /** The node and its normal scale, until it has that scale again. */
  private rest: { node: Node; scaleX: number; scaleY: number } | null = null;
  private scale = 1;
  /** How far the node is pressed: 0 not at all, 1 fully. */
  private amount = 0;
  private held = false;
  private undo: (() => void)[] = [];

  press(node: Node, rules: PressRules): void {
    this.release();
    if (this.rest && this.rest.node !== node) this.reset();
    this.rest ??= { node, scaleX: node.scaleX, scaleY: node.scaleY };
    this.scale = rules.pressScale;
    this.held = true;
    const sprite = node.getComponent(Sprite);
    if (rules.pressFrame && sprite) {
      const before = sprite.frame;
      sprite.frame = rules.pressFrame;
      this.undo.push(() => {
        sprite.frame = before;
      });
    }
  }

  /** Ends the press. The size changes back over the next steps, everything else at once. */
  release(): void {
    this.held = false;
    for (const undo of this.undo.splice(0)) undo();
  }

  /** Restores the node's normal look at once. */
  reset(): void {
    this.release();
    this.step(releaseTime);
  }

  step(dt: number): void {
    if (!this.rest) return;
    const { node, scaleX, scaleY } = this.rest;
    this.amount = this.held ? Math.min(1, this.amount + dt / pressTime) : Math.max(0, this.amount - dt / releaseTime);
    const scale = 1 + (this.scale - 1) * this.amount;
    node.setScale(scaleX * scale, scaleY * scale);
    if (this.amount === 0) this.rest = null;
  }
}
