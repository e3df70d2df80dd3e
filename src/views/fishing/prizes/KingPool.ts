import { startUpdateText } from '#common/counters/rolls';
import type { Reel } from '#common/forms/Reel';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, cubicInOut, delay, fadeOut, moveTo, parallel, repeatForever, scaleTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { poolShares } from '#rules/room/reels';
import { PrizeShow } from './PrizeShow';

/** The number of smallest shares that are shown as amounts instead of per cent. */
const told = 2;
/**
 * Seconds until the reel starts, while drums build up the tension, and seconds for which it runs. It stops sooner for the greatest shares.
 */
const stands = 8.2;
const runs = { usual: 8, great: 7, greatFrom: 40 };

/** The Rock Star has left a pool. A reel shows the whole table which share of it his catcher gets. */
export class KingPool extends PrizeShow {
  /** The pool together with the reel. Both fade when the prize flies to the seat. */
  wheel!: Node;
  pool!: Label;
  reel!: Reel;
  /** The labels on the reel. */
  shares: Label[] = [];
  number!: Label;
  protected override readonly isForAll = true;

  override onLoad(): void {
    const { node, pool, reel, win } = this;
    const [share = 0, whole = 0] = win.params;
    const { x, y } = this.middle();
    // Without the pool's sum the shares stay in per cent.
    for (const [i, label] of this.shares.slice(0, whole && told).entries())
      label.string = fullNumber(Math.floor((whole * (poolShares[i] ?? 0)) / 100));
    if (this.hasMusic) AudioManager.music('bg/scene1/bgm4');
    this.sound('effect/kulou/chou_1');
    reel.passes = () => this.sound('effect/turntable_selected');
    node.setScale(0.1);
    node.runAction(parallel(moveTo(0.4, x, y), scaleTo(0.4, 1)));
    startUpdateText(pool.node, pool, 0, whole, 2);
    pool.node.runAction(repeatForever(sequence(scaleTo(0.1, 1.12), scaleTo(0.5, 1))));
    this.scheduleOnce(() => this.spin(share), stands);
  }

  /** Whether this show may change the music. If a boss has come meanwhile, the boss's music goes on. */
  private get hasMusic(): boolean {
    return this.room.fish.getBossFishesCount().cnt === 0;
  }

  private spin(share: number): void {
    const place = Math.max(0, (poolShares as readonly number[]).indexOf(share));
    this.sound('effect/kulou/chou_2');
    const seconds = share < runs.greatFrom ? runs.usual : runs.great;
    void this.reel.stopAt(place, { seconds, rounds: 4, easing: cubicInOut }).then(() => this.tell());
  }

  private tell(): void {
    const { node, number, wheel, win } = this;
    const { x, y } = this.seat();
    this.sound('effect/kulou/chou_2_2');
    number.node.active = true;
    startUpdateText(number.node, number, Math.floor(0.8 * win.score), win.score, 0.5);
    number.node.runAction(sequence(scaleTo(0.16, 1.35), scaleTo(0.14, 1)));
    const toSeat = [parallel(moveTo(0.6, x, y), scaleTo(0.6, 0.8)), delay(0.2), call(() => this.sound('effect/kulou/chou_5')), delay(0.6)];
    node.runAction(
      sequence(
        delay(1),
        call(() => {
          this.sound('effect/kulou/chou_4');
          wheel.runAction(fadeOut(0.8));
          number.node.runAction(parallel(moveTo(0.8, 0, 0), scaleTo(0.8, 1.3)));
        }),
        delay(1.2),
        // If the catcher has left, the prize doesn't fly to the seat, where somebody else may sit.
        ...(GameSceneData.getPlayerData(win.chair) ? toSeat : []),
        fadeOut(0.5),
        call(() => {
          if (this.hasMusic) this.room.scenery.chkMusic();
          node.destroy();
        }),
      ),
    );
  }
}
