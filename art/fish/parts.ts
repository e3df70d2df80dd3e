import { bentDrawing, bounds, fitted, type Point, resized } from '../draw';
import { turn } from './turn';

type Move = (point: Point) => Point;

export interface Part {
  /** In its place on the outstretched creature; drawn anew for each moment if it is a function. */
  drawing: string | ((time: number) => string);
  /** Where it hangs. Without a joint it bends with the body. */
  joint?: Point;
  /** How far it swings, in degrees to each side, and when (0 to 1) within the swim. */
  swing?: number;
  phase?: number;
  /** 0 turns in one piece, as a jaw; 1 streams like silk, its end a whole swim later than its root. */
  soft?: number;
  /** How often it swings within one swim. */
  beats?: number;
}

/**
 * Frames for `strip` of a creature put together from parts, from back to front, that swing on a body that bends.
 * It is drawn large, as its details need, and shown at this scale.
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

/** What hangs on a body goes where its joint goes and turns as the body turns there. */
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
