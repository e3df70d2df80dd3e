/*
 * Sends two simulated fingers through the touch layer and checks the order of the calls that reach
 * a fake cannon. Touches with a point are logged as a name and a rounded x.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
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
  // The layer's handlers read the room when a touch arrives, so it has to join one before the
  // first finger goes down.
  layer.addComponent(ModuleFishTouchLayer).join(fakeRoom({ shooting }));
  stage.show('test', layer);
});

test('the cannon is told about every finger, but not which finger it is', () => {
  const [left, right] = fingers as [Finger, Finger];
  left.down({ x: 300, y: 400 });
  right.down({ x: 900, y: 400 });
  // The move is relative to where the finger is, so 300 + 10 is logged as 310.
  left.move(10, 0, 0);
  right.up();
  left.cancel();
  expect(heard).toEqual(['begin 300', 'begin 900', 'move 310', 'end 900', 'cancel']);
});
