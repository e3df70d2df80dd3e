import { setSpriteFrame } from '#common/res/loading';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';

/** One of the four piggy banks: the player's own, one of a lower VIP level, or one of a higher level. */
export class VoyagePig extends Component {
  readonly face!: Faces;
  readonly pig!: Sprite;
  readonly nameLab!: Label;
  readonly vip!: Label;
  readonly limit!: Label;

  show({ Id, Name, NeedVip, TotalNum }: Tables['cfgzcjb'][number], own: number): void {
    this.face.shown = Id === own ? 'own' : Id < own ? 'below' : 'above';
    setSpriteFrame(this.pig, `res/img/qhsdzcjb/pig${Id}`);
    say(this.nameLab, Name);
    say(this.vip, Id === own ? 'game_209' : `VIP${NeedVip}`);
    this.limit.string = shortNumber(TotalNum);
  }
}
