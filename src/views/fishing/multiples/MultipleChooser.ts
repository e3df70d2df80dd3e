import { setSpriteFrame } from '#common/res/loading';
import { ResManager } from '#common/res/ResManager';
import { Component } from '#engine/Component';
import type { Button } from '#engine/controls/Button';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';

const step = { x: 108, y: 56 };
/** The number of columns. Longer lists have longer rows. */
const columnsFor = (count: number) => Math.min(count, count > 10 ? 6 : 5);

/** The list of multiples with which the player can fire, above the player's cannon. */
export class MultipleChooser extends Component {
  /** The button that is copied for each multiple. */
  chip!: Button;
  chips!: Node;

  /** Opens the list above the point `at`. The rows begin at that point, or end there if `endsThere` is true. */
  open(multiples: readonly number[], current: number, at: Point, endsThere: boolean, choose: (multiple: number) => void): void {
    this.close();
    this.node.active = true;
    this.chips.position = at;
    const columns = columnsFor(multiples.length);
    const left = endsThere ? (1 - columns) * step.x : 0;
    const top = Math.ceil(multiples.length / columns) - 1;
    for (const [i, multiple] of multiples.entries()) {
      const chip = ResManager.instance().instantiateNode(this.chip.node);
      chip.active = true;
      chip.setPosition(left + (i % columns) * step.x, (top - Math.floor(i / columns)) * step.y);
      this.chips.addChild(chip);
      const label = chip.getComponentInChildren(Label) as Label;
      label.string = String(multiple);
      if (multiple === current) {
        setSpriteFrame(chip.getComponent(Sprite) as Sprite, 'res/ui/room/multiple_chosen');
        label.node.color = 0xffffff;
      }
      chip.events.on('click', () => choose(multiple));
    }
  }

  close(): void {
    this.node.active = false;
    this.chips.destroyAllChildren();
  }
}
