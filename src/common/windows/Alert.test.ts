/*
 * Opens message boxes through `Alert` in a real scene and checks them from outside: which buttons
 * show, which functions run, and what a tap reaches. Functions made by `on` write to the shared
 * `calls`, so an expectation on that list proves both what ran and what didn't. Time moves only as
 * the manual clock is played, and each test starts with a fresh clock, log and scene.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Button } from '#engine/controls/Button';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { RichText } from '#engine/text/RichText';
import { ManualClock } from '#engine/time/ManualClock';
import { i18nMgr } from '#i18n/i18nMgr';
import { Win3Alert } from '#views/dialogs/Win3Alert';
import { getWin4 } from '../navigation/windows';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { Alert } from './Alert';

let clock: ManualClock;
let calls: string[];
/**
 * Makes a function that logs its name and arguments as one string: `on('yes')` called with true
 * adds 'yes true', and called with nothing adds 'yes'.
 */
const on =
  (what: string) =>
  (...args: unknown[]) => {
    calls.push([what, ...args].join(' '));
  };

beforeAll(() => loadWindows());
beforeEach(() => {
  clock = ManualClock.install();
  calls = [];
  enterScene();
});
// A second is played while the scene still stands, so that what a test left running can end before
// the nodes go.
afterEach(() => {
  clock.play(1);
  stage.scene?.destroy();
});

/**
 * Looked up anew at each call, so it follows a replacement. Keep the result in a variable to go on
 * watching a box that closes. With no box open, the cast hides that there is nothing.
 */
const dialog = () => getWin4()?.getComponent(Win3Alert) as Win3Alert;

/**
 * The half second comes first because `PopIn` can hold touches back for 0.2 + 0.1 seconds while a
 * window opens. A missing node is skipped silently, so the test then fails at its expectation on
 * `calls`.
 */
function tap(node: Node | null): void {
  clock.play(0.5);
  if (!node) return;
  // The tests have no pictures, and without its picture the cross in the corner has no size.
  if (node.width === 0) node.setSize(60, 60);
  new Finger(clock).tap(node);
}

/** The buttons that are shown, from the left. */
const buttons = () => {
  const { cancleBtn, okBtn, oneBtn } = dialog();
  return [cancleBtn, okBtn, oneBtn].filter((button) => button?.active).flatMap((button) => textsOf(button));
};

// Each row holds the button texts from left to right, then whether the cross and the check box
// show. The close values differ on purpose: 0 and false mean no cross, but null means a cross. In
// `confirmAuto`, the empty second text falls back to 'common_7'.
test.each<[string, () => void, string[], boolean, boolean]>([
  ['confirm', () => Alert.confirm('t'), ['common_7', 'game_1357'], false, false],
  ['confirmTF', () => Alert.confirmTF('t'), ['common_9', 'common_8'], false, false],
  ['confirmNew', () => Alert.confirmNew('t', on('yes')), ['game_1357'], false, false],
  ['confirmNew of kind 1', () => Alert.confirmNew('t', on('yes'), on('no'), 1), ['common_7', 'game_20'], false, false],
  ['confirmAuto', () => Alert.confirmAuto('t', 'Go', '', on('yes'), on('no'), 0), ['common_7', 'Go'], false, false],
  ['confirmWithChkBox', () => Alert.confirmWithChkBox('t', on('yes'), on('no')), ['common_7', 'game_1357'], false, true],
  ['alertTxt', () => Alert.alertTxt('t', on('yes'), false), ['game_1357'], false, false],
  ['alertTxt with a close of null', () => Alert.alertTxt('t', on('yes'), null), ['game_1357'], true, false],
  ['alertTxtWithConfirmAndClose', () => Alert.alertTxtWithConfirmAndClose({ text: 't' }), ['game_1357'], true, false],
  ['alertTxtWithConfirmAndCancel', () => Alert.alertTxtWithConfirmAndCancel({ text: 't' }), ['common_7', 'game_1357'], true, false],
  ['Win3Alert with a second button alone', () => Alert.Win3Alert({ txt: 't', desc2: 'Back' }), ['Back'], false, false],
])('%s shows the right buttons', (_name, show, texts, close, checkBox) => {
  show();
  expect([buttons(), dialog().closeBtn?.active, dialog().toggle?.node.active]).toEqual([texts, close, checkBox]);
});

