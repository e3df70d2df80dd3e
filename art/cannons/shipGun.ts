/*
 * Draws a gun with one or more equal barrels over a wheeled housing. One barrel is built around x
 * = 0 and copied to every position in `places`, while the wheel, housing and core are passed to
 * `cannon` once. Its light is taken from the shot '0dan', so a new colour there changes this gun
 * too.
 */
import { bentDrawing, line, oval } from '../draw';
import { cannon } from './cannon';
import { band, bulge, column, gem, gold, housing, ink, mouth, round } from './parts';
import { shots } from './shots';

const wood = '#b0642a';
/**
 * Half the length of each spoke across and down, at 0, 45, 90 and 135 degrees. Each is drawn right
 * through the hub, so four lines make eight spokes; at 45 degrees the offset is about 9.2 across
 * and 17.7 down.
 */
const spokes = [0, 1, 2, 3].map((i) => [Math.cos((i * Math.PI) / 4) * 13, Math.sin((i * Math.PI) / 4) * 25] as const);
const wheel =
  oval(50, 14, 20.4, 34.2, ink) +
  oval(50, 14, 17, 31, round(wood)) +
  oval(50, 14, 12.4, 24.4, ink) +
  oval(50, 14, 10, 21.6, '#5a2a10') +
  line(spokes.map(([x, y]) => `M${50 - x} ${14 - y}L${50 + x} ${14 + y}`).join(''), '#d88a44', 4) +
  oval(50, 14, 7.6, 9.6, ink) +
  oval(50, 14, 5, 7, bulge(gold));

/** A ship's brass gun on wheels. `places` are the positions of its barrels, side by side. */
export function shipGun(places: readonly number[], r: number) {
  // Half the barrel's width at its top. With r = 20 this is 14.8, and the column widens to 21.8 at
  // its foot; the bands are set a little wider than the column so that they stand out.
  const half = r * 0.74;
  const barrel =
    column(`${half},-86 ${half},-86 ${half + 3},-40 ${half + 7},4 ${half + 7},4 0,14`, '#f07a3c') +
    band(-34, half + 5, 9) +
    band(-64, half + 3, 7) +
    mouth(-108, r);
  // `muzzle` is the height of the mouth drawn at y = -108, with the sign turned round. Change both
  // together, or the two no longer agree.
  return cannon({
    light: shots['0dan'].light,
    muzzle: 108,
    side: wheel,
    barrel: places.map((place) => bentDrawing(barrel, ([x, y]) => [x + place, y])).join(''),
    housing: housing(39, gold, '#a8562a'),
    core: gem(15, '#ff9a2e'),
  });
}
