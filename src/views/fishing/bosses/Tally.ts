import { whenGone } from '#common/windows/whenGone';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { middle } from '../effects/placeOfCatch';
import { SharedMiddle } from '../effects/SharedMiddle';
import { overCannon, overItems, overWeapons } from '../room/seatPlaces';
import type { Finale, Told } from './finaleSteps';
import { HitPanel } from './HitPanel';

/** The panel stands below the middle. */
const lower = 190;
/** In the end it flies to the catcher's cannon: so far from that. */
export const overSeat = 165;

/** What a beaten boss has won so far, shown on a panel in the middle. Strikes count even while the panel is still loading. */
export class Tally {
  /** Undefined while it loads, null when it can't be shown. */
  private panel: HitPanel | null | undefined;
  private told: Told | null = null;
  private isBrokenOff = false;
  private afterwards: (() => void) | null = null;

  constructor(
    layer: Node,
    chair: number,
    private readonly finale: Finale,
  ) {
    SharedMiddle.show(layer, chair, 'hitPanel', placeOfTally(), (node, taken) => {
      const panel = node?.getComponent(HitPanel) ?? null;
      this.panel = panel;
      if (this.isBrokenOff) {
        node?.destroy();
        return;
      }
      if (this.afterwards) whenGone(node, this.afterwards);
      panel?.init(chair, overCannon(chair, overSeat, overSeat + overWeapons()), taken);
      if (this.told) panel?.show(finale, this.told);
    });
  }

  /** Where it stands, as a point of the screen. */
  get place(): Point {
    return this.panel?.isValid ? this.panel.node.worldPosition : placeOfTally();
  }

  /** No strike was counted for so long that the panel has gone. */
  get hasGivenUp(): boolean {
    return this.panel?.isValid === false;
  }

  count(told: Told): void {
    this.told = told;
    this.panel?.show(this.finale, told);
  }

  /** Calls back when the panel has shown the whole win and is gone. */
  end(call: () => void): void {
    if (this.panel === undefined) this.afterwards = call;
    else whenGone(this.panel?.node ?? null, call);
  }

  breakOff(): void {
    this.isBrokenOff = true;
    this.panel?.node.destroy();
  }
}

export function placeOfTally(): Point {
  const { x, y } = middle();
  return { x, y: y - lower + overItems() };
}
