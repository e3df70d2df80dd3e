/*
 * Runs two components side by side on a manual clock, one with an assigned skeleton on a child
 * node and one with a skeleton on its own node, and compares their ends and positions.
 */
import { expect, test } from 'vitest';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { useContent } from '../testing/content';
import { CommSpineAni } from './CommSpineAni';

test('controls the skeleton that it was given or the one on its own node, and plays an animation that was requested before the start', async () => {
  useContent({ skeletons: { fish: { animations: { swim: { duration: 1 }, turn: { duration: 0.5 } } } } });
  const data = await assets.request('skeleton', 'fish');
  const clock = ManualClock.install();
  const canvas = new Node();
  stage.show('test', canvas);
  // Both start at (7, 7), so the result shows what the offset moves: the child goes to (30, 5),
  // while a skeleton on the component's own node stays.
  const [given, own] = [new Node(), new Node()].map((node) => {
    node.setPosition(7, 7);
    return node.addComponent(CommSpineAni);
  }) as [CommSpineAni, CommSpineAni];
  const child = new Node();
  given.node.addChild(child);
  given.spine = child.addComponent(Skeleton);
  own.node.addComponent(Skeleton);
  const ended: string[] = [];
  for (const ani of [given, own]) {
    Object.assign(ani, { offsetX: 30, offsetY: 5 });
    ani.spine.data = data;
    // The node isn't in the scene yet, so this request waits until the component starts.
    ani.playAni('swim');
    ani.setAnimationEnded(({ animation }) => ended.push(animation));
    canvas.addChild(ani.node);
  }
  // Slightly longer than the swim's 1 second, so each component reports one end.
  clock.play(1.1);
  expect([ended, child.position, own.node.position]).toEqual([['swim', 'swim'], { x: 30, y: 5 }, { x: 7, y: 7 }]);
  own.playAni('turn');
  clock.play(0.6);
  expect(ended).toEqual(['swim', 'swim', 'turn']);
});
