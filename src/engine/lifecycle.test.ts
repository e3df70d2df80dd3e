/*
 * Changes random trees of nodes from inside their components' own hooks, and collects every broken
 * rule in `faults`, which is compared with an empty list at the very end. A hook of `Meddler` goes
 * through `hear`, which checks the order and then calls `meddle`; that may set off further hooks
 * before the first one returns. `depth` limits this nesting, and `nodes` holds the current round's
 * nodes, from which the deeds pick.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../tools/seeded';
import { Component } from './Component';
import { loop } from './Loop';
import { Node } from './Node';
import { stage } from './Stage';

const random = seeded(1);
/**
 * Returns undefined for an empty list in spite of the cast, so the deeds check a picked component
 * before they use it.
 */
const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T;

let nodes: Node[] = [];
let depth = 0;
const faults: string[] = [];

/** For each hook, the hooks after which it may be called. */
const mayFollow: Record<string, string[]> = {
  load: ['made'],
  enable: ['load', 'disable'],
  start: ['enable'],
  update: ['start', 'enable'],
  disable: ['enable', 'start'],
  destroy: ['load', 'disable'],
};

/** Checks the order in which its hooks are called, and does random things in each of them. */
class Meddler extends Component {
  private last = 'made';
  private started = false;

  override onLoad = () => this.hear('load');
  override onEnable = () => this.hear('enable');
  override start = () => this.hear('start');
  override onDisable = () => this.hear('disable');
  override onDestroy = () => this.hear('destroy');
  /**
   * Bypasses `hear`, so `last` never becomes 'update' and the lists in `mayFollow` needn't contain
   * it.
   */
  override update = () => {
    // `mayFollow` allows an update right after 'enable', for components that are enabled again.
    // Only this flag notices one before the first `start`.
    if (!this.started) faults.push('update before start');
    this.check('update');
  };

  private hear(hook: string): void {
    this.check(hook);
    if (hook === 'start') this.started = true;
    // Must be set before `meddle`, because hooks called from in there are checked against it.
    this.last = hook;
    if (depth > 3) return;
    depth++;
    meddle();
    depth--;
  }

  private check(hook: string): void {
    if (!mayFollow[hook]?.includes(this.last)) faults.push(`${hook} after ${this.last}`);
  }
}

function makeNode(): Node {
  const node = new Node();
  node.addComponent(Meddler);
  node.addComponent(Meddler);
  nodes.push(node);
  return node;
}

const deeds: ((node: Node) => void)[] = [
  (node) => node.addChild(makeNode()),
  (node) => node.addChild(makeNode()),
  (node) => node.destroy(),
  (node) => node.removeFromParent(),
  (node) => {
    node.active = !node.active;
  },
  (node) => {
    const component = pick(node.components);
    if (component) component.enabled = !component.enabled;
  },
  (node) => pick(node.components)?.destroy(),
  (node) => {
    const other = pick(nodes);
    // If `node` is inside `other` or is the same node, adding it would close a loop of parents.
    if (!isInside(node, other)) node.addChild(other);
  },
];

const meddle = () => random() < 0.5 && pick(deeds)(pick(nodes));

function isInside(node: Node, outer: Node): boolean {
  return node === outer || (node.parent !== null && isInside(node.parent, outer));
}

/**
 * Works out from the tree alone what `awake` should be, without reading that flag.
 */
const isShown = (node: Node): boolean => node === stage.scene || (node.active && node.parent !== null && isShown(node.parent));

test('whatever hooks do to the scene, they are called in the right order, and all visible nodes are awake', () => {
  for (let round = 0; round < 4000; round++) {
    nodes = [];
    const root = makeNode();
    // The parent is picked before `makeNode` puts the new node on the list, so no node can become
    // its own child.
    for (let i = 0; i < 10; i++) pick(nodes).addChild(makeNode());
    stage.show('test', root);
    for (let step = 0; step < 10; step++) {
      meddle();
      loop.step(1 / 60);
    }
    for (const node of nodes) {
      if (node.awake !== (node.isValid && isShown(node))) faults.push(`awake is ${node.awake}`);
      for (const { awake, enabled } of node.components)
        if (awake !== (node.awake && enabled)) faults.push(`a component's awake is ${awake}`);
      if (!node.isValid && (node.parent || node.components.length > 0)) faults.push('a dead node holds on to something');
    }
  }
  // The last scene's final hooks must also run before the faults are counted.
  stage.scene?.destroy();
  expect(faults).toEqual([]);
});
