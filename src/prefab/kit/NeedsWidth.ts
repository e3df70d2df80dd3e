import { FitsScreen } from '#common/screen/FitsScreen';
import { stage } from '#engine/Stage';

/** Shows what lies in its node only where the screen is as wide as this: decorations that would else lie under buttons. */
export class NeedsWidth extends FitsScreen {
  width = 0;

  protected fit(): void {
    for (const child of this.node.children) child.active = stage.width >= this.width;
  }
}
