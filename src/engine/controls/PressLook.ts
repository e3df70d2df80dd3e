import { Sprite } from '../draw/Sprite';
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { Node } from '../Node';

/** Seconds from rest to fully pressed, and back. */
const pressTime = 0.06;
const releaseTime = 0.12;

export interface PressRules {
  readonly pressScale: number;
  readonly pressFrame: SpriteFrame | null;
}

/** Changes a node's look while a finger is on it, and gives back what was there before. */
export class PressLook {
  /** The node as it was at rest, until it is at rest again. */
  private rest: { node: Node; scaleX: number; scaleY: number } | null = null;
  private scale = 1;
  /** 0 at rest, 1 fully pressed. */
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

  /** The size comes back over the next steps, everything else at once. */
  release(): void {
    this.held = false;
    for (const undo of this.undo.splice(0)) undo();
  }

  /** Released and at rest at once. */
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
