import { setVipBadge } from '#common/res/loading';
import { FuncCfg, vipPoints } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { RichText } from '#engine/text/RichText';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';

/** Shows how much the player has to pay for the next VIP level. */
export class VipWay extends Component {
  readonly way!: Node;
  /** Shown instead to players with the highest level. */
  readonly top!: Node;
  readonly own!: Sprite;
  readonly next!: Sprite;
  readonly bar!: ProgressBar;
  readonly missing!: RichText;

  override onLoad(): void {
    this.show();
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.show);
  }

  private show(): void {
    const isTop = PlayerRecord.isMaxVIp();
    this.way.active = !isTop;
    this.top.active = isTop;
    if (isTop) return;
    const level = PlayerRecord.VipLevel();
    const [all, paid] = [FuncCfg.getVipMoney(), FuncCfg.getCurRechangeMoney()];
    setVipBadge(this.own, level);
    setVipBadge(this.next, level + 1);
    this.bar.progress = Math.min(1, paid / all);
    // Everything is paid, but the server may not have raised the level yet.
    const missing = Math.ceil((paid < all ? all - paid : 1) * vipPoints);
    this.missing.string = i18nMgr._getLabel('tip_367', [missing, level + 1]);
  }
}
