import { call, delay, fadeOut, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';

/** Its node is there for so many seconds, and fades at their end. */
export class Fleeting extends Component {
  seconds = 1;

  override onLoad(): void {
    const fade = 0.4;
    this.node.runAction(
      sequence(
        delay(this.seconds - fade),
        fadeOut(fade),
        call(() => this.node.destroy()),
      ),
    );
  }
}
