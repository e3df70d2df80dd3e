import { startUpdateText } from '#common/counters/rolls';
import type { Reel } from '#common/forms/Reel';
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { poolShares } from '#rules/room/reels';
import { PrizeShow } from './PrizeShow';

/** The least are told by what they are worth. */
const told = 2;
/** Seconds that the reel runs. */
const runs = 4.5;

/** The Rock Star has left a pool: a reel tells the whole table which share of it his catcher gets. */
export class KingPool extends PrizeShow {
  pool!: Label;
  reel!: Reel;
  /** The reel's labels. */
  shares: Label[] = [];
  number!: Label;
  protected override readonly isForAll = true;

  override onLoad(): void {
    const { node, pool, reel, win } = this;
    const [share = 0, whole = 0] = win.params;
    const { x, y } = this.middle();
    const place = Math.max(0, (poolShares as readonly number[]).indexOf(share));
    node.setScale(0.1);
    pool.string = fullNumber(whole);
    for (const [i, label] of this.shares.slice(0, told).entries())
      label.string = fullNumber(Math.floor((whole * (poolShares[i] ?? 0)) / 100));
    this.sound('effect/kulou/chou_1');
    reel.passes = () => this.sound('effect/turntable_selected');
    node.runAction(
      sequence(
        parallel(moveTo(0.4, x, y), scaleTo(0.4, this.size)),
        delay(0.4),
        call(() => {
          this.sound('effect/kulou/chou_2');
          void reel.stopAt(place, { seconds: runs, rounds: 5 }).then(() => this.tell());
        }),
      ),
    );
  }

  private tell(): void {
    const { node, number, win } = this;
    const { x, y } = this.seat();
    this.sound('effect/kulou/chou_2_2');
    number.node.active = true;
    startUpdateText(number.node, number, Math.floor(0.8 * win.score), win.score, 0.3);
    number.node.runAction(sequence(scaleTo(0.16, 1.35), scaleTo(0.14, 1)));
    node.runAction(
      sequence(
        delay(1),
        call(() => this.sound('effect/kulou/chou_4')),
        delay(1.2),
        call(() => this.sound('effect/kulou/chou_5')),
        parallel(moveTo(0.4, x, y), scaleTo(0.4, 0.2)),
        call(() => node.destroy()),
      ),
    );
  }
}
