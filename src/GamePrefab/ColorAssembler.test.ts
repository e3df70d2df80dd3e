/*
 * Runs the same check for a picture and a text, since the gradient has to find either kind on its
 * node. The nodes are put on a real stage, because the colours are painted when the component is
 * enabled.
 */
import { afterEach, expect, test } from 'vitest';
import type { Component, ConcreteComponent } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { ColorAssembler } from './ColorAssembler';

afterEach(() => {
  stage.scene?.destroy();
});

test.each<[string, ConcreteComponent<Component & Pick<Sprite, 'corners'>>]>([
  ['picture', Sprite],
  ['text', Label],
])('a %s has the colours while the component is enabled', (_, type) => {
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node();
  const gradient = node.addComponent(ColorAssembler);
  gradient.endColor = 0xff8800;
  const shown = node.addComponent(type);
  canvas.addChild(node);
  // The first two corners are the bottom ones and get the end colour, the last two are the white
  // top.
  expect(shown.corners).toEqual([0xff8800, 0xff8800, 0xffffff, 0xffffff]);
  gradient.setEndColor(0x0088ff);
  expect(shown.corners?.[0]).toBe(0x0088ff);
  gradient.enabled = false;
  // A colour set while the component is disabled must not bring the gradient back.
  gradient.setEndColor(0xff0000);
  expect(shown.corners).toBe(null);
});
