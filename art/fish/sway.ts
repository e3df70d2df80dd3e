import type { Point } from '../draw';

export interface Sway {
  /** The places of the nose and of the tail's tip. */
  nose: number;
  tail: number;
  /** How far the tail swings sideways, compared with the fish's length. */
  swing?: number;
  /** How many waves fit on the body. An eel has more than one, a tuna hardly half. */
  waves?: number;
}

/** How much of a sideways swing is visible as up and down, because fish are seen from a little above. */
const tilt = 0.42;
const steps = 24;

/**
 * The movement of a swimming body. It bends sideways, towards the viewer and away, in a wave that grows from the steady head to the tail.
 * Seen from the side, the tail gets shorter, rises and comes nearer.
 */
export function sway({ nose, tail, swing = 0.15, waves = 0.7 }: Sway, time: number) {
  const length = nose - tail;
  const aside = (s: number) => {
    const loose = Math.max(0, s - 0.22) / 0.78;
    return swing * length * loose ** 1.5 * Math.sin(2 * Math.PI * (time - waves * s));
  };
  // The body keeps its length, so the more a part turns away, the shorter it looks.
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
