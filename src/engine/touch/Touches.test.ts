/*
 * Builds small scenes of overlapping squares, sends fingers through a fresh `Touches`, and
 * compares what the nodes heard, in order, with what was expected. The table checks who gets the
 * start of a touch; the later tests follow a finger through moves, ends and cancels, and cover
 * near misses, the mouse pointer and nodes that vanish during a touch. The manual clock drives the
 * frame loop, so a test decides when a frame passes.
 */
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
  // `Touches.start` returns early without a scene, so one must be shown before any finger goes
  // down.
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
  // The first five letters, "touch", are dropped, so 'touchstart' on node a is noted as "a start".
  for (const event of touchEventNames) node.events.on(event, () => heard.push(`${name} ${event.slice(5)}`));
  return node;
}

test.each<[string, () => void, string[]]>([
  ['nobody, if there are no listeners', () => square('a', root), []],
  ['the node added last, at equal depth', () => ['a', 'b'].map((name) => listening(name, root)), ['b']],
  [
    'the deepest node in front',
    () => {
      listening('a', root).zIndex = 1;
      listening('b', root);
    },
    ['a'],
  ],
  [
    'a child before its parent, and never a picture without listeners',
    () => {
      const parent = listening('parent', root);
      listening('child', parent);
      // The picture is added last and so lies in front of the child, but without a listener or
      // receiver it must not take the touch.
      square('picture', parent);
    },
    ['child'],
  ],
  [
    'a node in front, not the child of one behind it',
    () => {
      const back = square('back', root);
      listening('front', root);
      // A `zIndex` counts among siblings only: 99 can't lift the child above `front`, because its
      // parent lies behind `front`.
      listening('child', back).zIndex = 99;
    },
    ['front'],
  ],
  [
    'the next node behind a hidden one',
    () => {
      listening('a', root);
      // `listening` returns the child, so it is the child's parent that leaves the scene here.
      listening('child', square('hidden', root)).parent?.removeFromParent();
      listening('b', root).active = false;
    },
    ['a'],
  ],
  [
    'nobody behind a blocker',
    () => {
      listening('below', root);
      square('blocker', root).addComponent(InputBlocker);
    },
    [],
  ],
  [
    'the node behind a blocker that is disabled',
    () => {
      listening('below', root);
      square('blocker', root).addComponent(InputBlocker).enabled = false;
    },
    ['below'],
  ],
  [
    'the node behind a child that is clipped away',
    () => {
      listening('below', root);
      const view = square('view', root, 90, 0);
      view.addComponent(Clip);
      // The child's middle is back at 0 in the scene, so the finger is inside its square. The view
      // reaches only from 40 to 140, though, and clips that part away.
      listening('clipped', view, -90, 0);
    },
    ['below'],
  ],
  [
    'nobody at the corner of a round clip',
    () => {
      // The view reaches from -5 to 95 on both axes, so the finger is inside its square. It is
      // about 63.6 from the middle, however, and a circle with a radius of 50 doesn't reach that
      // far.
      const view = square('view', root, 45, 45);
      view.addComponent(Clip).round = true;
      listening('clipped', view);
    },
    [],
  ],
  [
    'all nodes that let touches through, and the first that doesn’t',
    () => {
      listening('lowest', root);
      listening('low', root);
      listening('high', root).addComponent(TouchThrough);
      // The touch passes through both upper nodes and stops at `low`, which has no `TouchThrough`,
      // so `lowest` hears nothing.
      listening('highest', root).addComponent(TouchThrough);
    },
    ['highest', 'high', 'low'],
  ],
  [
    'a rotated, mirrored and scaled node',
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
    'nobody with a scale of 0',
    () => {
      listening('flat', root).scaleX = 0;
    },
    [],
  ],
])('a touch reaches %s', (_, build, expected) => {
  build();
  touches.start(1, 0, 0);
  expect(heard).toEqual(expected.map((name) => `${name} start`));
});

test('the node that got the start of a touch gets the rest, wherever the finger goes, and each finger has its own node', () => {
  const left = listening('left', root, 0, 0);
  listening('right', root, 200, 0);
  const seen: Partial<TouchEvent>[] = [];
  left.events.on('touchmove', (event: TouchEvent) => seen.push(event));
  touches.start(1, 10, 0);
  touches.start(2, 210, 0);
  touches.move(1, 30, 0);
  // The finger is now over `right`, yet `left` hears the move, because the nodes were chosen at
  // the start.
  touches.move(1, 210, 5);
  touches.end(2, 0, 0);
  touches.cancel(1);
  // The cancel has already removed finger 1, so this end must tell nobody.
  touches.end(1, 0, 0);
  expect(heard).toEqual(['left start', 'right start', 'left move', 'left move', 'right end', 'left cancel']);
  // `previous` is the point of the first move, not the start at 10.
  expect(seen[1]).toMatchObject({ id: 1, x: 210, y: 5, startX: 10, startY: 0, previous: { x: 30, y: 0 }, target: left });
});

test.each([
  ['hidden', (node: Node) => Object.assign(node, { active: false }), ['a start', 'a cancel']],
  ['removed from the scene', (node: Node) => node.removeFromParent(), ['a start', 'a cancel']],
  ['destroyed', (node: Node) => node.destroy(), ['a start']],
])('a node that is %s loses its touch at once, even if the finger doesn’t move', (_, lose, expected) => {
  const node = listening('a', root);
  // It lies behind `a` and would show up in `heard` if the lost touch were handed on to the next
  // node.
  listening('below', root).zIndex = -1;
  touches.start(1, 0, 0);
  lose(node);
  // One frame at 60 a second. The finger sends nothing, so the cancel can come only from the check
  // that `Touches` runs after each step of the loop.
  clock.play(1 / 60);
  expect(heard).toEqual(expected);
  touches.move(1, 5, 5);
  touches.end(1, 5, 5);
  expect(heard).toEqual(expected);
});

test('a finger that narrowly misses a button on a window taps it, but not one outside of the window', () => {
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
  // The window reaches from -50 to 50, `inside` from -10 to 10 and `beside` from 51 to 71. 0 and
  // 55 hit a button, and 18 and 80 miss one by 8 and 9, which still counts. 30 and 90 are too far
  // away. 48 is only 3 from `beside`, but it lies on the window, which doesn't contain that
  // button.
  for (const x of [0, 18, 30, 48, 55, 80, 90]) {
    touches.start(1, x, 0);
    touches.end(1, x, 0);
  }
  expect(taps).toEqual(['inside', 'inside', 'beside', 'beside']);
});

test('the mouse pointer is a hand over a button, even if a node around it overhears touches', () => {
  const list = square('list', root);
  const button = square('button', list);
  button.addComponent(Button);
  button.events.on('click', () => {});
  // The first look comes before the list has its `ScrollView`, so the pointer is compared with and
  // without a node that overhears. The last point, at 200, is outside both squares.
  const seen = [touches.cursorAt(0, 0)];
  list.addComponent(ScrollView);
  expect([...seen, touches.cursorAt(0, 0), touches.cursorAt(200, 0)]).toEqual(['pointer', 'pointer', 'default']);
});

test('a listener may destroy the next node that would get the touch', () => {
  const below = listening('below', root);
  const above = listening('above', root);
  above.addComponent(TouchThrough);
  // `above` was added last and hears the end first. `below` is still in the copied list of holders
  // then, so it must be checked again before its turn.
  above.events.on('touchend', () => below.destroy());
  touches.start(1, 0, 0);
  touches.end(1, 0, 0);
  expect(heard).toEqual(['above start', 'below start', 'above end']);
});

afterEach(() => {
  stage.scene?.destroy();
});
