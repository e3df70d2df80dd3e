/*
 * Animates a ship that sails away between two waves that cover the screen. The scenery does most
 * of the travelling: clouds, town and wave rows slide left at different speeds, while the ship
 * stays near its place until it shoots off to the right at the end. The times in the second
 * constant drive everything, so sails, spray, confetti, visibility and the two events shift
 * together when one of them changes. Limbs, bones and slots from the helpers are spread into one
 * skeleton and one animation, where a later entry replaces an earlier one of the same name.
 */
import { oval, picture } from '#art/draw';
import { scatter } from '#art/effects/scatter';
import { confetti } from '#art/festive';
import { thousandth } from '#art/rounding';
import { foot } from '#art/sea/layers';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { breaker, swell } from '#art/voyage/harbour';
import { sets } from '#art/voyage/rigged';
import { berth, gulls, rows, view } from '#art/voyage/view';
import type { Key, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Length of the whole animation. It must stay beyond the closing time, because the breaker needs
 * the rest to sink back to 0.
 */
const duration = 3.8;
/** When the waves open the view, when the sails drop, when the ship starts to move, and when the waves close the view, in seconds. */
const [opens, drop, away, closes] = [0.3, 0.5, 1.1, 3.4];
/** How far the ship has sailed at this time, measured on the waves in the foreground. */
const gone = (time: number) =>
  46 * time + (time < away ? 0 : time < away + 0.7 ? 520 * (time - away) ** 2 : 255 + 728 * (time - away - 0.7));
/** Moves something that repeats after `period`. When it has moved that far, it can jump back to its start. */
function passing(period: number, pace: number): Key[] {
  const keys: Key[] = [];
  // Counts the periods already taken off, so the offset written is the distance sailed less this
  // many periods.
  let round = 0;
  // 76 steps over 3.8 seconds give a key every 0.05 seconds, close enough to follow the curve
  // while the ship gains speed.
  for (let i = 0; i <= 76; i++) {
    const time = (duration * i) / 76;
    // A row with a smaller pace covers less ground in the same time and so looks farther away.
    const far = gone(time) * pace;
    // At most one period is taken off per step, so a period must be longer than the way made in a
    // step. At full speed that is 774 a second, or 38.7 a step, times the pace.
    if (Math.floor(far / period) > round) {
      // Two keys at the same time make the jump. With a period of 100 and a distance of 120, the
      // row reaches -120 and goes on from -20, which looks the same because the pattern repeats.
      keys.push([time, round * period - far], [time, (round + 1) * period - far]);
      round++;
    } else keys.push([time, round * period - far]);
  }
  // Both keys of a jump have the same time before rounding, so they still share it afterwards.
  return keys.map(([time, value]) => [thousandth(time), Math.round(value * 10) / 10]);
}

/**
 * Spray at the bow, hung on the ship so that it travels along. Each drop is a pale disc on a dark
 * one 2 units larger in radius, and its picture leaves 1 unit free on each side: radius 10 gives a
 * disc 24 wide in a box of 26.
 */
const drops = scatter('drop', {
  things: [10, 7, 5].map((r) => picture(2 * r + 6, 2 * r + 6, oval(0, 0, r + 2, r + 2, '#0b3c8c') + oval(0, 0, r, r, '#f0fcff'))),
  count: 30,
  start: away + 0.1,
  end: closes - 0.3,
  flight: 0.75,
  reach: 250,
  within: [-76, 30],
  sink: 210,
  on: 'ship',
  from: [berth[0] + 200, berth[1] + 6],
  depth: 21,
  seed: 8,
});
/** Confetti that the town throws, with the place and the time of each burst. */
const cheers = [
  [-470, drop + 0.1],
  [-330, drop + 0.4],
  [-560, away],
].map(([x = 0, start = 0], i) =>
  scatter(`cheer${i}_`, {
    things: confetti,
    count: 16,
    start,
    end: start + 0.1,
    flight: 1.1,
    reach: 250,
    within: [-50, 50],
    sink: 90,
    size: 1.5,
    from: [x, 20],
    depth: 4.5,
    seed: i + 2,
  }),
);

/**
 * Each burst has its own prefix, such as cheer0_, so merging their limbs loses none. The breaker
 * has the greatest depth given here, because it has to hide the change of scene.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  ...view,
  ...drops.limbs,
  ...Object.assign({}, ...cheers.map((one) => one.limbs)),
  breaker: { on: 'root', at: [0, foot + 110], picture: picture(820, 400, breaker, [410, 40]), scale: 2.4, depth: 30 },
});

/**
 * Switches the scenery on and off within 0.01 seconds, while the breaker stands at its full 960
 * and covers the cut. Shift these times and the breaker's keys together, or the scenery pops in
 * plain sight.
 */
const shown: Key[] = sharp(0, 0, opens, 0, opens + 0.01, 1, closes, 1, closes + 0.01, 0);
/**
 * The bow wave fades in over 0.35 seconds once the ship moves. Its entry must come after the
 * general one for the view, which it replaces.
 */
const underWay: Key[] = sharp(0, 0, away, 0, away + 0.35, 1, closes, 1, closes + 0.01, 0);

/**
 * Uses the same drop time as the 'sails' event, so picture and event stay together.
 */
const sails = sets(drop, closes, duration);

/** The player's ship leaves the harbour: its sails drop, it gets faster, and the town stays behind. */
export default {
  ...skeleton,
  slots: skeleton.slots.map((slot) => (slot.name in rows ? { ...slot, color: rows[slot.name as keyof typeof rows][3] } : slot)),
  animations: {
    animation: {
      duration,
      bones: {
        sky: { scaleX: sharp(0, 140) },
        rays: { angle: sharp(0, 0, duration, 40) },
        ...Object.fromEntries(
          ['cloudA', 'cloudB', 'cloudC'].map((name, i) => [name, { x: ease(0, 0, away, -10, duration, -170 - i * 40) }]),
        ),
        town: { x: ease(0, 0, away, -14, away + 0.6, -190, duration, -1250) },
        ...Object.fromEntries(
          Object.entries(rows).map(([name, [, scale, flat, , pace]], i) => [
            name,
            { x: passing(swell * scale, pace), y: wave(duration, 4 + 2 * i, { beats: 3, lag: i * 0.3 }), scaleY: sharp(0, flat) },
          ]),
        ),
        ...Object.fromEntries(
          gulls.map((_, i) => [
            `gull${i}`,
            {
              scaleY: wave(duration, 0.5, { beats: 10 + i, lag: i * 0.3, middle: 0.64 }),
              x: ease(0, 0, duration, 190 - i * 90),
              y: wave(duration, 18, { beats: 2, lag: i * 0.3 }),
            },
          ]),
        ),
        ship: {
          x: ease(0, 0, away - 0.14, -44, away + 0.7, 96, 2.5, 40, 2.95, -20, closes + 0.06, 1280),
          y: wave(duration, 9, { beats: 3 }),
          angle: ease(0, -1.4, 0.5, 1.2, away - 0.14, -2.6, away + 0.3, 6.4, away + 0.75, -1.6, 2.3, 3, 2.75, -1.4, 3, -2.4, 3.25, 8),
          ...both(ease(0, 1, away, 1, 2.8, 1.08, closes, 1.2)),
        },
        ...sails.bones,
        glitter: { scaleX: wave(duration, 0.14, { beats: 9, middle: 1 }), x: wave(duration, 6, { beats: 5 }) },
        bowWave: { scaleY: wave(duration, 0.2, { beats: 8, middle: 1 }), scaleX: wave(duration, 0.08, { beats: 6, middle: 1 }) },
        breaker: {
          y: ease(0, 0, opens, 960, opens + 0.05, 960, opens + 0.4, 0, closes - 0.32, 0, closes, 960, closes + 0.04, 960, duration, 0),
          x: wave(duration, 40, { beats: 2 }),
        },
        ...drops.bones,
        ...Object.assign({}, ...cheers.map((one) => one.bones)),
      },
      slots: {
        ...Object.fromEntries(Object.keys(view).flatMap((name) => (name === 'ship' ? [] : [[name, { alpha: shown }]]))),
        ...sails.slots,
        rays: { alpha: shown.map(([time, value]): Key => [time, value * 0.2]) },
        bowWave: { alpha: underWay },
        ...drops.slots,
        ...Object.assign({}, ...cheers.map((one) => one.slots)),
      },
      events: [
        [drop, 'sails'],
        [away, 'away'],
      ],
    },
  },
} satisfies SkeletonSource;
