import { RowBase } from '#common/forms/Rows';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import type { FundLevel } from './fundTrack';

/** Shows what a fund of the god of wealth pays at one level. */
export class CaishenJjItemStr extends RowBase<FundLevel> {
  readonly face!: Faces;
  readonly level!: Label;
  readonly gold!: Label;

  override show({ level, gold, state }: FundLevel): void {
    this.face.shown = state;
    this.level.string = `Lv.${level}`;
    this.gold.string = fullNumber(gold);
    this.node.opacity = state === 'ready' ? 255 : 190;
  }
}
