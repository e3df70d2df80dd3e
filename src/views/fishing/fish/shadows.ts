import type { Echo } from '#engine/draw/Echo';

/** How far the shadow of a fish falls, by the fish's size. Larger fish swim higher above the ground. */
const shadows = [
  { reach: 38, fall: 9 },
  { reach: 75, fall: 16 },
  { reach: 140, fall: 24 },
  { reach: Number.POSITIVE_INFINITY, fall: 30 },
].map(({ reach, fall }) => ({ reach, echo: shadow(fall) }));

/** Returns the shadow of a fish that reaches so far from its middle. */
export function shadowOf(reach: number): Echo | null {
  return shadows.find((one) => reach < one.reach)?.echo ?? null;
}

function shadow(fall: number): Echo {
  return { x: fall * 0.55, y: -fall, color: 0x02122e, alpha: 0.2, blend: 'normal' };
}
