import type { Wheel } from '#common/forms/Wheel';
import { WinBase } from '#common/windows/WinBase';
import { exponentialInOut, scaleTo, sequence } from '#engine/actions/index';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { fullNumber } from '#GameUtils/numbers';

/** Seconds after which the game has gone wrong: its result is missing. */
const longest = 75;
const spin = { seconds: 6, easing: exponentialInOut };

/** A wheel for whoever has caught its fish, and lamps that tell what comes on top. */
export abstract class WheelWindow extends WinBase {
  startBtn!: Button;
  txt_cannon!: Label;
  txt_times!: Label;
  txt_score!: Label;
  /** The lit faces of the lamps. */
  specialLights: Node[] = [];
  /** Shown while a wheel turns, and when it has stopped. */
  aniZhuan!: Node;
  aniZhong!: Node;

  protected _cannon = 0;
  /** Called when the player has seen the award. */
  protected told: () => void = () => {};
  private press: () => void = () => {};

  override onLoad(): void {
    this.txt_cannon.string = fullNumber(this._cannon);
    this.scheduleOnce(() => this.close(), longest);
  }

  onBtnClick(): void {
    this.press();
  }

  /** Goes on when the player has pressed the button, or has waited long enough. */
  protected async pressed(seconds: number): Promise<void> {
    const { startBtn } = this;
    startBtn.interactable = true;
    await Promise.race([
      new Promise<void>((goOn) => {
        this.press = goOn;
      }),
      this.wait(seconds),
    ]);
    startBtn.interactable = false;
  }

  protected async turn(wheel: Wheel | undefined, slot: number): Promise<void> {
    const { aniZhuan, aniZhong } = this;
    AudioManager.sound('effect/longnv/lnzp');
    aniZhuan.active = true;
    await wheel?.stopAt(slot - 1, { ...spin, rounds: MathUtil.random(8, 14) });
    AudioManager.sound('effect/longnv/result');
    aniZhuan.active = false;
    aniZhong.active = true;
  }

  /** A number has changed. */
  protected pulse(...labels: Label[]): void {
    for (const { node } of labels) node.runAction(sequence(scaleTo(0.3, 1.15), scaleTo(0.5, 1)));
  }

  /** A light runs over the lamps, so many steps; it blinks where it stops, and `arrived` is told. */
  protected async runLamps(steps: number, arrived: () => void = () => {}): Promise<void> {
    const { specialLights: lamps } = this;
    const light = (lit: number) => {
      for (const [i, lamp] of lamps.entries()) lamp.active = i === lit;
    };
    for (let step = 0; step < steps; step++) {
      await this.wait(0.2);
      AudioManager.sound('effect/longnv/step');
      light(step % lamps.length);
    }
    arrived();
    for (let i = 0; i < 8; i++) {
      await this.wait(0.1);
      light(i % 2 ? (steps - 1) % lamps.length : -1);
    }
  }
}

/** The multiples on a wheel's fields; those that lead on have pictures, and none. */
export function write(wheel: Wheel | undefined, rates: readonly number[] = []): void {
  wheel?.disc.children.forEach((field, i) => {
    const label = field.getComponentInChildren(Label);
    if (label && rates[i]) label.string = `x${rates[i]}`;
  });
}
