import { startUpdateText } from '#common/counters/rolls';
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { PrizeShow } from './PrizeShow';

/** How far below the screen's middle the tree stands, so that its top doesn't reach the upper seats. */
const lower = 100;

/** The money tree comes to the middle of the screen and is shaken in stages, until all its coins have fallen. */
export class MoneyTreeAni extends PrizeShow {
  yqs!: Skeleton;
  yqsbao!: Skeleton;
  /** The plates with the win, from the smallest to the greatest, and the number on each. */
  plates: Node[] = [];
  numbers: Label[] = [];

  protected override readonly isForAll = true;

  override onLoad(): void {
    const { x, y } = this.place();
    const { params, score } = this.win;
    const stages = [...params.slice(3).map((share) => Math.floor((score * share) / 100)), score];
    this.sound('yqs/yqs_jisha');
    this.node.runAction(
      sequence(
        parallel(moveTo(1, x, y - lower * this.size), scaleTo(1, this.size)),
        call(() => {
          this.sound('yqs/yqs_yaobai');
          this.yqs.setAnimation(0, 'die', true);
          this.count(0, 0, stages);
        }),
      ),
    );
  }

  private count(stage: number, from: number, [to = 0, ...further]: readonly number[]): void {
    const place = Math.min(stage, this.plates.length - 1);
    const [plate, number] = [this.plates[place], this.numbers[place]];
    if (!plate || !number) return;
    for (const one of this.plates) one.active = one === plate;
    this.sound('yqs/yqs_uishuzhi');
    number.string = '';
    plate.setScale(0);
    plate.runAction(sequence(scaleTo(0.22, 1.1), scaleTo(0.08, 1)));
    startUpdateText(this.node, number, from, to, 0.5, () => {
      this.sound(`yqs/yqs_ui${Math.min(stage, 3)}`);
      if (further.length > 0) this.count(stage + 1, to, further);
      else this.finish(plate);
    });
  }

  /** The last plate flies to the seat. */
  private finish(plate: Node): void {
    const { yqs, yqsbao, node } = this;
    yqs.node.active = false;
    yqsbao.node.active = true;
    yqsbao.setAnimation(0, 'bao');
    this.shake(2);
    const { x, y } = this.seat();
    plate.runAction(sequence(scaleTo(0.2, 1.3), scaleTo(0.2, 1)));
    node.runAction(
      sequence(
        delay(0.9),
        parallel(moveTo(0.4, x, y), scaleTo(0.4, 0.5)),
        call(() => this.end()),
      ),
    );
  }
}
