import { Component } from '#engine/Component';
import { stage } from '#engine/Stage';

/** Left free at each side of the screen. */
const margin = 10;

/** Makes its node smaller where the screen is too narrow for it, as on a 4:3 tablet. */
export class FitScreen extends Component {
  override onLoad(): void {
    this.node.scale = Math.min(1, (stage.width - margin * 2) / this.node.width);
  }
}
