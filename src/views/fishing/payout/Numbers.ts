import { exponentialInOut } from '#engine/actions/index';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { Pool } from '../room/Pool';

/** Seconds: a number grows, settles, stands and fades. */
const grows = 0.8;
const settles = 0.6;
const stands = 1;
const fades = 0.8;
const life = grows + settles + stands + fades;

interface Popped {
  readonly node: Node;
  readonly label: Label;
  age: number;
  size: number;
}

/** How large a number is at its age, as a part of its full size. */
export function scaleOfNumber(age: number): number {
  const opening = grows + settles;
  const time = age < opening ? exponentialInOut(age / opening) * opening : opening;
  return time < grows ? 0.8 + (0.7 * time) / grows : 1.5 - (0.5 * (time - grows)) / settles;
}

/** Numbers of one look that pop up over fish. */
export class Numbers {
  private readonly pool: Pool<Popped>;
  private readonly shown: Popped[] = [];

  constructor(layer: Node, template: Node, ready: number) {
    this.pool = new Pool<Popped>(() => {
      const node = cloneNode(template);
      layer.addChild(node);
      return { node, label: node.getComponent(Label) as Label, age: 0, size: 1 };
    }, Number.POSITIVE_INFINITY).fill(ready);
  }

  /** In the layer's space. */
  pop(text: string, x: number, y: number, size: number): Label {
    const number = this.pool.take();
    number.label.string = text;
    number.age = 0;
    number.size = size;
    number.node.setPosition(x, y);
    this.show(number);
    this.shown.push(number);
    return number.label;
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

  private show({ node, age, size }: Popped): void {
    node.setScale(scaleOfNumber(age) * size);
    node.opacity = Math.min(1, (life - age) / fades) * 255;
  }
}
