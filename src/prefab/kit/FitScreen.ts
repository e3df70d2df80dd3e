import { FitsScreen } from '#common/screen/FitsScreen';
import { stage } from '#engine/Stage';

/** Shrinks its node if the screen is too narrow for it, for example on a 4:3 tablet. */
export class FitScreen extends FitsScreen {
  /** The space that stays free on each side of the screen. */
  margin = 10;

  protected fit(): void {
    this.node.scale = Math.min(1, (stage.width - this.margin * 2) / this.node.width);
  }
}
