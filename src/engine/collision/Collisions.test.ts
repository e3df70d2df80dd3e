/*
 * Runs whole steps of the game loop and compares the contacts that the shared `collisions` object
 * reports with the expected ones. The helpers build nodes whose `Ear` writes each call to `log`,
 * and `heard` empties that log, runs one step and returns the sorted lines, so its result holds
 * only contacts that began in that step. The allowed pairs of groups are set once for all tests,
 * while canvas and log are new for each. The last test checks the fast search against a plain
 * comparison of all pairs.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { seeded } from '../../../tools/seeded';
import { Component } from '../Component';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import { BoxCollider } from './BoxCollider';
import { CircleCollider } from './CircleCollider';
import type { Collider } from './Collider';
import { collisions } from './Collisions';
import { circleMeets, outlinesMeet } from './outlines';
import { PolygonCollider } from './PolygonCollider';

let canvas: Node;
let log: string[];

/**
 * Logs each call as "own node>other node", so one contact between two nodes with an ear each gives
 * two lines. `answer` lets a test change the scene while contacts are still being reported.
 */
class Ear extends Component {
  answer: ((self: Collider) => void) | null = null;
  onCollisionEnter(other: Collider, self: Collider): void {
    log.push(`${this.node.name}>${other.node.name}`);
    this.answer?.(self);
  }
}

collisions.allow('bullet', 'fish');
collisions.allow('fish', 'probe');
collisions.allow('crab', 'crab');

beforeEach(() => {
  canvas = new Node();
  stage.show('test', canvas);
  canvas.setPosition(0, 0);
  log = [];
});
afterEach(() => {
  stage.scene?.destroy();
});

function add(name: string, x: number, y: number, parent = canvas): Node {
  const node = new Node(name);
  // The group must be set before a collider is enabled, because that is when the collider is put
  // into its group. Only the first digit is removed: 'fish1' becomes 'fish'.
  node.group = name.replace(/\d/, '');
  node.setPosition(x, y);
  node.addComponent(Ear);
  parent.addChild(node);
  return node;
}

function box(name: string, x: number, y: number, size: [number, number] = [10, 10], parent = canvas): Node {
  const node = add(name, x, y, parent);
  node.addComponent(BoxCollider).size = size;
  return node;
}

function circle(name: string, x: number, y: number, radius = 5, parent = canvas): Node {
  const node = add(name, x, y, parent);
  node.addComponent(CircleCollider).radius = radius;
  return node;
}

/** Runs a step and returns the contacts that were reported. */
function heard(): string[] {
  log = [];
  loop.step(0.1);
  // Sorted, so that the tests don't depend on the order in which contacts are found.
  return log.sort();
}

test('both nodes are told about a contact once, and again after they were apart', () => {
  const bullet = box('bullet', 0, 0);
  circle('fish', 30, 0);
  expect(heard()).toEqual([]);
  // The box now reaches to 26 and the circle begins at 25. At 25 below, they still overlap, so
  // nothing new is reported.
  bullet.x = 21;
  expect(heard()).toEqual(['bullet>fish', 'fish>bullet']);
  bullet.x = 25;
  expect(heard()).toEqual([]);
  // A step apart is needed here: a contact counts as new only if it wasn't seen in the step
  // before.
  bullet.x = 0;
  expect(heard()).toEqual([]);
  bullet.x = 35;
  expect(heard()).toHaveLength(2);
});

test('only groups that are allowed to meet do so, with all kinds of shapes, and a node never touches itself', () => {
  // Each node has a circle and a box without a size, which acts as a point. Two nodes thus have 2
  // times 2 pairs of colliders, which is why each line is expected four times.
  for (const name of ['bullet1', 'bullet2', 'fish1', 'probe', 'coral', 'crab1', 'crab2']) circle(name, 0, 0).addComponent(BoxCollider);
  const pairs = [
    'bullet1>fish1',
    'bullet2>fish1',
    'crab1>crab2',
    'crab2>crab1',
    'fish1>bullet1',
    'fish1>bullet2',
    'fish1>probe',
    'probe>fish1',
  ];
  expect(heard()).toEqual(pairs.flatMap((line) => [line, line, line, line]));
});

