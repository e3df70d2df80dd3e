import { imgItemEx } from '#common/res/items';
import { setSpriteFrame } from '#common/res/loading';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { DoorPage } from './DoorPage';

/** Number of the last season with a picture of its own. Later seasons use the same one. */
const lastScene = 5;

/** Shows the cannon and the wings of the current season. */
export class Activity3060 extends DoorPage {
  readonly scene!: Faces;
  readonly labTitle!: Label;
  readonly iconImg!: Sprite;
  /** For the cannon and for the wings: picture, name and description. */
  readonly looks!: Node[];
  readonly names!: Label[];
  readonly words!: Label[];

  override onLoad(): void {
    this.scene.shown = `${Math.min(lastScene, SaiJiInfoDate.curSaiJi)}`;
    this.labTitle.string = `S${SaiJiInfoDate.curSaiJi} ${i18nMgr._getLabel('game_1373')}`;
    setSpriteFrame(this.iconImg, `res/img/saiji/sj_${SaiJiInfoDate.curSaiJi}`);
    SaiJiInfoDate.looks.forEach(({ ItemId, Name, ShopDesc }, i) => {
      const [look, name, words] = [this.looks[i], this.names[i], this.words[i]];
      if (look) imgItemEx(look, ItemId);
      if (name) say(name, Name);
      if (words) say(words, ShopDesc);
    });
  }
}
