import type { Winnable } from '#common/forms/PrizeCell';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import type { Ship } from './Activity3062Item';
import { chestOf } from './ChestCell';

/** Shows what a chest of the idle voyage may contain, or which chests a ship has brought. */
export class Win3GuaJiAwards extends WinBase {
  readonly prizes!: Rows<Winnable>;
  readonly chests!: Rows<string>;
  readonly tipLabel!: Node;

  /** Mode 0 is for what a chest of a voyage may contain, mode 1 for the chests that a ship has brought. */
  setWinInfo(...[mode, what]: [mode: 0, select: number] | [mode: 1, ship: Ship]): void {
    this.tipLabel.active = mode === 0;
    this.prizes.node.active = mode === 0;
    this.chests.node.active = mode === 1;
    this.setTitle(mode === 0 ? 'voyage_chest' : 'voyage_chests');
    if (mode === 0) {
      const { Award2 = [] } = FuncCfg.findCfg('CfgHangUpConfig').find(({ ID }) => ID === what) ?? {};
      this.prizes.fill(Award2.map(([ID, Counts, Expire, Light]) => ({ award: { ID, Counts, Expire, Light }, great: Light === 3 })));
    } else {
      this.chests.fill(Array.from({ length: what.BoxCount ?? 0 }, () => chestOf(what.ShipID ?? 1)));
    }
  }
}
