/*
 * Tests several controls in a real scene whose time passes only when `clock.play` is called. `put`
 * builds a component with its parts and adds it to the scene. Promises resolve outside the clock,
 * so tests that count stops also await `arrival` before they look.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { assets, type Loaded } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import type { ConcreteComponent } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from '#GameUtils/AudioManager';
import { arrival } from '../testing/content';
import { enterScene } from '../testing/scene';
import { partOf } from './BoxTrack';
import { Draws } from './Draws';
import { Lights } from './Lights';
import { Pages } from './Pages';
import { Wheel } from './Wheel';

let clock: ManualClock;
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});
afterEach(() => {
  vi.restoreAllMocks();
  stage.scene?.destroy();
});

/**
 * The values are assigned before the node joins the scene, because a component may need them as
 * soon as it loads: a `Wheel` turns its `disc` in `onLoad`.
 */
function put<C extends InstanceType<ConcreteComponent>>(type: ConcreteComponent<C>, values: object): C {
  const made = Object.assign(new Node().addComponent(type), values);
  stage.scene?.addChild(made.node);
  return made;
}

// With 8 places, each takes 45 degrees. Prize 3 makes the wheel stop at place 8 - 3 = 5, which is
// an angle of -225, or 135 once it is brought into the range from 0 to 360. Full rounds don't
// change that.
test.each([
  [0, 0],
  [3, 135],
  [7, 315],
  [2.5, 112.5],
])('prize %f stops under the pointer, however fast the wheel turns', async (prize, angle) => {
  const disc = new Node();
  const wheel = put(Wheel, { disc, places: 8 });
  // The second run starts where the first one stopped, so it consists of full rounds only and must
  // end at the same angle.
  for (const seconds of [5, 0.2]) {
    let stopped = 0;
    wheel.stopAt(prize, { seconds }).then(() => stopped++);
    clock.play(seconds + 0.1);
    await arrival();
    expect([(((disc.angle % 360) + 360) % 360).toFixed(3), stopped]).toEqual([angle.toFixed(3), 1]);
  }
});

test('a wheel clicks while it turns, more and more slowly, and never after it has stopped', () => {
  const heard: number[] = [];
  vi.spyOn(AudioManager, 'sound').mockImplementation(() => void heard.push(clock.now()));
  const began = clock.now();
  void put(Wheel, { disc: new Node(), places: 8 }).stopAt(3, { seconds: 4 });
  clock.play(8);
  const gaps = heard.slice(1).map((time, i) => time - (heard[i] ?? 0));
  // Compares the last pause between two clicks with the first one.
  expect(gaps.at(-1)).toBeGreaterThan(5 * (gaps[0] ?? 0));
  // The clock ran for 8 seconds, so a click after the stop would have been heard. The 50 ms beyond
  // the 4 seconds leave room for the final frame.
  expect((heard.at(-1) ?? 0) - began).toBeLessThan(4050);
});

test('a light pauses while its page is hidden, and never reports its stop after the page was destroyed', async () => {
  const things = [0, 1, 2].map((x) => Object.assign(new Node(), { x }));
  const lights = put(Lights, { things, mark: new Node() });
  let stopped = 0;
  lights.stopAt(2, { seconds: 1 }).then(() => stopped++);
  clock.play(0.5);
  // Half of the movement is still to come. If hidden time counted, the 5 seconds below would end
  // it.
  lights.node.active = false;
  clock.play(5);
  lights.node.active = true;
  await arrival();
  expect(stopped).toBe(0);
  lights.node.destroy();
  clock.play(5);
  await arrival();
  expect(stopped).toBe(0);
});

// Each box has an equal share of the bar, whatever its distance in points. 10 is halfway to the
// first box and fills half of its share, 0.25; 60 is halfway from 20 to 100 and gives 0.5 + 0.25.
test.each([
  [0, 0],
  [10, 0.25],
  [20, 0.5],
  [60, 0.75],
  [100, 1],
  [500, 1],
])('with boxes at 20 and 100, %i points fill %f of the bar', (points, part) => {
  expect(partOf(points, [{ at: 20 }, { at: 100 }])).toBe(part);
});

test('a page that loads after another one was chosen stays hidden until it is chosen again', () => {
  const coming = new Map<string, Loaded<Prefab>>();
  // Keeps the callbacks instead of loading, so the test decides in which order the pages arrive.
  vi.spyOn(assets, 'load').mockImplementation((_kind, path, done) => coming.set(path, done as never));
  const pages = put(Pages, { tab: new Node(), place: new Node() });
  pages.node.addChild(pages.place);
  pages.fill(['a', 'b'].map((page) => ({ text: page, page })));
  pages.choose(1);
  const arrive = (path: string) => coming.get(path)?.(null, { instantiate: () => new Node(path) });
  const shown = () => pages.place.children.map(({ name, active }) => [name, active]);
  // The chosen page arrives first. The late one must be added without covering it.
  arrive('b');
  arrive('a');
  expect(shown()).toEqual([
    ['b', true],
    ['a', false],
  ]);
  pages.choose(0);
  expect(shown()).toEqual([
    ['b', false],
    ['a', true],
  ]);
});

test('with many tabs at the side, the window scrolls to the chosen one when it opens', () => {
  const [area, content] = [200, 1000].map((height) => Object.assign(new Node(), { height })) as [Node, Node];
  area.addChild(content);
  const column = put(ScrollView, { content });
  column.node.addChild(area);
  put(Pages, { tab: new Node(), place: new Node(), column }).fill(
    [...'abcde'].map((text) => ({ text })),
    4,
  );
  // The content is 1000 high and the area 200, so 800 is as far as it can scroll. The last of the
  // five tabs needs all of it.
  expect(column.offset.y).toBe(800);
});

// Having exactly the cost is enough: with 100 points, the first draw no longer looks disabled.
test.each([
  [99, [true, true]],
  [100, [false, true]],
  [460, [false, false]],
])('with %i points, the draws that cost more look disabled', (have, off) => {
  const buttons = [put(Button, {}), put(Button, {})];
  put(Draws, { owned: put(Label, {}), buttons, costs: [100, 460], pales: true }).have = have;
  expect(buttons.map(({ looksOff }) => looksOff)).toEqual(off);
});
