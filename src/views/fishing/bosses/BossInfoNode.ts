import { Component } from '#engine/Component';
import { GreatFish } from '../../../../proto/GreatFish';
import type { PanelLook } from '../../../common/forms/TopPanel';
import type { Fish, Part, Room } from '../room/parts';
import type { BossPanel } from './BossPanel';

/** Who looks out of the panel, by kind: bosses of the temple that have the sea for themselves. */
const looks: Readonly<Record<number, PanelLook>> = {
  [GreatFish.Marshal]: 'marshal',
  [GreatFish.BullDemonKing]: 'bull',
  [GreatFish.LadySkeleton]: 'lady',
};
/** Seconds between two looks into the sea, and by how many the panel may be wrong: frost holds a boss, too. */
const lookEvery = 0.25;
const tolerance = 1.5;

/** Tells how long a boss of the temple still stays. */
export class BossInfoNode extends Component implements Part {
  panel!: BossPanel;
  private room!: Room;
  private boss: Fish | null = null;

  join(room: Room): void {
    this.room = room;
    this.schedule(() => this.look(), lookEvery);
  }

  private look(): void {
    const { panel } = this;
    const boss = this.room.fish.getAllFishes().find((fish) => fish.kindId in looks && fish.left > 0) ?? null;
    const look = boss && looks[boss.kindId];
    if (!look) {
      if (this.boss) panel.hideNode();
    } else if (boss !== this.boss || Math.abs(boss.left - panel.left) > tolerance) {
      panel.panel.wear(look);
      panel.countTo('tip_240', boss.left);
      panel.showNode();
    }
    this.boss = boss;
  }
}
