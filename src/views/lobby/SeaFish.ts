import { RowBase } from '#common/forms/Rows';
import { fishPicture } from '#common/res/fishPicture';
import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { TextKey } from '../../../.cache/names';

/** Its worth may be a key or a ready text. */
export type ShownFish = readonly [kind: number, name: TextKey, worth: string];

/** Fish whose worth is written that large get a golden frame: they come alone, and for a while. */
const great = 0.86;

/** One of the fish that a sea is known for. */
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
