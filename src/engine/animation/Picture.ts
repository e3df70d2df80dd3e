import type { SpriteFrame } from '../draw/SpriteFrame';

/** A picture that hangs on a bone. Its edges are measured from the bone's joint. */
export class Picture {
  readonly left: number;
  readonly bottom: number;
  readonly right: number;
  readonly top: number;

  constructor(
    readonly name: string,
    readonly frame: SpriteFrame,
    /** Where the joint lies, from the whole picture's left and top. */
    [x, y]: readonly [number, number],
  ) {
    this.left = frame.left - x;
    this.top = y - frame.top;
    this.right = this.left + frame.width;
    this.bottom = this.top - frame.height;
  }
}
