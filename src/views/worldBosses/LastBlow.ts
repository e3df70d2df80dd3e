import type { PropInfo } from '#cache/proto/schema';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { hideNickStr } from '#GameUtils/texts';

/** Shows which player has dealt the last hit to a world boss, and the prize for it. */
export class LastBlow extends Component {
  readonly lastNick!: Label;
  readonly lastVip!: Label;
  readonly lastAwards!: ItemStrip;

  show(who: { NickName?: string; VipLevel?: number; Award?: PropInfo | null } | null | undefined): void {
    const { NickName = '', VipLevel = 0, Award } = who ?? {};
    this.lastNick.string = NickName ? hideNickStr(NickName) : '-';
    this.lastVip.string = NickName ? `VIP ${VipLevel}` : '';
    this.lastAwards.fill(Award);
  }
}
