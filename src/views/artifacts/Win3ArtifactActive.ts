import { WinBase } from '#common/windows/WinBase';
import { ArtifactData } from '#data/ArtifactData';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { Win1ArtifactItem } from './Win1ArtifactItem';

const woken = 1;

/** Announces that an artifact has been woken or has reached a new level. */
export class Win3ArtifactActive extends WinBase {
  readonly title!: Label;
  readonly views!: Win1ArtifactItem[];
  readonly value!: Label;

  private kind = 1;
  private how = woken;

  /** `how` is 1 for an artifact that has been woken, and 2 for a new level. */
  updateView(kind: number, how: number): void {
    Object.assign(this, { kind, how });
  }

  override onLoad(): void {
    say(this.title, this.how === woken ? 'artifact_awake' : 'artifact_grown');
    this.views.forEach((view, i) => {
      view.node.active = i === this.kind - 1;
    });
    // If an artifact has several bonuses, all of them have the same value.
    this.value.string = `+${ArtifactData.getNowInfo(this.kind)?.Description[0]?.[1] ?? ''}`;
    this.views[this.kind - 1]?.greet();
  }
}
