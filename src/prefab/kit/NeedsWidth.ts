import { FitsScreen } from '#common/screen/FitsScreen';
import { stage } from '#engine/Stage';

/** Shows its node's children only if the screen is at least `width` wide. For decorations that would otherwise lie under buttons. */
export class NeedsWidth extends FitsScreen {
  width = 0;

  protected fit(): void {
    for (const child of this.node.children) child.active = stage.width >= this.width;
  }
}
