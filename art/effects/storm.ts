/*
 * Builds a storm round a figure and the tracks that move it. `storm` makes the limbs, `gathering`
 * the tracks of the clouds, and `strikes` an alpha track for a bolt, which stays unseen until such
 * a track raises its alpha from 0. `storm` and `gathering` both derive the cloud names from
 * `places`, so limbs and tracks stay matched.
 */
import type { BoneTracks, SlotTracks } from '#engine/animation/SkeletonSource';
import { line, type Point, slant } from '../draw';
import { cut } from '../skeletons/cut';
import type { Limb } from '../skeletons/figure';
import { both, ease, sharp, wave } from '../skeletons/motion';
import { moulded } from '../skeletons/moulded';
import { bolt, lit } from './lightning';

const cloud = moulded({ ink: '#12103a', width: 5, rim: '#8a9af080' })(
  '-118,22 -152,6 -130,-20 -98,-18 -86,-50 -44,-64 -8,-46 22,-68 68,-56 84,-26 118,-30 146,-8 126,16 160,34 160,34 98,36 44,30 0,42 -52,32 -104,38 -170,36 -170,36',
  slant('#dfe4ff', '#6670c8 42%', '#25265f'),
  line('M-78 6Q-84 -26 -52 -28Q-26 -26 -30 -4Q-38 8 -52 2M14 4Q12 -34 46 -34Q74 -28 66 -2Q56 10 42 2M96 8Q100 -12 120 -8', '#aab4ff', 6),
);
/**
 * Each item is x,y, and its position in the list gives the cloud's name and delay. The sign of x
 * decides the side it comes from; the last one behind has x 0, so it does not slide but only grows
 * and fades in.
 */
const places = {
  behind: '-216,-50 -140,-128 150,-132 222,-56 0,-168',
  before: '-196,62 190,66 -56,92 76,96',
};
const bolts: readonly (readonly [from: Point, to: Point, seed: number])[] = [
  [[-150, -330], [-190, 60], 5],
  [[160, -330], [210, 70], 9],
  [[20, -330], [-20, -90], 3],
];

/** Clouds and lightning, about 500 wide, behind and in front of a figure on the bone `on`. */
export function storm(on: string): Record<string, Limb> {
  const row = (where: keyof typeof places, depth: number) =>
    places[where].split(' ').map((place, i): [string, Limb] => {
      // The cast hides the length from the type checker, so each item must hold exactly two
      // numbers.
      const at = place.split(',').map(Number) as unknown as Point;
      return [`${where}${i}`, { on, at, depth, ...(where === 'behind' && i === 0 ? { picture: cut(cloud) } : { like: 'behind0' }) }];
    });
  const lightning = bolts.map(([from, to, seed], i): [string, Limb] => [
    `bolt${i}`,
    { on, at: [0, 0], picture: lit(bolt(from, to, 7, seed), 30), glow: true, alpha: 0, depth: 2 },
  ]);
  return Object.fromEntries([...row('behind', 1), ...lightning, ...row('before', 20)]);
}

/** The clouds come in from both sides, and move out again at the time `end`. */
export function gathering(end: number): { bones: Record<string, BoneTracks>; slots: Record<string, SlotTracks> } {
  // parseFloat stops at the comma, so '150,-132' gives 150 and side 1. As the third item it has
  // `late` 0.28: it starts at x 420, overshoots to -18 at 0.28 and settles at 0 by 0.44. Key times
  // must rise, so `late` has to stay below 0.44, which allows ten clouds in a list, and `end` must
  // come after 0.44.
  const clouds = Object.entries(places).flatMap(([where, list]) =>
    list.split(' ').map((place, i) => ({ name: `${where}${i}`, side: Math.sign(Number.parseFloat(place)), late: 0.24 + i * 0.02 })),
  );
  return {
    bones: Object.fromEntries(
      clouds.map(({ name, side, late }) => [
        name,
        {
          x: ease(0, side * 420, late, side * -18, 0.44, 0, end, 0, end + 0.34, side * 440),
          ...both(ease(0, 0.2, late, 1.1, 0.44, 1, end, 1, end + 0.34, 0.5)),
          angle: wave(end, 7, { beats: 2, lag: late * 9 }),
        },
      ]),
    ),
    slots: Object.fromEntries(clouds.map(({ name }) => [name, { alpha: sharp(0, 0, 0.1, 1, end + 0.1, 1, end + 0.32, 0) }])),
  };
}

/** Bolts of lightning at these times. */
export const strikes = (...times: number[]): SlotTracks => ({
  alpha: sharp(0, 0, ...times.flatMap((at) => [at, 0, at + 0.02, 1, at + 0.07, 0.2, at + 0.1, 1, at + 0.24, 0])),
});
