import { Component } from '#engine/Component';
import type { RichText } from '#engine/text/RichText';

/** Lets texts run past, one after the other, from the right edge of its node to the left one. */
export class Marquee extends Component {
  readonly text!: RichText;
  /** In a second. */
  speed = 110;

  private readonly waiting: string[] = [];
  private runs = false;

  /** Marks for colours and sizes are read. */
  say(text: string): void {
    this.waiting.push(text);
  }

  override update(dt: number): void {
    const { node } = this.text;
    if (this.runs) {
      node.x -= this.speed * dt;
      this.runs = node.x + node.width > -this.node.width / 2;
      return;
    }
    const next = this.waiting.shift();
    node.active = next !== undefined;
    if (next === undefined) return;
    this.text.string = next;
    node.x = this.node.width / 2;
    this.runs = true;
  }
}
