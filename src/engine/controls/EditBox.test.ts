/*
 * Drives an edit box through a fake text input, which lets the tests type, submit and leave as a
 * player would. Each test starts with an empty box that has a text label and a placeholder label,
 * and the box's events are noted in the order in which they arrive. The tests compare three things
 * that must agree: the box's string, the text in the input and the labels that can be seen.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { stage } from '../Stage';
import { FakeTextInput } from '../testing/FakeTextInput';
import { Finger } from '../testing/Finger';
import { Label } from '../text/Label';
import { ManualClock } from '../time/ManualClock';
import { EditBox } from './EditBox';

let finger: Finger;
let input: FakeTextInput;
let box: EditBox;
let heard: string[];

function addLabel(): Label {
  const node = new Node();
  box.node.addChild(node);
  return node.addComponent(Label);
}

beforeEach(() => {
  finger = new Finger(ManualClock.install());
  input = FakeTextInput.install();
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node('box');
  node.setSize(300, 50);
  box = node.addComponent(EditBox);
  box.label = addLabel();
  box.placeholderLabel = addLabel();
  box.placeholder = 'Name';
  canvas.addChild(node);
  heard = [];
  for (const event of ['begin', 'change', 'return', 'end']) {
    // Events without a text are noted by name alone; an empty text would still leave a space after
    // the name.
    node.events.on(event, (text?: string) => heard.push(text === undefined ? event : `${event} ${text}`));
  }
});

afterEach(() => {
  stage.scene?.destroy();
});

/**
 * The texts that a player can see: a label counts only if its node is active and its string isn't
 * empty.
 */
const shown = () => [box.label, box.placeholderLabel].filter((label) => label?.node.active && label.string).map((label) => label?.string);

test('a tap opens the input and hides the labels, and the return key closes it', () => {
  // Set by code, so no 'change' is heard.
  box.string = 'Al';
  expect([shown(), heard]).toEqual([['Al'], []]);
  finger.tap(box.node);
  expect([input.text, input.field?.placeholder, shown()]).toEqual(['Al', 'Name', []]);
  input.type('Alma');
  input.field?.submit();
  expect(heard).toEqual(['begin', 'change Alma', 'return', 'end']);
  expect([box.string, shown(), input.field]).toEqual(['Alma', ['Alma'], null]);
  box.string = '';
  expect(shown()).toEqual(['Name']);
});

// The columns are the rules, what is typed, the text that is kept and what the label shows. The
// fish takes two places in a string, so a cut of 'ab🐟' at 3 would split it, and the whole emoji
// goes. As a password it gives one dot, not two.
test.each<[string, Partial<EditBox>, string, string, string]>([
  ['only digits', { digits: true }, 'a1 2b', '12', '12'],
  ['a maximum length', { maxLength: 3 }, 'abcd', 'abc', 'abc'],
  ['no half of an emoji at the end', { maxLength: 3 }, 'ab🐟', 'ab', 'ab'],
  ['dots for a password', { password: true }, 'ab🐟', 'ab🐟', '•••'],
])('accepts and shows %s', (_, rules, typed, text, label) => {
  Object.assign(box, rules);
  finger.tap(box.node);
  input.type(typed);
  expect([box.string, input.text]).toEqual([text, text]);
  // The labels are hidden while the input is open, so it must close before they can be compared.
  input.field?.leave();
  expect(shown()).toEqual([label]);
});

test('text that code sets while the player types replaces the text in the input', () => {
  finger.tap(box.node);
  input.type('hello');
  // The input must follow at once, but only typing is heard as a change, so the list still ends
  // with 'change hello'.
  box.string = '';
  expect([input.text, heard]).toEqual(['', ['begin', 'change hello']]);
});

// Either way the box is gone without a return key or a tap elsewhere, and the input must not stay
// open without it.
test.each([
  ['hidden', () => Object.assign(box.node, { active: false })],
  ['destroyed', () => box.node.destroy()],
])('if the box is %s while the player types, its input closes', (_, lose) => {
  finger.tap(box.node);
  lose();
  expect(input.field).toBeNull();
});
