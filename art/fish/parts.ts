import { bentDrawing, bounds, fitted, type Point, resized } from '../draw';
import { turn } from './turn';

type Move = (point: Point) => Point;

export interface Part {
  /** The part's drawing, in its place on the stretched-out creature. A function draws it for each moment. */
  drawing: string | ((time: number) => string);
  /** The point on which the part hangs. A part without a joint bends with the body. */
  joint?: Point;
  /** How far the part swings to each side, in degrees, and when (0 to 1) within the swim. */
  swing?: number;
  phase?: number;
  /** With 0, the part turns as a whole, like a jaw. With 1 it streams like silk, and its end moves a whole swim later than its root. */
  soft?: number;
  /** How often the part swings within one swim. */
  beats?: number;
}

/**
 * Frames for `strip` of a creature that is made of parts, listed from back to front. They swing on a body that bends. The creature is drawn
 * large, because of its details, and shown at this scale.
 */
export function jointed(scale: number, parts: readonly Part[], bend: (time: number) => Move) {
  const reaches = parts.map(reachOf);
  const draw = (time: number) => {
    const body = bend(time);
    return parts
      .map((part, i) => {
        const drawing = typeof part.drawing === 'string' ? part.drawing : part.drawing(time);
        if (!part.joint) return bentDrawing(drawing, body);
        const [swing, carry] = [swingOf(part, part.joint, reaches[i] ?? 1, time), carriedAt(part.joint, body)];
        return bentDrawing(drawing, (point) => carry(swing(point)));
      })
      .join('');
  };
  const frame = fitted(draw, 9);
  return (time: number) => resized(frame(time), scale);
}

function swingOf({ swing = 0, phase = 0, soft = 0.3, beats = 1 }: Part, [x, y]: Point, reach: number, time: number): Move {
  return ([px, py]) => {
    const far = Math.hypot(px - x, py - y) / reach;
    const strength = 1 - soft + soft * far;
    return turn([x, y], swing * strength * Math.sin(2 * Math.PI * (time * beats + phase - soft * far)))([px, py]);
  };
}

/** Makes the movement of a part that hangs on a body: it goes where its joint goes, and turns as the body turns there. */
function carriedAt([x, y]: Point, body: Move): Move {
  const [[atX, atY], [aheadX, aheadY], [belowX, belowY]] = [body([x, y]), body([x + 1, y]), body([x, y + 1])];
  return ([px, py]) => {
    const [dx, dy] = [px - x, py - y];
    return [atX + dx * (aheadX - atX) + dy * (belowX - atX), atY + dx * (aheadY - atY) + dy * (belowY - atY)];
  };
}

function reachOf({ drawing, joint }: Part) {
  if (!joint) return 1;
  const { left, right, top, bottom } = bounds(typeof drawing === 'string' ? drawing : drawing(0));
  return Math.hypot(Math.max(right - joint[0], joint[0] - left), Math.max(bottom - joint[1], joint[1] - top));
}
