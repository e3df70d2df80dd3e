import type { SpriteFrame } from '../draw/SpriteFrame';

/** A picture on its bone: its edges in the bone's space, whose origin is the joint. */
export class Picture {
  readonly left: number;
  readonly bottom: number;
  readonly right: number;
  readonly top: number;

  constructor(
    readonly name: string,
    readonly frame: SpriteFrame,
    /** The joint, from the whole picture's left and top. */
    [x, y]: readonly [number, number],
  ) {
    this.left = frame.left - x;
    this.top = y - frame.top;
    this.right = this.left + frame.width;
    this.bottom = this.top - frame.height;
  }
}
