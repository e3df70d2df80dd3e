import { startUpdateText } from '#common/counters/rolls';
import { call, delay, fadeOut, jumpTo, moveBy, parallel, removeSelf, rotateBy, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { PrizeShow } from './PrizeShow';

/** The place beside the player's own cannon. */
const place = { aside: 262, up: 230 };
/** Seconds from the chest's landing until it opens, and for which it then stays open. */
const opens = 0.62;
const stays = 2.3;

/** A caught chest leaps to the seat and opens. The value of its contents is counted up. */
export class TreasureChest extends PrizeShow {
  chest!: Skeleton;
  plate!: Node;
  number!: Label;

  override onLoad(): void {
    const { node, chest, win } = this;
    const { x, y } = this.isOwn ? this.besideSeat(place.aside, place.up) : this.seat();
    const { size } = this;
    this.sound('effect/bossDragon/L_Bao');
    chest.node.runAction(rotateBy(0.6, 360));
    node.runAction(
      sequence(
        parallel(jumpTo(0.6, x, y, 130, 1), scaleTo(0.6, size)),
        scaleTo(0.06, size * 1.16, size * 0.8),
        scaleTo(0.1, size),
        call(() => chest.setAnimation(0, 'opens')),
        delay(opens),
        call(() => {
          this.sound('effect/bossDragon/L_Kai');
          this.shake(1);
          this.tell(win.score);
        }),
        delay(stays),
        parallel(scaleTo(0.16, size * 1.12), moveBy(0.16, 0, 14)),
        parallel(scaleTo(0.14, 0.2), fadeOut(0.14)),
        removeSelf(),
      ),
    );
  }

  private tell(score: number): void {
    const { plate, number } = this;
    plate.active = true;
    plate.setScale(0.2);
    plate.runAction(sequence(scaleTo(0.14, 1.2), scaleTo(0.1, 1)));
    startUpdateText(number.node, number, 0, score, 0.2);
  }
}
