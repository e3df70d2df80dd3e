import { Mgr } from '#common/Mgr';
import { PlayerRecord } from '#data/PlayerRecord';
import { cloneNode } from '#engine/clone';
import type { Node } from '#engine/Node';
import { LS } from '#GameUtils/LS';

/** Until a newcomer has put a first prize into a place, a hand shows where. */
export const blessingGuide = {
  get isDone(): boolean {
    return LS.get(key(), 'false') === 'TRUE';
  },

  end(): void {
    LS.set(key(), 'TRUE');
  },

  /** Nothing else can be tapped than what it points at, and that does this. */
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
