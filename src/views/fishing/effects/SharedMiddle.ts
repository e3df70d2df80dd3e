import { whenGone } from '#common/windows/whenGone';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { comesFirst } from '../room/Calm';
import { isWideScreen, overCannon } from '../room/seatPlaces';
import { middle } from './placeOfCatch';
import { showPrefab } from './showPrefab';

/** Seconds in which a show moves from the middle to its seat or back. */
const moves = 0.4;
/**
 * The size of a show at its seat, and its distance from the cannon. It is greater on narrow screens, so that the neighbour's wins aren't
 * covered.
 */
const small = 0.4;
const overSeat = 215;
const overNeighbour = 440;

/**
 * A place in the middle of the sea, where all players see what a seat has won. Only one show can be there at a time, and the player's own
 * comes first. The others are small and wait at their seats. Windows don't open by themselves meanwhile.
 */
export class SharedMiddle extends Component {
  /** False for a show that plays in another place. */
  isWanted = true;
  private chair = 0;
  /** How far the show has moved to its seat, from 0 to 1. */
  private aside = 0;

  /** Takes the middle for a seat, until the node of the result is destroyed. */
  static take(layer: Node, chair: number): SharedMiddle {
    const taken = new Node('middle').addComponent(SharedMiddle);
    taken.chair = chair;
    layer.addChild(taken.node);
    return taken;
  }

  /** The same as `showPrefab`, but for a show that needs the middle for a seat. */
  static show(layer: Node, chair: number, path: string, place: Point, shown: (node: Node | null, taken: SharedMiddle) => void): void {
    const taken = SharedMiddle.take(layer, chair);
    showPrefab(taken.node, path, place, (node) => {
      whenGone(node, () => taken.node.destroy());
      shown(node, taken);
      if (node && taken.isWanted) comesFirst(node);
    });
  }

  override update(dt: number): void {
    const { node, chair, isWanted } = this;
    const { parent } = node;
    if (!parent || !isWanted) return;
    const way = this.hasIt(parent) ? -dt / moves : dt / moves;
    this.aside = Math.max(0, Math.min(1, this.aside + way));
    const size = 1 - (1 - small) * this.aside;
    const [from, to] = [middle(), overCannon(chair, overSeat, isWideScreen() ? overSeat : overNeighbour)].map((point) =>
      parent.convertToNodeSpace(point),
    ) as [Point, Point];
    const placed = (a: number, b: number) => a + (b - a) * this.aside - a * size;
    node.setScale(size);
    node.setPosition(placed(from.x, to.x), placed(from.y, to.y));
  }

  private hasIt(layer: Node): boolean {
    const all = layer.children.flatMap((one) => one.getComponent(SharedMiddle) ?? []).filter(({ isWanted }) => isWanted);
    return (all.find(({ chair }) => GameSceneData.isOwnChair(chair)) ?? all[0]) === this;
  }
}
