import { bentDrawing, type Point } from '../draw';

/** Returns a function that turns points about a joint. The angle is in degrees, clockwise. */
export function turn([x, y]: Point, degrees: number) {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return ([px, py]: Point): Point => [x + (px - x) * cos - (py - y) * sin, y + (px - x) * sin + (py - y) * cos];
}

/** Turns a drawing about a joint. Its ovals should be circles, because they aren't turned. */
export const turned = (drawing: string, joint: Point, degrees: number) => bentDrawing(drawing, turn(joint, degrees));

/** Moves a drawing. */
export const moved = (drawing: string, dx: number, dy: number) => bentDrawing(drawing, ([x, y]) => [x + dx, y + dy]);
