import { AudioManager } from '#GameUtils/AudioManager';
import { observe } from '#network/message/observe';
import { FishRole } from '#rules/room/FishRole';
import type { End } from '../ends';
import { ModuleSpineFish } from '../ModuleSpineFish';

/** Seconds until the bowl has burst. */
export const bowlBursts = 1.1;

/** The treasure bowl. It glows before it pays for the last time. */
export class ModuleTreasureBowl extends ModuleSpineFish {
  override onLoad(): void {
    observe(this, 'FishInfoChangeResp', ({ FishInfo }) => {
      if (FishInfo?.Type === FishRole.TreasureBowl && this.isLive) this.CornucopiaAni2();
    });
  }

  /** The glow starts when the current animation has ended. */
  CornucopiaAni2(): void {
    if (this.secondsOf('4') > 0) this.picture.addAnimation(0, '4', true);
  }

  /** The bowl overflows and disappears. */
  protected override die(): End {
    AudioManager.sound('effect/Jbp2');
    this.scheduleOnce(() => AudioManager.sound('effect/Jbp3'), bowlBursts);
    return super.die();
  }

  /** The bowl bursts even if nobody gets its gold. */
  protected override leave(): End {
    return this.die();
  }
}
