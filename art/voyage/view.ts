/*
 * Composes the departure scene as one record of limbs, in which `depth` decides what covers what.
 * The ship's parts, at 10 to 20, lie between the two distant rows of waves at 5 and 6 and the two
 * close ones at 22 and 24, which cover the bottom of her hull. Limbs with `like` borrow the
 * picture of another limb, so `far`, `cloudA`, `foamNear` and `gull0` must keep theirs. `berth`
 * goes both to the limb `ship` and to `rigged`, and the two must agree. A further row of waves
 * also needs its own entry in the list of depths.
 */
import { type Point, picture, shape, smooth } from '../draw';
import { sunburst } from '../festive';
import { foot } from '../sea/layers';
import type { Limb } from '../skeletons/figure';
import { cloud, disc, foam, glitter, gull, horizon, sky, sun, sunlight, swell, town, waves } from './harbour';
import { rigged } from './rigged';

/** The place of the ship. */
export const berth: Point = [30, 236];

/** The rows of waves from the distance to the foreground: their height on the screen, size, flatness, colour, and how fast they pass. */
export const rows = {
  far: [horizon + 20, 1.6, 0.42, 0x5ab4f4, 0.22],
  middle: [horizon + 62, 1.6, 0.66, 0x3a98ec, 0.45],
  near: [226, 1.6, 0.9, 0x2280dc, 1],
  front: [306, 1.8, 1, 0x1464c0, 1.5],
} as const;

/**
 * White foam with a smaller blue shape on top. At depth 21 it covers the hull but stays behind the
 * near waves. Its picture leaves only 4 below the lowest point, so a deeper shape needs a larger
 * one.
 */
const bowWave =
  shape(smooth('-120,26 -60,2 -10,-10 30,-44 66,-56 88,-40 76,-22 60,-18 84,4 120,12 120,12 90,30 -40,36'), '#ffffff') +
  shape(smooth('-96,26 -40,10 10,2 44,-24 64,-30 50,-8 70,14 40,28'), '#9fe0ff');
/**
 * Only the first gull carries this picture, and the others refer to it and differ in place and
 * scale.
 */
const bird = picture(84, 50, gull);
export const gulls = [
  [-330, -90, 1],
  [-180, -170, 0.8],
  [360, -130, 0.9],
] as const;

/** The whole scene of the ship's departure. The parts of the ship hang on the limb `ship`. */
export const view: Record<string, Limb> = {
  sky: { on: 'root', at: [0, 0], picture: picture(16, 2 * foot, sky) },
  sunlight: { on: 'root', at: sun, picture: picture(304, 230, sunlight), scale: 4, depth: 1 },
  rays: { on: 'root', at: sun, picture: picture(200, 200, sunburst(98, 14)), scale: 6, glow: true, depth: 1 },
  disc: { on: 'root', at: sun, picture: picture(172, 172, disc), depth: 1 },
  cloudA: { on: 'root', at: [-520, -236], picture: picture(470, 210, cloud(3, 340)), depth: 2 },
  cloudB: { on: 'root', at: [120, -290], picture: picture(380, 170, cloud(7, 270)), depth: 2 },
  cloudC: { on: 'root', at: [760, -196], like: 'cloudA', depth: 2 },
  town: { on: 'root', at: [-210, horizon + 16], picture: picture(820, 360, town, [720, 300]), depth: 4 },
  ...Object.fromEntries(
    Object.entries(rows).map(([name, [y, scale]], i) => [
      name,
      {
        on: 'root',
        at: [0, y] as const,
        ...(i ? { like: 'far' } : { picture: picture(9 * swell, 150, waves(9, 130), [4.5 * swell, 16]) }),
        scale,
        depth: [5, 6, 22, 24][i],
      },
    ]),
  ),
  glitter: { on: 'root', at: [sun[0], horizon + 22], picture: picture(320, 170, glitter, [160, 10]), glow: true, depth: 7 },
  foamNear: { on: 'near', at: [0, rows.near[0]], picture: picture(9 * swell, 50, foam(9), [4.5 * swell, 20]), depth: 22 },
  foamFront: { on: 'front', at: [0, rows.front[0]], like: 'foamNear', depth: 24 },
  ...Object.fromEntries(
    gulls.map(([x, y, scale], i) => [
      `gull${i}`,
      { on: 'root', at: [x, y] as const, ...(i ? { like: 'gull0' } : { picture: bird }), scale, depth: 8 },
    ]),
  ),
  ship: { on: 'root', at: berth, scale: 0.84 },
  ...rigged(berth),
  bowWave: { on: 'ship', at: [berth[0] + 190, berth[1] + 10], picture: picture(260, 110, bowWave, [130, 66]), scale: 1.3, depth: 21 },
};