test.each<[string, (self: Collider) => void]>([
  ['removes its collider', (self) => self.destroy()],
  ['disables its collider', (self) => void Object.assign(self, { enabled: false })],
  ['destroys its node', (self) => self.node.destroy()],
  ['hides its node', (self) => void Object.assign(self.node, { active: false })],
])('a handler that %s gets no more contacts, but the other node still does', (_, answer) => {
  const probe = circle('probe', 0, 0);
  (probe.getComponent(Ear) as Ear).answer = answer;
  // All three fish touch the probe in the same step, so three contacts are waiting when the first
  // is reported. After the answer, the probe's collider is no longer awake, and the other two are
  // dropped for both sides.
  const fish = ['fish1', 'fish2', 'fish3'].map((name) => box(name, 0, 0));
  const lines = heard();
  // Which fish comes first is left open. It must still hear of the contact that made the probe
  // answer, hence two lines.
  expect([lines.length, lines.filter((line) => line.startsWith('probe'))]).toEqual([2, [expect.stringMatching('probe>fish')]]);
  expect(fish.every((node) => node.isValid)).toBe(true);
  expect(heard()).toEqual([]);
});

test('colliders can be added, removed and changed while the game runs', () => {
  const fish = add('fish', 0, 0);
  const bullet = box('bullet', 8, 0);
  expect(heard()).toEqual([]);
  const shape = fish.addComponent(CircleCollider);
  // The bullet's box begins at x = 3, so a radius of 2 doesn't reach it, but 4 does.
  shape.radius = 2;
  expect(heard()).toEqual([]);
  shape.radius = 4;
  expect(heard()).toHaveLength(2);
  // No step runs between these two lines, yet the contact counts as new, because the collider gets
  // a new id when it is enabled.
  shape.enabled = false;
  shape.enabled = true;
  expect(heard()).toHaveLength(2);
  bullet.active = false;
  expect(heard()).toEqual([]);
  bullet.active = true;
  expect(heard()).toHaveLength(2);
  fish.removeComponent(shape);
  // The bullet is hidden while its group changes, because a collider enters the group that its
  // node has at the moment of enabling.
  bullet.active = false;
  bullet.group = 'coral';
  bullet.active = true;
  fish.addComponent(PolygonCollider).points = [-9, -9, 9, -9, 0, 9];
  expect(heard()).toEqual([]);
  bullet.active = false;
  bullet.group = 'bullet';
  bullet.active = true;
  expect(heard()).toHaveLength(2);
  bullet.active = false;
  bullet.active = true;
  // The bullet has just got a new id, so a contact is due. While `enabled` is false, it isn't
  // noted either, and is therefore reported as soon as steps count again.
  collisions.enabled = false;
  expect(heard()).toEqual([]);
  collisions.enabled = true;
  expect(heard()).toHaveLength(2);
});

test('shapes follow scaled, mirrored and rotated parents', () => {
  const layer = new Node();
  canvas.addChild(layer);
  layer.setPosition(100, 0);
  layer.setScale(-2, 2);
  const fish = add('fish', 10, 0, layer);
  fish.angle = 90;
  const nose = fish.addComponent(PolygonCollider);
  nose.points = [0, 0, 20, -1, 20, 1];
  nose.offset = [0, 5];
  fish.addComponent(CircleCollider).radius = 1;
  // The nose reaches from the fish's (0, 5) along its x axis. In the scene, that is from (90, 0) up to (90, 40).
  const point = add('bullet', 90, 39);
  point.addComponent(BoxCollider);
  expect(heard()).toHaveLength(2);
  point.y = 41;
  expect(heard()).toEqual([]);
  // This is the edge of the circle: the fish is at x = 100 - 2 * 10 = 80, and the radius of 1 is
  // doubled by the layer's scale.
  point.setPosition(78, 0);
  expect(heard()).toHaveLength(2);
  layer.x = 90;
  expect(heard()).toEqual([]);
  layer.setScale(2, 2);
  // Without mirroring, the fish is at 90 + 2 * 10 = 110 and its nose stands at x = 100, again from
  // 0 up to 40.
  point.setPosition(100, 39);
  expect(heard()).toHaveLength(2);
});

test('a node whose place is NaN doesn’t affect the others', () => {
  // One such node in each group. NaN is neither less nor greater than any number, so these nodes
  // must neither touch anything nor hide the contact of the other two.
  for (const name of ['fish1', 'bullet1']) circle(name, Number.NaN, 0);
  circle('fish2', 0, 0);
  const bullet = circle('bullet2', 100, 0);
  expect(heard()).toEqual([]);
  bullet.x = 5;
  expect(heard()).toEqual(['bullet2>fish2', 'fish2>bullet2']);
});

