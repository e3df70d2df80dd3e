/*
 * Checks how toggles react to taps and to code, alone and inside groups. Three toggles are built
 * under a bar that is not on the stage yet, so a test can add groups or set states before anything
 * loads. Showing the bar then starts the scene, and the result is read as two strings: the names
 * that are on and the names that were tapped.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { stage } from '../Stage';
import { Finger } from '../testing/Finger';
import { ManualClock } from '../time/ManualClock';
import { Toggle } from './Toggle';
import { ToggleGroup } from './ToggleGroup';

let finger: Finger;
let bar: Node;
let toggles: Record<'a' | 'b' | 'c', Toggle>;
let taps: string[];

function toggle(name: string, x: number): Toggle {
  const node = new Node(name);
  node.setSize(50, 50);
  node.x = x;
  const made = node.addComponent(Toggle);
  made.checkMark = new Node('mark');
  node.addChild(made.checkMark);
  node.events.on('click', () => taps.push(name));
  bar.addChild(node);
  return made;
}

function state(): string {
  const on = Object.values(toggles).filter((one) => one.isChecked);
  // Each check mark must agree with its toggle, so every use of this helper tests both. The names
  // come in the order a, b, c, not in the order of switching.
  expect(on).toEqual(Object.values(toggles).filter((one) => one.checkMark?.active));
  return on.map((one) => one.node.name).join('');
}

beforeEach(() => {
  finger = new Finger(ManualClock.install());
  bar = new Node('bar');
  taps = [];
  toggles = { a: toggle('a', 0), b: toggle('b', 100), c: toggle('c', 200) };
});

afterEach(() => {
  stage.scene?.destroy();
});

type Do = (name: 'a' | 'b' | 'c', value?: boolean) => void;
const tap: Do = (name) => finger.tap(toggles[name].node);
const set: Do = (name, value = true) => {
  toggles[name].isChecked = value;
};
const hide: Do = (name) => {
  toggles[name].node.active = false;
};

test.each<[string, 'free' | 'one' | 'one or none', () => void, string, string]>([
  ['taps switch a toggle on and off', 'free', () => [tap('a'), tap('b'), tap('a')], 'b', 'aba'],
  ['setting a toggle by code calls no handler', 'free', () => [set('a'), set('b'), set('a', false)], 'b', ''],
  ['only one toggle of a group is on', 'one', () => [tap('a'), tap('c')], 'c', 'ac'],
  ['only one toggle of a group is on if code sets them', 'one', () => [set('a'), set('c')], 'c', ''],
  ['a tap on the chosen toggle changes nothing, but calls the handlers', 'one', () => [set('b'), tap('b'), tap('b')], 'b', 'bb'],
  ['a tap on the chosen toggle switches it off if the group allows none', 'one or none', () => [set('b'), tap('b')], '', 'b'],
  ['a hidden toggle can be chosen, and is switched off by another one', 'one', () => [hide('a'), set('a'), tap('b')], 'b', 'b'],
])('%s', (_, grouped, play, on, heard) => {
  // The group can come after its toggles, because a toggle looks for it among its parents each
  // time. Without a group, a second tap switches a toggle off.
  if (grouped !== 'free') bar.addComponent(ToggleGroup).allowNone = grouped === 'one or none';
  stage.show('test', bar);
  play();
  expect([state(), taps.join('')]).toEqual([on, heard]);
});

// Both a and c stay on at first, since no group exists when they are set. When the bar is shown, a
// loads first and switches c off. The inner group is the nearest one for b, so b neither loses to
// a nor affects it.
test('if a prefab has switched on several toggles of a group, one stays on, and other groups aren’t affected', () => {
  set('a');
  set('c');
  bar.addComponent(ToggleGroup);
  const page = new Node('page');
  page.addComponent(ToggleGroup);
  bar.addChild(page);
  page.addChild(toggles.b.node);
  set('b');
  stage.show('test', bar);
  expect(state()).toBe('ab');
});
