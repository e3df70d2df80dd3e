import { ModuleSpineFish } from '../ModuleSpineFish';
import { playOver } from '../playOver';

/** Clouds close over the sea and part in her valley. Then she comes up, and can be hit. */
export class ModuleLadySkeleton extends ModuleSpineFish {
  protected override arrive(isNew: boolean): void {
    if (!isNew) {
      super.arrive(isNew);
      return;
    }
    this.inVisible = true;
    this.node.opacity = 0;
    playOver(this, 'res/temple/fishani/guochang', 'animation', () => {
      if (!this.isLive) return;
      this.node.opacity = 255;
      super.arrive(isNew);
      this.scheduleOnce(() => {
        this.inVisible = false;
      }, this.secondsOf(this.look.moves.comes));
    });
  }
}
