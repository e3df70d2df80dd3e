/*
 * Draws one level in the list of the beast's levels. The frame marks the present level, and the
 * awards are worked out for the player's cannon at the moment the row is shown.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import { RowBase } from '#common/forms/Rows';
import { fishPicture } from '#common/res/fishPicture';
import { setSpriteFrame } from '#common/res/loading';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { beastAwards, type beastLevels } from '#rules/spring';
import { beastName } from './beastName';

/**
 * `isNow` isn't part of the rules: the page adds it when it fills the list.
 */
export type BeastLevel = (typeof beastLevels)[number] & { readonly isNow: boolean };

/** A level of the beast, with its possible awards. */
export class BeastLevelRow extends RowBase<BeastLevel> {
  readonly frame!: Faces;
  readonly picture!: Sprite;
  readonly words!: Label;
  readonly multiple!: Label;
  readonly awards!: ItemStrip;

  show(level: BeastLevel): void {
    const { kind, step, multiple, isNow } = level;
    this.frame.shown = isNow ? 'now' : 'other';
    setSpriteFrame(this.picture, fishPicture(kind));
    this.words.string = beastName(kind, step);
    this.multiple.string = `${fullNumber(multiple)}X`;
    this.awards.fill(
      beastAwards(level, PlayerRecord.Cannon()).map(([ID, count, Expire]) =>
        count < 1 ? { ID, Words: `${Math.ceil(100 * count)}%` } : { ID, Counts: Math.floor(count), Expire },
      ),
    );
  }
}
