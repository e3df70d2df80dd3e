/*
 * Checks how nodes behave in a running scene: the order of hooks, changes to the tree from within
 * hooks, conversion of points, sorting by depth, timers and errors. Witness components write the
 * node's name and the hook to a shared log. Nodes are mostly built outside the scene and then
 * added to its canvas, which sets off their hooks.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Component } from './Component';
import { Node } from './Node';
import { reportErrorsTo } from './report';
import { stage } from './Stage';
import { ManualClock } from './time/ManualClock';

let log: string[] = [];
let clock: ManualClock;

class Witness extends Component {
  said = '';
  say(what: string): void {
    log.push(`${this.node.name} ${what}`);
  }
  override onLoad(): void {
    this.say('load');
  }
  override onEnable(): void {
    this.say('enable');
  }
  override start(): void {
    this.say('start');
  }
  override onDisable(): void {
    this.say('disable');
  }
  override onDestroy(): void {
    this.say('destroy');
  }
}

/**
 * The component is added before the node joins its parent, so under an active parent all of its
 * first hooks run inside `addChild`.
 */
function witness(name: string, parent?: Node, type: new () => Witness = Witness): Node {
  const node = new Node(name);
  node.addComponent(type);
  parent?.addChild(node);
  return node;
}

beforeEach(() => {
  clock = ManualClock.install();
  stage.show('test', new Node());
  log = [];
});
afterEach(() => {
  stage.scene?.destroy();
});

const canvas = () => stage.scene?.getChildByName('Canvas') as Node;

test('a window is loaded and enabled at once when it is added, and started before its first update', () => {
  const window = witness('window');
  const page = witness('page', window);
  const hidden = witness('hidden', window);
  hidden.active = false;
  expect(log).toEqual([]);
  canvas().addChild(window);
  // The whole branch is loaded before anything in it is enabled. `hidden` is skipped entirely
  // until it is first shown.
  expect(log).toEqual(['window load', 'page load', 'window enable', 'page enable']);
  clock.play(1 / 60);
  expect(log.slice(4)).toEqual(['window start', 'page start']);
  log = [];
  hidden.active = true;
  page.active = false;
  page.active = true;
  clock.play(1 / 60);
  // Showing `page` again repeats neither `load` nor `start`, as both happen once in a component's
  // life. `hidden` gets its first hooks at once, but its `start` waits for the next step.
  expect(log).toEqual(['hidden load', 'hidden enable', 'page disable', 'page enable', 'hidden start']);
  log = [];
  window.destroy();
  expect(log.slice(0, 3)).toEqual(['window disable', 'page disable', 'hidden disable']);
  expect([window.isValid, page.isValid, canvas().children.length]).toEqual([false, false, 0]);
});

test('hooks may add, hide and destroy nodes', () => {
  class Adder extends Witness {
    override onLoad(): void {
      super.onLoad();
      witness('added', this.node);
    }
  }
  class Shy extends Witness {
    override onLoad(): void {
      super.onLoad();
      this.node.active = false;
    }
  }
  class Gone extends Witness {
    override onEnable(): void {
      this.node.destroy();
    }
  }
  const root = witness('root');
  witness('adder', root, Adder);
  witness('child', witness('shy', root, Shy));
  witness('gone', root, Gone);
  canvas().addChild(root);
  // `added` joins a node that is already awake, so it is loaded and enabled at once, even before
  // `root` is enabled. `shy` hides itself while loading, so it is never enabled and its child
  // never loaded. `gone` overrides `onEnable` without logging, hence only its disable and destroy
  // appear.
  expect(log).toEqual([
    'root load',
    'adder load',
    'added load',
    'added enable',
    'shy load',
    'gone load',
    'root enable',
    'adder enable',
    'gone disable',
    'gone destroy',
  ]);
  expect(root.children.map((child) => child.name)).toEqual(['adder', 'shy']);
});

test('points are converted correctly through scaled, mirrored and rotated parents, in both directions', () => {
  const outer = new Node();
  const inner = new Node();
  outer.addChild(inner);
  outer.setPosition(100, 50);
  outer.angle = 90;
  outer.setScale(2, -1);
  inner.setPosition(10, 0);
  // Traced from the inside out: (0, 5) moves by (10, 0) to (10, 5), scales to (20, -5), turns by
  // 90 degrees to (5, 20), and moves by (100, 50) to (105, 70).
  expect(inner.convertToWorldSpace({ x: 0, y: 5 })).toEqual({ x: expect.closeTo(105), y: expect.closeTo(70) });
  outer.x = 0;
  const there = inner.convertToWorldSpace({ x: 3, y: 4 });
  expect(inner.convertToNodeSpace(there)).toEqual({ x: expect.closeTo(3), y: expect.closeTo(4) });
});

test('children are sorted by depth, and those of equal depth by the order in which they were added', () => {
  const parent = new Node();
  const add = (name: string, depth: number) => {
    const child = new Node(name);
    parent.addChild(child, depth);
    return child;
  };
  add('a', 0);
  const b = add('b', 2);
  add('c', 0);
  add('d', 0.5);
  expect(parent.children.map((child) => child.name).join('')).toBe('acdb');
  b.zIndex = 0;
  // Changing the depth keeps the order of adding, so `b` returns between `a` and `c` instead of
  // going behind its equals in the list.
  expect(parent.children.map((child) => child.name).join('')).toBe('abcd');
});

test('a timer first fires after one interval, fires once more than its repeats, and pauses while its node is inactive', () => {
  const node = witness('n');
  const component = node.getComponent(Witness) as Witness;
  let calls = 0;
  const count = () => void calls++;
  component.schedule(count, 0.5, 2);
  clock.play(1);
  expect(calls).toBe(0);
  canvas().addChild(node);
  clock.play(0.4);
  expect(calls).toBe(0);
  clock.play(0.2);
  expect(calls).toBe(1);
  node.active = false;
  clock.play(5);
  node.active = true;
  clock.play(5);
  expect(calls).toBe(3);
  component.schedule(count, 1);
  component.schedule(count, 0.1);
  clock.play(1.35);
  // The second `schedule` replaces the interval of the first, leaving one timer at 0.1: 13 calls
  // in 1.35 seconds, and 3 + 13 = 16. Two separate timers would give 17.
  expect(calls).toBe(16);
  node.destroy();
  clock.play(1);
  expect(calls).toBe(16);
});

test('if a hook throws, the error is reported and all other hooks still run', () => {
  class Broken extends Witness {
    override onEnable(): void {
      throw new Error('broken');
    }
  }
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  const root = witness('root', undefined, Broken);
  witness('child', root);
  canvas().addChild(root);
  // Restored before the checks, so that a failing one can't leave this collector in place for
  // other tests.
  reportErrorsTo(before);
  expect(errors).toHaveLength(1);
  expect(log).toContain('child enable');
});
