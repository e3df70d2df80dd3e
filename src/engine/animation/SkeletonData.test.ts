/*
 * Checks what a skeleton looks like: where its pictures lie, which picture and colour a slot
 * shows, and how the meshes are split and ordered. Most tests show the same small arm, move time
 * with `loop.step` and then draw into a test pen, whose meshes are read as numbers. Others check
 * that cached frames match computed ones and are shared or limited as intended, and that attached
 * nodes follow their bones.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Mesh } from '../draw/Pen';
import { Texture } from '../draw/Texture';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import { page, TestPen, testSkeleton } from '../testing/testSkeleton';
import { FrameCache } from './FrameCache';
import { Skeleton } from './Skeleton';
import { noSkin } from './SkeletonData';

/**
 * The duration of 1.01 s is not a whole number of 1/60 s frames, so the end of 'wave' falls
 * between two of them. 'flash' has no picture at rest and gets one only from the animation, at 0.5
 * s.
 */
const arm = testSkeleton({
  pictures: { upper: '', hand: '', fist: '', glove: '', flash: '' },
  bones: [
    { name: 'shoulder', x: 100 },
    { name: 'wrist', parent: 'shoulder', x: 30, angle: 90 },
  ],
  slots: [
    { name: 'upper', bone: 'shoulder', picture: 'upper' },
    { name: 'hand', bone: 'wrist', picture: 'hand' },
    { name: 'flash', bone: 'wrist', alpha: 0, glow: true, color: 0xff8000 },
  ],
  skins: { winter: { hand: 'glove' } },
  animations: {
    wave: {
      duration: 1.01,
      bones: {
        shoulder: {
          angle: [
            [0, 0],
            [1.01, 90, 'smooth'],
          ],
          scaleX: [
            [0, 1],
            [1, 2],
          ],
        },
        wrist: {
          x: [
            [0, 0],
            [0.5, 10],
          ],
        },
      },
      slots: {
        hand: {
          picture: [
            [0.2, 'fist'],
            [0.6, 'hand'],
          ],
        },
        flash: {
          alpha: [
            [0, 0],
            [1, 1],
          ],
          picture: [[0.5, 'flash']],
        },
      },
    },
  },
});

// Vitest runs a function returned from beforeEach as a cleanup, so `void` drops whatever `show`
// returns.
beforeEach(() => void stage.show('test', new Node()));
afterEach(() => stage.scene?.destroy());

function show(data = arm): Skeleton {
  const skeleton = new Node().addComponent(Skeleton);
  skeleton.data = data;
  stage.scene?.addChild(skeleton.node);
  return skeleton;
}

/**
 * Each call draws anew, so the result belongs to the current time. In realtime mode the skeleton
 * writes into the same meshes again, so compare them before the next step.
 */
function drawn(skeleton: Skeleton) {
  const pen = new TestPen();
  skeleton.draw(pen);
  return pen.meshes;
}

/** The corners of a slot in its mesh: lower left, lower right, upper right, upper left. */
const corners = (skeleton: Skeleton, slot: number, mesh = 0) =>
  Array.from(drawn(skeleton)[mesh]?.mesh.positions.subarray(slot * 8, slot * 8 + 8) ?? [], Math.round);
/**
 * Opacity is the top byte. A mesh without colours counts as opaque, and the unsigned shift gives
 * 255 instead of -1.
 */
const alpha = (mesh?: Mesh) => (mesh?.colors?.[0] ?? 0xffffffff) >>> 24;
/** The number of the picture that a slot shows. */
const picture = (skeleton: Skeleton, slot: number) => Math.round((drawn(skeleton)[0]?.mesh.uvs[slot * 8] ?? 0) * 5);

test('pictures lie on their bones, and glowing ones are drawn in a separate mesh', () => {
  const skeleton = show();
  expect(corners(skeleton, 0)).toEqual([90, -5, 110, -5, 110, 5, 90, 5]);
  // The wrist lies at 100 + 30 = 130 and is turned by 90 degrees, so the lower left corner (-10,
  // -5) becomes (5, -10) and lands on (135, -10).
  expect(corners(skeleton, 1)).toEqual([135, -10, 135, 10, 125, 10, 125, -10]);
  expect(drawn(skeleton).map(({ blend, mesh }) => [blend, mesh.colors === undefined])).toEqual([
    ['normal', true],
    ['add', true],
  ]);
  skeleton.setAnimation(0, 'wave');
  loop.step(0.505);
  // At 0.505 s the opacity is 0.505, and 0.505 * 255 rounds to 129, or 0x81. The colour 0xff8000
  // appears with red and blue swapped, as 0080ff.
  expect(drawn(skeleton)[1]?.mesh.colors?.[0]).toBe(0x810080ff);
  // This goes past the end, and the last pose stays.
  loop.step(2);
  expect(corners(skeleton, 0)).toEqual([105, -20, 105, 20, 95, 20, 95, -20]);
  // The wrist's x is 30 + 10 = 40, doubled by the shoulder's scaleX and turned upwards, which puts
  // the wrist at (100, 80).
  expect(corners(skeleton, 1)).toEqual([110, 90, 90, 90, 90, 70, 110, 70]);
});

