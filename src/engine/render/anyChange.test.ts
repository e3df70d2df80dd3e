/*
 * Looks for mistakes in the copying of unchanged pictures by changing a random scene for many
 * frames. A seeded generator makes every choice, so a failing seed fails in the same way again.
 * Each frame applies a few changes, advances the loop and draws; in some frames, the pen then
 * forgets everything and the same state is drawn again for comparison. The scene, the pen and the
 * known textures last for the whole run, so a mistake can also show up many frames after the
 * change that caused it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { seeded } from '../../../tools/seeded';
import { Skeleton } from '../animation/Skeleton';
import { Clip } from '../draw/Clip';
import type { Drawable } from '../draw/Drawable';
import type { Echo } from '../draw/Echo';
import { Sprite } from '../draw/Sprite';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { loop } from '../Loop';
import { Node } from '../Node';
import { ParticleSystem } from '../particles/ParticleSystem';
import { Trail } from '../particles/Trail';
import { stage } from '../Stage';
import { testSkeleton } from '../testing/testSkeleton';
import { Label } from '../text/Label';
import { RichText } from '../text/RichText';
import type { Card } from './Card';
import { ClipPen } from './ClipPen';
import { ListPen } from './ListPen';
import { TreeWalk } from './TreeWalk';

// `Math.random` is replaced in each test and has to be put back.
afterEach(() => {
  stage.scene?.destroy();
  vi.restoreAllMocks();
});

/**
 * Each texture has a different width, by which `drawn` tells them apart.
 */
const frames = [10, 20, 30, 40, 50].map(
  (size) => new SpriteFrame('', new Texture(null, size, size), 0, 0, size, size, size, 9, 2, 1, size + 4, 12),
);
/**
 * The two skeletons differ only in the place of the tip, 1 or 2, so exchanging them is a small
 * change that is easily missed.
 */
const bony = [1, 2].map((x) =>
  testSkeleton({
    pictures: { one: '', two: '' },
    bones: [{ name: 'root' }, { name: 'tip', parent: 'root', x }],
    slots: [
      { name: 'body', bone: 'root', picture: 'one' },
      { name: 'glow', bone: 'tip', picture: 'two', glow: true },
    ],
    animations: {
      swim: {
        duration: 0.2,
        bones: {
          tip: {
            angle: [
              [0, 0],
              [0.2, 90],
            ],
          },
        },
      },
    },
  }),
);
const echoes: (Echo | null)[] = [
  null,
  { x: 3, y: -4, color: 0, alpha: 0.5, blend: 'normal' },
  { x: 0, y: 0, color: 0xffffff, alpha: 1, blend: 'add' },
];
/**
 * Repeated types are picked more often: a sprite in 3 of 9 cases, a label in 2 of 9.
 */
const drawables = [Sprite, Sprite, Sprite, Label, Label, RichText, Skeleton, ParticleSystem, Trail];

