import { loadSpine, setVipBadge } from '#common/res/loading';
import { backOut, delay, fadeOut, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';

/** The lowest and the highest VIP level with wings of their own. Other levels get the nearest ones. */
const [least, most] = [7, 9];

/** How much faster the wings beat than those of a cannon. */
const beats = 1.7;

/** Wings that open at a VIP player's seat and beat for a while. */
export class VipWings extends Component {
  wings: Skeleton[] = [];
  badge!: Sprite;

  init(level: number): void {
    setVipBadge(this.badge, level);
    loadSpine(`res/ani/vipenter/wing${Math.min(most, Math.max(least, level))}`, (data) => {
      if (!this.isValid) return;
      for (const wing of this.wings) {
        wing.data = data;
        wing.timeScale = beats;
        wing.setAnimation(0, 'start');
        wing.addAnimation(0, 'standby', true);
      }
    });
  }

  override onLoad(): void {
    const { badge, node } = this;
    badge.node.setScale(0);
    badge.node.runAction(sequence(delay(0.2), scaleTo(0.3, 1.4).easing(backOut)));
    node.runAction(sequence(delay(2.4), parallel(scaleTo(0.2, 0.4), fadeOut(0.2)), removeSelf()));
  }
}
