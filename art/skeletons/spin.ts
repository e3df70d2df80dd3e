import type { AnimationSource, Key } from '#engine/animation/SkeletonSource';
import { thousandth } from '../rounding';

const steps = 24;

/**
 * Turns a round head once about its upright axis. The parts of its face move to the edge, get narrow, disappear behind the head and come
 * back on the other side. `face` has the distance of each part to the right of the head's middle.
 */
export function spin(duration: number, radius: number, face: Record<string, number>): AnimationSource {
  const part = (i: number) => i / steps;
  const eased = (t: number) => t * t * (3 - 2 * t);
  const keys = (value: (turn: number) => number, way: 'linear' | 'step' = 'linear') =>
    Array.from(
      { length: steps + 1 },
      (_, i): Key => [thousandth(duration * part(i)), thousandth(value(2 * Math.PI * eased(part(i)))), way],
    );
  const entries = Object.entries(face).map(([name, x]) => ({ name, x, start: Math.asin(x / radius) }));
  return {
    duration,
    bones: Object.fromEntries(
      entries.map(({ name, x, start }) => [
        name,
        {
          x: keys((turn) => radius * Math.sin(start + turn) - x),
          scaleX: keys((turn) => Math.max(0.1, Math.cos(start + turn) / Math.cos(start))),
        },
      ]),
    ),
    slots: Object.fromEntries(
      entries.map(({ name, start }) => [name, { alpha: keys((turn) => (Math.cos(start + turn) > 0.08 ? 1 : 0), 'step') }]),
    ),
  };
}
