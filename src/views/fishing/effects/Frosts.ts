import { assets } from '#engine/assets/Assets';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { EffectIce } from './EffectIce';

/** The frost of each chair that has frozen the sea. */
export class Frosts {
  private readonly byChair: (EffectIce | null)[] = [];

  constructor(private readonly layer: Node) {}

  /** Melts over so many seconds. */
  begin(chair: number, seconds: number): void {
    this.end(chair);
    AudioManager.sound(AudioManager.GAME_SFX.bingdong);
    assets.load('prefab', 'Prefabs/room/frost', (_error, prefab) => {
      const frost = this.layer.isValid ? prefab?.instantiate() : null;
      if (!frost) return;
      frost.position = this.layer.convertToNodeSpace({ x: stage.width / 2, y: stage.height / 2 });
      this.layer.addChild(frost);
      this.byChair[chair] = frost.getComponent(EffectIce);
      this.byChair[chair]?.doEnd(seconds);
    });
  }

  end(chair: number): void {
    this.byChair[chair]?.node.destroy();
    this.byChair[chair] = null;
  }
}
