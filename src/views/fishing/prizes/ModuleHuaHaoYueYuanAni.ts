import { startUpdateText } from '#common/counters/rolls';
import { call, delay, moveBy, moveTo, parallel, removeSelf, repeatForever, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RunningLights } from '../bosses/RunningLights';
import { PrizeShow } from './PrizeShow';

/** The part of the win that is shown before and after each of five steps, and the size after each step. */
const own = { parts: [0.1, 0.2, 0.4, 0.6, 0.7, 1], sizes: [1, 1.08, 1.16, 1.26, 1.4] };
/** The same at another player's seat, where the cake doesn't grow and makes no sound. */
const others = { parts: [0, 0.1, 0.3, 0.5, 0.7, 1], sizes: [1, 1, 1, 1, 1] };
const pace = 1.2;
/** Seconds for which the sum stays at the seat. */
const rest = 3;
/** The width and height of the plate, along whose edge lights run. */
const field = [400, 92] as const;

/** A moon cake that trembles while the number on it grows in five steps. */
export class ModuleHuaHaoYueYuanAni extends PrizeShow {
  mainNode!: Node;
  cake!: Skeleton;
  glow!: Node;
  score!: Label;
  lights!: RunningLights;

  override onLoad(): void {
    const { node, mainNode } = this;
    const { x, y } = this.place();
    if (this.isOwn) {
      this.sound('effect/yuebing');
      this.lights.run(...field);
    }
    mainNode.runAction(repeatForever(sequence(moveBy(0.02, 1, 1), moveBy(0.04, -2, -2), moveBy(0.02, 1, 1))));
    node.runAction(
      sequence(
        parallel(moveTo(0.5, x, y), scaleTo(0.5, this.size)),
        ...own.sizes.flatMap((_, i) => [call(() => this.grow(i)), delay(pace)]),
        call(() => this.leave()),
      ),
    );
  }

  private grow(step: number): void {
    const { win, score, mainNode, isOwn } = this;
    const { parts, sizes } = isOwn ? own : others;
    const [from = 0, to = 1] = parts.slice(step);
    const size = sizes[step] ?? 1;
    score.node.stopAllActions();
    startUpdateText(score.node, score, Math.floor(win.score * from), Math.floor(win.score * to), 0.2);
    mainNode.runAction(sequence(scaleTo(0.12, size * 1.14), scaleTo(0.12, size)));
    if (isOwn) this.sound('yqs/yqs_uishuzhi');
    if (to === 1) this.shake(2);
  }

  private leave(): void {
    const { node, cake, glow } = this;
    const { x, y } = this.seat();
    glow.active = false;
    cake.onEnd = () => {
      cake.node.active = false;
    };
    cake.setAnimation(0, 'siwnag');
    const ends = [delay(rest), removeSelf()];
    // At another player's seat, the cake has been in its place from the beginning.
    node.runAction(this.isOwn ? sequence(parallel(moveTo(1, x, y), scaleTo(1, this.size * 0.5)), ...ends) : sequence(...ends));
  }
}
