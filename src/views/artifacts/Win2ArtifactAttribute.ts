import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { ArtifactData } from '#data/ArtifactData';
import { BagData } from '#data/BagData';
import type { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Faces } from '#GamePrefab/Faces';
import { say } from '#i18n/say';
import type { Win1ArtifactItem } from './Win1ArtifactItem';

const [enough, lacking] = [0xffffff, 0xff8a7a];

/** Shows what an artifact gives now, what its next level would give, and what that costs. */
export class Win2ArtifactAttribute extends WinBase {
  /** All artifacts. Only the current one is shown. */
  readonly views!: Win1ArtifactItem[];
  readonly rows!: Node[];
  readonly txt_info!: Label[];
  readonly txt_now!: Label[];
  readonly txt_next!: Label[];
  readonly level!: Label;
  readonly cost!: CommProp;
  readonly count!: Label;
  /** The button that raises the level, or the text that this isn't possible any more. */
  readonly way!: Faces;
  readonly activate!: Button;

  kind = 1;
  /** Called with the kind of the artifact to which the player has turned. */
  turned: ((kind: number) => void) | null = null;

  override onLoad(): void {
    this.asks('ArtifactResp', () => this.updateView());
    // `ArtifactData` updates the bag and the levels, and opens the window about the new level.
    this.hears('ArtifactActivateReq', () => this.updateView());
    this.hears('ArtifactLevelUpReq', () => this.updateView());
    this.updateView();
  }

  /** Turns to the next or the previous artifact. The first one follows after the last one. */
  onTurn(_event: TouchEvent, by: string): void {
    const count = ArtifactData.getSqCnt();
    this.kind = ((this.kind - 1 + Number(by) + count) % count) + 1;
    this.turned?.(this.kind);
    this.updateView();
  }

  onGrow(): void {
    const { kind: ID } = this;
    if (!ArtifactData.isWarnShow(ID)) Mgr.alertTxt('game_280');
    else this.sends(ArtifactData.getSqLevel(ID) === 0 ? 'ArtifactActivateReq' : 'ArtifactLevelUpReq', { ID });
  }

  private updateView(): void {
    const { kind } = this;
    const [now, next] = [ArtifactData.getNowInfo(kind), ArtifactData.getNextLevelInfo(kind)];
    this.views.forEach((view, i) => {
      view.node.active = i === kind - 1;
      view.refresh();
    });
    this.level.string = `Lv.${ArtifactData.getSqLevel(kind)}`;
    const bonuses = (next ?? now)?.Description ?? [];
    const valueIn = (row: typeof now, text: string) => row?.Description.find(([key]) => key === text)?.[1] ?? '';
    this.rows.forEach((row, i) => {
      const [text] = bonuses[i] ?? [];
      row.active = text !== undefined;
      if (!text) return;
      for (const [label, value] of [
        [this.txt_now[i], valueIn(now, text)],
        [this.txt_next[i], valueIn(next, text)],
      ] as const) {
        if (label) label.string = value;
      }
      const info = this.txt_info[i];
      if (info) say(info, text);
    });
    this.activate.looksOff = !ArtifactData.isWarnShow(kind);
    this.way.shown = next ? (now ? 'upgrade' : 'activate') : 'top';
    const [material = 0, needed = 0] = next?.Cost ?? [];
    this.cost.node.active = next !== undefined;
    if (!next) return;
    const held = BagData.getItemCnt(material);
    this.cost.setData({ id: material }, true);
    this.count.string = `${held}/${needed}`;
    this.count.node.color = held < needed ? lacking : enough;
  }
}