test('a skin replaces the picture at rest, also when an animation returns to it', () => {
  const skeleton = show();
  // The skin is set while there is no data, so it must take effect when the data comes back.
  skeleton.data = null;
  skeleton.setSkin('winter');
  skeleton.data = arm;
  expect(picture(skeleton, 1)).toBe(3);
  skeleton.setAnimation(0, 'wave');
  loop.step(0.3);
  // The skin only replaces 'hand', so the animation's 'fist' is shown unchanged. At 0.7 s the
  // animation asks for 'hand' again, and the slot shows the skin's 'glove'.
  expect(picture(skeleton, 1)).toBe(2);
  loop.step(0.4);
  expect(picture(skeleton, 1)).toBe(3);
  skeleton.setSkin('');
  expect(picture(skeleton, 1)).toBe(1);
});

test('cached frames look the same as those computed in real time, and are computed only once', () => {
  const modes = (['realtime', 'shared', 'private'] as const).map((mode) => {
    const skeleton = show();
    skeleton.cacheMode = mode;
    skeleton.setAnimation(0, 'wave');
    return skeleton;
  });
  const [realtime, shared, kept] = modes as [Skeleton, Skeleton, Skeleton];
  // 70 steps take about 1.17 s, so the frames after the end are compared as well.
  for (let i = 0; i < 70; i++) {
    loop.step(1 / 60);
    for (const [at, { mesh }] of drawn(realtime).entries()) {
      for (const other of [shared, kept]) {
        const same = drawn(other)[at]?.mesh;
        // The arrays of a realtime mesh may be longer than the part in use, so only the x and y of
        // its `cornerCount` corners are compared.
        const shown = mesh.positions.subarray(0, (mesh.cornerCount ?? 0) * 2);
        expect(Array.from(same?.positions ?? [])).toEqual(Array.from(shown, (value) => expect.closeTo(value, 3)));
        // The value 127.5 may be rounded up or down.
        expect(Math.abs(alpha(same) - alpha(mesh))).toBeLessThanOrEqual(1);
      }
    }
  }
  const late = show();
  late.cacheMode = 'shared';
  late.setAnimation(0, 'wave');
  loop.step(2);
  // Comparing by identity proves that the stored frame is reused, not just computed with equal
  // values.
  expect(drawn(late)[0]?.mesh).toBe(drawn(shared)[0]?.mesh);
  expect(drawn(late)[0]?.mesh).not.toBe(drawn(kept)[0]?.mesh);
});

test('an animation with several names exists only once in memory', () => {
  const data = testSkeleton({ animations: { run: { duration: 1 } }, aliases: { animation: 'run' } });
  expect(data.animations.get('animation')).toBe(data.animations.get('run'));
  expect([...data.animations.keys()]).toEqual(['run', 'animation']);
});

test('the number of cached frames is limited', () => {
  const cache = new FrameCache(arm, noSkin, 10);
  const wave = arm.animations.get('wave');
  if (!wave) throw new Error('no animation');
  // These are 30 different times, three times the limit. The newest must still be stored
  // afterwards, so asking for it twice gives the same mesh.
  for (let i = 0; i < 30; i++) cache.get(wave, i / 60);
  expect(cache.size).toBe(10);
  expect(cache.get(wave, 29 / 60)).toBe(cache.get(wave, 29 / 60));
});

test('slots with pictures on two textures are drawn in the right order', () => {
  const other = new Texture(null, 50, 50);
  // Only 'b' lies on the second texture, between two slots on the first, so the three can't share
  // a mesh without changing their order.
  const data = testSkeleton(
    {
      pictures: { a: '', b: '', c: '' },
      slots: ['a', 'b', 'c'].map((name) => ({ name, bone: 'root', picture: name })),
      skins: { odd: { c: 'b' } },
    },
    (name) => (name === 'b' ? other : page),
  );
  const skeleton = show(data);
  const seen = () => drawn(skeleton).map(({ mesh }) => [mesh.texture === other, (mesh.cornerCount ?? 0) / 4]);
  // The last mesh is empty for now. It is there because the skin 'odd' can move slot 'c' to the
  // other texture.
  expect(seen()).toEqual([
    [false, 1],
    [true, 1],
    [false, 1],
    [true, 0],
  ]);
  skeleton.setSkin('odd');
  expect(seen()).toEqual([
    [false, 1],
    [true, 1],
    [false, 0],
    [true, 1],
  ]);
});

test('a node that is attached to a bone follows it, no matter when it was attached', () => {
  const skeleton = show();
  const ring = new Node('ring');
  skeleton.data = null;
  // The bone's name can't be looked up yet; the node finds its place when the data is set.
  skeleton.attach(ring, 'wrist');
  skeleton.data = arm;
  ring.setPosition(5, 0);
  expect(ring.worldPosition).toEqual({ x: expect.closeTo(130), y: expect.closeTo(5) });
  skeleton.setAnimation(0, 'wave');
  loop.step(2);
  // The wrist is at (100, 80) and its x axis now points left, so the ring's offset of 5 leads to
  // 95.
  expect(ring.worldPosition).toEqual({ x: expect.closeTo(95), y: expect.closeTo(80) });
});
