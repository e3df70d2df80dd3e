import { AudioManager } from '#GameUtils/AudioManager';
import { observe } from '#network/message/observe';
import { FishRole } from '#rules/room/FishRole';
import type { End } from '../ends';
import { ModuleSpineFish } from '../ModuleSpineFish';

/** Seconds until it has burst. */
export const bowlBursts = 1.1;

/** The treasure bowl. Before it gives its last, it glows. */
export class ModuleTreasureBowl extends ModuleSpineFish {
  override onLoad(): void {
    observe(this, 'FishInfoChangeResp', ({ FishInfo }) => {
      if (FishInfo?.Type === FishRole.TreasureBowl && this.isLive) this.CornucopiaAni2();
    });
  }

  /** First it ends what it does. */
  CornucopiaAni2(): void {
    if (this.secondsOf('4') > 0) this.picture.addAnimation(0, '4', true);
  }

  /** It runs over, and is gone. */
  protected override die(): End {
    AudioManager.sound('effect/Jbp2');
    this.scheduleOnce(() => AudioManager.sound('effect/Jbp3'), bowlBursts);
    return super.die();
  }

  /** Nobody gets its gold, but it bursts all the same. */
  protected override leave(): End {
    return this.die();
  }
}
