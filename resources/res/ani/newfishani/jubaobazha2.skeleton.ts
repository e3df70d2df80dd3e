/*
 * Makes a treasure bowl that drops in, squats and throws gold, in a short version without a number
 * and a long one with it. `burst` builds both from their length and the `won` flag. Early keys are
 * fixed seconds or count from `opens`, and the exit counts back from `end`, so a different length
 * changes only the laughing between them. The limbs of all the gold are in the one skeleton, and
 * each version gives keys only to the sets it uses.
 */
import { down, picture, shape } from '#art/draw';
import { coinPictures } from '#art/effects/coin';
import { crack, flare, halo } from '#art/effects/light';
import { after, seen } from '#art/effects/moves';
import { toss } from '#art/effects/toss';
import { inLanguages } from '#art/effects/words';
import { plate, sunburst } from '#art/festive';
import { ink } from '#art/items';
import { bowl, looks, moods } from '#art/skeletons/bowl';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { fading } from '#art/skeletons/strikes';
import { text } from '#art/text';
import { ingot } from '#art/treasure';
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * The English name is also the first picture of the `words` limb.
 */
const words = { zh_CN: '聚宝盆', zh_TW: '聚寶盆', en: 'Treasure Bowl', id: 'Mangkuk Harta' };
/**
 * The text gets 340 of the picture's 440, which leaves 50 free on each side for the ends of the
 * plate.
 */
const draw = (phrase: string) =>
  picture(
    440,
    92,
    plate(200, 32, '#c8281e') +
      text(phrase, { size: 44, room: 340, y: -7 }, { fill: down('#ffffff', '#ffe94a 45%', '#ffb01e'), ink, outline: 0.12 }),
  );

/** The background of the number. */
const bar = (x: number, y: number, paint: string) =>
  shape(
    `M${-x} 0L${-x + y * 0.9} ${-y}Q0 ${-y - 8} ${x - y * 0.9} ${-y}L${x} 0L${x - y * 0.9} ${y}Q0 ${y + 8} ${-x + y * 0.9} ${y}Z`,
    paint,
  );
/**
 * Four bars of falling size lie on each other, and what stays visible of each forms a rim: 10 of
 * ink, 18 of gold and 5 of ink around the dark red. The largest reaches 234 to each side and so
 * fits the half width of 240.
 */
const field = picture(
  480,
  124,
  bar(234, 50, ink) +
    bar(224, 43, down('#fffbd0', '#ffd23e 40%', '#c0700f')) +
    bar(206, 34, ink) +
    bar(201, 30, down('#4a0a10', '#a81a1e')),
);

/** The moment when the bowl begins to throw its gold, in seconds. */
const opens = 0.5;
/**
 * Shared by the three tosses. It is spread first, so a toss can still replace a value, as `second`
 * does with its depth.
 */
const gold = { from: [0, -70], depth: 5 } as const;
/**
 * The great throw: 20 coins within 0.16 seconds, the last of them done at 0.66 + 1.1 = 1.76.
 */
const first = toss('first', { ...gold, count: 20, start: opens, end: opens + 0.16, flight: 1.1, up: 380, aside: 400, down: 120, seed: 5 });
/**
 * A thinner stream that keeps the long version busy until 2 + 1.2 = 3.2. Its depth of 0.5 puts it
 * behind the other gold.
 */
const second = toss('second', { ...gold, count: 16, start: 1.2, end: 2, flight: 1.2, up: 340, aside: 360, down: 140, depth: 0.5, seed: 8 });
/**
 * The only gold of the short version. Its last coin is done at 0.8 + 0.95 = 1.75, before the end
 * at 1.9.
 */
const farewell = toss('bye', { ...gold, count: 12, start: opens, end: 0.8, flight: 0.95, up: 240, aside: 240, down: 80, seed: 3 });
/**
 * Ingots bring their own picture, while the coins of the tosses rely on `coinPictures` in the
 * export. They fly just behind the coins of `first` and end at 2.6.
 */
const ingots = shower('ingot', {
  things: [picture(64, 50, ingot)],
  count: 7,
  from: [0, -70],
  wide: 60,
  start: opens,
  end: 1.5,
  flight: 1.1,
  up: 300,
  aside: 320,
  down: 200,
  depth: 4.5,
  seed: 4,
});

