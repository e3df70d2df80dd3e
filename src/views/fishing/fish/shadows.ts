import type { Echo } from '#engine/draw/Echo';

/** The larger a fish, the higher it swims over the ground, and the further its shadow falls. */
const shadows = [
  { reach: 38, fall: 9 },
  { reach: 75, fall: 16 },
  { reach: 140, fall: 24 },
  { reach: Number.POSITIVE_INFINITY, fall: 30 },
].map(({ reach, fall }) => ({ reach, echo: shadow(fall) }));

/** The shadow of a fish that reaches so far from its middle. */
export function shadowOf(reach: number): Echo | null {
  return shadows.find((one) => reach < one.reach)?.echo ?? null;
}

function shadow(fall: number): Echo {
  return { x: fall * 0.55, y: -fall, color: 0x02122e, alpha: 0.2, blend: 'normal' };
}
