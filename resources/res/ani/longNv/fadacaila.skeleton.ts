/*
 * A win is celebrated with a fan, a heap of gold, a plate and large words, while three showers of
 * coins follow each other. Both animations use the same movement: the second one hides the red fan
 * and the heap, and shows the violet fan and the chest in their places. The words are pictures of
 * their own for each language, and the skins choose among them.
 */
import { deep } from '#art/cannons/parts';
import { blend, down, glow, line, oval, picture, place, polygon, shape } from '#art/draw';
import { after } from '#art/effects/moves';
import { coins, plate, spark } from '#art/festive';
import { ink } from '#art/items';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { text } from '#art/text';
import { heap, openChest } from '#art/treasure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** The game plays the animation twice as fast. */
const duration = 10;

/** An open fan, with its pivot at (0,0). */
const fan = (colour: string) => {
  const blades = 13;
  // Turns a part of the fan from 0 to 1 into a point: 0.5 points straight up, while 0 and 1 lie 88
  // degrees to the left and right, just short of a half circle.
  const at = (part: number, reach: number) => {
    const turn = (part - 0.5) * Math.PI * 0.98;
    return [Math.sin(turn) * reach, -Math.cos(turn) * reach] as const;
  };
  // A blade is a piece of a ring from 70 to 290 with its tip at 300. It shares its side edges with
  // its neighbours, so no gaps appear.
  const leaf = (i: number) =>
    polygon([at(i / blades, 70), at(i / blades, 290), at((i + 0.5) / blades, 300), at((i + 1) / blades, 290), at((i + 1) / blades, 70)]);
  const all = Array.from({ length: blades }, (_, i) => i);
  // The outlines of the blades are drawn before any blade is filled. The fills then cover the ink
  // between neighbours, and it remains around the fan as a whole. Thirteen blades in alternating
  // colours give both ends the darker one.
  return (
    oval(0, -6, 92, 92, ink) +
    oval(0, -6, 86, 86, down('#fff0a0', '#ffb82e', '#a85a0c')) +
    all.map((i) => line(leaf(i), ink, 11)).join('') +
    all.map((i) => shape(leaf(i), i % 2 ? colour : blend(colour, deep(colour), 0.45))).join('') +
    all.map((i) => line(`M${at((i + 0.5) / blades, 40).join(' ')}L${at((i + 0.5) / blades, 284).join(' ')}`, '#ffc83a', 4)).join('') +
    all.map((i) => line(`M${at(i / blades, 262).join(' ')}L${at((i + 1) / blades, 262).join(' ')}`, '#ffe48a', 9)).join('')
  );
};

/**
 * The phrase is drawn twice, because the wider ink of the first text shows as a dark rim around
 * the red outline of the second. The 740 of room in a width of 800 leaves 30 on either side for
 * these outlines.
 */
const words = (phrase: string) =>
  picture(
    800,
    190,
    text(phrase, { size: 142, room: 740 }, { fill: ink, ink, outline: 0.17 }) +
      text(
        phrase,
        { size: 142, room: 740 },
        { fill: down('#fffde0', '#ffe04a 40%', '#ff8a14 80%', '#ffd04a'), ink: '#e0281c', outline: 0.1 },
      ),
  );

/**
 * The name must differ between the throws, as their limbs, bones and slots are merged into one
 * object, where equal names would replace each other.
 */
const thrown = (name: string, start: number, seed: number) =>
  shower(name, {
    things: coins,
    count: 26,
    from: [0, -130],
    wide: 260,
    start,
    end: start + 1.4,
    flight: 2.6,
    up: 420,
    aside: 560,
    down: 260,
    depth: 4,
    seed,
  });
/**
 * A throw lasts 1.4 + 2.6 = 4 seconds, so these end at 4.4, 6.8 and 9.4. The next one starts
 * before the last coins are down, and the third ends within the 10 seconds.
 */
const throws = [thrown('a', 0.4, 3), thrown('b', 2.8, 5), thrown('c', 5.4, 7)];

