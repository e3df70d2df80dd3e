import { CommProp } from '#common/items/CommProp';
import { Countdown } from '#common/numbers/Countdown';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';

/** Stands for the script of a page that is only looked at. */
export class Shown extends Component {
  close(): void {
    this.node.destroy();
  }

  tapped(): void {}
}

/** Items for a page's cells, in their order: id and, if it is shown, count. */
export function fillCells(root: Node, items: readonly (readonly [id: number, num?: number])[]): void {
  const cells = root.getComponentsInChildren(CommProp);
  items.forEach(([id, num], i) => {
    cells[i]?.setData({ id, num });
  });
}

export function startClocks(root: Node, ...seconds: number[]): void {
  root.getComponentsInChildren(Countdown).forEach((clock, i) => {
    clock.count(GlobalTimer.getServerTimeM() + (seconds[i] ?? 3600));
  });
}
