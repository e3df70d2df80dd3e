import { bentDrawing, type Point } from '../draw';

/** A point turned about a joint, in degrees clockwise. */
export function turn([x, y]: Point, degrees: number) {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return ([px, py]: Point): Point => [x + (px - x) * cos - (py - y) * sin, y + (px - x) * sin + (py - y) * cos];
}

/** A drawing turned about a joint; its ovals should be round. */
export const turned = (drawing: string, joint: Point, degrees: number) => bentDrawing(drawing, turn(joint, degrees));

/** The same drawing elsewhere. */
export const moved = (drawing: string, dx: number, dy: number) => bentDrawing(drawing, ([x, y]) => [x + dx, y + dy]);
