/*
 * Lets the player look through the stages of the coupon pool, draw a prize at the stage that has
 * been reached, and exchange coupons for gifts. The pool itself lives in awardPool.current and is
 * read afresh through the getters; the window keeps only the chosen stage and the gifts on offer.
 * Messages and taps change one of these and then call showStage() or showMoney(), which redraw
 * their half of the window from scratch. A draw runs as one chain in play() and ends by closing
 * the window.
 */
import type { Offer } from '#common/forms/BarterOffer';
import type { Lights } from '#common/forms/Lights';
import type { Rows } from '#common/forms/Rows';
import type { CommProp } from '#common/items/CommProp';
import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { type Gift, GiftPage, giftsOn } from '#data/giftShop';
import { PlayerRecord } from '#data/PlayerRecord';
import { awardPool } from '#data/room/awardPool';
import { GameSceneData } from '#data/room/GameSceneData';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber, shortNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { ItemId } from '#rules/ItemId';
import { canRedeem, hearExchanges } from '../../gifts/exchange';
import { poolState, stageTags } from './couponPool';

interface GiftOffer extends Offer {
  readonly gift: Gift;
}

/** Seconds for which the light stays on a prize, and the number of full rounds. */
const [step, rounds] = [0.1, 2];

/**
 * The window of the pool that fills while the player fires. Each stage has ten prizes, of which one is drawn. Below, coupons can be
 * exchanged for gifts.
 */
export class Win1FishCouponLottery extends WinBase {
  readonly coupons!: Label;
  readonly pearls!: Label;
  readonly stages!: Toggle[];
  readonly prizes!: CommProp[];
  readonly lights!: Lights;
  readonly stageName!: Label;
  readonly bar!: ProgressBar;
  readonly points!: Label;
  readonly draw!: Node;
  /** Says why no prize can be drawn at the chosen stage. */
  readonly note!: Label;
  readonly gifts!: Rows<GiftOffer>;

  /**
   * Index into config, stages and stageTags, and also the ID sent with a draw. It is -1 only until
   * onLoad() has chosen a stage.
   */
  private chosen = -1;
  private offers: readonly Gift[] = [];

  override onLoad(): void {
    if (!awardPool.current) return;
    GameSceneData.setAutoUnlockCannon(false);
    hearExchanges();
    this.earns('PoolAwardReq');
    // Shots that were still flying fill the pool further, and may even reach the next stage.
    this.hears('PoolInfoResp', () => this.showStage());
    this.asks('GiftInfo', ({ Info, Lottery = 0 }) => {
      // The coupons must be set before showMoney() runs, since it reads them back from
      // PlayerRecord and compares every gift with them.
      PlayerRecord.setLottery(Lottery);
      this.offers = giftsOn(GiftPage.hot, Info);
      this.showMoney();
    });
    LNotificationCenter.addObserver(this, NotifyKey.ON_UPDATE_USER_INFO, this.showMoney);
    this.showMoney();
    const { stage } = this.state;
    // poolState() gives -1 while the pool is below its first stage. The window then shows stage 0,
    // but showStage() still offers no draw, because 0 is not -1.
    this.chosen = Math.max(0, stage);
    const toggle = this.stages[this.chosen];
    if (toggle) toggle.isChecked = true;
    this.showStage();
  }

  override onDestroy(): void {
    LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_AWARD_POOL);
  }

  onClickChangeSatge(_event: TouchEvent, stage: string): void {
    // The stage arrives as text from the button and must become a number, or the strict comparison
    // with the reached stage would fail.
    this.chosen = Number(stage);
    this.showStage();
  }

  onClickDraw(): void {
    // A draw before the last stage gives up the chance of better prizes, so the player must
    // confirm it. With 7200 points at stage index 2 and 15000 needed for index 3, the question
    // names the missing 7800. At the last stage there is no next entry, and the draw starts at
    // once.
    const next = this.config[this.chosen + 1]?.AwardPool;
    if (next === undefined) this.play();
    else {
      const text = i18nMgr._getLabel('game_377', [fullNumber(next - this.saved)]);
      Alert.alertTxtWithConfirmAndClose({ text }, () => this.play());
    }
  }

  onClickGiftShop(): void {
    Mgr.showWin1('Win1GiftShop');
  }

  onExchange({ gift }: GiftOffer): void {
    if (!canRedeem(gift, false)) return;
    // Gifts with a Type above 0 go through a form of their own, which gets the gift once it is
    // open. The others are requested directly.
    if ((gift.Type ?? 0) > 0) Mgr.showWin2('Win1duihuan', (_window, form) => form.init(gift));
    else this.sends('GiftExchange', { ID: gift.ID, Type: 1 });
  }

  private get config() {
    return awardPool.current?.Config ?? [];
  }

  private get saved(): number {
    return awardPool.current?.AwardPool ?? 0;
  }

  private get state() {
    return poolState(this.saved, this.config);
  }

  private play(): void {
    this.plays(async () => {
      const { AwardID = 1 } = await this.ask('PoolAwardReq', { ID: this.chosen });
      // AwardID counts the prizes from 1, while the lights count from 0: prize 8 is light 7. A
      // missing AwardID counts as the first prize.
      await this.lights.run(AwardID - 1, rounds, step);
      await this.celebrate();
      this.close();
    });
  }

  private showStage(): void {
    const { chosen } = this;
    const { AwardPool: needed = 0, Award = [] } = this.config[chosen] ?? {};
    const { stage } = this.state;
    const tag = stageTags[chosen];
    if (tag) {
      say(this.stageName, tag.text);
      this.stageName.node.color = tag.color;
      this.stageName.outlineColor = tag.outline;
    }
    // Only the stage that the pool stands at can be drawn from. The choice does not follow the
    // pool, so if the pool grows from stage 2 to 3 while 2 is chosen, the button gives way to the
    // note for a passed stage.
    this.draw.active = chosen === stage;
    this.note.node.active = chosen !== stage;
    say(this.note, chosen > stage ? 'game_1570' : 'game_1569');
    this.points.string = `${shortNumber(this.saved)}/${shortNumber(needed)}`;
    // A passed stage would give more than 1, hence the limit. With no points needed, dividing by 1
    // avoids a division by zero.
    this.bar.progress = Math.min(1, this.saved / (needed || 1));
    this.prizes.forEach((cell, i) => {
      const [prize] = Award[i]?.Info ?? [];
      if (prize) cell.setData({ id: prize.ID ?? 0, num: shortNumber(prize.Counts ?? 0) }, true);
    });
  }

  private showMoney(): void {
    const have = PlayerRecord.Lottery();
    this.coupons.string = shortNumber(have);
    this.pearls.string = shortNumber(PlayerRecord.FishScore());
    this.gifts.fill(
      this.offers.map((gift) => ({
        gift,
        awards: [{ ID: Number(gift.Icon), Counts: gift.Award?.Counts, Expire: gift.Award?.Expire }],
        cost: [ItemId.Tickets, gift.Lottery ?? 0],
        have,
      })),
    );
  }
}
