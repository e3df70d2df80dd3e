import { call, moveBy, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { PrizeWindow } from './PrizeWindow';

/** Seconds after which the fire is fanned automatically, for which an elixir brews, and for which the result is shown. */
const patience = 4;
const brews = 0.7;
const rest = 2;

/** The player fans the fire of the furnace. Each time an elixir comes out that is worth some coins. */
export class WinSpAlchemyFurnace extends PrizeWindow {
  furnace!: Skeleton;
  glow!: Skeleton;
  /** The hand that points at the furnace as long as it can be fanned. */
  hand!: Node;
  flasks: Node[] = [];
  worths: Label[] = [];
  total!: Label;
  /** The label that is copied to show what an elixir is worth. */
  gain!: Label;

  private done = 0;
  private won = 0;
  private isBrewing = false;

  /** The furnace starts where it was caught. */
  override onLoad(): void {
    const { furnace, hand, win } = this;
    const { node } = furnace;
    const { x, y } = node;
    node.position = node.parent?.convertToNodeSpace(win.at) ?? node.position;
    hand.active = false;
    this.isBrewing = true;
    const arrives = () => {
      hand.active = true;
      this.isBrewing = false;
      this.schedule(this.fan, patience);
    };
    node.runAction(sequence(moveTo(1, x, y), call(arrives)));
  }

  /** Fans the fire. Called when the player taps, and automatically after a while. */
  readonly fan = (): void => {
    const worth = this.win.params[this.done] ?? 0;
    if (this.isBrewing || this.done >= this.flasks.length) return;
    this.isBrewing = true;
    AudioManager.sound('effect/fire_flame');
    this.furnace.node.runAction(
      sequence(
        scaleTo(0.14, 1.12, 0.86),
        scaleTo(0.14, 0.92, 1.1),
        scaleTo(0.14, 1.08, 0.92),
        scaleTo(brews - 0.5, 1),
        call(() => this.pour(worth)),
      ),
    );
  };

  private pour(worth: number): void {
    const [flask, label] = [this.flasks[this.done], this.worths[this.done]];
    if (!flask || !label) return;
    const { x, y } = flask;
    this.done++;
    this.won += worth;
    this.isBrewing = false;
    AudioManager.sound('effect/bgl/dl_siwang');
    this.glow.node.active = true;
    this.glow.setAnimation(0, 'animation');
    flask.active = true;
    flask.position = this.furnace.node.position;
    flask.setScale(0.2);
    flask.runAction(
      sequence(
        parallel(moveBy(0.25, 0, 60), scaleTo(0.25, 1.3)),
        parallel(moveTo(0.35, x, y), scaleTo(0.35, 1)),
        call(() => {
          label.string = fullNumber(worth);
          this.total.string = fullNumber(this.won);
          this.total.node.runAction(sequence(scaleTo(0.1, 1.3), scaleTo(0.16, 1)));
        }),
      ),
    );
    this.tellGain(this.gain, worth, this.gain.node.position);
    // The countdown starts again, so that the fire isn't fanned automatically right after a tap.
    this.unschedule(this.fan);
    if (this.done < this.flasks.length) this.schedule(this.fan, patience);
    else this.end();
  }

  private end(): void {
    this.hand.active = false;
    this.endsAt(this.total.node);
    this.scheduleOnce(this.close, rest);
  }
}
