import { playStrip } from '#common/animations/strips';
import { call, delay, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { GreatFish } from '#rules/GreatFish';
import { PrizeShow } from './PrizeShow';

/** Seconds from the reel's start until its first digit stops, and between two digits that stop. */
const firstStops = 2;
const pace = 0.45;
/** Seconds for which each passing digit is shown. Each reel is a little slower than the one before. */
const passes = { first: 0.026, more: 0.007 };
/** Seconds for which the whole number is shown. */
const stands = 2;

/** A reel with four digits shows the multiple that the catch was worth. The last digit stops first. */
export class ModuleFishRYVHDeadEffect extends PrizeShow {
  rootAni!: Skeleton;
  cells: Node[] = [];
  rolling: Sprite[] = [];
  digits: Label[] = [];
  /** Less than usual, because this show isn't as high as others. So it doesn't cover the buttons at the left. */
  protected override readonly seatDistance = 165;

  private goOn: (() => void) | null = null;

  override onLoad(): void {
    const { rootAni, cells, node, win } = this;
    if (win.kind === GreatFish.MermaidQueen) this.goOn = this.room.cannon.pause("the mermaid queen's reel");
    const { x, y } = this.place();
    const text = `${win.times}`.padStart(cells.length, '0').slice(-cells.length);
    for (const [i, cell] of cells.entries()) {
      rootAni.attach(cell, `cell${i + 1}`);
      const [strip, digit] = [this.rolling[i], this.digits[i]];
      if (!strip || !digit) continue;
      digit.string = text[i] ?? '0';
      playStrip(strip, 'res/ani/reel', 'shuzi_', 9, { loops: true, seconds: passes.first + i * passes.more });
      this.scheduleOnce(() => this.stop(strip.node, digit.node), 1 + firstStops + (cells.length - 1 - i) * pace);
    }
    this.sound('effect/turntable_runing_0');
    node.runAction(
      sequence(
        parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size)),
        call(() => rootAni.setAnimation(0, 'begin')),
        delay(0.5),
        call(() => rootAni.setAnimation(0, 'num')),
        delay(firstStops + (cells.length - 1) * pace + stands),
        removeSelf(),
      ),
    );
  }

  override onDestroy(): void {
    this.goOn?.();
  }

  private stop(strip: Node, digit: Node): void {
    strip.active = false;
    digit.active = true;
    digit.runAction(sequence(scaleTo(0.08, 1.3), scaleTo(0.1, 1)));
    this.sound('effect/A3047/xuanzhong');
  }
}
