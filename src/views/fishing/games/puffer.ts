import { playStrip } from '#common/animations/strips';
import { moveTo, removeSelf, sequence } from '#engine/actions/index';
import { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { overCannon } from '../room/seatPlaces';

/** Plays the animation of a puffer that looks around. */
export function idlePuffer(sprite: Sprite): void {
  playStrip(sprite, 'res/ui/hetundaiji', 'hetun_Daiji_Ani_', 9, { loops: true, seconds: 1 / 15 });
}

/** Lets a caught puffer swim to its catcher's cannon. `from` is a point of the screen. */
export function flyToPaoTai(layer: Node, from: Point, chair: number): void {
  const node = new Node('puffer');
  node.position = layer.convertToNodeSpace(from);
  node.setScale(0.7);
  idlePuffer(node.addComponent(Sprite));
  layer.addChild(node);
  const { x, y } = layer.convertToNodeSpace(overCannon(chair, 100, 100));
  node.runAction(sequence(moveTo(1, x, y), removeSelf()));
}
