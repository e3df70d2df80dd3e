/*
 * Switches between two faces and reads from the children's active flags which of them are shown.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { Faces } from './Faces';

test('only the chosen face is shown, together with all children that aren’t faces', () => {
  const node = new Node();
  // "label" is left out of the names below, so it has to stay active through both changes.
  for (const name of ['shut', 'ready', 'label']) node.addChild(new Node(name));
  const faces = node.addComponent(Faces);
  faces.names = ['shut', 'ready'];
  faces.shown = 'ready';
  expect(node.children.filter((child) => child.active).map((child) => child.name)).toEqual(['ready', 'label']);
  faces.shown = 'shut';
  expect(node.children.filter((child) => child.active).map((child) => child.name)).toEqual(['shut', 'label']);
});
