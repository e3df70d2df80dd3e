import { showItemTipsByID } from '#common/navigation/tips';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';

type Month = ResponseOf<'VipMonthBagInfoResp'>;
export type AwardCell = Month['AwardInfo'][number];
export type MultipleCell = Month['MultipleInfo'][number];

/** The y, scale and opacity of the content of locked cells. */
const [raised, small, pale] = [28, 0.85, 150];

/** A cell with an award that can be drawn, or with a multiple for it. */
export class LuckyGiftItemScr extends Component {
  readonly face!: Faces;
  /** The part of the cell that moves to make space for the lock. */
  readonly content!: Node;
  readonly award!: Node;
  readonly icon!: Sprite;
  readonly count!: Label;
  readonly multiple!: Label;
  /** Shows the VIP level that unlocks the cell. Hidden if the player has reached it. */
  readonly locked!: Node;
  readonly lock!: Label;

  /** The id of the item that a tap explains, or -1. */
  private item = -1;

  onSetItemInfo(award: AwardCell | null, multiple: MultipleCell | null): void {
    const { UnLockState = 0, VipLevel = 0 } = award ?? multiple ?? {};
    const isLocked = UnLockState === 0;
    this.locked.active = isLocked;
    this.content.y = isLocked ? raised : 0;
    this.content.scale = isLocked ? small : 1;
    this.content.opacity = isLocked ? pale : 255;
    this.lock.string = `VIP${VipLevel}\n${i18nMgr._getLabel('tip_341')}`;
    this.face.shown = award ? 'award' : 'multiple';
    this.award.active = award !== null;
    this.multiple.node.active = multiple !== null;
    this.multiple.string = `x${multiple?.Multiple ?? 1}`;
    if (!award) return;
    const { ID = 0, Counts = 0 } = award.Award ?? {};
    setSpriteFrame(this.icon, resPaths.imgItemPath(ID));
    this.count.string = fullNumber(Counts);
    this.item = isLocked ? -1 : ID;
  }

  onItemClicked(): void {
    if (this.item >= 0) showItemTipsByID(this.node, this.item);
  }
}
