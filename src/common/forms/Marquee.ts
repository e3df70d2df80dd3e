import { call, delay, moveTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { RichText } from '#engine/text/RichText';

/** How far a text waits outside the edge. */
const outside = 24;

/** Lets texts run past, one after the other, from the right edge of its node to the left one. */
export class Marquee extends Component {
  readonly text!: RichText;
  /** In which a text runs past: short ones stroll, so that long ones can be read. */
  seconds = 17.16;
  /** After the last text the first one comes again. */
  repeats = false;
  /** Of those that wait; then the oldest are left out. */
  most = Number.POSITIVE_INFINITY;
  /** A text runs, or has just left. */
  runs = false;

  private waiting: string[] = [];

  /** Marks for colours and sizes are read. */
  say(text: string): void {
    this.waiting = [...this.waiting, text].slice(-this.most);
    if (!this.runs) this.next();
  }

  /** These in place of all that wait; the one that runs ends its way. */
  fill(texts: readonly string[]): void {
    this.waiting = [...texts];
    if (!this.runs) this.next();
  }

  private next(): void {
    const { node } = this.text;
    const next = this.waiting.shift();
    this.runs = next !== undefined;
    node.active = this.runs;
    if (next === undefined) return;
    if (this.repeats) this.waiting.push(next);
    const { width } = this.node;
    this.text.string = next;
    node.x = width / 2 + outside;
    const runs = moveTo(this.seconds, -width / 2 - node.width, node.y);
    node.runAction(
      sequence(
        runs,
        delay(1),
        call(() => this.next()),
      ),
    );
  }
}
