import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { FuncCfg } from '#data/FuncCfg';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber, shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';

/** The state of an award: the task isn't done, the award can be claimed, it has been claimed, or it needs a pass. */
export type Cell = 'ahead' | 'claim' | 'done' | 'locked';

/** A task with the player's progress. */
export interface LegendTask {
  readonly row: Tables['CfgSeaKing'][number];
  /** Null if the task isn't open yet. */
  readonly progress: number | null;
  readonly cells: readonly Cell[];
}

/** An award that the player claims. */
export interface LegendClaim {
  readonly task: number;
  readonly column: number;
}

/** A star of the sea king's chart: a task with its awards in three columns. */
export class Win1seaLegendItem extends RowBase<LegendTask> {
  readonly star!: Faces;
  readonly desLabel!: Label;
  readonly proLabel!: Label;
  readonly progre!: ProgressBar;
  readonly rewards!: readonly ItemStrip[];
  readonly states!: readonly Faces[];
  readonly lights!: readonly Node[];
  /** Covers a task that isn't open yet. */
  readonly mask!: Node;

  show({ row: { Desc, Value, Of, Award }, progress, cells }: LegendTask): void {
    const fish = Of ? FuncCfg.getFishCfg(Of)?.fishName : undefined;
    say(this.desLabel, Desc, shortNumber(Value), fish ? i18nMgr._getLabel(fish) : '');
    const isDone = progress !== null && progress >= Value;
    this.star.shown = isDone ? 'done' : 'ahead';
    this.progre.progress = Math.min(1, (progress ?? 0) / Value);
    this.proLabel.string = progress === null || isDone ? '' : `${fullNumber(progress)}/${fullNumber(Value)}`;
    this.mask.active = progress === null;
    for (const [column, cell] of cells.entries()) {
      const [reward, state, light] = [this.rewards[column], this.states[column], this.lights[column]];
      reward?.fill([Award[column]?.slice(0, 2)], cell === 'done');
      if (state) state.shown = cell;
      if (light) light.active = cell === 'claim';
    }
  }

  onGetBtnClicked(_event: unknown, column: string): void {
    if (this.data) this.rows?.act('claim', { task: this.data.row.Task_ID, column: Number(column) } satisfies LegendClaim);
  }

  onShowBtnClicked(event: unknown): void {
    if (this.data?.row.GoFishPicture) this.act(event, 'tap');
  }
}
