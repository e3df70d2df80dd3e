/*
 * Shows a prize on a disc with blinking bulbs, and later either raises the number or lets the
 * puffer burst. `init` has to run before `onLoad`, which writes the stored prize and starts the
 * animations. `changeScore` works on the loaded parts.
 */
import { playStrip } from '#common/animations/strips';
import { call, delay, repeatForever, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { idlePuffer } from './puffer';

/** The puffer above another player's seat, with its prize. */
export class SeatPuffer extends Component {
  puffer!: Sprite;
  /** Two sets of bulbs that shine in turn. */
  lights: Node[] = [];
  score!: Label;

  private prize = 0;

  init(prize: number): void {
    this.prize = prize;
  }

  override onLoad(): void {
    const { lights, puffer } = this;
    this.score.string = fullNumber(this.prize);
    idlePuffer(puffer);
    const swap = call(() => {
      // Each bulb is flipped, so the sets alternate only if one starts active and the other
      // inactive.
      for (const light of lights) light.active = !light.active;
    });
    this.node.runAction(repeatForever(sequence(delay(0.5), swap)));
  }

  changeScore(prize: number): void {
    const { score, puffer, node } = this;
    // Zero means a burst: everything but the puffer is hidden, and the node destroys itself when
    // the pictures end.
    if (prize <= 0) {
      for (const child of node.children) child.active = child === puffer.node;
      playStrip(puffer, 'res/ui/hetunbaozha', 'hetun_Baozha_Ani_', 29, { done: () => node.destroy(), first: 10, seconds: 0.07 });
      return;
    }
    score.node.runAction(
      sequence(
        scaleTo(0.2, 1.6),
        call(() => {
          // The number changes while the label is at its largest, between growing and shrinking.
          score.string = fullNumber(prize);
        }),
        scaleTo(0.2, 1),
      ),
    );
    puffer.node.runAction(sequence(scaleTo(0.1, 0.95), scaleTo(0.2, 0.75)));
  }
}
