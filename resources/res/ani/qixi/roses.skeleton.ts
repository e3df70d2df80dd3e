/*
 * Computes the flight of one rose and of ten, with the petals they lose, and the hearts that burst
 * out where they land. Each flyer returns its limbs, bones and slots together: the limbs of all
 * flyers go into one skeleton, while send merges the bones and slots of its own group into an
 * animation. Ring and flash are shared by both animations. The flyers' limbs start at alpha 0, so
 * the group that isn't sent stays hidden.
 */
import { dice, picture, place } from '#art/draw';
import { hearts } from '#art/effects/emblems/things';
import { flare, halo, orb } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { spark } from '#art/festive';
import { overBridge } from '#art/magpieBridge';
import { fallen, rose } from '#art/rose';
import { thousandth } from '#art/rounding';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { AnimationSource, BoneTracks, Key, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';

// Roses that fly over the bridge of magpies, from the cowherd on the left to the weaver girl on the right. (0,0) is the same point as on
// the bridge.

const flight = 1.5;
/**
 * Maps a flight from 0 to 1 onto 0.04 to 0.92 of the bridge, so roses start and land a little
 * inside its ends.
 */
const along = (part: number) => overBridge(0.04 + 0.88 * part);
const [from, to] = [along(0), along(1)];
/**
 * A single seeded sequence for all flyers. Each petal takes six rolls, so another number of petals
 * on the single rose also changes the petals of the ten, which are built after it.
 */
const roll = dice(7);

interface Flyer {
  limbs: Record<string, Limb>;
  bones: Record<string, BoneTracks>;
  slots: Record<string, SlotTracks>;
}

/** One rose and the petals that it loses on its way. It starts at the time `start`, and flies `high` above the birds. */
function flyer(name: string, start: number, high: number, size: number, petals: number): Flyer {
  // The offset from the starting point, with y turned round because tracks count it upwards. The
  // arc adds nothing at either end and the full height in the middle. The power of 0.7 lifts its
  // flanks: at a sixth of the way a height of 112 gives about 69 instead of 56. The part must stay
  // between 0 and 1, as a negative sine would give NaN here.
  const way = (part: number) => {
    const [x, y] = along(part);
    return [x - from[0], from[1] - y + high * Math.sin(part * Math.PI) ** 0.7] as const;
  };
  // Fast at both ends and slower in the middle: a quarter of the time covers 0.31 of the way, and
  // three quarters cover 0.69.
  const eased = (part: number) => part + 0.06 * Math.sin(part * 2 * Math.PI);
  const keys = (value: (part: number) => number) =>
    Array.from({ length: 17 }, (_, k): Key => [thousandth(start + (flight * k) / 16), thousandth(value(k / 16))]);
  const all: Flyer = {
    limbs: {
      [name]: { on: 'root', at: from, like: 'rose', scale: size, alpha: 0, depth: 3 },
      [`${name}light`]: { on: name, at: 0, like: 'light', scale: 1.9, glow: true, alpha: 0, depth: 1 },
    },
    bones: {
      [name]: {
        x: keys((part) => way(eased(part))[0]),
        y: keys((part) => way(eased(part))[1]),
        angle: keys((part) => -62 - 40 * part + 14 * Math.sin(part * 4 * Math.PI)),
        ...both(ease(start, 0.2, start + 0.16, 1.2, start + 0.3, 1, start + flight - 0.2, 1, start + flight, 0.4)),
      },
    },
    slots: {
      [name]: seen(start, start + flight, { soft: 0.08 }),
      [`${name}light`]: seen(start, start + flight, { full: 0.8, soft: 0.2 }),
    },
  };
  for (let i = 0; i < petals; i++) {
    // Divides the way between 0.08 and 0.94 evenly among the petals, and the roll shifts each
    // within its share. The third of five with a roll of 0.5 comes at 0.08 + 0.5 * 0.86 = 0.51.
    const [petal, part] = [`${name}petal${i}`, 0.08 + ((i + roll()) / petals) * 0.86];
    const [born, life] = [start + flight * part, 0.8 + 0.3 * roll()];
    // Uses the same easing as the rose's own keys, so the petal appears where the rose is at that
    // moment. It hangs on the root and therefore stays behind as the rose flies on.
    const [x, y] = way(eased(part));
    all.limbs[petal] = {
      on: 'root',
      at: [from[0] + x, from[1] - y],
      like: i % 3 === 2 ? 'spark' : 'petal',
      scale: size * (0.4 + 0.26 * roll()),
      alpha: 0,
      depth: 2,
    };
    all.bones[petal] = {
      x: ease(born, 0, born + life * 0.5, -26 + 20 * roll(), born + life, -8),
      y: sharp(born, 0, born + life, -70 - 50 * roll()),
      angle: sharp(born, 0, born + life, (roll() - 0.5) * 500),
    };
    all.slots[petal] = seen(born, born + life, { soft: 0.3 });
  }
  return all;
}

const single = [flyer('one', 0.2, 112, 1.5, 14)];
/**
 * The multipliers 47 and 3 shuffle heights and sizes, so neighbours differ: the first three fly
 * 66, 113 and 160 high. The last rose starts at 1.32 and lands at 2.82.
 */
const bunch = Array.from({ length: 10 }, (_, i) => flyer(`of${i}`, 0.15 + i * 0.13, 66 + ((i * 47) % 96), 0.86 + ((i * 3) % 4) * 0.08, 5));

const arrival = (name: string, at: number, count: number) =>
  scatter(name, {
    things: [picture(100, 90, place(0, 0, hearts)), spark],
    count,
    start: at,
    end: at + 0.12,
    flight: 0.8,
    reach: 190,
    sink: -40,
    from: to,
    size: 0.72,
    depth: 4,
    seed: 4,
  });

function send(flyers: readonly Flyer[], wish: ReturnType<typeof arrival>, at: number, size: number): AnimationSource {
  return {
    duration: at + 1.05,
    bones: {
      ...Object.assign({}, ...flyers.map(({ bones }) => bones)),
      ring: both(ease(at, 0.2, at + 0.5, 1.3 * size)),
      flash: { ...both(sharp(at, 0.3, at + 0.08, size, at + 0.5, 0.7 * size)), angle: sharp(at, 0, at + 0.5, 20) },
      ...wish.bones,
    },
    slots: {
      ...Object.assign({}, ...flyers.map(({ slots }) => slots)),
      ring: seen(at, at + 0.5, { soft: 0.3 }),
      flash: seen(at, at + 0.5, { soft: 0.4 }),
      ...wish.slots,
    },
  };
}

/**
 * When the hearts burst out: slightly before the single rose lands at 1.7, and before the last of
 * the ten does at 2.82. Change these along with the starts or the flight time.
 */
const [oneThere, tenThere] = [1.62, 2.75];
const [few, many] = [arrival('few', oneThere, 10), arrival('many', tenThere, 26)];
const skeleton = figure({
  root: { at: [0, 0] },
  ...Object.assign({}, ...[...single, ...bunch].map(({ limbs }) => limbs)),
  ring: { on: 'root', at: to, scale: 1.2, picture: picture(190, 190, halo(92, '#ff8ac0')), glow: true, alpha: 0, depth: 4 },
  flash: { on: 'root', at: to, scale: 1.3, picture: picture(240, 240, flare(118, '#ff8ac0', 5, 11)), glow: true, alpha: 0, depth: 5 },
  ...few.limbs,
  ...many.limbs,
});

/** Sends one rose, or ten. */
export default {
  ...skeleton,
  pictures: {
    ...skeleton.pictures,
    rose: picture(100, 130, place(0, -16, rose), [50, 62]),
    petal: picture(60, 60, fallen()),
    spark,
    light: picture(80, 80, orb(38, '#ff5a90', '#ffc8dc')),
  },
  animations: { zhsnahi1: send(single, few, oneThere, 1), zhsnahi2: send(bunch, many, tenThere, 1.5) },
} satisfies SkeletonSource;
