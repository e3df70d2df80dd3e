import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { ArtifactRing } from './ArtifactRing';

/** The index of the artifact that is in front at the beginning. It increases the coins from purchases. */
const first = 2;

/** Shows the player's artifacts. A tap on one leads to its details. */
export class Win1Artifact extends WinBase {
  readonly ring!: ArtifactRing;

  override onLoad(): void {
    const refresh = () => this.ring.refresh();
    this.asks('ArtifactResp', refresh);
    this.hears('ArtifactActivateReq', refresh);
    this.hears('ArtifactLevelUpReq', refresh);
    this.ring.tapped = (kind) => this.open(kind);
    this.ring.put(first);
  }

  override onEnterComplete(): void {
    this.ring.views[first]?.greet();
  }

  onTurn(_event: TouchEvent, by: string): void {
    this.ring.turn(Number(by));
  }

  private open(kind: number): void {
    Mgr.showWin2('Win2ArtifactAttribute', (_window, growth) => {
      growth.kind = kind;
      growth.turned = (to) => this.isValid && this.ring.turnTo(to - 1);
    });
  }
}
