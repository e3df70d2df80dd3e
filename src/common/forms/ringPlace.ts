/** The place of something on a ring. */
export interface RingPlace {
  x: number;
  y: number;
  scale: number;
  opacity: number;
  /** Nearer things have a higher depth. */
  depth: number;
}

/** A ring as it is seen from the side: an ellipse that is nearly flat. */
export interface RingShape {
  readonly width: number;
  readonly height: number;
  /** The scales of things at the sides and in front. */
  readonly scales: readonly [side: number, front: number];
}

/** Each eighth of a half turn is smaller than the one before it, so that the things next to the front one keep some distance from it. */
const [steps, shrinks] = [8, 0.91];
const first = (Math.PI * (1 - shrinks)) / (1 - shrinks ** steps);

/** `away` is how many places the thing is behind the front one, in either direction. It is a fraction while the ring turns. */
export function placeOnRing(away: number, count: number, { width, height, scales: [side, front] }: RingShape): RingPlace {
  const turns = away / count;
  const turn = turns - Math.round(turns);
  const angle = Math.sign(turn) * first * ((1 - shrinks ** (Math.abs(turn) * 2 * steps)) / (1 - shrinks));
  const near = Math.cos(angle);
  const y = height / 2 - (height / 3) * near;
  // Only the thing in front and its neighbours are visible.
  const seen = Math.min(1, Math.max(0, 2 - Math.abs(turn) * count));
  return {
    x: (width / 2) * (1 + Math.sin(angle)),
    y,
    scale: side + (front - side) * near,
    opacity: (240 + 15 * near) * seen,
    depth: Math.round(100 * near),
  };
}
