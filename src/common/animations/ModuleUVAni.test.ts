/*
 * Plays strips on a clock that the tests move by hand, so the picture shown at a given moment is
 * certain. After `play` a test awaits `arrival`, because a strip starts only when its pictures
 * have loaded. Callbacks leave their names in `heard`, which shows both their order and how often
 * they were called.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { arrival, useContent } from '../testing/content';
import { ModuleUVAni } from './ModuleUVAni';

let clock: ManualClock;
let canvas: Node;
let heard: string[];
const hear = (what: string) => () => heard.push(what);

beforeEach(() => {
  // The gaps matter: an atlas strip has to skip the absent `boom_2` and ignore `other_2`, while
  // the absent `star_3` makes a folder strip fail.
  useContent({
    atlases: {
      'res/boom': ['boom_0', 'boom_1', 'boom_3', 'other_2'],
      'res/boom_1': ['boom_4', 'boom_5'],
      'res/star': ['star_1', 'star_2', 'star_4'],
    },
  });
  clock = ManualClock.install();
  canvas = new Node();
  stage.show('test', canvas);
  heard = [];
});
afterEach(() => stage.scene?.destroy());

const shown = (strip: ModuleUVAni) => strip.sprite.frame?.name;

test('a strip continues in the next atlas, and its end is reported once, even to a callback that was set late', async () => {
  const strip = ModuleUVAni.new('res/boom', 'boom_', { start: 0, end: 4 }, 2, true).addto(canvas);
  strip.play();
  await arrival();
  const seen = [shown(strip)];
  strip.setEndCallBack(hear('end'));
  // The speed factor 2 gives 0.134 seconds per picture. The readings at 0.15, 0.3 and 0.45 find
  // the second to the fourth picture. The strip ends at 0.536, so the last two readings find it
  // finished.
  for (let i = 0; i < 5; i++) {
    clock.play(0.15);
    seen.push(shown(strip));
  }
  expect(seen).toEqual(['boom_0', 'boom_1', 'boom_3', 'boom_4', 'boom_4', 'boom_4']);
  expect(heard).toEqual(['end']);
});

test('every frame callback is called once per loop, no matter when it was set', async () => {
  const strip = ModuleUVAni.new('res/star/', 'star_', { start: 1, end: 2 }).addto(canvas);
  strip.setEndCallBack(hear('end'));
  strip.setFrameCallBack(2, hear('before'));
  strip.play(true);
  strip.setFrameCallBack(2, hear('loading'));
  await arrival();
  // The running strip already reports frame 2, so this only adds a listener. A second `onFrame`
  // for it would call each listener twice per loop.
  strip.setFrameCallBack(2, hear('playing'));
  clock.play(0.067 * 4);
  const pass = ['before', 'loading', 'playing'];
  expect(heard).toEqual([...pass, ...pass]);
});

test('after stop the picture stays, even if the strip was still loading, and play begins from the first picture', async () => {
  const strip = ModuleUVAni.new('res/star/', 'star_', { start: 1, end: 2 }).addto(canvas);
  strip.play(true);
  strip.stop();
  await arrival();
  clock.play(0.1);
  // `stop` has cancelled the order, so the loaded strip didn't start. This picture comes from
  // `init`.
  expect(shown(strip)).toBe('star_1');
  strip.play(true);
  await arrival();
  clock.play(0.1);
  strip.stop();
  clock.play(0.1);
  expect(shown(strip)).toBe('star_2');
  strip.play(true);
  await arrival();
  expect(shown(strip)).toBe('star_1');
});

test('if a picture of the folder is missing, the strip shows its first one and reports the error', async () => {
  const errors: unknown[] = [];
  const reporter = reportErrorsTo((error) => errors.push((error as Error).message));
  const strip = ModuleUVAni.new('res/star/', 'star_', { start: 1, end: 4 }).addto(canvas);
  strip.setEndCallBack(hear('end'));
  strip.play();
  await arrival();
  // Puts the earlier reporter back before the assertions, so that a failure here doesn't affect
  // other tests.
  reportErrorsTo(reporter);
  clock.play(1);
  expect([shown(strip), heard, errors]).toEqual(['star_1', [], ['no picture "res/star/star_3"']]);
});
