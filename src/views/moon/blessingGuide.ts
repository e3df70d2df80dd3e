import { Mgr } from '#common/Mgr';
import { PlayerRecord } from '#data/PlayerRecord';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { LS } from '#GameUtils/LS';

/** Shows new players where to put their first prize. */
export const blessingGuide = {
  get isDone(): boolean {
    return LS.get(key(), 'false') === 'TRUE';
  },

  end(): void {
    LS.set(key(), 'TRUE');
  },

  /** Points at a control. Until the player taps it, nothing else can be tapped. The tap calls `tapped`. */
  pointsAt(control: Node | undefined, tapped: () => void): void {
    if (!control?.awake || Mgr.getWin4()) return;
    const { width, height, anchorX, anchorY } = control;
    const middle = control.convertToWorldSpace({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height });
    const copy = cloneNode(control);
    copy.setAnchor(0.5, 0.5);
    Mgr.showWin4('Win4Guide', (_window, guide) => guide.setWinInfo(middle, copy, undefined, tapped));
  },
};

const key = () => `XYQFGuide${PlayerRecord.UserID()}`;
