import type { Action } from './actions/Action';
import { Carrier } from './Carrier';
import type { Echo } from './draw/Echo';
import { loop } from './Loop';
import { sleep, wake } from './lifecycle';

let additions = 0;

/** Shared by all nodes without children. */
const none: Node[] = [];

/**
 * One thing of the scene: a place, a size, an opacity, children, and the components that give it looks and behaviour.
 * y points up, angles are in degrees.
 */
export class Node extends Carrier {
  private alpha = 255;
  private childNodes = none;
  private tint = 0xffffff;
  private below: Echo | null = null;
  private above: Echo | null = null;
  /**
   * Used by the renderer: `pictures` is the number of pictures that this node and everything below it draw, `start` their place among the
   * parent's.
   */
  start = 0;
  pictures = 0;
  /** The name of its collision group. Colliders join the group when they wake. */
  group = '';

  name: string;
  declare protected around: Node | null;
  private depth = 0;
  private shown = true;
  private valid = true;
  /** Grows with each added node: children of equal depth keep the order in which they were added. */
  private added = 0;

  constructor(name = '') {
    super();
    this.name = name;
  }

  // Looks

  /** 0 to 255; children inherit it. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    const alpha = Math.max(0, Math.min(value, 255));
    if (alpha === this.alpha) return;
    this.alpha = alpha;
    this.alter();
  }

  /** 0xRRGGBB, for the node's own picture only. */
  get color(): number {
    return this.tint;
  }
  set color(value: number) {
    if (value === this.tint) return;
    this.tint = value;
    this.alter();
  }

  /** Draws the node's own picture a second time behind it, for example as a shadow. */
  get behind(): Echo | null {
    return this.below;
  }
  set behind(echo: Echo | null) {
    if (echo === this.below) return;
    this.below = echo;
    this.alter();
  }

  /** Draws the node's own picture a second time in front of it, for example as a flash. */
  get over(): Echo | null {
    return this.above;
  }
  set over(echo: Echo | null) {
    if (echo === this.above) return;
    this.above = echo;
    this.alter();
  }

  // Tree

  get parent(): Node | null {
    return this.around;
  }
  set parent(next: Node | null) {
    if (next) next.addChild(this);
    else this.removeFromParent();
  }

  /** From the back to the front. Don't change the list, and copy it before a loop that adds or removes children. */
  get children(): readonly Node[] {
    return this.childNodes;
  }

  /** Depth among the children of the same parent; equal depths keep the order in which they were added. */
  get zIndex(): number {
    return this.depth;
  }
  set zIndex(value: number) {
    if (value === this.depth) return;
    this.depth = value;
    const siblings = this.around?.childNodes;
    if (!siblings) return;
    siblings.splice(siblings.indexOf(this), 1);
    insertByDepth(siblings, this);
    this.around?.regroup();
  }

  get isValid(): boolean {
    return this.valid;
  }

  get active(): boolean {
    return this.shown;
  }
  set active(value: boolean) {
    if (value === this.shown || !this.valid) return;
    this.shown = value;
    if (value && this.around?.awake) this.wake();
    else if (!value && this.awake) sleep(this);
    this.around?.regroup();
  }

  /** Adds a child in front of others of equal depth. If this node is active, the child's hooks run within this call. */
  addChild(child: Node, zIndex = child.depth): void {
    if (!this.valid || !child.valid) return;
    for (let up: Node | null = this; up; up = up.around) {
      if (up === child) throw new Error(`"${child.name}" can't become a child of itself`);
    }
    const from = child.around;
    if (from) {
      from.childNodes.splice(from.childNodes.indexOf(child), 1);
      if (from !== this) from.regroup();
    }
    child.depth = zIndex;
    child.added = ++additions;
    child.around = this;
    child.move();
    if (this.childNodes === none) this.childNodes = [];
    insertByDepth(this.childNodes, child);
    if (this.awake && child.shown && !child.awake) child.wake();
    else if (!this.awake && child.awake) sleep(child);
    this.regroup();
  }

  /** Takes the node out of the tree without destroying it: it is disabled, and can be added again. */
  removeFromParent(): void {
    const parent = this.around;
    // A child that is destroyed together with its parent can't be removed from it any more.
    if (!parent || !this.valid) return;
    if (this.awake) sleep(this);
    if (this.around !== parent) return;
    parent.childNodes.splice(parent.childNodes.indexOf(this), 1);
    this.around = null;
    this.move();
    // A hook may have activated the node again meanwhile.
    if (this.awake) sleep(this);
    parent.regroup();
  }

  /** Ends the node, its children, components, timers and actions at once. */
  destroy(): void {
    if (!this.valid) return;
    this.invalidate();
    if (this.awake) sleep(this);
    const parent = this.around;
    if (parent) {
      parent.childNodes.splice(parent.childNodes.indexOf(this), 1);
      this.around = null;
      if (parent.valid) parent.regroup();
    }
    this.dissolve();
  }

  destroyAllChildren(): void {
    for (const child of [...this.childNodes]) child.destroy();
  }

  getChildByName(name: string): Node | null {
    return this.childNodes.find((child) => child.name === name) ?? null;
  }

  /** Finds a node below this one by a path of names, such as "window/title". */
  find(path: string): Node | null {
    let node: Node | null = this;
    for (const name of path.split('/')) node = node?.getChildByName(name) ?? null;
    return node;
  }

  // Actions: see actions/

  /** Returns the action, for `stopAction`. */
  runAction(action: Action): Action {
    loop.actions.run(this, action);
    return action;
  }

  stopAction(action: Action): void {
    loop.actions.stop(this, action);
  }

  stopAllActions(): void {
    loop.actions.stopAll(this);
  }

  /** Called when the node becomes active in the running scene. Only the tree and the stage call it. */
  wake(): void {
    this.alter();
    wake(this);
  }

  /** Called when the children, their order or their visibility have changed. */
  private regroup(): void {
    this.alterBelow();
    this.events.emit('children');
  }

  private invalidate(): void {
    this.valid = false;
    for (const child of this.childNodes) child.invalidate();
  }

  private dissolve(): void {
    this.awake = false;
    for (const child of this.childNodes) {
      child.around = null;
      child.dissolve();
    }
    this.childNodes = none;
    this.unloadAll();
    loop.actions.stopAll(this);
    this.events.clear();
  }

  /** Whether this node is drawn before another child of the same parent. */
  isBefore(other: Node): boolean {
    return this.depth < other.depth || (this.depth === other.depth && this.added < other.added);
  }
}

function insertByDepth(siblings: Node[], child: Node): void {
  let index = siblings.length;
  while (index > 0 && child.isBefore(siblings[index - 1] as Node)) index--;
  siblings.splice(index, 0, child);
}
