import { type End, fading } from '../ends';
import { ModuleUVFish } from '../ModuleUVFish';
import { playOver } from '../playOver';

const effects = 'res/ani/fivecolorfish';

/** The colorful toad comes out of its own light, and goes back into it. */
export class ModuleLightfish extends ModuleUVFish {
  private isNew = false;

  override show(isNew = false): void {
    this.isNew = isNew;
    super.show();
  }

  /** Plays the light when the fish has joined the sea. */
  override onLoad(): void {
    if (!this.isNew) return;
    this.picture.enabled = false;
    this.inVisible = true;
    playOver(this, effects, 'ru', () => {
      if (!this.isValid) return;
      this.picture.enabled = true;
      this.inVisible = false;
    });
  }

  protected override leave(): End {
    playOver(this, effects, 'chu');
    return fading();
  }
}
