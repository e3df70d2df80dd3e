import { WinBase } from '#common/windows/WinBase';
import { ArtifactData } from '#data/ArtifactData';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import type { Win1ArtifactItem } from './Win1ArtifactItem';

const woken = 1;

/** An artifact has come awake, or has grown. */
export class Win3ArtifactActive extends WinBase {
  readonly title!: Label;
  readonly views!: Win1ArtifactItem[];
  readonly value!: Label;

  private kind = 1;
  private how = woken;

  /** `how`: 1 for one that has come awake, 2 for one that has grown. */
  updateView(kind: number, how: number): void {
    Object.assign(this, { kind, how });
  }

  override onLoad(): void {
    say(this.title, this.how === woken ? 'artifact_awake' : 'artifact_grown');
    this.views.forEach((view, i) => {
      view.node.active = i === this.kind - 1;
    });
    // Several bonuses grow alike.
    this.value.string = `+${ArtifactData.getNowInfo(this.kind)?.Description[0]?.[1] ?? ''}`;
    this.views[this.kind - 1]?.greet();
  }
}
