import { RowBase } from '#common/forms/Rows';
import { setSpriteFrame } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { showQuality } from '../profile/CannonCell';
import type { Wearable } from './wearables';

/** The card of a cannon or a wing in a list. */
export abstract class WearCell extends RowBase<Wearable> {
  readonly choosedTip!: Node;
  readonly picture!: Sprite;
  readonly levelImg!: Sprite;
  readonly nameLabel!: Label;
  readonly timeLabel!: Label;

  show(wearable: Wearable): void {
    const { row, isChosen } = wearable;
    this.choosedTip.active = isChosen;
    // The picture has the same path as the skeleton, but in the folder for pictures.
    setSpriteFrame(this.picture, row.Icon.replace('/ani/', '/img/'));
    showQuality(this.levelImg, row.Quality);
    say(this.nameLabel, row.Name);
    this.showState(wearable);
  }

  protected abstract showState(wearable: Wearable): void;
}
