import { RowBase } from '#common/forms/Rows';
import { setSpriteFrame } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';

/** A chest that a ship has brought. */
export class ChestCell extends RowBase<string> {
  readonly chest!: Sprite;

  show(picture: string): void {
    setSpriteFrame(this.chest, picture);
  }
}

/** The picture of a ship's chests. Ships are numbered from 1. */
export const chestOf = (ship: number): string => `res/img/activity/3062/baoxiang${ship - 1}`;
