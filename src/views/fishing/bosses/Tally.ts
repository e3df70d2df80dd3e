import { whenGone } from '#common/windows/whenGone';
import type { Point } from '#engine/Matrix';
import { middle } from '../effects/placeOfCatch';
import { aboveItems } from '../room/freePlaces';
import { overCannon } from '../room/seatPlaces';
import type { Turns } from '../room/Turns';
import type { Finale, Told } from './finaleSteps';
import { HitPanel, panelBelow } from './HitPanel';

/** How far below the middle the panel is. */
const lower = 190;
/** The distance from the catcher's cannon to which the panel flies at the end. */
export const overSeat = 165;

/** What a beaten boss has won so far, shown on a panel in the middle. Strikes count even while the panel is still loading. */
export class Tally {
  /** Undefined while the panel is loading, null if it can't be shown. */
  private panel: HitPanel | null | undefined;
  private told: Told | null = null;
  private isBrokenOff = false;
  private afterwards: (() => void) | null = null;

  constructor(
    turns: Turns,
    chair: number,
    private readonly finale: Finale,
  ) {
    turns.showInMiddle(chair, 'hitPanel', placeOfTally(), (node, taken) => {
      const panel = node?.getComponent(HitPanel) ?? null;
      this.panel = panel;
      if (this.isBrokenOff) {
        node?.destroy();
        return;
      }
      if (this.afterwards) whenGone(node, this.afterwards);
      panel?.init(chair, overCannon(chair, overSeat, overSeat), taken);
      if (this.told) panel?.show(finale, this.told);
    });
  }

  /** The panel's place, as a point of the screen. */
  get place(): Point {
    return this.panel?.isValid ? this.panel.node.worldPosition : placeOfTally();
  }

  /** Whether the panel has disappeared because no strike was counted for a long time. */
  get hasGivenUp(): boolean {
    return this.panel?.isValid === false;
  }

  count(told: Told): void {
    this.told = told;
    this.panel?.show(this.finale, told);
  }

  /** Calls `call` when the panel has shown the whole win and has disappeared. */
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
  return aboveItems({ x, y: y - lower }, { half: 0, below: panelBelow });
}
