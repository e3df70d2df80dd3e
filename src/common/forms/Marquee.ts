import { call, delay, moveTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { RichText } from '#engine/text/RichText';

/** How far outside the edge a text begins. */
const outside = 24;

/** Moves texts across its node one after another, from the right edge to the left. */
export class Marquee extends Component {
  readonly text!: RichText;
  /** How many seconds each text takes, long or short. It is slow enough that long texts can be read. */
  seconds = 17.16;
  /** Whether the texts repeat: after the last one, the first one comes again. */
  repeats = false;
  /** How many texts may wait. If there are more, the oldest are dropped. */
  most = Number.POSITIVE_INFINITY;
  /** Whether a text is moving, or has just left. */
  runs = false;

  private waiting: string[] = [];

  /** Adds a text. It may contain marks for colours and sizes. */
  say(text: string): void {
    this.waiting = [...this.waiting, text].slice(-this.most);
    if (!this.runs) this.next();
  }

  /** Replaces all texts that wait. The one that is moving goes on to the end. */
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
