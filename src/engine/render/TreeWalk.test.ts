import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Sprite } from '../draw/Sprite';
import { SpriteFrame, whiteFrame } from '../draw/SpriteFrame';
import { Node } from '../Node';
import { stage } from '../Stage';
import { Label } from '../text/Label';
import type { Card } from './Card';
import { ListPen } from './ListPen';
import { TreeWalk } from './TreeWalk';

let pen: ListPen;
let walk: TreeWalk;
let window: Node;
let picture: Sprite;
let front: Sprite;
let text: Label;

beforeEach(() => {
  const surface = { stamp: 0, place: 0 };
  pen = new ListPen({ second: 0, find: () => ({ surface, u: 0, v: 0, width: 1, height: 1 }) } as unknown as Card, 16);
  walk = new TreeWalk(pen, { push: () => true, pop: () => {} });
  const canvas = new Node();
  stage.show('test', canvas);
  const add = (parent: Node) => {
    const node = new Node();
    parent.addChild(node);
    return node;
  };
  add(canvas).addComponent(Sprite).frame = whiteFrame;
  window = add(canvas);
  picture = add(window).addComponent(Sprite);
  picture.frame = whiteFrame;
  text = add(picture.node).addComponent(Label);
  text.string = 'ten';
  front = add(window).addComponent(Sprite);
  front.frame = whiteFrame;
  front.node.setPosition(3, 4);
});
afterEach(() => stage.scene?.destroy());

/** Everything that is sent to the graphics card. */
function drawn(): number[] {
  walk.draw(stage.scene);
  // Read as integers, because a corner also holds packed bits. As floats, some of these would be
  // NaN, and different ones would compare as equal. The spread makes a copy that later frames
  // can't overwrite.
  return [...new Int32Array(pen.floats.buffer, 0, pen.length)];
}

const wide = new SpriteFrame('', whiteFrame.texture, 0, 0, 1, 1, 9, 9);
/**
 * Each change must have a visible effect, because the test also expects the numbers to differ.
 * `Object.assign` sets properties in the ordinary way, so setters run.
 */
const changes: Record<string, () => void> = {
  moved: () => picture.node.setPosition(1, 2),
  turned: () => picture.node.setScale(2, -1),
  'moved with its window': () => window.setPosition(5, 5),
  'faded with its window': () => Object.assign(window, { opacity: 100 }),
  coloured: () => Object.assign(picture.node, { color: 0xff0000 }),
  'another picture': () => Object.assign(picture, { frame: wide }),
  'another size': () => picture.node.setSize(20, 20),
  'another anchor': () => picture.node.setAnchor(0, 0),
  grey: () => Object.assign(picture, { grey: true }),
  light: () => Object.assign(picture, { blend: 'add' }),
  'corners in colours': () => Object.assign(picture, { corners: [1, 2, 3, 4] }),
  'a shadow': () => Object.assign(picture.node, { behind: { x: 1, y: 1, color: 0, alpha: 1, blend: 'normal' } }),
  'another text': () => Object.assign(text, { string: 'a hundred' }),
  'switched off': () => Object.assign(picture, { enabled: false }),
  hidden: () => Object.assign(picture.node, { active: false }),
  gone: () => picture.node.destroy(),
  'moved to the front': () => Object.assign(picture.node, { zIndex: 1 }),
  'moved to another parent': () => stage.scene?.addChild(picture.node),
};

test.each(Object.entries(changes))('after a change (%s), a window looks as if it were drawn for the first time', (_, change) => {
  drawn();
  // The second frame can already copy from the first, so the change meets a scene that was being
  // repeated.
  const before = drawn();
  change();
  const after = drawn();
  // Without this, a change that did nothing would pass.
  expect(after).not.toEqual(before);
  pen.forget();
  expect(drawn()).toEqual(after);
});

test('components that haven’t changed aren’t drawn again', () => {
  const asked = vi.spyOn(picture, 'draw');
  drawn();
  const before = drawn();
  front.node.x++;
  // `front` is drawn last, as one picture of 4 corners with 6 numbers each. So the last 24 numbers
  // are its own, and those before them must stay the same.
  expect(drawn().slice(0, -24)).toEqual(before.slice(0, -24));
  // The one call comes from the first frame. The later two copy the picture, even though its
  // neighbour has moved.
  expect(asked).toHaveBeenCalledTimes(1);
});
