import type { Node } from '#engine/Node';
import { placeOnRing, type RingShape } from './ringPlace';
import { Swipe } from './Swipe';

/** How many seconds the ring takes to turn by one place. */
const turning = 0.3;

/** Things on a ring that a finger turns. They can be tapped, too. */
export class Ring extends Swipe {
  readonly places: Node[] = [];
  /** Nodes that cover the things which aren't in front. */
  readonly shields: Node[] = [];
  shape: RingShape = { width: 640, height: 10, scales: [0.6, 0.85] };
  /** Called with the number of the thing that has come to the front. */
  arrived: ((place: number) => void) | null = null;

  /** The place in front, from 0. It is a fraction while the ring turns, and goes on counting after a full round. */
  private front = 0;
  private aim = 0;

  override onLoad(): void {
    this.lay();
  }

  override update(dt: number): void {
    const left = this.aim - this.front;
    if (left === 0) return;
    this.front += Math.sign(left) * Math.min(Math.abs(left), dt / turning);
    this.lay();
    const { length } = this.places;
    if (this.front === this.aim) this.arrived?.(((this.aim % length) + length) % length);
  }

  override turn(by: number): void {
    this.aim += by;
  }

  /** Turns to a place the shorter way round. */
  turnTo(place: number): void {
    const { length } = this.places;
    const way = (place - this.aim) % length;
    this.turn(way > length / 2 ? way - length : way < -length / 2 ? way + length : way);
  }

  /** Shows a place in front at once, without a movement. */
  put(place: number): void {
    this.front = this.aim = place;
    this.lay();
  }

  /** Called when a thing at the side is tapped. */
  onSideTapped(_event: unknown, place: string): void {
    this.turnTo(Number(place));
  }

  private lay(): void {
    const { places, front } = this;
    places.forEach((thing, i) => {
      const { x, y, scale, opacity, depth } = placeOnRing(i - front, places.length, this.shape);
      thing.setPosition(x, y);
      thing.scale = scale;
      thing.opacity = opacity;
      thing.active = opacity > 0;
      thing.zIndex = depth;
      const cover = this.shields[i];
      if (cover) cover.active = (i - front) % places.length !== 0;
    });
  }
}
