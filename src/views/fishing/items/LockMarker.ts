import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';

/** Seconds in which the marker moves to another fish. */
const glideTime = 1 / 3;
/** Seconds in which the marker shrinks onto the first fish, and its size at the start. */
const closeTime = 0.3;
const closeFrom = 12;
/** The first dot's distance from the cannon, the distance between two dots, and the last dot's distance from the marker. */
const [firstDot, dotStep, lastDot] = [130, 36, 74];

/** The marker on the locked fish, which the player's shots follow. A row of dots leads from the cannon to it. */
export class LockMarker extends Component {
  marks!: Node;
  dotPictures!: Sprite[];

  private target: object | null = null;
  /** Where the marker's current movement began, and the part of the way that is done. */
  private from: Point = { x: 0, y: 0 };
  private way = 1;
  private age = 0;

  /** Moves the marker. Called once a frame. All points are in the node's coordinates. */
  follow(fish: object, at: Point, cannon: Point, dt: number): void {
    const { marks } = this;
    if (!this.node.active) {
      this.node.active = true;
      this.age = 0;
      this.way = 1;
    } else if (fish !== this.target) {
      this.from = { x: marks.x, y: marks.y };
      this.way = 0;
    }
    this.target = fish;
    this.age += dt;
    this.way = Math.min(1, this.way + dt / glideTime);
    marks.setPosition(this.from.x + (at.x - this.from.x) * this.way, this.from.y + (at.y - this.from.y) * this.way);
    marks.scale = 1 + (closeFrom - 1) * Math.max(0, 1 - this.age / closeTime);
    this.layDots(cannon);
  }

  hide(): void {
    this.node.active = false;
    this.target = null;
  }

  private layDots({ x, y }: Point): void {
    const { marks, dotPictures } = this;
    const [dx, dy] = [marks.x - x, marks.y - y];
    const distance = Math.hypot(dx, dy) || 1;
    for (const [i, { node: dot }] of dotPictures.entries()) {
      const at = firstDot + i * dotStep;
      dot.active = at < distance - lastDot;
      if (!dot.active) continue;
      dot.setPosition(x + (dx * at) / distance, y + (dy * at) / distance);
      dot.scale = 0.6 + (0.5 * at) / distance;
    }
  }
}
