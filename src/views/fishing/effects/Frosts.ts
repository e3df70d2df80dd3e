/*
 * Shows a frost in the middle of the screen for a chair and keeps at most one per chair, so that
 * it can be removed early.
 */
import type { Node } from '#engine/Node';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { EffectIce } from './EffectIce';
import { middle } from './placeOfCatch';
import { showPrefab } from './showPrefab';

/** The frost of each chair that has frozen the sea. */
export class Frosts {
  private readonly byChair: (EffectIce | null)[] = [];

  constructor(private readonly layer: Node) {}

  /** Melts over so many seconds. */
  begin(chair: number, seconds: number): void {
    // Without this, a chair that freezes the sea again would lose the reference to its earlier
    // frost.
    this.end(chair);
    AudioManager.sound(AudioManager.GAME_SFX.bingdong);
    showPrefab(this.layer, 'room/frost', middle(), (frost) => {
      this.byChair[chair] = frost?.getComponent(EffectIce) ?? null;
      this.byChair[chair]?.doEnd(seconds);
    });
  }

  end(chair: number): void {
    this.byChair[chair]?.node.destroy();
    this.byChair[chair] = null;
  }
}
