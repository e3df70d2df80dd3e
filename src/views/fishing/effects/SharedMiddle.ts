import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { fitsBetweenCannons } from '../room/freePlaces';
import { overCannon } from '../room/seatPlaces';
import { middle } from './placeOfCatch';

/** Seconds in which a show moves from the middle to its seat or back. */
const moves = 0.4;
/** The size of a show at its seat, and its distance from the cannon. */
const small = 0.4;
const overSeat = 215;
/** The space between the cannons that the neighbour's win needs. If there is less, a show at its seat is higher than that win. */
const besideNeighbour = 380;
const overNeighbour = 440;

/** Holds a show in the middle of the sea. While another show has the middle, this one is small and waits at its seat. See `Turns`. */
export class SharedMiddle extends Component {
  chair = 0;
  /** False for a show that plays in another place. */
  isWanted = true;
  /** Whether the middle belongs to this show. */
  isFirst = (): boolean => true;
  /** How far the show has moved to its seat, from 0 to 1. */
  private aside = 0;

  override update(dt: number): void {
    const { node, chair, isWanted } = this;
    const { parent } = node;
    if (!parent || !isWanted) return;
    const way = this.isFirst() ? -dt / moves : dt / moves;
    this.aside = Math.max(0, Math.min(1, this.aside + way));
    const size = 1 - (1 - small) * this.aside;
    const lower = fitsBetweenCannons(besideNeighbour) ? overSeat : overNeighbour;
    const [from, to] = [middle(), overCannon(chair, overSeat, lower)].map((point) => parent.convertToNodeSpace(point)) as [Point, Point];
    const placed = (a: number, b: number) => a + (b - a) * this.aside - a * size;
    node.setScale(size);
    node.setPosition(placed(from.x, to.x), placed(from.y, to.y));
  }
}
