/*
 * Checks what happens when pictures and particle effects arrive late, in another order than
 * requested, or not at all. Each test starts with new content, a sprite without a picture and an
 * empty list of errors. Failed loads are expected in that list, not as exceptions.
 */
import { beforeEach, expect, test } from 'vitest';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { arrival, useContent } from '../testing/content';
import { loadParticle, setSpriteFrame, setSpriteFrameFromAtlas } from './loading';

let sprite: Sprite;
let errors: string[];
beforeEach(() => {
  const prefabs = { 'Particle/sparks': { instantiate: () => new Node('sparks') } };
  useContent({ atlases: { 'res/a': ['one', 'two'], 'res/b': ['one'], 'res/b_1': ['three'] }, prefabs });
  sprite = new Node().addComponent(Sprite);
  errors = [];
  reportErrorsTo((error) => errors.push((error as Error).message));
});

const shown = async () => {
  await arrival();
  return sprite.frame?.name;
};

test('the latest requested picture is shown, no matter which one loads first', async () => {
  setSpriteFrame(sprite, 'res/a/one.png');
  expect(await shown()).toBe('one');
  // "two" is still loading when "one", which has loaded already, is requested.
  setSpriteFrame(sprite, 'res/a/two');
  setSpriteFrame(sprite, 'res/a/one');
  // The sprite has shown "one" all along, so this fails if the late "two" still replaces it.
  expect(await shown()).toBe('one');
});

// "three" is only in `res/b_1`, yet it is found through `res/b`. The search doesn't go the other
// way: `res/b_1` has no "one", although `res/b` has. A failure names the atlas that was asked for.
test.each([
  ['res/b', 'three.png', 'three', []],
  ['res/b', 'four', undefined, ['no picture "res/b/four"']],
  ['res/b_1', 'one', undefined, ['no picture "res/b_1/one"']],
])('the atlas %s is searched for the picture %s, also in its continuation', async (atlas, name, expected, complaints) => {
  setSpriteFrameFromAtlas(sprite, atlas, name);
  expect([await shown(), errors]).toEqual([expected, complaints]);
});

test("a particle effect isn't added if its parent was destroyed or its prefab is missing", async () => {
  const parents = [new Node(), new Node()] as const;
  const made: string[] = [];
  for (const parent of parents) loadParticle('Particle/sparks', parent, (node) => made.push(node.name));
  loadParticle('Particle/none', parents[0], () => made.push('none'));
  // The prefab is still on its way here. When it arrives, this parent gets no child, its callback
  // isn't called, and no error is reported, unlike for the missing prefab.
  parents[1].destroy();
  await arrival();
  expect([parents.map((parent) => parent.children.length), made, errors]).toEqual([[1, 0], ['sparks'], ['no prefab "Particle/none"']]);
});
