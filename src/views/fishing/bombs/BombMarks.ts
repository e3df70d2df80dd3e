import { setSpriteFrame } from '#common/res/loading';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { bombTargets } from '#rules/room/bombTargets';
import { FishRole } from '#rules/room/FishRole';
import type { Fish, Fishes } from '../room/parts';

const picture = 'res/img/fishing/locking_ui01';
const size = 0.62;
/** Degrees by which a mark turns in a second, and how fast it swells and shrinks. */
const turns = 160;
const beats = 5;

/** Marks all fish at which a bomb head can be thrown, as long as the player has chosen one. */
export class BombMarks extends Component {
  fishes!: Pick<Fishes, 'getAllFishes'>;
  isOn = false;
  private time = 0;

  /** Creates the marks above the fish. `layer` is the node that holds the layer of fish. */
  static over(layer: Node, fishes: BombMarks['fishes']): BombMarks {
    const marks = new Node('bombMarks').addComponent(BombMarks);
    marks.fishes = fishes;
    layer.addChild(marks.node);
    return marks;
  }

  override update(dt: number): void {
    const { node, fishes } = this;
    let used = 0;
    if (this.isOn) {
      this.time += dt;
      for (const fish of fishes.getAllFishes()) {
        if (!isMarked(fish) || !fish.chkIsLive() || !fish.chkIsInScreen()) continue;
        const mark = node.children[used++] ?? this.add();
        mark.active = true;
        mark.position = node.convertToNodeSpace(fish.node.worldPosition);
        mark.angle = -turns * this.time;
        mark.scale = size * (1 + 0.12 * Math.sin(this.time * beats));
      }
    }
    for (; used < node.children.length; used++) (node.children[used] as Node).active = false;
  }

  private add(): Node {
    const mark = new Node('bombMark');
    setSpriteFrame(mark.addComponent(Sprite), picture);
    this.node.addChild(mark);
    return mark;
  }
}

/** Whether a fish gets a mark. Charged fish can be hit, too, but their own light already marks them. */
const isMarked = ({ kindId, newType }: Fish) => bombTargets.includes(kindId) && newType !== FishRole.Charged;
