import type { Action } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { ResManager } from '../res/ResManager';

/** Lets code create and place nodes in chains: `made.addto(parent).pos(10, 20).scale(2)`. Arguments that are left out change nothing. */
export class NodeBase extends Component {
  private tint = 0xffffff;
  private depth = 0;

  /** The colour as 0xRRGGBB. */
  get color(): number {
    return this.tint;
  }
  set color(value: number) {
    this.tint = value;
    this.node.color = value;
  }

  get zIndex(): number {
    return this.depth;
  }
  set zIndex(value: number) {
    this.depth = value;
    this.node.zIndex = value;
  }

  addto(parent: Node | Component, depth = 0): this {
    if (!parent) throw new Error('parent is null');
    if (depth) this.zIndex = depth;
    else this.depth = 0;
    (parent instanceof Component ? parent.node : parent).addChild(this.node);
    return this;
  }

  pos(x?: number | Point, y?: number): this {
    if (typeof x === 'object') this.node.position = x;
    else {
      if (x !== undefined) this.node.x = x;
      if (y !== undefined) this.node.y = y;
    }
    return this;
  }

  /** Takes a point, one number for both directions, or two numbers. */
  anchor(x?: number | Point, y?: number): this {
    if (typeof x === 'object') this.node.setAnchor(x.x, x.y);
    else if (x !== undefined) this.node.setAnchor(x, y);
    return this;
  }

  /** Takes one number for both directions, or two. */
  scale(x?: number, y?: number): this {
    if (x !== undefined) this.node.setScale(x, y);
    return this;
  }

  /** In degrees, clockwise. */
  rotation(degrees?: number): this {
    if (degrees !== undefined) this.node.rotation = degrees;
    return this;
  }

  visible(shown?: boolean | number): this {
    if (shown !== undefined) this.node.active = shown !== false && shown !== 0;
    return this;
  }

  setName(name?: string): this {
    if (name !== undefined) this.node.name = name;
    return this;
  }

  size(width?: number, height?: number): this {
    this.node.setSize(width ?? this.node.width, height ?? this.node.height);
    return this;
  }

  /** From 0 to 255. */
  opacity(value?: number): this {
    if (value !== undefined) this.node.opacity = value;
    return this;
  }

  /** Returns a child by its name. */
  get(name: string): Node | null {
    return this.node.getChildByName(name);
  }

  /** Destroys the node. */
  clear(): void {
    ResManager.instance().destroyNode(this.node);
  }

  /** Converts a point from the scene's space to the node's. */
  convertToNodeSpace(point: Point): Point {
    return this.node.convertToNodeSpace(point);
  }

  runAction(action: Action): this {
    this.node.runAction(action);
    return this;
  }

  stopAction(action: Action): this {
    this.node.stopAction(action);
    return this;
  }

  stopAllActions(): this {
    this.node.stopAllActions();
    return this;
  }
}
