/*
 * Shows one record of the wish pool as a card with head, badge, name and prize. Win2WishRecord
 * calls show for each of its cards, with or without a record.
 */
import type { ComHeadItem } from '#common/items/ComHeadItem';
import { setVipBadge } from '#common/res/loading';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';

/**
 * Win2WishRecord also uses this type for the lucky winners and for the player's own row.
 */
export type WishRecord = ResponseOf<'WishHitRecordResp'>['RankUserHitRecords'][number];

/** One of yesterday's best players, with their share of the wish pool. */
export class WishWinner extends Component {
  readonly head!: ComHeadItem;
  readonly badge!: Sprite;
  readonly words!: Label;
  readonly prize!: Label;

  show(record: WishRecord | undefined): void {
    // Set on every call, so a card hidden earlier comes back once it has a record.
    this.node.active = record !== undefined;
    if (!record) return;
    const { UserName = '', FaceID = 0, VipLevel = 0, Score = 0 } = record;
    this.head.setHead(FaceID);
    setVipBadge(this.badge, VipLevel);
    this.words.string = hideNickStr(UserName);
    // The label and the amount stand on separate lines.
    this.prize.string = `${i18nMgr._getLabel('tip_309')}\n${shortNumber(Score)}`;
  }
}
