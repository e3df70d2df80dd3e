import type { PanelLook } from '#common/forms/TopPanel';
import { empressKinds, parts } from '#rules/empress';
import { GreatFish } from '#rules/GreatFish';
import type { Fish } from '../room/parts';
import type { BossPanel } from './BossPanel';
import { GuestPanel } from './GuestPanel';

/**
 * The portrait on the panel, by the boss's kind: bosses of the temple that drive other fish away, and the empress when she comes as a fish.
 */
const looks: Readonly<Record<number, PanelLook>> = {
  [GreatFish.Marshal]: 'marshal',
  [GreatFish.BullDemonKing]: 'bull',
  [GreatFish.LadySkeleton]: 'lady',
  ...Object.fromEntries(parts.map((part) => [empressKinds[part], `empress_${part}` as const])),
};

/** The panel that shows how long a boss will still stay. It is for bosses without a panel of their own. */
export class BossInfoNode extends GuestPanel {
  panel!: BossPanel;
  protected readonly kinds = Object.keys(looks).map(Number);

  protected comes({ kindId, left }: Fish): void {
    const { panel } = this;
    const look = looks[kindId];
    if (look) panel.panel.wear(look);
    panel.countTo('tip_240', left);
    panel.showNode();
  }

  protected override stays(boss: Fish): void {
    // A beaten boss stays a little longer with each of its strikes.
    if (boss.isBeaten) this.goes();
  }

  protected goes(): void {
    this.panel.hideNode();
  }
}
