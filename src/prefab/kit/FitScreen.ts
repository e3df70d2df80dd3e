import { FitsScreen } from '#common/screen/FitsScreen';
import { stage } from '#engine/Stage';

/** Makes its node smaller where the screen is too narrow for it, as on a 4:3 tablet. */
export class FitScreen extends FitsScreen {
  /** Left free at each side of the screen. */
  margin = 10;

  protected fit(): void {
    this.node.scale = Math.min(1, (stage.width - this.margin * 2) / this.node.width);
  }
}
