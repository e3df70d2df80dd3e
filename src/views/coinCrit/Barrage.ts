import { call, moveBy, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { RichText } from '#engine/text/RichText';
import { overSea } from '#GameUtils/richText';
import { pick } from '#rules/pick';

const most = 3;
/** The probability with which a new text starts each second. */
const chance = 0.3;
/** Speed of the texts in units per second. */
const speed = 100;
/** The lanes on which the texts move, counted from the middle one, and the distance between them. Each lane has only one text at a time. */
const lanes = [-4, -3, -2, -1, 0, 1, 2, 3, 4];
const apart = 48;

/** Lets texts move across the screen now and then, a few at a time. */
export class Barrage extends Component {
  /** The template for a text. It is hidden itself. */
  readonly template!: Node;
  /** The texts. They may contain marks for colours. */
  lines: readonly string[] = [];

  private next = 0;
  private running: Node[] = [];
  private isOn = true;

  get on(): boolean {
    return this.isOn;
  }
  set on(isOn: boolean) {
    this.isOn = isOn;
    if (!isOn) for (const line of this.running.splice(0)) line.destroy();
  }

  override onLoad(): void {
    this.schedule(() => this.isOn && Math.random() < chance && this.begin(), 1);
  }

  private begin(): void {
    if (this.running.length >= Math.min(most, this.lines.length)) return;
    const line = cloneNode(this.template);
    const text = line.getComponent(RichText);
    if (text) text.string = overSea(this.lines[this.next++ % this.lines.length] ?? '');
    line.active = true;
    const free = lanes.filter((lane) => this.running.every(({ y }) => y !== lane * apart));
    line.setPosition(stage.width / 2, (pick(free) ?? 0) * apart);
    this.node.addChild(line);
    this.running.push(line);
    // The text's width is known only after its layout.
    this.scheduleOnce(() => {
      if (!line.isValid) return;
      const way = line.width + stage.width;
      const ended = call(() => {
        this.running = this.running.filter((one) => one !== line);
        line.destroy();
      });
      line.runAction(sequence(moveBy(way / speed, -way, 0), ended));
    });
  }
}
