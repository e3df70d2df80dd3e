import type { Wheel } from '#common/forms/Wheel';
import { WinBase } from '#common/windows/WinBase';
import { exponentialInOut, scaleTo, sequence } from '#engine/actions/index';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { fullNumber } from '#GameUtils/numbers';

/** Seconds after which the window closes, because the result must have been lost. */
const longest = 75;
const spin = { seconds: 6, easing: exponentialInOut };

/** A window with a wheel for a player who has caught a certain fish, and with lamps that show an extra. */
export abstract class WheelWindow extends WinBase {
  startBtn!: Button;
  txt_cannon!: Label;
  txt_times!: Label;
  txt_score!: Label;
  /** The lamps in their lit state. */
  specialLights: Node[] = [];
  /** The effects that are shown while a wheel turns, and when it has stopped. */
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

  /** Resolves when the player has pressed the button, or after so many seconds. */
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

  /** Makes labels swell for a moment, because their numbers have changed. */
  protected pulse(...labels: Label[]): void {
    for (const { node } of labels) node.runAction(sequence(scaleTo(0.3, 1.15), scaleTo(0.5, 1)));
  }

  /** Lets a light run over the lamps for so many steps. It blinks where it stops. `arrived` is called before that. */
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

/** Writes the multiples onto a wheel's fields. Fields that lead to a greater wheel have a picture and no multiple. */
export function write(wheel: Wheel | undefined, rates: readonly number[] = []): void {
  wheel?.disc.children.forEach((field, i) => {
    const label = field.getComponentInChildren(Label);
    if (label && rates[i]) label.string = `x${rates[i]}`;
  });
}
