import { startUpdateText } from '#common/counters/rolls';
import { call, delay, exponentialInOut, fadeOut, moveBy, moveTo, parallel, rotateBy, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { MathUtil } from '#GameUtils/MathUtil';
import { shortNumber } from '#GameUtils/numbers';
import { PrizeShow } from './PrizeShow';
import { fieldsOf, readRings } from './rings';

/** Seconds for which each ring turns, for which its result is shown, and until the next ring starts. */
const turns = 4;
const rest = 0.85;
const begins = 0.3;
/** Seconds before the first ring turns, so that the player can read the rings. */
const reads = 2;
/** Degrees between two clicks of a ring. */
const clicks = 30;
/** A ring stops at most so many degrees away from the middle of its field. */
const beside = 22;
/** The place beside the catcher's cannon, where nothing covers the table. */
const place = { aside: 262, up: 332 };
/** The table's size on its way to the seat. */
const small = 0.3;
/** How far a ring's value falls until it reaches the plate. */
const falls = 246;

/**
 * A ring that turns. `from` is its angle at the start, `at` how far it has turned, `way` how far it must turn, `passed` the seconds since
 * the start.
 */
interface Turn {
  ring: Node;
  from: number;
  at: number;
  way: number;
  passed: number;
  stopped: () => void;
}

/** A table with four rings. The first ring shows a score, the others what it is multiplied by. They turn one after the other. */
export class ModuleTurnTableAni extends PrizeShow {
  burst!: Skeleton;
  table!: Node;
  ringArr: Node[] = [];
  /** The lights that are shown while a ring turns, one for each ring. */
  light: Node[] = [];
  /** The highlights of the chosen fields, one for each ring. */
  selectArr: Skeleton[] = [];
  /** The labels of the fields, ring by ring. */
  labels: Label[] = [];
  /** The sparks that run around the table while the last ring turns. */
  sparks!: Node;
  tiger!: Node;
  /** The value of the field on which a ring has stopped. */
  factor!: Label;
  total!: Label;

  /** The win that is shown on the table so far. */
  private won = 0;
  private turn: Turn | null = null;

  override onLoad(): void {
    const { x, y } = this.isOwn ? this.besideSeat(place.aside, place.up) : this.seat();
    const { stops, values } = readRings(this.win);
    for (const [i, value] of values.flat().entries()) {
      const label = this.labels[i];
      if (label) label.string = i < fieldsOf[0] ? shortNumber(value) : `x${value}`;
    }
    this.sound('zpy/zpy_jisha');
    this.table.setScale(small);
    this.table.runAction(rotateBy(1, 720));
    this.node.runAction(
      sequence(
        parallel(moveTo(1, x, y), scaleTo(1, this.size)),
        call(() => this.open()),
        delay(reads),
        call(() => this.roll(0, stops, values)),
      ),
    );
  }

  override update(dt: number): void {
    const { turn } = this;
    if (!turn) return;
    turn.passed += dt;
    const part = Math.min(1, turn.passed / turns);
    const [before, now] = [turn.at, turn.way * exponentialInOut(part)];
    turn.at = now;
    turn.ring.rotation = turn.from + now;
    if (Math.floor(now / clicks) !== Math.floor(before / clicks)) this.sound('effect/turntable_selected');
    if (part < 1) return;
    this.turn = null;
    turn.stopped();
  }

  private open(): void {
    this.explode();
    this.table.runAction(sequence(scaleTo(0.2, 1.12), scaleTo(0.12, 1)));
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
    const stopped = () => {
      light.active = false;
      this.tell(index, field, stop);
      this.scheduleOnce(() => this.roll(index + 1, stops, values), rest + begins);
    };
    this.turn = { ring, from: ring.rotation, at: 0, way, passed: 0, stopped };
  }

  /** Lights up the chosen field. Its value falls onto the plate, and the win grows. */
  private tell(index: number, field: number, stop: number): void {
    const { factor, total, tiger } = this;
    const chosen = this.selectArr[index];
    const before = this.won;
    this.won = index === 0 ? stop : before * stop;
    this.sound('zpy/zpy_ding');
    tiger.stopAllActions();
    tiger.runAction(sequence(moveBy(0.1, 0, -15), moveBy(0.12, 0, 15)));
    if (chosen) {
      chosen.node.active = true;
      chosen.node.rotation = (field * 360) / (fieldsOf[index] ?? 1);
      chosen.setAnimation(0, `${index + 1}`);
    }
    factor.string = index === 0 ? shortNumber(stop) : `x${stop}`;
    const { node } = factor;
    node.stopAllActions();
    node.active = true;
    node.opacity = 255;
    node.setPosition(0, 0);
    node.setScale(0.3);
    node.runAction(
      sequence(
        scaleTo(0.14, 1.5),
        scaleTo(0.08, 1.25),
        delay(0.12),
        parallel(moveBy(0.16, 0, -falls), scaleTo(0.16, 0.7)),
        call(() => {
          total.node.stopAllActions();
          startUpdateText(total.node, total, before, this.won, 0.06);
          total.node.parent?.runAction(sequence(scaleTo(0.08, 1.2), scaleTo(0.16, 1)));
        }),
        fadeOut(0.06),
      ),
    );
  }

  private finish(): void {
    this.explode();
    this.burst.onEnd = () => this.node.destroy();
    this.table.runAction(sequence(delay(0.3), scaleTo(0.25, 0)));
  }
}
