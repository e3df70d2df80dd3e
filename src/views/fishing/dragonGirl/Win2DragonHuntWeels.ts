import type { Wheel } from '#common/forms/Wheel';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { sineInOut } from '#engine/actions/index';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { sectors } from '#rules/dragonGirl';
import { pick } from '#rules/pick';

/** Seconds before the wheel turns, so that its values can be read, seconds in which it turns, and seconds for which the result is shown. */
const [rests, turns, tells] = [0.7, 2, 1.5];

/** The window with the wheel that says how many steps a walk has. It turns and closes by itself. */
export class Win2DragonHuntWeels extends WinBase {
  readonly wheel!: Wheel;

  private steps = 0;
  private values: readonly number[] = [];

  /** Must be called before the node is added to the scene. `path` is counted from 0. */
  setWinInfo(path: number, steps: number): void {
    this.steps = steps;
    this.values = sectors[path] ?? [];
  }

  override onLoad(): void {
    this.canClose = false;
    this.wheel.disc.children.forEach((field, i) => {
      const label = field.getComponentInChildren(Label);
      if (label) label.string = `${this.values[i] ?? ''}`;
    });
  }

  override async onEnterComplete(): Promise<void> {
    const fitting = this.values.flatMap((value, i) => (value === this.steps ? [i] : []));
    const place = pick(fitting);
    if (place === undefined) Mgr.alertTxt('game_1461');
    else {
      await this.wait(rests);
      AudioManager.sound('bottle/start');
      await this.wheel.stopAt(place, { seconds: turns, rounds: MathUtil.random(5, 8), easing: sineInOut });
      AudioManager.sound('effect/longnv/result');
      await this.wait(tells);
    }
    this.close();
  }
}
