/*
 * Checks which rows a virtual list shows, where they lie, and how often it makes and fills them.
 * The row source counts the nodes it makes, and the render function names each node after its
 * index, so that the visible rows can be read back from the content's active children. The list
 * starts outside the scene: a test adds it to the canvas when it wants it to load, and may set it
 * up before or after that.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Component } from '../Component';
import { Node } from '../Node';
import { stage } from '../Stage';
import { Finger } from '../testing/Finger';
import { ManualClock } from '../time/ManualClock';
import { touches } from '../touch/Touches';
import { ClickHandler } from './ClickHandler';
import { VirtualList } from './VirtualList';

let clock: ManualClock;
let finger: Finger;
let canvas: Node;
let list: VirtualList;
let made: number;
let renders: number[];

/** Creates a list with a view of 300 by 200 and rows of 100 by 50. */
beforeEach(() => {
  clock = ManualClock.install();
  finger = new Finger(clock);
  canvas = new Node();
  stage.show('test', canvas);
  const node = new Node('list');
  node.setSize(300, 200);
  list = new VirtualList();
  node.attach(list);
  made = 0;
  renders = [];
  list.row = {
    instantiate: () => {
      made++;
      const row = new Node();
      row.setSize(100, 50);
      return row;
    },
  };
  list.render = (row, index) => {
    row.name = String(index);
    renders.push(index);
  };
});

afterEach(() => {
  stage.scene?.destroy();
});

/** The visible rows, with the places of their middles measured from the view's upper left. */
function shown(): Record<string, [x: number, y: number]> {
  const rows = (list.content as Node).children.filter((row) => row.active);
  return Object.fromEntries(
    rows.map((row) => {
      const { x, y } = list.node.convertToNodeSpace(row.worldPosition);
      // Node space starts at the middle of the view with y upwards, so half of 300 and half of 200
      // turn it into a distance from the upper left. These halves are fixed, also for a test that
      // resizes the view.
      return [row.name, [Math.round(x + 150), Math.round(100 - y)]];
    }),
  );
}

test('a list of a thousand rows makes as few nodes as one of ten', () => {
  list.count = 1000;
  canvas.addChild(list.node);
  expect(shown()).toEqual({ 0: [150, 25], 1: [150, 75], 2: [150, 125], 3: [150, 175] });
  list.scrollToBottom(2);
  clock.play(3);
  // Number-like keys of an object come in ascending order, so it doesn't matter which node was
  // reused for which row.
  expect(Object.keys(shown())).toEqual(['996', '997', '998', '999']);
  expect(made).toBeLessThan(10);
});

test('setting the count fills all visible rows again, while scrolling only fills new ones', () => {
  canvas.addChild(list.node);
  list.count = 10;
  expect(renders).toEqual([0, 1, 2, 3]);
  renders = [];
  list.count = 10;
  expect(renders).toEqual([0, 1, 2, 3]);
  renders = [];
  // Two rows of 50 leave at the top. Their nodes are filled again as rows 4 and 5, while rows 2
  // and 3 stay untouched.
  list.scrollToOffset(0, 100);
  expect(renders).toEqual([4, 5]);
  renders = [];
  list.count = 3;
  expect(renders).toEqual([0, 1, 2]);
  expect(Object.keys(shown()).sort()).toEqual(['0', '1', '2']);
  list.count = 0;
  expect(shown()).toEqual({});
  // The row made for measuring the size is also used as a visible one, so four nodes are enough
  // for everything above.
  expect(made).toBe(4);
});

test('if the count is set while the list is hidden, the rows are filled when it is shown', () => {
  canvas.addChild(list.node);
  list.node.active = false;
  list.count = 2;
  list.scrollTo(1);
  expect(renders).toEqual([]);
  list.node.active = true;
  expect(renders).toEqual([0, 1]);
});

