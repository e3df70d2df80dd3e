/*
 * Builds a chest with two animations: `waits`, a gentle sway with a blink, and `opens`, where the
 * lid jolts twice and then flies up. The moment `open` ties the parts together: the light, coins,
 * gems and gold all start from it, and the lid's big jump begins there. Light, coins and gems come
 * from helpers that return limbs, bones and slots, and all three sets must be merged in under the
 * same names.
 */
import { down, glow, line, oval, picture, place, shape, smooth } from '#art/draw';
import { burstOpen, springs } from '#art/effects/burstOpen';
import { coinPictures } from '#art/effects/coin';
import { toss } from '#art/effects/toss';
import { box, lid, looks, loot, metal, nose, rim, shut } from '#art/fish/treasureChest';
import { ink } from '#art/items';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, sharp, show, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { shake } from '#art/skeletons/strikes';
import { heap } from '#art/treasure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

// The caught treasure chest. It holds its breath, and then throws all its treasure out.

const open = 0.62;
/**
 * Also handed to the light, so that its tracks run as long as the animation.
 */
const duration = 3;
const scale = 1.5;
/**
 * The box is 70 high before scaling. With its foot at 105, the seam between box and lid lands at y
 * 0 once the chest is scaled about its foot.
 */
const foot = 70 * scale;

const mouth = smooth('-78,8 -78,8 -79,-34 -56,-52 0,-58 56,-52 79,-34 78,8 78,8');
/**
 * The layers run from back to front: outline, glowing wall, then a soft light on top.
 */
const inside =
  line(mouth, ink, 7) +
  shape(mouth, down('#5a1a0c', '#c8601c 60%', '#ffe27a')) +
  oval(0, -10, 62, 34, glow('#fffbd0', '#ffe27a80 55%', '#ffe27a00'));

/**
 * Depth 0.5 puts the light behind the inside of the chest, which has depth 1.
 */
const light = burstOpen({ open, duration, from: [0, -30], half: 74, on: 'root', depth: 0.5 });
/**
 * The coins start from `open` to 0.7 seconds later, that is from 0.62 to 1.32, so they pour out
 * and do not leave in one burst.
 */
const coins = toss('coin', {
  count: 20,
  start: open,
  end: open + 0.7,
  flight: 1.05,
  up: 320,
  aside: 290,
  down: 90,
  from: [0, -40],
  depth: 5,
  seed: 7,
});
/**
 * The empty string only stands in when `loot` has no entry at that index; the picture would then
 * be blank.
 */
const gems = shower('gem', {
  things: [loot[1], loot[4]].map((gem) => picture(84, 84, place(0, 0, gem ?? '', { scale: 0.9 }))),
  count: 8,
  from: [0, -40],
  wide: 70,
  start: open,
  end: 1.6,
  flight: 1,
  up: 260,
  aside: 230,
  down: 150,
  depth: 5,
  seed: 5,
});

/**
 * The positions of parts on `whole` are given in the root's space, before the scale of 1.5. The
 * box has the highest depth of the chest's parts and so covers the lower edge of the lid, the gold
 * and the inside. The eyes hang on the lid and ride along when it flies up. The inside and the
 * gold start with alpha 0, and `waits` has no track for them, so they stay hidden there.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  ...light.limbs,
  whole: { on: 'root', at: [0, foot], scale },
  inside: { on: 'whole', at: [0, foot - 62], picture: cut(inside, [0, 8]), depth: 1, alpha: 0 },
  gold: { on: 'whole', at: [0, foot - 62], picture: picture(170, 96, heap(60, 40, 8), [85, 76]), depth: 2, alpha: 0 },
  box: { on: 'whole', at: [0, foot], picture: cut(box, [0, 70]), depth: 4 },
  lid: { on: 'whole', at: [0, foot - 70], picture: cut(lid + metal(rim) + nose), depth: 3 },
  eyes: { on: 'lid', at: [0, foot - 70], picture: cut(looks), depth: 3.1 },
  ...coins.limbs,
  ...gems.limbs,
});

/**
 * `shut` is no limb of its own, only a second picture for the eyes, so it has to be added here
 * before the tracks can name it. In `opens` the lid lifts by 9 at 0.2 and by 14 at 0.4, then by 74
 * at 0.7. The inside appears at 0.17, ahead of the first jolt, so the gap under the lid is already
 * filled. The gold waits until `open` and then springs up from a tenth of its height.
 */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, ...coinPictures, shut: cut(shut) },
  animations: {
    waits: {
      duration: 1.2,
      bones: { whole: { angle: wave(1.2, 4), scaleY: wave(1.2, 0.03, { beats: 2, middle: 1 }) } },
      slots: { eyes: { picture: show(0, 'eyes', 0.9, 'shut', 1, 'eyes') } },
    },
    opens: {
      duration,
      bones: {
        ...light.bones,
        whole: { ...springs(open), x: shake(0.06, open - 0.1, 9) },
        lid: {
          y: ease(
            0,
            0,
            0.2,
            9,
            0.26,
            0,
            0.4,
            14,
            0.46,
            0,
            open,
            0,
            open + 0.08,
            74,
            open + 0.2,
            46,
            open + 0.34,
            54,
            1.8,
            50,
            2.4,
            54,
            duration,
            50,
          ),
          angle: ease(
            0.14,
            0,
            0.2,
            3,
            0.26,
            0,
            0.34,
            0,
            0.4,
            -4,
            0.46,
            0,
            open,
            0,
            open + 0.1,
            -7,
            open + 0.3,
            3,
            open + 0.6,
            0,
            1.6,
            2,
            2.2,
            -2,
            duration,
            0,
          ),
        },
        inside: { scaleY: ease(0, 0.4, open, 0.4, open + 0.08, 1.2, open + 0.2, 0.9, open + 0.34, 1) },
        gold: { scaleY: ease(open, 0.1, open + 0.12, 1.5, open + 0.26, 0.94, open + 0.4, 1.1), scaleX: sharp(0, 1) },
        ...coins.bones,
        ...gems.bones,
      },
      slots: {
        ...light.slots,
        inside: { alpha: sharp(0, 0, 0.16, 0, 0.17, 1) },
        gold: { alpha: sharp(0, 0, open, 0, open + 0.01, 1) },
        eyes: { picture: show(0, 'eyes', 0.3, 'shut', open, 'eyes', 1.5, 'shut', 1.7, 'eyes') },
        ...coins.slots,
        ...gems.slots,
      },
    },
  },
} satisfies SkeletonSource;
