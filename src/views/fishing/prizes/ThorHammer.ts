/*
 * Plays a win as a chain of hammer blows. The shares in the win's `params` become rising totals,
 * and `strike` calls itself with the rest of them until none is left. Then `finish` shrinks the
 * show into the seat and destroys the node.
 */
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { startUpdateText } from '../../../common/utilFunc/rolls';
import { PrizeShow } from './PrizeShow';

/** Seconds until a blow hits, and until the next one. */
const falls = 0.55;
const rests = 1.5;

/** The thunder god's hammer strikes the sea, and every blow adds to the win. */
export class ThorHammer extends PrizeShow {
  hammer!: Skeleton;
  thunder!: Skeleton;
  panel!: Node;
  number!: Label;

  override onLoad(): void {
    const { x, y } = this.isOwn ? this.middle() : this.seat();
    const { params, score } = this.win;
    // Shares are percentages of the whole score and give running totals, not gains. With shares 20
    // and 50, a score of 999 gives 199, 499 and 999. The score itself comes last, so rounding down
    // loses nothing.
    const blows = [...params.map((share) => Math.floor((score * share) / 100)), score];
    this.node.runAction(
      sequence(
        parallel(moveTo(0.6, x, y), scaleTo(0.6, this.size)),
        call(() => {
          this.panel.active = true;
          this.strike(0, blows);
        }),
      ),
    );
  }

  /**
   * One blow takes 0.55 + 1.5 = 2.05 seconds, and its total is the next one's `from`.
   */
  private strike(from: number, [to = 0, ...further]: readonly number[]): void {
    const { hammer, thunder, number, panel, node } = this;
    const isLast = further.length === 0;
    hammer.setAnimation(0, 'a');
    this.sound('effect/thor/cz_ju');
    node.runAction(
      sequence(
        delay(falls),
        call(() => {
          this.sound('effect/thor/cz_zaxia');
          this.shake(isLast ? 5 : 2);
          thunder.node.active = true;
          thunder.setAnimation(0, 'a2');
          panel.runAction(sequence(scaleTo(0.08, 1.18), scaleTo(0.16, 1)));
          startUpdateText(number.node, number, from, to, 0.15);
        }),
        delay(rests),
        call(() => (isLast ? this.finish() : this.strike(to, further))),
      ),
    );
  }

  private finish(): void {
    // `seat` also moves the starting point of the coins here.
    const { x, y } = this.seat();
    this.hammer.node.active = this.thunder.node.active = false;
    this.node.runAction(
      sequence(
        parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size * 0.7)),
        delay(0.3),
        call(() => this.node.destroy()),
      ),
    );
  }
}
