import type { BuyButton } from '#common/forms/BuyButton';
import type { Roll } from '#common/forms/Roll';
import type { Rows } from '#common/forms/Rows';
import { done, rise, tapped } from '#common/forms/reveal';
import { LuckyMoneyManager } from '#data/LuckyMoneyManager';
import { PlayerRecord } from '#data/PlayerRecord';
import { fadeIn } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { goodsOf } from '#rules/luckyMoney';
import { baseOf } from './goldOf';
import type { VipAdd } from './VipAddCell';

/** From this VIP level on, the list leaves out the lower levels. */
const highVip = 3;
const topVip = 12;

/** Shows how a prize is calculated: the sum, times the multiple, plus the VIP bonus. */
export class LuckyMoneyAdd extends Component {
  readonly base!: Label;
  readonly multiple!: Label;
  readonly vip!: Label;
  readonly gold!: Roll;
  /** The nodes that hold these figures, in the same order. */
  readonly figures: readonly Node[] = [];
  readonly firework!: Skeleton;
  readonly levels!: Rows<VipAdd>;
  /** "get" or "buy". */
  readonly button!: Faces;
  readonly get!: Node;
  readonly buy!: BuyButton;

  /** Shows the most that a paid draw can bring, and its price. */
  offer(type: keyof typeof goodsOf): void {
    const lucky = LuckyMoneyManager.instance;
    this.fill(type, Math.max(...(lucky.getConfigByType(type)?.Content ?? [])));
    this.gold.write = (most) => i18nMgr._getLabel('game_1611', [fullNumber(most)]);
    this.gold.value = lucky.getMaxAwardByType(type);
    this.buy.goods = goodsOf[type];
    this.button.shown = 'buy';
  }

  /** Shows the figures one after the other. Resolves when the player takes the prize. */
  async show({ Type = 0, Multiple = 0, Score = 0 }: ResponseOf<'GoodLuckGoldAwardReq'>): Promise<void> {
    this.fill(Type, Multiple);
    this.gold.write = fullNumber;
    this.gold.value = 0;
    this.button.shown = '';
    for (const figure of this.figures) figure.opacity = 0;
    await rise(this.node);
    for (const figure of this.figures) {
      this.firework.node.setPosition(figure.x, figure.y);
      this.firework.setAnimation(0, 'animation');
      AudioManager.sound(AudioManager.GAME_SFX.jinbiget);
      await done(figure, fadeIn(0.45));
    }
    await this.gold.roll(Score, 0.9);
    this.button.shown = 'get';
    await tapped(this.get);
  }

  private fill(type: number, multiple: number): void {
    const lucky = LuckyMoneyManager.instance;
    const own = PlayerRecord.VipLevel();
    this.base.string = baseOf(type);
    this.multiple.string = `${multiple}`;
    const [vip, artifact] = [lucky.getCurVipAdd(), lucky.getArtifactAdd(type)];
    this.vip.string = artifact > 0 ? `${vip}%+${artifact}%` : `${vip}%`;
    const first = own >= highVip ? highVip : 0;
    const levels = Array.from({ length: topVip + 1 - first }, (_, i) => i + first);
    this.levels.fill(levels.map((level) => ({ level, add: lucky.getVipAddByLevel(level), isOwn: level === own })));
    this.levels.scrollTo(own - first);
  }
}
