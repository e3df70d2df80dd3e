/*
 * Draws sprites with a recording pen and compares the edges and colours that reach it. Each case
 * puts its values on a fresh sprite and calls draw directly; quads and meshes are both reduced to
 * their outer edges, so that all cases can be listed alike.
 */
import { expect, test } from 'vitest';
import { Node } from '../Node';
import type { Mesh, Pen } from './Pen';
import { Sprite } from './Sprite';
import { SpriteFrame } from './SpriteFrame';
import { Texture } from './Texture';

/** A picture of 40 by 20. Only the right half of its upper half isn't transparent. */
const frame = new SpriteFrame('', new Texture(null, 64, 64), 0, 0, 20, 10, 20, 10, 20, 0, 40, 20);

interface Drawn {
  edges: number[];
  color: number;
  colors?: number[];
}

/** Draws a sprite of twice that size, and returns the edges and the colours of its picture. */
function draw(values: Partial<Sprite>): Drawn[] {
  const node = new Node();
  node.color = 0xff0000;
  node.setSize(80, 40);
  const sprite = node.addComponent(Sprite);
  // The order matters: with customSize set first, the frame's setter leaves the node at 80 by 40.
  Object.assign(sprite, { customSize: true, frame }, values);
  const drawn: Drawn[] = [];
  const pen: Pen = {
    alpha: 1,
    quad: (_frame, edges, _world, color) => {
      // Copied, because `between` overwrites its one array at each call.
      drawn.push({ edges: [...edges], color });
    },
    mesh: ({ positions, colors }: Mesh, _world, color) => {
      const x = positions.filter((_, i) => i % 2 === 0);
      const y = positions.filter((_, i) => i % 2 === 1);
      const edges = [Math.min(...x), Math.min(...y), Math.max(...x), Math.max(...y)];
      drawn.push({ edges, color, ...(colors && { colors: [...new Set(colors)] }) });
    },
  };
  sprite.draw(pen);
  return drawn;
}

const yellow = 0xffff00;
/**
 * Yellow as 0xAABBGGRR, with full alpha. The mesh's own colour is white, because the corners
 * replace the node's red.
 */
const shaded = { color: 0xffffff, colors: [0xff00ffff] };

test.each<[Partial<Sprite>, Drawn]>([
  [{}, { edges: [0, 0, 40, 20], color: 0xff0000 }],
  [{ trimmed: true }, { edges: [-40, -20, 40, 20], color: 0xff0000 }],
  [{ type: 'filled' }, { edges: [0, 0, 40, 20], color: 0xff0000 }],
  [
    { type: 'filled', fillStart: 1, fillRange: -0.25 },
    { edges: [30, 0, 40, 20], color: 0xff0000 },
  ],
  [
    { type: 'filled', fillType: 'radial', fillRange: -0.5 },
    { edges: [0, 0, 40, 10], color: 0xff0000 },
  ],
  [
    { type: 'sliced', borders: [5, 5, 5, 5] },
    { edges: [-40, -20, 40, 20], color: 0xff0000 },
  ],
  [{ type: 'tiled' }, { edges: [-40, -20, 40, 20], color: 0xff0000 }],
  [{ corners: [yellow, yellow, yellow, yellow] }, { edges: [0, 0, 40, 20], ...shaded }],
  [
    { type: 'sliced', corners: [yellow, yellow, yellow, yellow] },
    { edges: [-40, -20, 40, 20], ...shaded },
  ],
])('a sprite with %j draws the right area', (values, drawn) => {
  expect(draw(values)).toEqual([drawn]);
});
