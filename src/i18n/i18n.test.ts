/*
 * Checks how keys become texts and how labels follow the language, using two small tables in place
 * of loaded files. Before each test both tables are requested and English is set, so later
 * switches take effect within the call. The label tests put a node into a scene and step a manual
 * clock so that its components start; the scene is destroyed afterwards.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { assets } from '#engine/assets/Assets';
import type { ContentIndex } from '#engine/assets/Content';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { i18nLabel } from './i18nLabel';
import { i18nMgr } from './i18nMgr';

const tables: Record<string, Record<string, string>> = {
  en: { greet: 'Hello {a} and {b}', twice: '{a} {a}', name: 'Captain', empty: '', order: '{a}{b}' },
  id: { greet: 'Halo {a} dan {b}', name: 'Kapten' },
};
/**
 * Maps each code to itself, so the name passed to the json loader is also the key in the tables
 * above.
 */
const texts = Object.fromEntries(Object.keys(tables).map((code) => [code, code]));

beforeEach(async () => {
  assets.setup({ texts } as unknown as ContentIndex, {
    json: async (file) => tables[file],
    picture: () => Promise.reject(new Error('no pictures')),
    prefab: () => Promise.reject(new Error('no prefabs')),
  });
  await Promise.all([assets.request('texts', 'en'), assets.request('texts', 'id')]);
  i18nMgr.setLanguage('en');
});
afterEach(() => stage.scene?.destroy());

// Parameters are filled in one after the other, into the text as it then stands. For 'order',
// '{b}' replaces {a} and gives '{b}{b}'; then 'z' replaces the first {b}, which leaves 'z{b}'.
// Only ten placeholders exist, so {k} stays.
test.each([
  ['greet', ['name', 5], 'Hello Captain and 5'],
  ['greet', ['x'], 'Hello x and {b}'],
  ['twice', [1], '1 {a}'],
  ['order', ['{b}', 'z'], 'z{b}'],
  ['greet', ['$&', 'constructor'], 'Hello $& and constructor'],
  ['no such key', [], 'no such key'],
  ['empty', [], 'empty'],
  ['{a}{b}{c}{d}{e}{f}{g}{h}{i}{j}{k}', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11], '12345678910{k}'],
])('the text of %s with %j is "%s"', (key, params, text) => {
  expect(i18nMgr._getLabel(key, params)).toBe(text);
});

test('a text that a script sets while it is loaded replaces the key’s text', () => {
  const clock = ManualClock.install();
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node();
  node.addComponent(i18nLabel).string = 'name';
  const label = node.getComponent(Label) as Label;
  // Differs from what the follower wrote last, so its start leaves the label alone.
  label.string = '60,000';
  canvas.addChild(node);
  clock.play(0.1);
  expect(label.string).toBe('60,000');
});

test('a label follows the language, with its prefix and suffix, until it is destroyed', () => {
  const clock = ManualClock.install();
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node();
  const follower = node.addComponent(i18nLabel);
  follower.init('name', [], '!');
  follower.firstString = '> ';
  canvas.addChild(node);
  clock.play(0.1);
  const label = node.getComponent(Label);
  expect(label?.string).toBe('> Captain!');
  const posts: string[] = [];
  // The observer reads the label during the notification, which proves that followers are updated
  // before it is posted.
  LNotificationCenter.addObserver(posts, G.NotifyKey.ON_COIN_BUFF, () => posts.push(label?.string ?? ''));
  i18nMgr.setLanguage('id');
  expect(label?.string).toBe('> Kapten!');
  expect([posts, LS.get(G.defaule_language), i18nMgr.getLanType()]).toEqual([['> Kapten!'], 'id', 3]);
  // Destroying the node takes the follower off the manager's list, so the switch back to English
  // no longer reaches the label.
  node.destroy();
  i18nMgr.setLanguage('en');
  expect(label?.string).toBe('> Kapten!');
});
