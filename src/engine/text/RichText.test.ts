/*
 * Checks the size that a tagged text gives its node, and the order and edges of the quads it
 * draws. One text in a fresh scene serves each test.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Pen } from '../draw/Pen';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { Node } from '../Node';
import { stage } from '../Stage';
import { RichText } from './RichText';

// A picture of 40 by 20, whose visible part begins 10 from the left and 5 from the top.
const coin = new SpriteFrame('coin', new Texture(null, 20, 10), 0, 0, 20, 10, 20, 10, 10, 5, 40, 20);

let text: RichText;
beforeEach(() => {
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node();
  text = node.addComponent(RichText);
  canvas.addChild(node);
});
afterEach(() => {
  stage.scene?.destroy();
});

function draw(): [SpriteFrame, ...number[]][] {
  const drawn: [SpriteFrame, ...number[]][] = [];
  const quad: Pen['quad'] = (frame, edges) => void drawn.push([frame, ...edges]);
  text.draw({ alpha: 1, quad, mesh: () => {} });
  return drawn;
}

const size = () => [text.node.width, text.node.height];

test('the node has the size of its text at once, and wraps longer lines', () => {
  text.string = '恭喜<color=#ff0000>发财</c>';
  expect(size()).toEqual([80, 25]);
  text.maxWidth = 65;
  expect(size()).toEqual([60, 50]);
  // The large letter is 40 wide and would bring the line to 80, over the limit of 65, so it wraps.
  // Lines of 25 and 50 make 75.
  text.string = '恭喜<size=40>发</size>';
  expect(size()).toEqual([40, 75]);
});

test('pictures in a text may be loaded late', () => {
  text.string = "恭<img src='coin' height=20 />喜";
  expect(size()).toEqual([40, 25]);
  text.pictures = (name) => (name === 'coin' ? coin : null);
  expect(size()).toEqual([80, 25]);
  const [letters, picture] = draw();
  expect(letters?.[0]).not.toBe(coin);
  // The whole picture spans -20 to 20 across and -10 to 10 upwards. Its visible part starts at -20
  // + 10 = -10, with its upper edge at 10 - 5 = 5.
  expect(picture).toEqual([coin, -10, -5, 10, 5]);
});

test('a text that only has pictures paints no letters', () => {
  text.pictures = () => coin;
  text.string = '<img src=coin/>';
  expect(draw().map(([frame]) => frame)).toEqual([coin]);
});
