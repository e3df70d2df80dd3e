/*
 * Draws the ships of the idle fleet in a harbour scene and animates them in three states. `ship`
 * takes the drawings of one fleet entry, hands them to `figure` as bones under `root` and `ship`,
 * and adds the animations moored, sailing and laden. The three animations use the same skeleton
 * and differ in their motion and in the slots that `only` shows. The export runs `ship` for the
 * names in `ships` by way of `inColours`, and builds the aliases from the keys of the same table.
 */
import { down, line, lines, oval, type Point, picture, place, shape, smooth } from '#art/draw';
import { renewed } from '#art/effects/moves';
import { spark } from '#art/festive';
import { fleet, type Ship } from '#art/fleet/ships';
import { inColours } from '#art/heroes/hero';
import { figure } from '#art/skeletons/figure';
import { both, ease, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const deepBlue = '#0f4a9a';
/** A part, drawn in its place and joined at this point. */
const part = (drawing: string, [x, y]: Point = [0, 0]) => picture(260, 250, place(-x, -y, drawing), [130 + x, 215 + y]);

/**
 * The blue line is drawn before the fill on the same path, so the fill covers its inner half and
 * about 3 of its 6 units remain as an outline.
 */
const swell = (d: string, light: string, dark: string) =>
  line(smooth(d), deepBlue, 6) + shape(smooth(d), down('#ffffff', `${light} 22%`, dark));
/**
 * The first thirteen points alternate between crests near -3 and troughs at 7, and the last three
 * close the body of the water below them, down to 26.
 */
const near = swell(
  '-106,10 -92,-3 -76,7 -58,-3 -40,7 -22,-3 -4,7 14,-3 32,7 50,-3 68,7 88,-4 108,10 88,20 0,26 -88,20',
  '#6ad0ff',
  '#2a86d8',
);
/**
 * The crests lie at -12, about 9 higher than those of `near`, so this row shows above the front
 * one.
 */
const far = swell('-98,0 -82,-12 -64,-2 -46,-12 -28,-2 -10,-12 8,-2 26,-12 44,-2 62,-12 82,-12 98,0 80,12 -80,12', '#4fb4f0', '#1f6cc0');

const foam = oval(0, 0, 15, 9, '#ffffff') + oval(-14, 3, 12, 7, '#ffffff') + oval(12, 4, 10, 6, '#e4f8ff') + oval(2, -6, 8, 6, '#ffffff');
const wake = line('M-15 1Q0 -8 15 1', '#e4f8ff', 4);
const gull =
  line('M-3 -1L-4 5M3 -1L3 5', '#c8601a', 3) +
  line(smooth('-24,-16 -8,-18 4,-28 14,-27 16,-18 8,-4 -6,0'), '#14204a', 5) +
  shape(smooth('-24,-16 -8,-18 4,-28 14,-27 16,-18 8,-4 -6,0'), down('#ffffff', '#d8e4f4')) +
  shape(smooth('-28,-15 -10,-18 4,-14 0,-6 -12,-7'), '#8aa0c8') +
  shape('M15 -25L25 -21L15 -19Z', '#ffa02a') +
  oval(10, -23, 1.8, 2, '#14204a');

/**
 * What belongs to the vessel hangs on the bone `ship` and rocks with it. The water, the foam and
 * the wake hang on `root`, so they keep their own motion when the ship tilts.
 */
function ship({ hull, masts, main, fore, furled, flag, cargo, perch }: Ship): SkeletonSource {
  // The `at` of a bone made with `part` must be the same point that `part` receives. The flag, for
  // example, is drawn shifted by (-24, 166) while the origin of its picture moves to (154, 49), so
  // it stays in line with the hull but turns around its foot at (24, -166). If the two points
  // differ, the drawing slips out of place. `wake1` and `wake2` borrow the picture of `wake0`,
  // which therefore has to exist.
  const skeleton = figure({
    root: { at: [0, 0] },
    far: { on: 'root', at: [0, 0], picture: part(far) },
    ship: { on: 'root', at: [0, 0] },
    masts: { on: 'ship', at: [0, 0], picture: part(masts) },
    flag: { on: 'ship', at: [24, -166], picture: part(flag, [24, -166]) },
    furled: { on: 'ship', at: [0, 0], picture: part(furled) },
    main: { on: 'ship', at: [-34, -100], picture: part(main, [-34, -100]) },
    fore: { on: 'ship', at: [26, -100], picture: part(fore, [26, -100]) },
    cargo: { on: 'ship', at: [0, -32], picture: part(cargo, [0, -32]) },
    gull: { on: 'ship', at: [-70, -50], picture: part(place(...perch, gull), [-70, -50]) },
    hull: { on: 'ship', at: [0, 0], picture: part(hull) },
    rope: {
      on: 'ship',
      at: [70, -40],
      picture: part(lines('M72 -42Q86 -20 84 8', ['#3a1408', 6], ['#e0b070', 2.4]), [70, -40]),
    },
    foam: { on: 'root', at: [72, -5], scale: 1.25, picture: picture(60, 40, foam) },
    near: { on: 'root', at: [0, 0], picture: part(near) },
    ...Object.fromEntries(
      [0, 1, 2].map((i) => [
        `wake${i}`,
        { on: 'root', at: [72, 11 + (i % 2) * 6] as Point, ...(i ? { like: 'wake0' } : { picture: picture(50, 30, wake) }) },
      ]),
    ),
    ...Object.fromEntries(
      [0, 1, 2].map((i) => [`glint${i}`, { on: 'ship', at: [i * 34 - 24, -52 - (i % 2) * 16] as Point, picture: spark, glow: true }]),
    ),
  });

  // The slots that depend on the state. Hull, masts, flag and water are missing here because they
  // are visible in all three. A new part that belongs to some states must be added, or `only`
  // cannot hide it.
  const all = ['gull', 'rope', 'furled', 'main', 'fore', 'foam', 'wake0', 'wake1', 'wake2', 'cargo', 'glint0', 'glint1', 'glint2'];
  // Gives every slot in `all` a single alpha key at time 0, so a state also says what it hides.
  // With 'gull', 'rope' and 'furled' these three get 1 and the other ten get 0. A name that is not
  // in `all` has no effect.
  const only = (...shown: string[]) =>
    Object.fromEntries(all.map((name) => [name, { alpha: [[0, shown.includes(name) ? 1 : 0] as [number, number]] }]));
  // The two rows of waves share duration and drift, but the far one lags by 0.4, so they slide
  // against each other instead of moving as one block.
  const sea = (duration: number, drift: number) => ({
    near: { x: wave(duration, drift) },
    far: { x: wave(duration, drift, { lag: 0.4 }) },
  });
  // The lengths of the loops. They are also passed to `wave` and `renewed`, so that the motions
  // fit the animation they are in; a literal number there would break the loop when a length
  // changes.
  const [calm, run] = [3.6, 2];
  // While sailing, three wakes follow each other a third of the loop apart. With its age going
  // from 0 to 1, a wake slides 150 to the left, grows from half to full size and shrinks again.
  // Its alpha is full between the ages of about 0.17 and 0.58 and is 0 at both ends, which hides
  // the jump back to the bow. These alpha tracks must come after `only`, which sets the wakes to
  // 0. The laden ship swings around -5 instead of 2 and so lies deeper in the water.
  return {
    ...skeleton,
    animations: {
      moored: {
        duration: calm,
        bones: {
          ...sea(calm, 4),
          ship: { y: wave(calm, 2), angle: wave(calm, 1.2, { lag: 0.2 }) },
          flag: { angle: wave(calm, 4, { beats: 2 }), scaleX: wave(calm, 0.07, { beats: 3, middle: 0.95 }) },
          gull: { y: ease(1.2, 0, 1.32, 9, 1.45, 0, 1.55, 5, 1.66, 0), angle: ease(2.2, 0, 2.4, 7, 2.9, 7, 3.1, 0) },
          rope: { angle: wave(calm, 3, { lag: 0.3 }) },
        },
        slots: only('gull', 'rope', 'furled'),
      },
      sailing: {
        duration: run,
        bones: {
          ...sea(run, 9),
          ship: { y: wave(run, 3.6, { middle: 2 }), angle: wave(run, 2.8, { lag: 0.25 }) },
          flag: { angle: wave(run, 5, { beats: 4 }), scaleX: wave(run, 0.1, { beats: 4, lag: 0.3, middle: 1.04 }) },
          main: { scaleX: wave(run, 0.05, { lag: 0.1, middle: 1.02 }) },
          fore: { scaleX: wave(run, 0.06, { lag: 0.3, middle: 1.02 }) },
          foam: { ...both(wave(run, 0.25, { beats: 2, middle: 1 })), y: wave(run, 4, { lag: 0.5 }) },
          ...Object.fromEntries(
            [0, 1, 2].map((i) => [
              `wake${i}`,
              {
                x: renewed(run, (run * i) / 3, (age) => -150 * age),
                ...both(renewed(run, (run * i) / 3, (age) => 0.5 + 0.5 * Math.sin(age * Math.PI))),
              },
            ]),
          ),
        },
        slots: {
          ...only('main', 'fore', 'foam'),
          ...Object.fromEntries(
            [0, 1, 2].map((i) => [`wake${i}`, { alpha: renewed(run, (run * i) / 3, (age) => Math.min(1, age * 6, (1 - age) * 2.4)) }]),
          ),
        },
      },
      laden: {
        duration: calm,
        bones: {
          ...sea(calm, 5),
          ship: { y: wave(calm, 2, { middle: -5 }), angle: wave(calm, 1.4, { lag: 0.2 }) },
          flag: { angle: wave(calm, 5, { beats: 3 }), scaleX: wave(calm, 0.08, { beats: 4, middle: 1 }) },
          main: { scaleX: wave(calm, 0.03, { beats: 2, middle: 0.97 }) },
          fore: { scaleX: wave(calm, 0.03, { beats: 2, lag: 0.3, middle: 0.97 }) },
          ...Object.fromEntries(
            [0, 1, 2].map((i) => [
              `glint${i}`,
              { ...both(wave(calm, 0.55, { beats: 3, lag: i * 0.34, middle: 0.5 })), angle: wave(calm, 20, { lag: i / 3 }) },
            ]),
          ),
        },
        slots: only('main', 'fore', 'cargo', 'glint0', 'glint1', 'glint2'),
      },
    },
  };
}

/**
 * The keys become the numbers before the dash in the aliases. The values must be names in `fleet`,
 * because the cast in the export keeps the compiler from noticing a wrong one.
 */
const ships = { 1: 'sloop', 2: 'clipper', 3: 'galleon' } as const;

/**
 * The ships of the idle fleet, each of which is a skin. They are in the harbour, at sea, or back with their cargo. "2-3" is the third state
 * of the second ship.
 */
export default {
  ...inColours(ships, (name) => ship(fleet[name as keyof typeof fleet])),
  aliases: Object.fromEntries(
    Object.keys(ships).flatMap((skin) => ['moored', 'sailing', 'laden'].map((state, i) => [`${skin}-${i + 1}`, state])),
  ),
} satisfies SkeletonSource;
