/*
 * Keeps wheels of light spinning behind a fish for as long as the tag exists.
 */
import { repeatForever, rotateBy } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { FishTag } from './FishTag';

/** Light that turns behind a fish. */
export class FishRays extends FishTag {
  protected readonly above = 0;
  protected override readonly isBehind = true;
  wheels: Node[] = [];

  override onLoad(): void {
    // Index 0 is falsy, so the first wheel turns against the others.
    for (const [i, wheel] of this.wheels.entries()) wheel.runAction(repeatForever(rotateBy(2.4, i ? 360 : -360)));
  }
}
