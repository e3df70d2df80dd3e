import { expect, test } from 'vitest';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { skeletonProblems } from './skeletonProblems';

const correct = (): SkeletonSource => ({
  pictures: { body: '<svg/>', open: '<svg/>' },
  bones: [{ name: 'root' }, { name: 'jaw', parent: 'root' }],
  slots: [{ name: 'mouth', bone: 'jaw', picture: 'body' }],
  skins: { en: { mouth: 'open' } },
  animations: {
    bite: {
      duration: 1,
      bones: {
        jaw: {
          angle: [
            [0, 0],
            [1, 20],
          ],
        },
      },
      slots: {
        mouth: {
          picture: [
            [0.5, 'open'],
            [0.8, null],
          ],
        },
      },
      events: [[0.5, 'hit']],
    },
  },
});

test('a correct skeleton has no problems', () => {
  expect(skeletonProblems(correct())).toEqual([]);
});

test.each<[string, (skeleton: SkeletonSource) => void, string]>([
  ['unknown parent', (s) => s.bones.push({ name: 'fin', parent: 'tail' }), 'bone "fin": no bone "tail" before it'],
  ['second root', (s) => s.bones.push({ name: 'fin' }), 'bone "fin" has no parent; only the first bone is a root'],
  ['slot on a missing bone', (s) => s.slots.push({ name: 'eye', bone: 'head' }), 'slot "eye": no bone "head"'],
  ['slot with a missing picture', (s) => s.slots.push({ name: 'eye', bone: 'jaw', picture: 'eye' }), 'slot "eye": no picture "eye"'],
  ['skin for a missing slot', (s) => Object.assign(s, { skins: { en: { nose: 'open' } } }), 'skin "en": no slot "nose"'],
  [
    'animation of a missing bone',
    (s) => Object.assign(s.animations, { a: { duration: 1, bones: { tail: {} } } }),
    'animation "a": no bone "tail"',
  ],
  [
    'animation with a missing picture',
    (s) => Object.assign(s.animations, { a: { duration: 1, slots: { mouth: { picture: [[0, 'shut']] } } } }),
    'animation "a": no picture "shut"',
  ],
  [
    'key after the end',
    (s) => Object.assign(s.animations, { a: { duration: 1, bones: { jaw: { x: [[1.5, 0]] } } } }),
    'animation "a", bone "jaw", x: time 1.5 is outside 0 to 1',
  ],
  [
    'keys out of order',
    (s) =>
      Object.assign(s.animations, {
        a: {
          duration: 1,
          slots: {
            mouth: {
              alpha: [
                [0.6, 0],
                [0.2, 1],
              ],
            },
          },
        },
      }),
    'animation "a", slot "mouth", alpha: time 0.2 comes after 0.6',
  ],
  [
    'event after the end',
    (s) => Object.assign(s.animations, { a: { duration: 1, events: [[2, 'hit']] } }),
    'animation "a", events: time 2 is outside 0 to 1',
  ],
  ['alias of a missing animation', (s) => Object.assign(s, { aliases: { swim: 'crawl' } }), 'alias "swim": no animation "crawl"'],
])('finds the problem: %s', (_, spoil, problem) => {
  const skeleton = correct();
  spoil(skeleton);
  expect(skeletonProblems(skeleton)).toEqual([problem]);
});