/**
 * The number starts with alpha 0, and the short version has no slot keys for it, so it stays
 * hidden there although its width is still animated. The rays, ring, star and flash hang on the
 * root and don't follow the bowl's fall or squash.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -30], scale: 3.6, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0, depth: -2 },
  ring: { on: 'root', at: [0, -40], scale: 2.6, picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0, depth: 0 },
  whole: { on: 'root', at: [0, 0] },
  ...bowl,
  words: { on: 'root', at: [0, -252], picture: draw(words.en), alpha: 0, depth: 6 },
  number: { on: 'root', at: [0, 178], picture: field, alpha: 0, depth: 6 },
  star: { on: 'root', at: [0, -90], scale: 1.4, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 7 },
  flash: { on: 'root', at: [0, -90], scale: 2.2, picture: picture(240, 240, flare(118, '#ffb07a', 5, 11)), glow: true, alpha: 0, depth: 7 },
  ...first.limbs,
  ...second.limbs,
  ...ingots.limbs,
  ...farewell.limbs,
});

/** The bowl falls into the middle, contracts, and throws gold until the end. */
function burst(end: number, won: boolean): AnimationSource {
  // The bones and slots of the chosen sets are merged into the animation at the end of their
  // blocks.
  const parts = won ? [first, second, ingots] : [farewell];
  // Appears within 0.04 seconds after `from` and fades over the last 0.24. `from` has to be above
  // 0 and well before the fade, or the keys would be out of order.
  const shown = (from: number) => ({ alpha: sharp(0, 0, from, 0, from + 0.04, 1, end - 0.24, 1, end, 0) });
  // The opacity of the bowl. The eyes get it again below, because their entries with the laughing
  // look replace the ones from `fading`.
  const there = sharp(0, 0, 0.04, 1, end - 0.1, 1, end, 0);
  // Pairs of time and scale for the exit: a small swell, then down to 0.3. At an end of 3.9 the
  // times are 3.58, 3.68 and 3.9. Both axes share them, so the bowl keeps its shape.
  const goes = [end - 0.32, 1, end - 0.22, 1.08, end, 0.3];
  // Fills the gap between the throw and the exit. It starts at 0.68, after the last throw key at
  // 0.62, and lasts `end - 1`, so it stops at `end - 0.32`, exactly where `goes` begins. The
  // rounding keeps whole beats, so it closes on 1: 4 beats for 1.9 and 12 for 3.9.
  const laughs = after(0.68, wave(end - 1, 0.03, { beats: Math.round((end - 1) * 4), middle: 1 }));
  // Width and height move against each other so that the bowl seems to keep its volume: 1.26 by
  // 0.72 on landing, 0.86 by 1.2 when it opens. The rays turn by 26 for each second, whatever the
  // length. Without a win the tilt has no keys.
  return {
    duration: end,
    bones: {
      whole: {
        y: ease(0, 420, 0.17, -14, 0.26, 10, 0.34, 0, 0.44, -8, opens + 0.08, 22, opens + 0.22, 0),
        scaleX: [
          ...ease(0, 0.86, 0.15, 0.88, 0.2, 1.26, 0.3, 0.98, 0.44, 1.14, opens, 0.86, opens + 0.12, 1.04),
          ...laughs,
          ...ease(...goes),
        ],
        scaleY: [
          ...ease(0, 1.1, 0.15, 1.14, 0.2, 0.72, 0.3, 1.03, 0.44, 0.84, opens, 1.2, opens + 0.12, 0.96),
          ...laughs,
          ...ease(...goes),
        ],
        angle: won ? wave(end, 2.4, { beats: Math.round(end * 1.5) }) : [],
      },
      heap: { scaleY: ease(0, 1, 0.44, 0.6, opens + 0.12, 1.5, opens + 0.3, 1.1) },
      smile: both(ease(0, 0.8, 0.44, 0.6, opens + 0.1, 1.7, opens + 0.3, 1.4)),
      handleLeft: { angle: ease(0, -40, 0.2, 50, 0.44, 10, opens + 0.1, -70, 0.9, 30, 1.3, 0) },
      handleRight: { angle: ease(0, 40, 0.2, -50, 0.44, -10, opens + 0.1, 70, 0.9, -30, 1.3, 0) },
      words: both(
        ease(opens + 0.1, 0.2, opens + 0.24, 1.14, opens + 0.36, 0.97, opens + 0.44, 1, end - 0.3, 1, end - 0.22, 1.06, end - 0.04, 0.2),
      ),
      number: {
        scaleX: ease(opens, 0.01, opens + 0.16, 1.12, opens + 0.28, 1),
        ...(won ? { scaleY: ease(end - 0.34, 1, end - 0.06, 0.2) } : {}),
      },
      rays: { ...both(ease(opens, 0.2, opens + 0.3, 1.1, end, 0.8)), angle: sharp(0, 0, end, 26 * end) },
      ring: both(ease(opens, 0.2, opens + 0.5, 1.5)),
      star: {
        ...both(sharp(opens - 0.02, 0.2, opens + 0.05, 1.15, opens + 0.14, 0.9, opens + 0.2, 0.3)),
        angle: sharp(opens, -10, opens + 0.2, 12),
      },
      flash: both(sharp(opens - 0.02, 0.2, opens + 0.06, 1.1, opens + 0.45, 0.7)),
      ...Object.assign({}, ...parts.map(({ bones }) => bones)),
    },
    slots: {
      ...fading(Object.keys(bowl), there),
      eyeLeft: { ...looks('laughing', opens).eyeLeft, alpha: there },
      eyeRight: { ...looks('laughing', opens).eyeRight, alpha: there },
      words: shown(opens + 0.1),
      ...(won ? { number: shown(opens) } : {}),
      rays: { alpha: sharp(0, 0, opens, 0, opens + 0.14, 0.9, end - 0.4, 0.65, end - 0.05, 0) },
      ring: seen(opens, opens + 0.5, { soft: 0.36 }),
      star: seen(opens - 0.02, opens + 0.2, { soft: 0.05 }),
      flash: seen(opens - 0.02, opens + 0.45, { soft: 0.3 }),
      ...Object.assign({}, ...parts.map(({ slots }) => slots)),
    },
  };
}

/** The treasure bowl throws gold: `1` when it leaves, `2` when it was caught. Then the number counts up 178 below it. */
export default {
  ...skeleton,
  ...inLanguages({ ...skeleton.pictures, ...coinPictures, ...moods }, 'words', words, draw),
  animations: { '1': burst(1.9, false), '2': burst(3.9, true) },
} satisfies SkeletonSource;
