/*
 * Builds a sea from a made-up row and made-up pictures on a real stage, then moves the loop on by
 * hand and looks at where the children are. This covers the things at the edges after a resize,
 * the movement of layers and specks, and the replacement of one sea by another.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { assets } from '#engine/assets/Assets';
import type { Atlas } from '#engine/assets/Atlas';
import { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { loop } from '#engine/Loop';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Sea } from './Sea';
import { Specks } from './Specks';

afterEach(() => {
  vi.restoreAllMocks();
  stage.scene?.destroy();
});

const row = { name: 'reef', rooms: [], scene: 0, kinds: [], light: '#ffffff', pace: 40, specks: [3, 20, 10] } satisfies Parameters<
  Sea['show']
>[0];

/**
 * Stands in for the atlas, so no files are loaded. The pictures for the edges are 320 wide and all
 * others 400, and the sea is complete when the promise resolves.
 */
async function show(width: number): Promise<Node> {
  stage.resize(width, 750);
  const node = new Node();
  stage.show('test', node);
  const atlas: Partial<Atlas> = {
    frame: (name) => SpriteFrame.whole(new Texture(null, name === 'left' || name === 'right' ? 320 : 400, 100)),
  };
  vi.spyOn(assets, 'request').mockResolvedValue(atlas as never);
  await node.addComponent(Sea).show(row);
  return node;
}

test('things at the sea’s edges stay at the screen’s edges, even if the screen’s size changes', async () => {
  const sea = await show(1300);
  for (const width of [1000, 1600]) {
    stage.resize(width, 750);
    // The new size is taken over in the loop, so one step must pass before the places are read.
    loop.step(0.1);
    for (const side of [-1, 1]) {
      const edge = sea.getChildByName(side < 0 ? 'left' : 'right') as Node;
      // How far the thing's outer side reaches beyond the screen's edge. At a width of 1000, a
      // thing 320 wide with its centre at 340 gives 340 + 160 - 500 = 0. A negative gap would
      // leave a strip of water visible beside it.
      const gap = Math.abs(edge.x) + edge.width / 2 - width / 2;
      expect(gap).toBeGreaterThanOrEqual(0);
      expect(gap).toBeLessThanOrEqual(16);
    }
  }
});

test('layers and specks move, and a new sea replaces the old one', async () => {
  const sea = await show(1334);
  // Lists the places of the children first and then the corners of each speck. The specks have no
  // nodes of their own, so a pen that records its quads is needed to see them.
  const places = () => {
    const all = sea.children.map(({ x, y }) => `${x} ${y}`);
    sea.getComponentInChildren(Specks)?.draw({ alpha: 1, quad: (_frame, edges) => void all.push(edges.join(' ')), mesh: () => {} });
    return all;
  };
  const before = places();
  for (let i = 0; i < 30; i++) loop.step(0.1);
  // The water doesn't move, and neither does the node that draws the three specks.
  expect(places().map((place, i) => place === before[i])).toEqual([true, ...Array(5).fill(false), true, false, false, false]);
  await sea.getComponent(Sea)?.show(row);
  // One water, five layers and the node of the specks make seven. If the old sea had stayed, there
  // would be more.
  expect(sea.children).toHaveLength(7);
});
