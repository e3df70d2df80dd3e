import { Button } from '#engine/controls/Button';
import { Toggle } from '#engine/controls/Toggle';
import { TextDrawable } from '#engine/text/TextDrawable';
import { isOver } from '#engine/touch/area';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { AudioManager } from '#GameUtils/AudioManager';

const sound = () => AudioManager.sound(AudioManager.GAME_SFX.tap);

/** The game's button: each tap makes a sound, and for a moment afterwards further taps are ignored. */
export class TapButton extends Button {
  /** Seconds. */
  restAfterTap = 0.3;
  silent = false;

  protected override tapped(event: TouchEvent): void {
    if (!this.silent) sound();
    if (this.restAfterTap > 0) this.rest(this.restAfterTap);
    super.tapped(event);
  }
}

/** The game's toggle. It can be tapped again at once. */
export class TapToggle extends Toggle {
  protected override tapped(event: TouchEvent): void {
    sound();
    super.tapped(event);
  }
}

/** A small check box. A tap on the words beside it counts, too. */
export class TapBox extends TapToggle {
  override covers(x: number, y: number): boolean {
    return super.covers(x, y) || this.node.children.some((child) => child.drawable instanceof TextDrawable && isOver(child, x, y));
  }
}
