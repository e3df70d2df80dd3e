/*
 * Runs an endless demonstration in which the end of one step starts the next, without a timer. The
 * end of the cannon's animation launches the bullet, and the bullet's arrival starts either
 * another shot or the plate with a win. When the plate is gone, shooting resumes. A path that
 * doesn't lead back to `shoot` would stop the show.
 */
import { call, delay, fadeOut, moveTo, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import type { CannonRow } from '#rules/Tables';
import { ModuleSpineAni } from '../animations/ModuleSpineAni';
import { tell } from '../navigation/tell';
import { setSpriteFrameFromAtlas } from '../res/loading';
import { ResManager } from '../res/ResManager';
import { whenGone } from '../windows/whenGone';

const mouth = 120;
const target = 220;
/** After more than this number of shots, a plate with a great win appears. */
const shotsToWin = 7;
const [plateHeight, plateSize] = [105, 0.8];

/** A cannon in a shop's window. It fires one shot after another, and now and then shows what a hit can win. */
export class DemoCannon extends Component {
  /**
   * Must be set before `onLoad`, which builds nothing without it.
   */
  row: CannonRow | null = null;

  private cannon!: ModuleSpineAni;
  private bullet!: Node;
  private shots = 0;

  override onLoad(): void {
    const { node, row } = this;
    if (!row) return;
    this.bullet = new Node('bullet');
    setSpriteFrameFromAtlas(this.bullet.addComponent(Sprite), 'res/ui/zidan', row.Bullet);
    this.bullet.y = mouth;
    this.bullet.active = false;
    node.addChild(this.bullet);
    this.cannon = ModuleSpineAni.new(row.AniPath, 'animation').addto(node).pos(0, -90);
    this.cannon.setAnimationCacheMode('shared');
    this.cannon.setAnimationEnded(() => this.fired());
    this.shoot();
  }

  private shoot(): void {
    this.cannon.playAni('animation');
  }

  private fired(): void {
    const { bullet } = this;
    this.shots++;
    this.cannon.playStand(true);
    bullet.active = true;
    // The bullet flies from 120 to 220 in a tenth of a second, then hides and returns to the mouth
    // for the next shot.
    bullet.runAction(
      sequence(
        moveTo(0.1, 0, target),
        call(() => {
          bullet.active = false;
          bullet.y = mouth;
          if (this.shots > shotsToWin) this.showWin();
          else this.shoot();
        }),
      ),
    );
  }

  private showWin(): void {
    // Starting again from 1 rather than 0 makes the first plate follow the eighth shot, and later
    // ones every seventh.
    this.shots = 1;
    ResManager.instance().loadPrefab('Prefabs/ZhuanPan', (_error, prefab) => {
      // The cannon may have been destroyed while the prefab was loading.
      if (!this.isValid) return;
      if (!prefab) {
        // Without a plate there is nothing to wait for, so the shots go on.
        this.shoot();
        return;
      }
      const plate = prefab.instantiate();
      plate.y = plateHeight;
      const turntable = this.row?.turntableAni;
      if (turntable) tell(plate, 'ZhuanPanAni', 'playSpAni', turntable);
      tell(plate, 'ZhuanPanAni', 'setScore', '1000000');
      tell(plate, 'ZhuanPanAni', 'setFishName', 'art_61');
      plate.setScale(0);
      this.node.addChild(plate);
      // The plate grows to 0.8, swells to 0.96 and settles at 0.8. With the pause and the fade it
      // stays for 3.2 seconds.
      const pops = [scaleTo(0.2, plateSize), scaleTo(0.1, plateSize * 1.2), scaleTo(0.1, plateSize)];
      plate.runAction(sequence(...pops, delay(2.5), fadeOut(0.3), removeSelf()));
      // The plate also removes itself if its own animation ends earlier.
      whenGone(plate, () => this.isValid && this.shoot());
    });
  }
}