// Each setup sets the count after the layout properties, because those don't lay out the rows
// again by themselves, while setting the count does.
test.each<[string, () => void, ReturnType<typeof shown>]>([
  [
    'after scrolling to a row',
    () => {
      list.padding = 10;
      list.spacingY = 50;
      list.count = 100;
      // Row 5 starts at 10 + 5 * 100 = 510. The padding is taken off, so the list scrolls to 500
      // and the row's middle is at 35.
      list.scrollTo(5);
    },
    { 5: [150, 35], 6: [150, 135] },
  ],
  [
    'after scrolling to the last row, as far as possible',
    () => {
      list.count = 6;
      // Six rows are 300 long and the view is 200, so scrolling ends at 100, where row 2 begins.
      list.scrollTo(5);
    },
    { 2: [150, 25], 3: [150, 75], 4: [150, 125], 5: [150, 175] },
  ],
  [
    'in a grid',
    () => {
      // Two columns take 100 + 20 + 100 = 220 of 300. Half of the remaining 80 is on the left, so
      // the first middle is at 90.
      list.columns = 2;
      list.spacingX = 20;
      list.count = 3;
    },
    { 0: [90, 25], 1: [210, 25], 2: [90, 75] },
  ],
  [
    'in a horizontal list',
    () => {
      list.horizontal = true;
      list.spacingX = 100;
      list.count = 9;
      list.scrollTo(2);
    },
    { 2: [50, 100], 3: [250, 100] },
  ],
  [
    'with rows of different heights',
    () => {
      list.lengthOf = (index) => (index === 1 ? 150 : 50);
      list.count = 4;
    },
    { 0: [150, 25], 1: [150, 125] },
  ],
  [
    'after the view has grown',
    () => {
      list.count = 9;
      // The upper left is now at -200, 125 from the middle. Row 0 has its middle 25 below that, at
      // 100, which the helper gives as 0.
      list.node.setSize(400, 250);
    },
    { 0: [150, 0], 1: [150, 50], 2: [150, 100], 3: [150, 150], 4: [150, 200] },
  ],
])('rows are in the right places %s', (_, set, places) => {
  canvas.addChild(list.node);
  set();
  expect(shown()).toEqual(places);
});

test('a prefab’s click handler can fill the rows', () => {
  class Page extends Component {
    onRender(row: Node, index: number, text: string): void {
      row.name = `${text}${index}`;
    }
  }
  canvas.addComponent(Page);
  canvas.addChild(list.node);
  list.render = new ClickHandler(canvas, 'Page', 'onRender', 'row ');
  list.count = 2;
  expect(Object.keys(shown())).toEqual(['row 0', 'row 1']);
});

// A page is as wide as the view, 300, with its row centred. A drag faster than 250 units a second
// turns one page; a slower one ends at the nearest page.
test('pages turn one at a time, after a short quick drag, a long slow one, or by code', () => {
  const pages: number[] = [];
  list.pages = true;
  list.horizontal = true;
  list.node.events.on('page', (page: number) => pages.push(page));
  canvas.addChild(list.node);
  list.count = 3;
  const drag = (x: number, seconds: number) => {
    finger.down(list.node);
    finger.move(x, 0, seconds);
    finger.up();
    clock.play(1);
  };
  expect(shown()).toEqual({ 0: [150, 100] });
  drag(-60, 0.1);
  expect(shown()).toEqual({ 1: [150, 100] });
  // About 100 units a second is slow, and 400 / 300 rounds to page 1, so the list goes back.
  drag(-100, 1);
  expect(shown()).toEqual({ 1: [150, 100] });
  drag(-200, 1);
  // This quick drag asks for a page after the last one. The number is limited to 2, so 'page'
  // isn't emitted again.
  drag(-200, 0.1);
  expect(shown()).toEqual({ 2: [150, 100] });
  list.scrollTo(list.page - 1, 0.3);
  // The page is chosen as soon as scrolling starts, so the second call already counts from page 1
  // and leads to 0.
  list.scrollTo(list.page - 1, 0.3);
  clock.play(0.4);
  expect(shown()).toEqual({ 0: [150, 100] });
  expect(pages).toEqual([0, 1, 2, 1, 0]);
  list.scrollTo(2);
  list.count = 2;
  expect([shown(), list.page]).toEqual([{ 1: [150, 100] }, 1]);
  list.count = 3;
  list.scrollTo(0);
  // The first event starts the turn, and the others arrive while the list is moving, so they don't
  // turn it further to page 2.
  for (let i = 0; i < 5; i++) touches.wheel(canvas.x, canvas.y, 0, 40);
  clock.play(1);
  expect(shown()).toEqual({ 1: [150, 100] });
});
