/*
 * Pops up a shouted word, tilts it and drops it. The figure holds the English picture, and
 * inLanguages gets the other phrases with the same draw function, so size and colours are set in
 * one place.
 */
import { down, picture } from '#art/draw';
import { inLanguages, shouted, type Words } from '#art/effects/words';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const words: Words = { zh_CN: '逃走了！', zh_TW: '逃走了！', en: 'MISS!', id: 'LOLOS!' };
const size = { size: 96, room: 400 };
const draw = (phrase: string) => picture(450, 150, shouted(phrase, size, down('#ffffff', '#b8d8ff 50%', '#6a8ae0'), '#2a3a90'));

/**
 * The word starts with alpha 0 and the slot track brings it in by 0.06. It fades between 1.7 and
 * 2, while y goes down to -150.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  words: { on: 'root', at: [0, -70], picture: draw(words.en), alpha: 0 },
});

/** Shown when a boss escapes: the word appears, tilts like a sign that has lost a nail, and falls. */
export default {
  ...skeleton,
  ...inLanguages(skeleton.pictures, 'words', words, draw),
  animations: {
    miss: {
      duration: 2,
      bones: {
        words: {
          ...both(ease(0, 0.2, 0.16, 1.25, 0.28, 0.94, 0.36, 1)),
          angle: ease(0.7, 0, 0.9, -17, 1.05, -9, 1.2, -14, 1.5, -12, 2, -30),
          y: ease(0, -30, 0.2, 20, 0.36, 0, 1.5, 0, 1.6, 12, 2, -150),
        },
      },
      slots: { words: { alpha: sharp(0, 0, 0.06, 1, 1.7, 1, 2, 0) } },
    },
  },
} satisfies SkeletonSource;
