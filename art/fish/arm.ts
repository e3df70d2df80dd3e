import { edge, line, lines, oval, type Point, shade, shape, smooth, tube } from '../draw';

/** A soft limb, such as an arm, a feeler or a thin tail. */
export interface Arm {
  from: Point;
  /** The direction at the root, in degrees: 0 points to the right, 90 down. */
  angle: number;
  length: number;
  /** Half the width at the root. */
  width: number;
  /** Half the width at the tip. */
  tip?: number;
  /** How far the arm bends in all, in degrees. It bends mostly near the tip. */
  curl?: number;
  /**
   * The wave that runs along the arm once in a swim: how far it bends the arm, in degrees, how many waves fit on the arm, and when the wave
   * starts.
   */
  wave?: number;
  waves?: number;
  phase?: number;
}

const steps = 9;

/** Points along the arm at a moment, each with half the width there. */
function armLine({ from, angle, length, width, tip = 1, curl = 0, wave = 18, waves = 0.8, phase = 0 }: Arm, time: number) {
  let [x, y] = from;
  return Array.from({ length: steps + 1 }, (_, i) => {
    const s = i / steps;
    const point = [x, y, width + (tip - width) * s] as const;
    const degrees = angle + curl * s * s + wave * (0.2 + s) * Math.sin(2 * Math.PI * (time + phase - waves * s));
    x += (Math.cos((degrees * Math.PI) / 180) * length) / steps;
    y += (Math.sin((degrees * Math.PI) / 180) * length) / steps;
    return point;
  });
}

interface Look {
  paint: string;
  ink: string;
  /** The thickness of the outline. */
  outline?: number;
  /** The colour of the suckers, and their side: 1 is the right one, seen from the root. */
  suckers?: string;
  side?: 1 | -1;
}

export function drawArm(arm: Arm, { paint, ink, outline = 2.4, suckers, side = 1 }: Look, time: number) {
  const along = armLine(arm, time);
  const d = smooth(tube(along));
  const cups = along.slice(1, -1).map(([x, y, r], i) => {
    const [nextX, nextY] = along[i + 2] as readonly [number, number, number];
    const step = (side * r * 0.42) / (Math.hypot(nextX - x, nextY - y) || 1);
    return oval(x - (nextY - y) * step, y + (nextX - x) * step, r * 0.4, r * 0.4, suckers ?? '');
  });
  return (
    line(d, ink, outline * 2) +
    shape(d, paint) +
    (suckers ? cups.join('') : '') +
    shape(d, shade(ink)) +
    edge(d, 'above', outline, '#ffffff60')
  );
}

/** A feeler as thin as a thread. */
export function drawThread(arm: Arm, colour: string, ink: string, time: number) {
  const d = smooth(
    armLine(arm, time).map(([x, y]): Point => [x, y]),
    false,
  );
  return lines(d, [ink, arm.width * 2 + 3.4], [colour, arm.width * 2]);
}
