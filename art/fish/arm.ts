import { edge, line, oval, type Point, shade, shape, smooth, tube } from '../draw';

/** A soft limb: an arm, a feeler, a whip of a tail. */
export interface Arm {
  from: Point;
  /** Where it points at its root, in degrees: 0 to the right, 90 down. */
  angle: number;
  length: number;
  /** Half its width at the root. */
  width: number;
  /** Half its width at the tip. */
  tip?: number;
  /** How far it bends on its way, in degrees, mostly near the tip. */
  curl?: number;
  /** The wave that runs along it once in a swim: how far it bends, in degrees, how many fit on it, and when it starts. */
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
  /** Thickness of the outline. */
  outline?: number;
  /** Colour of the suckers, and the side where they sit: 1 to the right as seen from the root. */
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
  return line(d, ink, arm.width * 2 + 3.4) + line(d, colour, arm.width * 2);
}
