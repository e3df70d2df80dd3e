import { loadSpine } from '#common/res/loading';
import { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';

/** The effect of an item that is active at a seat. All players see it. */
export class SeatPower extends Component {
  /** The name of the effect's skeleton. */
  power = '';
  private shown: Node | null = null;

  /** Starts or ends the effect if `runs` has changed. Can be called in every frame. */
  show(runs: boolean): void {
    const { shown } = this;
    if (runs === (shown !== null)) return;
    this.shown = runs ? this.begin() : null;
    if (shown) end(shown);
  }

  private begin(): Node {
    const node = new Node(this.power);
    this.node.addChild(node);
    loadSpine(`res/ani/powers/${this.power}`, (data) => {
      if (!node.isValid || this.shown !== node) return;
      const skeleton = node.addComponent(Skeleton);
      skeleton.cacheMode = 'shared';
      skeleton.data = data;
      skeleton.setAnimation(0, 'start');
      skeleton.addAnimation(0, 'animation', true);
    });
    return node;
  }
}

function end(node: Node): void {
  const skeleton = node.getComponent(Skeleton);
  if (!skeleton) {
    node.destroy();
    return;
  }
  skeleton.setAnimation(0, 'end');
  skeleton.onEnd = () => node.destroy();
}
