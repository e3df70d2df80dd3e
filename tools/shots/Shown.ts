import { Countdown } from '#common/counters/Countdown';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';

/** Stands for the script of what is only looked at. */
export class Shown extends Component {
  close(): void {
    this.node.destroy();
  }

  tapped(): void {}
}

export function startClocks(root: Node, ...seconds: number[]): void {
  root.getComponentsInChildren(Countdown).forEach((clock, i) => {
    clock.count(GlobalTimer.getServerTimeM() + (seconds[i] ?? 3600));
  });
}
