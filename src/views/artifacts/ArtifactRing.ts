import { Ring } from '#common/forms/Ring';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Win1ArtifactItem } from './Win1ArtifactItem';

/** Shows the artifacts on a ring. The one that comes to the front plays a greeting. */
export class ArtifactRing extends Ring {
  readonly views!: Win1ArtifactItem[];
  /** Called with the kind of an artifact that was tapped. */
  tapped: ((kind: number) => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.arrived = (place) => this.views[place]?.greet();
  }

  onItemClicked(_event: TouchEvent, kind: string): void {
    this.turnTo(Number(kind) - 1);
    this.tapped?.(Number(kind));
  }

  refresh(): void {
    for (const view of this.views) view.refresh();
  }
}
