/*
 * Checks where a layout puts its children and how it sizes its own node. A 200 by 200 node with a
 * layout is shown on the stage before each test; the tests add children to it and run single
 * frames by a manual clock. Coordinates are measured from the node's centre, so its left edge is
 * at -100 and its upper edge at 100.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { stage } from '../Stage';
import { ManualClock } from '../time/ManualClock';
import { Layout } from './Layout';

let clock: ManualClock;
let layout: Layout;

beforeEach(() => {
  clock = ManualClock.install();
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node('layout');
  node.setSize(200, 200);
  layout = node.addComponent(Layout);
  canvas.addChild(node);
});

afterEach(() => {
  stage.scene?.destroy();
});

function add(name: string, width = 50, height = 20): Node {
  const node = new Node(name);
  node.setSize(width, height);
  layout.node.addChild(node);
  return node;
}

const places = () => layout.node.children.filter((child) => child.active).map((child) => [child.name, child.x, child.y]);
const frame = () => clock.play(1 / 60);

// Each row holds the layout's settings, the expected places and the node's size afterwards. In the
// grid with spacing, 200 - 50 = 150 units are free: a and b need 50 + 10 + 60 = 120, but d would
// make it 180, so d starts a second line.
test.each<[string, Partial<Layout>, unknown[], [number, number]]>([
  [
    'places children in a row',
    { direction: 'horizontal', spacingX: 10, paddingLeft: 5 },
    [
      ['a', -70, 0],
      ['b', -5, 0],
      ['d', 60, 0],
    ],
    [200, 200],
  ],
  [
    'places children in a column, and resizes its node',
    { direction: 'vertical', spacingY: 10, paddingTop: 5, paddingBottom: 15, resize: true },
    [
      ['a', 0, 40],
      ['b', 0, 5],
      ['d', 0, -30],
    ],
    [200, 110],
  ],
  [
    'wraps the lines of a grid',
    { direction: 'grid', spacingX: 10, spacingY: 10, paddingRight: 50, resize: true },
    [
      ['a', -75, 20],
      ['b', -10, 15],
      ['d', -75, -20],
    ],
    [200, 60],
  ],
  [
    'centres the lines of a grid',
    { direction: 'grid', paddingRight: 50, centered: true },
    [
      ['a', -55, 90],
      ['b', 0, 85],
      ['d', -25, 60],
    ],
    [200, 200],
  ],
])('%s', (_, values, expected, size) => {
  Object.assign(layout, values);
  add('a');
  add('b', 60, 30);
  add('c', 100, 100).active = false;
  add('d');
  frame();
  expect(places()).toEqual(expected);
  expect([layout.node.width, layout.node.height]).toEqual(size);
});

test('changes of the children take effect before the next frame, or at once with updateLayout', () => {
  const a = add('a');
  const b = add('b');
  const order = () => layout.node.children.filter((child) => child.active).sort((one, other) => other.y - one.y);
  frame();
  expect([a.y, b.y]).toEqual([90, 70]);
  a.height = 40;
  frame();
  expect(b.y).toBe(50);
  a.zIndex = 1;
  frame();
  expect(order()).toEqual([b, a]);
  b.active = false;
  // No frame has run since b was hidden, so a still lies below its place. updateLayout then moves
  // it up to 100 - 40 / 2 = 80.
  expect(a.y).toBe(60);
  layout.updateLayout();
  expect(a.y).toBe(80);
  b.destroy();
  add('c');
  a.removeFromParent();
  frame();
  expect(places()).toEqual([['c', 0, 90]]);
});

test('if a layout inside another one changes, the outer one follows in the same frame', () => {
  const inner = add('inner');
  const column = inner.addComponent(Layout);
  column.resize = true;
  const below = add('below');
  frame();
  const row = new Node();
  row.setSize(50, 60);
  inner.addChild(row);
  // One frame is enough because the outer layout updates the inner one before it places its own
  // children: below lands at 100 - 60 - 10 = 30.
  frame();
  expect([inner.height, below.y]).toEqual([60, 30]);
});
