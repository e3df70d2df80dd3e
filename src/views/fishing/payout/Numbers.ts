import { exponentialInOut } from '#engine/actions/index';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { buttonsReach } from '../room/freePlaces';
import { Pool } from '../room/Pool';

/** Seconds in which a number grows, shrinks a little, stays and fades. */
const grows = 0.8;
const settles = 0.6;
const stands = 1;
const fades = 0.8;
const life = grows + settles + stands + fades;

/**
 * Numbers that are closer together than this overlap while the older one is younger than `seconds`. The newer one is then moved by the
 * first free number of `steps`. If none is free, it overlaps.
 */
const apart = { x: 180, y: 48, seconds: 2, steps: [0, 1, 2, 3, 4, 5] };

interface Popped {
  readonly node: Node;
  readonly label: Label;
  /** The number's proper place. It may be moved away from the screen's edge. */
  x: number;
  age: number;
  size: number;
}

/** The size of a number at its age, as a part of its full size. */
export function scaleOfNumber(age: number): number {
  const opening = grows + settles;
  const time = age < opening ? exponentialInOut(age / opening) * opening : opening;
  return time < grows ? 0.8 + (0.7 * time) / grows : 1.5 - (0.5 * (time - grows)) / settles;
}

/** Numbers that pop up above fish. All have the same looks. */
export class Numbers {
  private readonly pool: Pool<Popped>;
  private readonly shown: Popped[] = [];

  constructor(layer: Node, template: Node, ready: number) {
    this.pool = new Pool<Popped>(() => {
      const node = cloneNode(template);
      layer.addChild(node);
      return { node, label: node.getComponent(Label) as Label, x: 0, age: 0, size: 1 };
    }, Number.POSITIVE_INFINITY).fill(ready);
  }

  /** Shows a number. The point is in the layer's coordinates, which begin at the screen's left edge. */
  pop(amount: number, x: number, y: number, size: number): void {
    const number = Object.assign(this.pool.take(), { x, size, age: 0 });
    number.label.string = `+${amount}`;
    number.node.y = this.freeHeight(x, y);
    this.shown.push(number);
    this.show(number);
  }

  /**
   * Returns a height at which the number doesn't overlap others, closer to the middle of the sea. This is needed when the fish of a school
   * die together.
   */
  private freeHeight(x: number, y: number): number {
    const near = this.shown.filter((one) => one.age < apart.seconds && Math.abs(one.x - x) < apart.x);
    const isFree = (height: number) => near.every(({ node }) => Math.abs(node.y - height) >= apart.y);
    const step = y > stage.height / 2 ? -apart.y : apart.y;
    return apart.steps.map((count) => y + count * step).find(isFree) ?? y;
  }

  update(dt: number): void {
    const { shown } = this;
    let left = 0;
    for (const number of shown) {
      number.age += dt;
      if (number.age < life) {
        this.show(number);
        shown[left++] = number;
      } else this.pool.give(number);
    }
    shown.length = left;
  }

  private show({ node, x, age, size }: Popped): void {
    const scale = scaleOfNumber(age) * size;
    // The buttons at the sides must not cover the number.
    const aside = buttonsReach.row + (node.width * scale) / 2;
    node.setScale(scale);
    node.x = Math.max(aside, Math.min(x, stage.width - aside));
    node.opacity = Math.min(1, (life - age) / fades) * 255;
  }
}
