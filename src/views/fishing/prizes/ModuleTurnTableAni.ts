import { call, delay, exponentialInOut, moveBy, moveTo, parallel, rotateBy, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { changleBigNum } from '../../../common/utilFunc/numbers';
import { startUpdateText } from '../../../common/utilFunc/rolls';
import { MathUtil } from '../../../GameUtils/MathUtil';
import { PrizeShow } from './PrizeShow';
import { fieldsOf, readRings } from './rings';

/** A ring turns for so long, and stops at most so many degrees beside the middle of its field. */
const seconds = 4;
const beside = 22;

/** A table of four rings over the catcher's seat: a score, and what it is multiplied by. They turn one after the other. */
export class ModuleTurnTableAni extends PrizeShow {
  /** The small one that flies from the fish to the seat. */
  flying!: Skeleton;
  burst!: Skeleton;
  table!: Node;
  ringArr: Node[] = [];
  /** Shown while a ring turns. */
  light: Node[] = [];
  /** Highlights of the chosen fields. */
  selectArr: Skeleton[] = [];
  /** On the fields, ring by ring. */
  labels: Label[] = [];
  /** Run round the table with the last ring. */
  sparks!: Node;
  tiger!: Node;
  total!: Label;

  /** What stands on the table so far. */
  private won = 0;

  override onLoad(): void {
    const { x, y } = this.seat();
    const { stops, values } = readRings(this.win);
    for (const [i, value] of values.flat().entries()) {
      const label = this.labels[i];
      if (label) label.string = i < fieldsOf[0] ? changleBigNum(value) : `x${value}`;
    }
    this.sound('zpy/zpy_jisha');
    this.node.runAction(
      sequence(
        parallel(moveTo(1, x, y), scaleTo(1, this.size)),
        delay(0.5),
        call(() => this.open()),
        delay(1.2),
        call(() => this.roll(0, stops, values)),
      ),
    );
  }

  private open(): void {
    const { flying, table } = this;
    this.explode();
    flying.node.active = false;
    table.active = true;
    table.setScale(0.2);
    table.runAction(sequence(scaleTo(0.2, 1.15), scaleTo(0.12, 1)));
  }

  private explode(): void {
    const { burst } = this;
    burst.node.active = true;
    burst.setAnimation(0, 'animation');
  }

  private roll(index: number, stops: readonly number[], values: readonly (readonly number[])[]): void {
    const [ring, light, stop = 1, fields = []] = [this.ringArr[index], this.light[index], stops[index], values[index]];
    if (!ring || !light) {
      this.finish();
      return;
    }
    const field = Math.max(0, fields.indexOf(stop));
    const way = 360 * MathUtil.random(3, 6) - (field * 360) / fields.length + MathUtil.random(-beside, beside);
    const isLast = index === this.ringArr.length - 1;
    light.active = true;
    this.sparks.active = isLast;
    this.sound(isLast ? 'zpy/zpy_zhuan2' : 'zpy/zpy_zhuan1');
    this.tiger.runAction(sequence(delay(2.4), moveBy(0.15, 0, -15), moveBy(0.15, 0, 15)));
    ring.runAction(
      sequence(
        rotateBy(seconds, way).easing(exponentialInOut),
        call(() => {
          light.active = false;
          this.tell(index, field, stop);
        }),
        delay(0.9),
        call(() => this.roll(index + 1, stops, values)),
      ),
    );
  }

  /** The chosen field lights up, and the total grows by it. */
  private tell(index: number, field: number, stop: number): void {
    const chosen = this.selectArr[index];
    const before = this.won;
    this.won = index === 0 ? stop : before * stop;
    this.sound('zpy/zpy_ding');
    if (chosen) {
      chosen.node.active = true;
      chosen.node.rotation = (field * 360) / (fieldsOf[index] ?? 1);
      chosen.setAnimation(0, `${index + 1}`);
    }
    startUpdateText(this.total.node, this.total, before, this.won, 0.1);
    this.total.node.parent?.runAction(sequence(scaleTo(0.12, 1.2), scaleTo(0.2, 1)));
  }

  private finish(): void {
    this.explode();
    this.burst.onEnd = () => this.node.destroy();
    this.table.runAction(sequence(delay(0.3), scaleTo(0.25, 0)));
  }
}
