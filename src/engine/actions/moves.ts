import type { Point } from '../Matrix';
import type { Node } from '../Node';
import type { Action } from './Action';
import { Motion } from './Motion';

// These actions add the distance of each step to the node's place. Several moves at once therefore add up, and code may move the node
// meanwhile.

export function moveBy(duration: number, x: number, y: number): Action {
  return new Motion(
    duration,
    (node) => travel(node, line(x), line(y)),
    () => moveBy(duration, -x, -y),
  );
}

export function moveTo(duration: number, x: number, y: number): Action {
  return new Motion(duration, (node) => travel(node, line(x - node.x), line(y - node.y)));
}

/** Moves in `jumps` arcs. `height` is how far each arc rises above the straight line. */
export function jumpBy(duration: number, x: number, y: number, height: number, jumps = 1): Action {
  return new Motion(
    duration,
    (node) => travel(node, line(x), arcs(y, height, jumps)),
    () => jumpBy(duration, -x, -y, height, jumps),
  );
}

export function jumpTo(duration: number, x: number, y: number, height: number, jumps = 1): Action {
  return new Motion(duration, (node) => travel(node, line(x - node.x), arcs(y - node.y, height, jumps)));
}

/** Moves along a Bézier curve. Its two control points and its end are relative to the node's place at the start. */
export function bezierBy(duration: number, control: Point, control2: Point, end: Point): Action {
  return new Motion(
    duration,
    (node) => travel(node, curve(control.x, control2.x, end.x), curve(control.y, control2.y, end.y)),
    () => bezierBy(duration, minus(control2, end), minus(control, end), minus({ x: 0, y: 0 }, end)),
  );
}

/** Like `bezierBy`, with points in the parent's space. */
export function bezierTo(duration: number, control: Point, control2: Point, end: Point): Action {
  return new Motion(duration, (node) => {
    const { x, y } = node;
    return travel(node, curve(control.x - x, control2.x - x, end.x - x), curve(control.y - y, control2.y - y, end.y - y));
  });
}

/** The distance that a move has covered along one axis after a part of its time (0 to 1). */
type Way = (part: number) => number;

const line =
  (length: number): Way =>
  (part) =>
    length * part;

const arcs =
  (length: number, height: number, jumps: number): Way =>
  (part) => {
    const jump = part * jumps - Math.floor(part * jumps);
    return length * part + height * 4 * jump * (1 - jump);
  };

const curve =
  (control: number, control2: number, end: number): Way =>
  (part) => {
    const left = 1 - part;
    return 3 * left * left * part * control + 3 * left * part * part * control2 + part * part * part * end;
  };

const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });

function travel(node: Node, x: Way, y: Way): (part: number) => void {
  // The start point shifts when something else moves the node. Summing up small steps instead would end slightly off the target, because of
  // rounding.
  const begin = node.position;
  const last = node.position;
  return (part) => {
    begin.x += node.x - last.x;
    begin.y += node.y - last.y;
    last.x = begin.x + x(part);
    last.y = begin.y + y(part);
    node.setPosition(last.x, last.y);
  };
}