test('each button calls its function once and closes the box', () => {
  const ways: [string, (dialog: Win3Alert) => Node | null][] = [
    ['yes', ({ okBtn }) => okBtn],
    ['no', ({ cancleBtn }) => cancleBtn],
    ['closed', ({ closeBtn }) => closeBtn],
  ];
  for (const [expected, button] of ways) {
    const options = { desc1: 'a', desc1Func: on('yes'), desc2: 'b', desc2Func: on('no'), close: true, closeFunc: on('closed') };
    Alert.Win3Alert({ txt: 't', ...options });
    // Taken before the tap, because afterwards `dialog()` can no longer find the closed box.
    const { node } = dialog();
    tap(button(dialog()));
    // `splice(0)` returns the log and empties it for the next round. A list of exactly one name
    // shows that the function ran once and the other two didn't run.
    expect([calls.splice(0), node.isValid]).toEqual([[expected], false]);
  }
});

test('the second tap of a double tap reaches nothing below the box', () => {
  const below = new Node('below');
  below.setSize(4000, 4000);
  below.addComponent(Button);
  // The extra arrow drops the event's arguments, so the log reads just 'below'.
  below.events.on('click', () => on('below')());
  Alert.confirm('t', on('yes'));
  getWin4()?.parent?.addChild(below);
  const { okBtn } = dialog();
  // Read before the tap, since the button goes with its box. The later touches need a place, not a
  // node.
  const place = okBtn?.worldPosition ?? { x: 0, y: 0 };
  tap(okBtn);
  const finger = new Finger(clock);
  // The pauses add up: the touches come 0.1 and then 0.5 seconds after the box was tapped, and
  // only the later one may get through.
  const again = (after: number) => {
    clock.play(after);
    finger.down(place);
    finger.up();
  };
  again(0.1);
  expect(calls).toEqual(['yes']);
  again(0.4);
  expect(calls).toEqual(['yes', 'below']);
});

test('the function of the first button is told whether the check box is ticked', () => {
  Alert.confirmWithChkBox('t', on('yes'), on('no'));
  tap(dialog().toggle?.node ?? null);
  tap(dialog().okBtn);
  expect(calls).toEqual(['yes true']);
});

test("a new box replaces the open one, whose functions aren't called", () => {
  Alert.confirm('old', on('yes'), on('no'));
  const old = dialog();
  // The function of 'new' opens a further box while 'new' itself is closing. That closing must not
  // take 'newest' with it.
  Alert.alertTxt('new', () => Alert.alertTxt('newest'));
  expect(old.isValid).toBe(false);
  tap(dialog().oneBtn);
  expect([textsOf(getWin4()).includes('newest'), calls]).toEqual([true, []]);
});

test('only long texts are aligned to the left', () => {
  const align = (txt: string) => {
    Alert.Win3Alert({ txt, desc1: 'ok' });
    return dialog().desLabel?.align;
  };
  // The limit lies between 30 and 31 characters.
  expect([align('x'.repeat(31)), align('x'.repeat(30))]).toEqual(['left', 'center']);
});

test('a text with marks is shown in a rich text, and a title is shown as it is, even if it is the key of a text', () => {
  // If the title were looked up as a key, it would read 'Rules' instead of 'Boss'. The table is
  // emptied again below, so that other tests see plain keys.
  i18nMgr.setGameData({ Boss: 'Rules' });
  Alert.Win3Alert({ txt: '<color=#ff0000>t</color>', ttype: 1, fs: 40, desc1: 'ok', title: 'Boss' });
  clock.play(0.1);
  i18nMgr.setGameData({});
  const { desLabel, desRichText, titleLabel } = dialog();
  expect([desLabel?.string, desRichText, desRichText?.string, titleLabel?.string]).toEqual([
    '',
    expect.any(RichText),
    '<color=#ff0000>t</color>',
    'Boss',
  ]);
});
