import { call, delay, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';

/** Counts 3, 2, 1 in the middle of the sea. When something begins, GO! follows. */
export class LastSeconds extends Component {
  /** The three numbers and GO! */
  readonly words!: readonly Node[];
  /** Whether the countdown is to a start. If false, something ends, and there is no GO! */
  isStart = true;

  override onLoad(): void {
    const last = this.words.at(-1);
    if (last) last.active = this.isStart;
    AudioManager.sound('effect/BOSSZB_count_down');
    const seconds = this.isStart ? this.words.length : this.words.length - 1;
    this.node.runAction(
      sequence(
        delay(seconds),
        call(() => this.node.destroy()),
      ),
    );
  }
}
