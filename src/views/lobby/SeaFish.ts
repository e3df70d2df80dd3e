import type { TextKey } from '#cache/names';
import { RowBase } from '#common/forms/Rows';
import { fishPicture } from '#common/res/fishPicture';
import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';

/** A fish to show. `worth` may be a text key or a text. */
export type ShownFish = readonly [kind: number, name: TextKey, worth: string];

/** Fish with at least this font size for their coins get a golden frame. They appear alone and only for a while. */
const great = 0.86;

/** A fish for which a sea is known. */
export class SeaFish extends RowBase<ShownFish> {
  readonly frame!: Faces;
  readonly picture!: Sprite;
  readonly title!: Label;
  readonly worth!: Label;

  show([kind, name, worth]: ShownFish): void {
    const isGreat = (FuncCfg.getFishCfg(kind)?.coinsfont ?? 0) >= great;
    this.frame.shown = isGreat ? 'great' : 'usual';
    setSpriteFrame(this.picture, fishPicture(kind));
    say(this.title, name);
    this.worth.string = worth ? i18nMgr._getLabel(worth) : '';
  }
}
