import { Matrix } from '../Matrix';
import { Node } from '../Node';
import { readSpace } from './Pose';
import type { Skeleton } from './Skeleton';

const space = new Matrix();

/** Creates nodes that follow a skeleton's bones, so that other nodes can be attached to them. */
export class BoneNodes {
  private readonly nodes = new Map<string, Node>();

  constructor(private readonly skeleton: Skeleton) {}

  get(bone: string): Node {
    let node = this.nodes.get(bone);
    if (!node?.isValid) {
      node = new Node(bone);
      this.nodes.set(bone, node);
      this.skeleton.node.addChild(node);
      this.place();
    }
    return node;
  }

  /** For a copy of the skeleton: the nodes on its bones were copied with it. */
  copy(skeleton: Skeleton, copyOf: (node: Node) => Node): BoneNodes {
    const copy = new BoneNodes(skeleton);
    for (const [bone, node] of this.nodes) if (node.isValid) copy.nodes.set(bone, copyOf(node));
    return copy;
  }

  /** Moves the nodes to the current places of their bones. */
  place(): void {
    const { data, spaces } = this.skeleton;
    if (!data || !spaces) return;
    for (const [name, node] of this.nodes) {
      const bone = data.bones.findIndex((one) => one.name === name);
      if (bone < 0) continue;
      readSpace(spaces, bone, space);
      const { a, b, c, d, tx, ty } = space;
      const length = Math.hypot(a, b);
      node.setPosition(tx, ty);
      node.angle = (Math.atan2(b, a) * 180) / Math.PI;
      node.setScale(length, length > 0 ? (a * d - b * c) / length : Math.hypot(c, d));
    }
  }
}
