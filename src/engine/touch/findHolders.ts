import type { Node } from '../Node';
import { isOver, isOverEllipse } from './area';
import { touchEventNames } from './TouchEvent';
import { TouchReceiver } from './TouchReceiver';
import { TouchThrough } from './TouchThrough';

/** A node that receives the events of a touch. */
export interface Holder {
  readonly node: Node;
  /** True if the node itself was touched; false if it only overhears the touch of a node inside it. */
  touched: boolean;
  /** Whether the node has received the start of the touch. If so, it must also receive its end. */
  told: boolean;
}

/**
 * Returns the nodes that receive a touch at a point of the scene. Nodes in front come first; nodes that overhear a touched node come before
 * it.
 */
export function findHolders(scene: Node, x: number, y: number): Holder[] {
  const holders: Holder[] = [];
  search(scene, x, y, holders);
  return holders;
}

/** How many units around its point a fingertip also reaches. Small buttons are easier to hit because of it. */
const fingertip = 10;
const around = [
  { x: 0, y: fingertip },
  { x: 0, y: -fingertip },
  { x: fingertip, y: 0 },
  { x: -fingertip, y: 0 },
];

/** Like `findHolders`, but a finger that narrowly misses a button gets the button. */
export function findMeant(scene: Node, x: number, y: number): Holder[] {
  const exact = findHolders(scene, x, y);
  const ground = exact.find(({ touched }) => touched)?.node;
  if (ground && !receivers(ground).some(({ isGround }) => isGround)) return exact;
  for (const way of around) {
    const near = findHolders(scene, x + way.x, y + way.y);
    const node = near.find(({ touched }) => touched)?.node;
    if (node && (!ground || isInside(node, ground)) && receivers(node).some(({ cursor }) => cursor === 'pointer')) return near;
  }
  return exact;
}

/** Whether a node lies inside another one, at any depth. */
export function isInside(node: Node, outer: Node): boolean {
  for (let up = node.parent; up; up = up.parent) if (up === outer) return true;
  return false;
}

/** Collects the holders of a touch. Returns true when the touch has reached a node that lets nothing through. */
function search(node: Node, x: number, y: number, holders: Holder[]): boolean {
  if (!node.awake) return false;
  const clip = node.clip;
  const over = clip?.round ? isOverEllipse : isOver;
  if (!clip?.awake || over(node, x, y)) {
    for (let i = node.children.length - 1; i >= 0; i--) {
      if (search(node.children[i] as Node, x, y, holders)) return true;
    }
  }
  if (!isTouched(node, x, y)) return false;
  add(node, holders);
  return !node.getComponent(TouchThrough)?.awake;
}

function isTouched(node: Node, x: number, y: number): boolean {
  if (receivers(node).some((receiver) => receiver.covers(x, y))) return true;
  return touchEventNames.some((name) => node.events.has(name)) && isOver(node, x, y);
}

/** The node's components that receive touches at the moment. */
export function receivers(node: Node): TouchReceiver[] {
  return node.getComponents(TouchReceiver).filter((receiver) => receiver.awake);
}

function add(node: Node, holders: Holder[]): void {
  const around: Node[] = [];
  for (let up: Node | null = node; up; up = up.parent) {
    if (receivers(up).some((receiver) => receiver.overhears)) around.push(up);
  }
  if (!around.includes(node)) around.push(node);
  for (const one of around) {
    const known = holders.find((holder) => holder.node === one);
    if (!known) holders.push({ node: one, touched: one === node, told: false });
    else if (one === node) known.touched = true;
  }
}
