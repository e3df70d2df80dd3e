import { observe } from '../../../../network/message/observe';
import { ModuleSpineFish } from '../ModuleSpineFish';

/** The server's type of it, where it tells of a change. */
const role = 46;

/** The treasure bowl. Before it gives its last, it glows. */
export class ModuleTreasureBowl extends ModuleSpineFish {
  override onLoad(): void {
    observe(this, 'FishInfoChangeResp', ({ FishInfo }) => {
      if (FishInfo?.Type === role && this.isLive) this.CornucopiaAni2();
    });
  }

  CornucopiaAni2(): void {
    if (this.play('4') > 0) this.picture.setAnimation(0, '4', true);
  }
}
