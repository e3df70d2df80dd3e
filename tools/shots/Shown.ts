import { Countdown } from '#common/counters/Countdown';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';

/** Takes the place of a window's script in prefabs that are only looked at. */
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
