import { afterEach, beforeEach, expect, test } from 'vitest';
import { Button } from '../controls/Button';
import { ScrollView } from '../controls/ScrollView';
import { Clip } from '../draw/Clip';
import { Node } from '../Node';
import { stage } from '../Stage';
import { ManualClock } from '../time/ManualClock';
import { InputBlocker } from './InputBlocker';
import { type TouchEvent, touchEventNames } from './TouchEvent';
import { Touches } from './Touches';
import { TouchThrough } from './TouchThrough';

let touches: Touches;
let clock: ManualClock;
let root: Node;
let heard: string[];

beforeEach(() => {
  clock = ManualClock.install();
  touches = new Touches();
  stage.show('test', new Node());
  root = new Node('root');
  stage.scene?.addChild(root);
  heard = [];
});

/** Creates a square with sides of 100. Its middle is at the given place. */
function square(name: string, parent: Node, x = 0, y = 0): Node {
  const node = new Node(name);
  node.setSize(100, 100);
  node.setPosition(x, y);
  parent.addChild(node);
  return node;
}

function listening(name: string, parent: Node, x = 0, y = 0): Node {
  const node = square(name, parent, x, y);
  for (const event of touchEventNames) node.events.on(event, () => heard.push(`${name} ${event.slice(5)}`));
  return node;
}

test.each<[string, () => void, string[]]>([
  ['nobody listens', () => square('a', root), []],
  ['the last added of equal depth', () => ['a', 'b'].map((name) => listening(name, root)), ['b']],
  [
    'the deepest in front',
    () => {
      listening('a', root).zIndex = 1;
      listening('b', root);
    },
    ['a'],
  ],
  [
    'a child before its parent, a picture without listeners never',
    () => {
      const parent = listening('parent', root);
      listening('child', parent);
      square('picture', parent);
    },
    ['child'],
  ],
  [
    'a child of a node behind stays behind',
    () => {
      const back = square('back', root);
      listening('front', root);
      listening('child', back).zIndex = 99;
    },
    ['front'],
  ],
  [
    'hidden ones are passed over',
    () => {
      listening('a', root);
      listening('child', square('hidden', root)).parent?.removeFromParent();
      listening('b', root).active = false;
    },
    ['a'],
  ],
  [
    'a blocker swallows',
    () => {
      listening('below', root);
      square('blocker', root).addComponent(InputBlocker);
    },
    [],
  ],
  [
    'a blocker that is off does not',
    () => {
      listening('below', root);
      square('blocker', root).addComponent(InputBlocker).enabled = false;
    },
    ['below'],
  ],
  [
    'what a parent clips away',
    () => {
      listening('below', root);
      const view = square('view', root, 90, 0);
      view.addComponent(Clip);
      listening('clipped', view, -90, 0);
    },
    ['below'],
  ],
  [
    'the corner of a round clip',
    () => {
      const view = square('view', root, 45, 45);
      view.addComponent(Clip).round = true;
      listening('clipped', view);
    },
    [],
  ],
  [
    'those that let it through, down to the first that does not',
    () => {
      listening('lowest', root);
      listening('low', root);
      listening('high', root).addComponent(TouchThrough);
      listening('highest', root).addComponent(TouchThrough);
    },
    ['highest', 'high', 'low'],
  ],
  [
    'a turned, mirrored and scaled area',
    () => {
      listening('below', root);
      const parent = square('parent', root, 170, 10);
      parent.angle = 90;
      parent.setScale(-1, 2);
      const child = listening('child', parent, 0, 100);
      child.setSize(20, 20);
      // On the screen, it reaches from -30 to 10 on the x axis, and from -10 to 10 on the y axis. Without any one of the three changes, the
      // finger would miss it.
      child.setAnchor(0, 1);
    },
    ['child'],
  ],
  [
    'an area squeezed to nothing',
    () => {
      listening('flat', root).scaleX = 0;
    },
    [],
  ],
])('who gets a touch: %s', (_, build, expected) => {
  build();
  touches.start(1, 0, 0);
  expect(heard).toEqual(expected.map((name) => `${name} start`));
});

test('the node that took the start gets the rest, wherever the finger goes; each finger has its own', () => {
  const left = listening('left', root, 0, 0);
  listening('right', root, 200, 0);
  const seen: Partial<TouchEvent>[] = [];
  left.events.on('touchmove', (event: TouchEvent) => seen.push(event));
  touches.start(1, 10, 0);
  touches.start(2, 210, 0);
  touches.move(1, 30, 0);
  touches.move(1, 210, 5);
  touches.end(2, 0, 0);
  touches.cancel(1);
  touches.end(1, 0, 0);
  expect(heard).toEqual(['left start', 'right start', 'left move', 'left move', 'right end', 'left cancel']);
  expect(seen[1]).toMatchObject({ id: 1, x: 210, y: 5, startX: 10, startY: 0, previous: { x: 30, y: 0 }, target: left });
});

test.each([
  ['hidden', (node: Node) => Object.assign(node, { active: false }), ['a start', 'a cancel']],
  ['taken out of the tree', (node: Node) => node.removeFromParent(), ['a start', 'a cancel']],
  ['destroyed', (node: Node) => node.destroy(), ['a start']],
])('a node that is %s loses its touch at once, also when the finger rests', (_, lose, expected) => {
  const node = listening('a', root);
  listening('below', root).zIndex = -1;
  touches.start(1, 0, 0);
  lose(node);
  clock.play(1 / 60);
  expect(heard).toEqual(expected);
  touches.move(1, 5, 5);
  touches.end(1, 5, 5);
  expect(heard).toEqual(expected);
});

test('a finger that just misses a button on a window means the button, but not one beside the window', () => {
  const window = square('window', root);
  window.addComponent(InputBlocker);
  const taps: string[] = [];
  const button = (name: string, parent: Node, x: number) => {
    const node = square(name, parent, x);
    node.setSize(20, 20);
    node.addComponent(Button);
    node.events.on('click', () => taps.push(name));
  };
  button('inside', window, 0);
  button('beside', root, 61);
  for (const x of [0, 18, 30, 48, 55, 80, 90]) {
    touches.start(1, x, 0);
    touches.end(1, x, 0);
  }
  expect(taps).toEqual(['inside', 'inside', 'beside', 'beside']);
});

test('the mouse is a hand over a button, also where something around it overhears its touches', () => {
  const list = square('list', root);
  const button = square('button', list);
  button.addComponent(Button);
  button.events.on('click', () => {});
  const seen = [touches.cursorAt(0, 0)];
  list.addComponent(ScrollView);
  expect([...seen, touches.cursorAt(0, 0), touches.cursorAt(200, 0)]).toEqual(['pointer', 'pointer', 'default']);
});

test('a listener may destroy what would hear next', () => {
  const below = listening('below', root);
  const above = listening('above', root);
  above.addComponent(TouchThrough);
  above.events.on('touchend', () => below.destroy());
  touches.start(1, 0, 0);
  touches.end(1, 0, 0);
  expect(heard).toEqual(['above start', 'below start', 'above end']);
});

afterEach(() => {
  stage.scene?.destroy();
});
