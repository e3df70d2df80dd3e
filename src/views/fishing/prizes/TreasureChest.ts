import { call, delay, moveTo, parallel, rotateTo, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Label } from '#engine/text/Label';
import { startUpdateText } from '../../../common/utilFunc/rolls';
import { PrizeShow } from './PrizeShow';

/** A chest drops at the seat, shakes, and opens; what was in it is counted. */
export class TreasureChest extends PrizeShow {
  chest!: Skeleton;
  number!: Label;

  override onLoad(): void {
    const { node, chest, number, win } = this;
    const { x, y } = this.seat();
    const shakes = [-9, 9, -7, 7, 0].map((angle) => rotateTo(0.07, angle));
    this.sound('effect/bossDragon/L_Bao');
    node.runAction(
      sequence(
        parallel(moveTo(0.8, x, y), scaleTo(0.8, this.size)),
        delay(0.2),
        ...shakes,
        call(() => {
          this.sound('effect/bossDragon/L_Kai');
          chest.setAnimation(0, 'Baoxiang_dakai02');
        }),
        delay(0.6),
        call(() => {
          number.node.active = true;
          number.node.runAction(sequence(scaleTo(0.16, 1.3), scaleTo(0.12, 1)));
          startUpdateText(number.node, number, 0, win.score, 0.2);
        }),
        delay(2),
        scaleTo(0.2, 0.2),
        call(() => node.destroy()),
      ),
    );
  }
}
