/*
 * Draws one picture of the list and marks it if it is the chosen one.
 */
import { RowBase } from '#common/forms/Rows';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';

export interface HeadChoice {
  face: number;
  isChosen: boolean;
}

/** A picture that the player can choose for their profile. */
export class HeadItem extends RowBase<HeadChoice> {
  readonly headSprite!: Sprite;
  readonly marks!: Node[];

  show({ face, isChosen }: HeadChoice): void {
    this.init(face);
    // Sets the marks in both cases, so a row that is filled again after another choice loses them.
    for (const mark of this.marks) mark.active = isChosen;
  }

  init(face: number): void {
    setSpriteFrame(this.headSprite, resPaths.imgIco(face));
  }
}
