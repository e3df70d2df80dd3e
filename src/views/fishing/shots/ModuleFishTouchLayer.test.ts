import { beforeEach, expect, test } from 'vitest';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { Finger } from '#engine/touch/Finger';
import { fakeRoom } from '../testing/fakeRoom';
import { ModuleFishTouchLayer } from './ModuleFishTouchLayer';

let heard: string[];
let fingers: Finger[];

const hear =
  (name: string) =>
  ([point]: readonly Point[]) =>
    heard.push(`${name} ${Math.round(point?.x ?? 0)}`);

beforeEach(() => {
  const clock = ManualClock.install();
  heard = [];
  fingers = [1, 2].map((id) => new Finger(clock, id));
  const layer = new Node();
  layer.setSize(1334, 750);
  const shooting = {
    doTouchesBegin: hear('begin'),
    doTouchesMoved: hear('move'),
    doTouchesEnded: hear('end'),
    doTouchesCancelled: () => heard.push('cancel'),
  };
  layer.addComponent(ModuleFishTouchLayer).join(fakeRoom({ shooting }));
  stage.show('test', layer);
});

test('the finger put down last leads, and gives way to the one still held', () => {
  const [left, right] = fingers as [Finger, Finger];
  left.down({ x: 300, y: 400 });
  right.down({ x: 900, y: 400 });
  left.move(10, 0, 0);
  right.move(10, 0, 0);
  expect(heard).toEqual(['begin 300', 'begin 900', 'move 910']);
  heard = [];
  right.up();
  left.move(10, 0, 0);
  left.cancel();
  expect(heard).toEqual(['move 310', 'move 320', 'cancel']);
});

test('a finger that was held back leaves without a word', () => {
  const [left, right] = fingers as [Finger, Finger];
  left.down({ x: 300, y: 400 });
  right.down({ x: 900, y: 400 });
  left.up();
  right.up();
  expect(heard).toEqual(['begin 300', 'begin 900', 'end 900']);
});