/**
 * `violet` and `chest` stand at or near the places of `fan` and `heap` and start unseen.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, -330],
    picture: picture(1100, 620, oval(0, 0, 550, 310, glow('#fff4dce0', '#ffd2b470 45%', '#ffc8b000'))),
    glow: true,
  },
  fan: { on: 'root', scale: 1.2, at: [0, -230], picture: picture(660, 420, fan('#e0302c'), [330, 320]) },
  violet: { on: 'root', scale: 1.2, at: [0, -230], picture: picture(660, 420, fan('#7a3ae0'), [330, 320]), alpha: 0 },
  heap: { on: 'root', at: [0, -50], picture: picture(680, 220, heap(300, 130), [340, 190]) },
  chest: {
    on: 'root',
    at: [0, -60],
    picture: picture(620, 240, place(0, 0, heap(260, 50, 12)) + place(0, -6, openChest), [310, 205]),
    alpha: 0,
  },
  plate: { on: 'root', at: [0, -282], picture: picture(540, 116, plate(250, 41, '#a8141c')) },
  // The words are in front of all coins.
  words: { on: 'root', at: [0, -420], picture: words('JACKPOT!'), depth: 4.5 },
  ...Object.assign({}, ...throws.map(({ limbs }) => limbs)),
  glint1: { on: 'root', at: [-290, -470], picture: spark, glow: true, depth: 5, scale: 1.4 },
  glint2: { on: 'root', at: [270, -390], like: 'glint1', glow: true, depth: 5, scale: 1.2 },
  glint3: { on: 'root', at: [120, -140], like: 'glint1', glow: true, depth: 5 },
  glint4: { on: 'root', at: [-170, -110], like: 'glint1', glow: true, depth: 5 },
});

/**
 * The size swings by 0.6 around 0.6, from nothing to 1.2. The different lags keep the glints from
 * shining together.
 */
const twinkle = (lag: number) => both(wave(duration, 0.6, { beats: 7, lag, middle: 0.6 }));

/**
 * Tracks for the hidden fan and chest are included, so both animations can share them. The words
 * grow to their full size by second 1, and the pulse is moved to start there; it is one second
 * shorter to end with the animation.
 */
const win: SkeletonSource['animations'][string] = {
  duration,
  bones: {
    light: both(wave(duration, 0.07, { beats: 6, middle: 1 })),
    fan: { scaleX: ease(0, 0.1, 0.5, 1.08, 0.8, 1), scaleY: ease(0, 0.5, 0.5, 1.04, 0.8, 1) },
    violet: { scaleX: ease(0, 0.1, 0.5, 1.08, 0.8, 1), scaleY: ease(0, 0.5, 0.5, 1.04, 0.8, 1) },
    heap: { scaleY: ease(0, 0.2, 0.4, 1.12, 0.7, 1), scaleX: ease(0, 0.5, 0.4, 1.04, 0.7, 1) },
    chest: {
      ...both(ease(0, 0.3, 0.4, 1.15, 0.7, 1)),
      angle: ease(0.7, 0, 0.9, 2.5, 1.1, -2.5, 1.3, 0, 3, 0, 3.2, 2.5, 3.4, -2.5, 3.6, 0),
    },
    plate: { scaleX: ease(0, 0, 0.35, 0, 0.7, 1.1, 0.95, 1) },
    words: {
      ...both([...ease(0, 0, 0.3, 0, 0.7, 1.25, 1, 1), ...after(1, wave(duration - 1, 0.035, { beats: 6, middle: 1 }))]),
      angle: sharp(0.7, 0, 0.8, -3, 0.95, 2, 1.1, 0),
    },
    glint1: twinkle(0),
    glint2: twinkle(0.3),
    glint3: twinkle(0.55),
    glint4: twinkle(0.8),
    ...Object.assign({}, ...throws.map(({ bones }) => bones)),
  },
  slots: Object.assign({}, ...throws.map(({ slots }) => slots)),
};
/**
 * One key at 0 keeps the value for the whole animation.
 */
const shown = (value: number): { alpha: [number, number][] } => ({ alpha: [[0, value]] });

/** Flying gold with the words "Get rich!". The second animation is for the greatest wins. */
export default {
  ...skeleton,
  pictures: { ...skeleton.pictures, words_zh_CN: words('发大财啦!'), words_zh_TW: words('發大財啦!'), words_id: words('KAYA RAYA!') },
  skins: { zh_CN: { words: 'words_zh_CN' }, zh_TW: { words: 'words_zh_TW' }, en: { words: 'words' }, id: { words: 'words_id' } },
  animations: {
    fadacaila: win,
    fadacaila2: { ...win, slots: { ...win.slots, fan: shown(0), heap: shown(0), violet: shown(1), chest: shown(1) } },
  },
} satisfies SkeletonSource;
