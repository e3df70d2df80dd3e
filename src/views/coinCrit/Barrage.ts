import { call, moveBy, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { RichText } from '#engine/text/RichText';

const most = 3;
/** Of ten seconds, three begin a line. */
const chance = 0.3;
/** Units in a second. */
const speed = 100;
/** How far above and below its middle lines run. */
const reach = 200;

/** Lines that run across the screen now and then, a few at a time. */
export class Barrage extends Component {
  /** What a line looks like; hidden itself. */
  readonly template!: Node;
  /** With marks for colours. */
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
    if (text) text.string = this.lines[this.next++ % this.lines.length] ?? '';
    line.active = true;
    line.setPosition(stage.width / 2, Math.round((2 * Math.random() - 1) * reach));
    this.node.addChild(line);
    this.running.push(line);
    // Its width is known once it has been laid out.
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
