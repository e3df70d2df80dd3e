import type { Point } from '../draw';

export interface Sway {
  /** Where the nose and the tip of the tail are. */
  nose: number;
  tail: number;
  /** How far the tail swings sideways, in lengths of the fish. */
  swing?: number;
  /** Waves that fit on the body: an eel has more than one, a tuna hardly half. */
  waves?: number;
}

/** How much of a sideways swing shows as up and down: one sees the fish from a little above. */
const tilt = 0.42;
const steps = 24;

/**
 * The movement of a swimming body. It bends sideways, towards the one who looks and away, in a wave that
 * grows from the steady head to the tail; seen from the side the tail shortens, rises and comes nearer.
 */
export function sway({ nose, tail, swing = 0.15, waves = 0.7 }: Sway, time: number) {
  const length = nose - tail;
  const aside = (s: number) => {
    const loose = Math.max(0, s - 0.22) / 0.78;
    return swing * length * loose ** 1.5 * Math.sin(2 * Math.PI * (time - waves * s));
  };
  // The body keeps its length, so each step along it covers less ground the more it turns away.
  const ground = [0];
  for (let i = 0; i < steps; i++) {
    const slope = ((aside((i + 1) / steps) - aside(i / steps)) * steps) / length;
    ground.push((ground[i] ?? 0) + length / steps / Math.hypot(1, slope));
  }
  return ([x, y]: Point): Point => {
    const s = (nose - x) / length;
    if (s <= 0) return [x, y];
    const i = Math.min(steps - 1, Math.floor(s * steps));
    const [from, to] = [ground[i] ?? 0, ground[i + 1] ?? 0];
    const away = aside(Math.min(1, s));
    const near = 1 + away / (length * 1.6);
    return [nose - from - (to - from) * (s * steps - i), y * near + away * tilt];
  };
}