test('finds the colliders at a point, even if their nodes have just moved', () => {
  const fish = circle('fish', 50, 0);
  box('coral', 0, 0, [20, 20]);
  // No step runs after this move, so `at` has to bring the shapes to their new places itself. The
  // circle now covers 7 to 17, and nothing is left at 50.
  fish.x = 12;
  const names = (x: number, group?: string) =>
    collisions
      .at({ x, y: 0 }, group)
      .map((collider) => collider.node.name)
      .sort();
  expect([names(9), names(9, 'fish'), names(-9), names(50)]).toEqual([['coral', 'fish'], ['fish'], ['coral'], []]);
});

test('with many colliders, finds the same contacts as a comparison of all edges', () => {
  const chance = seeded(7);
  const random = (from: number, to: number) => from + (to - from) * chance();
  const layers = [0, 1, 2].map(() => {
    const layer = new Node();
    // Unequal scales distort the rotated nodes below, and the negative one mirrors them.
    layer.setScale(random(-2, -1), random(0.3, 0.6));
    layer.angle = random(0, 360);
    canvas.addChild(layer);
    return layer;
  });
  const bodies = Array.from({ length: 60 }, (_, i) => {
    const node = add(i % 2 ? 'fish' : 'bullet', 0, 0, layers[i % 3]);
    // The number is added only now, because `add` would turn 'fish15' into the group 'fish5'.
    node.name += i;
    // Only even bodies can be circles, and these are bullets. Each fish is a polygon, so `meet`
    // never has to compare two circles.
    const radius = i % 4 === 0 ? random(1, 15) : 0;
    // Either an open ring, whose middle lies outside of it, or a thin splinter.
    const ring = [0, 1.5, 3, 4.5].map((k) => [k, 40]).concat([4.5, 3, 1.5, 0].map((k) => [k, 30]));
    const corners = i % 3 ? ring : [0, 1, 2.5, 4, 5].map((k) => [k, random(2, 40)]);
    const points = radius ? [0, 0] : corners.flatMap(([k = 0, r = 0]) => [r * Math.cos(k), r * Math.sin(k)]);
    if (radius) node.addComponent(CircleCollider).radius = radius;
    else node.addComponent(PolygonCollider).points = points;
    return { node, radius, points };
  });
  type Body = (typeof bodies)[number];

  const outline = ({ node, points }: Body) =>
    points.flatMap((x, i) => (i % 2 ? [] : Object.values(node.convertToWorldSpace({ x, y: points[i + 1] as number }))));
  // The layers stretch a circle differently in each direction, and the collider is expected to use
  // the largest stretch. It is sampled over half a turn, since opposite directions are stretched
  // equally.
  const reach = ({ node, radius }: Body) => {
    const { a, b, c, d } = node.world;
    const stretch = (turn: number) => Math.hypot(a * Math.cos(turn) + c * Math.sin(turn), b * Math.cos(turn) + d * Math.sin(turn));
    return radius * Math.max(...Array.from({ length: 200 }, (_, i) => stretch((i * Math.PI) / 200)));
  };
  const meet = (one: Body, other: Body): boolean => {
    if (!one.radius) return outlinesMeet(outline(one), outline(other));
    const { x, y } = one.node.worldPosition;
    return circleMeets(x, y, reach(one), outline(other));
  };

  let before: string[] = [];
  let contacts = 0;
  for (let step = 0; step < 20; step++) {
    for (const { node } of bodies) {
      node.setPosition(random(-150, 150), random(-150, 150));
      node.angle = random(0, 360);
    }
    const now = bodies.flatMap((one) =>
      bodies
        .filter((other) => one.node.group === 'bullet' && other.node.group === 'fish' && meet(one, other))
        .map((other) => `${one.node.name}>${other.node.name}`),
    );
    // Only contacts that the previous step didn't have may be reported. Each is also heard by the
    // fish, so the bullets' lines are enough.
    expect(heard().filter((line) => line.startsWith('bullet'))).toEqual(now.filter((line) => !before.includes(line)).sort());
    contacts += now.length;
    before = now;
  }
  // Makes sure that the comparison had something to compare: more than 25 contacts per step on
  // average.
  expect(contacts).toBeGreaterThan(500);
});
