import type { Node } from '#engine/Node';
import { AudioManager } from '#GameUtils/AudioManager';
import { middle } from '../effects/placeOfCatch';
import { Slot } from '../effects/Slot';
import { soundAt } from '../seats/earshot';
import { EffectIce } from './EffectIce';

/** Shows the frost of players who have frozen the sea, one for each chair. */
export class Frosts {
  private readonly slots: readonly Slot[];

  constructor(layer: Node) {
    this.slots = Slot.forChairs(layer);
  }

  /** Shows the frost of a chair, which melts within so many seconds. */
  begin(chair: number, seconds: number): void {
    this.end(chair);
    soundAt(chair, AudioManager.GAME_SFX.bingdong);
    this.slots[chair]?.show('room/frost', middle(), (frost) => frost.getComponent(EffectIce)?.doEnd(seconds));
  }

  end(chair: number): void {
    this.slots[chair]?.clear();
  }

  clear(): void {
    for (const slot of this.slots) slot.clear();
  }
}