test.each([1, 2, 3, 4, 5, 6])('whatever changes, the screen looks as if everything were drawn again (%i)', (seed) => {
  const random = seeded(seed);
  // Engine code that calls `Math.random` gets numbers from the same sequence, so that it repeats
  // with the seed too.
  vi.spyOn(Math, 'random').mockImplementation(random);
  const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)] as T;
  // Whole numbers from -10 to 30. Where a size is needed, 11 is added, which gives 1 to 41.
  const some = () => Math.round(random() * 40) - 10;

  // A run can use three textures, but the scene has more.
  const known = new Map<Texture, object>();
  // Returns the same object whenever a texture is asked for again, so that the stamp and place on
  // its surface are kept between frames.
  const find = (texture: Texture) => {
    const one = known.get(texture) ?? { surface: { stamp: 0, place: 0, shows: texture }, u: 0, v: 0, width: 1, height: 1 };
    known.set(texture, one);
    return one;
  };
  const pen = new ListPen({ second: 0, find } as unknown as Card, 4);
  const walk = new TreeWalk(pen, new ClipPen({} as never, pen));

  /** All corners in their order, with the pictures that they show and the places where the drawing is clipped. */
  const drawn = () => {
    walk.draw(stage.scene);
    const numbers = new Int32Array(pen.floats.buffer);
    return pen.commands.flatMap((command) => {
      if (typeof command === 'function') return ['command'];
      // Commands count in pictures of 4 corners, and a corner has 6 numbers. With a start of 2 and
      // a count of 1, the corners begin at 48, 54, 60 and 66.
      const corners = Array.from({ length: command.count * 4 }, (_, i) => (command.start * 4 + i) * 6);
      return corners.map((at) => {
        // The sixth number holds the texture's place in the upper 16 bits and the flags in the
        // lower: 0x20001 is place 2 with flag 1.
        const [place, flags] = [(numbers[at + 5] as number) >> 16, (numbers[at + 5] as number) & 0xffff];
        // A place has a meaning only within its command, and the same picture may get another one
        // when it is drawn again. So the width of the texture is compared instead.
        return [...numbers.slice(at, at + 5), flags, (command.surfaces[place] as unknown as { shows: Texture }).shows.width].join(' ');
      });
    });
  };

  const add = (parent: Node) => {
    const node = new Node();
    if (random() < 0.2) node.addComponent(Clip);
    node.setSize(30, 30);
    const type = pick(drawables);
    const made: Drawable = node.addComponent<Drawable>(type);
    if (made instanceof Sprite || made instanceof ParticleSystem || made instanceof Trail) made.frame = pick(frames);
    if (made instanceof ParticleSystem) made.settings = { rate: 30, life: 0.2, startSize: 5 };
    parent.addChild(node);
  };
  // The node itself comes first, then everything below it.
  const all = (node: Node): Node[] => [node, ...node.children.flatMap(all)];

  const canvas = new Node();
  stage.show('test', canvas);
  // The parent may be any node made so far, so the tree gets several levels.
  for (let i = 0; i < 12; i++) add(pick(all(canvas)));

  const toNode: ((node: Node) => void)[] = [
    (node) => node.setPosition(some(), some()),
    (node) => Object.assign(node, { angle: some() }),
    (node) => node.setScale(pick([1, -1, 2])),
    (node) => node.setSize(some() + 11, some() + 11),
    (node) => node.setAnchor(random()),
    (node) => Object.assign(node, { opacity: pick([0, 100, 200, 255, 255, 255]) }),
    (node) => Object.assign(node, { color: pick([0xff0000, 0xffffff]) }),
    (node) => Object.assign(node, { active: !node.active }),
    (node) => Object.assign(node, { zIndex: pick([0, 1, 2]) }),
    (node) => all(canvas).length < 30 && add(node),
    (node) => node.children.length === 0 && node.destroy(),
    (node) => {
      // A node can't move into itself or its own branch, as that would make a circle.
      const parent = pick(all(canvas));
      if (!all(node).includes(parent)) parent.addChild(node);
    },
    (node) => {
      // Read before the removal, so that the node can return to the same parent.
      const { parent } = node;
      node.removeFromParent();
      parent?.addChild(node);
    },
  ];
  const toDrawable: ((shown: Drawable) => void)[] = [
    (shown) => Object.assign(shown, { enabled: !shown.enabled }),
    (shown) => Object.assign(shown.node, { behind: pick(echoes) }),
    (shown) => Object.assign(shown.node, { over: pick(echoes) }),
    (shown) => shown.destroy(),
  ];
  const toSprite: object[] = [
    ...frames.map((frame) => ({ frame })),
    ...['simple', 'sliced', 'tiled', 'filled'].map((type) => ({ type })),
    ...['normal', 'add', 'multiply'].map((blend) => ({ blend })),
    ...[true, false].flatMap((is) => [{ grey: is }, { trimmed: is }, { customSize: is }]),
    ...[{ borders: [1, 2, 3, 4] }, { borders: [2, 2, 2, 2] }, { corners: [1, 2, 3, 4] }, { corners: null }],
    ...[{ fillRange: 0.5 }, { fillRange: 1 }, { fillStart: 0.2 }, { fillType: 'radial' }, { fillCenter: [0, 0] }],
  ];
  const toText: object[] = [
    ...['', 'ten', 'a hundred'].map((string) => ({ string })),
    ...[
      { fontSize: 12 },
      { fontSize: 20 },
      { outline: 2 },
      { shadow: 1 },
      { align: 'right' },
      { grey: true },
      { grey: false },
      { spacing: 2 },
    ],
  ];
  const toLabel: object[] = [
    ...toText,
    { overflow: 'clamp' },
    { overflow: 'shrink' },
    { valign: 'top' },
    { wrap: true },
    { corners: [1, 2, 3, 4] },
  ];
  // A skeleton may have lost its data through the first of these changes, so the ones that start
  // an animation check for it.
  const toSkeleton: ((shown: Skeleton) => void)[] = [
    (shown) => Object.assign(shown, { data: pick([null, ...bony]) }),
    (shown) => shown.data && shown.setAnimation(0, 'swim', random() < 0.5),
    (shown) => shown.data && shown.addAnimation(0, 'swim'),
    (shown) => Object.assign(shown, { cacheMode: pick(['shared', 'realtime', 'private']) }),
    (shown) => Object.assign(shown, { paused: random() < 0.3 }),
    (shown) => shown.clearTracks(),
  ];

  // `Math.floor(random() * 4) - 1` is -1, 0, 1 or 2, and the inner loop runs only above 0. So
  // about half of the frames have no change, and the others have one or two.
  for (let frame = 0; frame < 1500; frame++) {
    // In some frames, nothing changes.
    for (let i = Math.floor(random() * 4) - 1; i > 0; i--) {
      // Leaves out the canvas, which must stay as the root of the scene. Without other nodes, the
      // result is undefined.
      const node = pick(all(canvas).slice(1));
      const what = random();
      // Below 15 nodes, a change only adds one, so the scene can't die out. The limit of 30 in
      // `toNode` keeps it from growing without end.
      if (!node || all(canvas).length < 15) add(node ?? canvas);
      else if (what < 0.5) pick(toNode)(node);
      else if (what < 0.6) Object.assign(node.clip ?? {}, { round: random() < 0.3, enabled: random() < 0.8 });
      else {
        // Null is possible here, because `toDrawable` can destroy the component while its node
        // stays. Then nothing happens.
        const { drawable } = node;
        if (drawable && what < 0.7) pick(toDrawable)(drawable);
        else if (drawable instanceof Sprite) Object.assign(drawable, pick(toSprite));
        else if (drawable instanceof Label) Object.assign(drawable, pick(toLabel));
        else if (drawable instanceof RichText) Object.assign(drawable, pick(toText));
        else if (drawable instanceof Skeleton) pick(toSkeleton)(drawable);
      }
    }
    // Otherwise, most nodes would be hidden after a while.
    if (random() < 0.1) for (const node of all(canvas)) node.active = true;
    // Time passes once per frame, before drawing. Between the two drawings that are compared it
    // stands still, or moving things would differ.
    loop.step(1 / 60);
    const seen = drawn();
    // Not after every frame, because drawing everything again would repair mistakes.
    if (random() < 0.6) continue;
    // `seen` was taken before this, and holds strings and not views of the pen's memory, so the
    // second drawing can't alter it.
    pen.forget();
    expect(seen, `frame ${frame}`).toEqual(drawn());
  }
});
