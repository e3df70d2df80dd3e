/*
 * Runs a draw with two reels, from the server's answers to the reels, locks, gold and buy button.
 * The latest info is kept in state: a turn merges its answer into it, and a lock changes one field
 * of it. Positions, gold and locks are all worked out from state, so it has to be set before
 * anything is drawn. An info reply draws everything at once through show, while seek reveals the
 * same parts step by step as the reels stop.
 */
import type { BuyButton } from '#common/forms/BuyButton';
import type { Marquee } from '#common/forms/Marquee';
import { canPay } from '#common/forms/PayButton';
import type { Reel } from '#common/forms/Reel';
import { Mgr } from '#common/Mgr';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { Story } from '#common/page/Story';
import { setSpriteFrame } from '#common/res/loading';
import { Alert } from '#common/windows/Alert';
import { ActivityData } from '#data/ActivityData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { scaleTo, sineInOut } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import type { Faces } from '#GamePrefab/Faces';
import { AudioManager } from '#GameUtils/AudioManager';
import { LS } from '#GameUtils/LS';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { LuckyTreasure } from '#rules/activities/awards';
import { ItemId } from '#rules/ItemId';
import { ActivityPage } from '../ActivityPage';
import { diamondsLeft } from '../trades/holdings';

/** The messages for the server's reasons not to lock a reel. */
const lockRefusals: Refusals<'HongYunBaoZangLockReq'> = {
  tooFew: 'game_368',
  again: 'tip_126',
  otherReel: 'tip_127',
  nothing: 'tip_128',
  failed: 'tip_23',
};
/** The questions before a reel is unlocked. */
const letsGo = ['tip_136', 'tip_132'] as const;

/** The goods with the lowest price. Those with higher prices have the numbers after it. */
const firstGoods = 8231;
/**
 * Relies on the goods ids being consecutive in the order of the prices: price 0 is 8231, price 1
 * is 8232.
 */
const goodsAt = (price: number) => firstGoods + price;

/** Two reels make up a pack: the first one its price, the second one its bonus. The player can lock either for the next turn. */
export class Activity3047 extends ActivityPage {
  readonly news!: Marquee;
  readonly reels!: Reel[];
  readonly prices!: Label[];
  /** For each reel, whether it can be locked or is locked, and the lock that is then shown over it. */
  readonly locks!: Faces[];
  readonly bolts!: Node[];
  readonly art!: Sprite;
  readonly praise!: Faces;
  readonly base!: Label;
  readonly strike!: Node;
  readonly total!: Label;
  readonly free!: Faces;
  /** Shows the pack's price, how to get a pack if there is none, or that there is none left today. */
  readonly offer!: Faces;
  readonly buy!: BuyButton;
  readonly left!: Label;

  /**
   * The page can't work without this table: its rows are read below with no check that it exists.
   */
  private readonly treasure = ActivityData.getAllAward<LuckyTreasure>(3047) as LuckyTreasure;
  /**
   * Until the first reply there are no turns, so the draw and lock buttons only answer with a
   * message.
   */
  private state: ResponseOf<'HongYunBaoZangInfoResp'> = { Records: [] };

  override onLoad(): void {
    this.prices.forEach((label, i) => {
      label.string = FuncCfg.getMePay(goodsAt(i));
    });
    this.asks('HongYunBaoZangInfoResp', (state) => {
      // Replies come again on every refresh. Records are added only when the marquee is idle, or
      // the same news would pile up.
      if (!this.news.runs) this.tell(state.Records);
      this.show(state);
    });
    // Locking and turning cost diamonds, so both take over the balance in the answer. Unlocking
    // isn't among them.
    for (const name of ['HongYunBaoZangLockReq', 'HongYunBaoZangSeekResp'] as const)
      this.earns(name, (answer) => diamondsLeft(answer, answer.UserDiamond));
    this.hears('HongYunBaoZangLockReq', (answer) => {
      if (tellRefusal('HongYunBaoZangLockReq', answer, lockRefusals)) return;
      this.locked(answer.LockState);
    });
    // A refused request leaves the lock as it was. Otherwise the state in the answer is used, not
    // the one that was asked for.
    this.hears('HongYunBaoZangUnLockReq', (answer) => {
      if (!tellRefusal('HongYunBaoZangUnLockReq', answer, { open: 'tip_129', failed: 'tip_23' })) this.locked(answer.LockState);
    });
  }

  onDrawBtnClicked(): void {
    const { LeftBuyTimes = 0, FreeTimes = 0 } = this.state;
    // A free turn skips the check for diamonds. The turn runs through plays, and the lock button
    // asks Story whether one is still running.
    if (LeftBuyTimes < 1) Mgr.alertTxt('tip_131');
    else if (FreeTimes > 0 || canPay([ItemId.Diamonds, this.treasure.Frequency[0].Price])) this.plays(() => this.seek());
  }

  /** `place` is 0 for the price and 1 for the bonus. */
  onLockBtnClicked(_event: unknown, place: string): void {
    const reel = Number(place);
    const { LeftBuyTimes = 0, LockState = 0, GoodsID = 0 } = this.state;
    const price = this.treasure.Frequency[1].Locking;
    if (LeftBuyTimes < 1) Mgr.alertTxt('tip_131');
    // While the reels turn, nobody knows what would be locked.
    else if (Story.playsIn(this.node)) return;
    else if (this.isLocked(reel)) {
      // The server counts reels from 1, so the bonus reel, 1 here, is sent as 2. A held reel is
      // handled before the checks below, because for it LockState is above 0 and would bring the
      // message about the other reel.
      Alert.confirmTF(letsGo[reel] ?? letsGo[0], () => this.sends('HongYunBaoZangUnLockReq', { UnLockID: reel + 1 }));
    } else if (!GoodsID) Mgr.alertTxt('tip_133');
    else if (LockState > 0) Mgr.alertTxt('tip_134');
    else if (canPay([ItemId.Diamonds, price])) this.confirmLock(price, () => this.sends('HongYunBaoZangLockReq', { LockID: reel + 1 }));
  }

  onNothing(): void {
    Mgr.alertTxt(this.state.LeftBuyTimes ? 'tip_133' : 'tip_131');
  }

  private confirmLock(price: number, lock: () => void): void {
    // The user's id is part of the key, so players who share a device each keep their own choice.
    const asksNot = `alertIgnore${PlayerRecord.UserID()}`;
    if (LS.get(asksNot) === 'true') {
      lock();
      return;
    }
    const words = ['game_187', `${price}`, 'game_188'].map((key) => i18nMgr._getLabel(key).trim()).join(' ');
    const confirmed = (isLast?: boolean) => {
      // Stored as true but compared as the text 'true' above. From then on, locking happens
      // without the question.
      if (isLast) LS.set(asksNot, true);
      lock();
    };
    Alert.confirmWithChkBox(words, confirmed, () => {});
  }

  private async seek(): Promise<void> {
    const answer = await this.ask('HongYunBaoZangSeekResp');
    // Leaves before state changes, so a refused turn keeps the old pack, locks and free turn.
    if (tellRefusal('HongYunBaoZangSeekResp', answer, { tooFew: 'game_368', closed: 'tip_23' })) return;
    // Some servers leave out numbers that are 0.
    this.state = { ...this.state, FreeTimes: 0, LockState: 0, ...answer };
    this.showFree();
    // A locked price stays, and so does its gold.
    const isHeld = this.isLocked(0);
    // Uses the lock from the answer, since state has just been merged. When the price isn't held,
    // its gold stays hidden until showBase runs.
    this.base.node.active = isHeld;
    this.strike.active = isHeld;
    this.total.node.active = false;
    if (!this.isLocked(1)) this.praise.shown = '';
    // Hides the previous pack while the reels turn. showOffer brings the new one at the end.
    this.offer.shown = 'none';
    AudioManager.sound('effect/A3047/dian');
    this.scheduleOnce(() => AudioManager.sound('effect/A3047/gundong'), 1);
    // Both reels start together, and the total waits for the slower one. A locked reel finishes at
    // once without turning.
    await Promise.all(
      this.places().map(async (place, reel) => {
        if (this.isLocked(reel)) return;
        // The price reel turns for 6 seconds and the bonus reel for 6 + 3.5 = 9.5, so the price is
        // known first.
        await this.reels[reel]?.stopAt(place, { seconds: 6 + 3.5 * reel, rounds: 8, easing: sineInOut });
        AudioManager.sound('effect/A3047/xuanzhong');
        if (reel === 0) {
          AudioManager.sound('effect/A3047/jin1');
          this.showBase();
        } else {
          this.showBonus();
        }
      }),
    );
    await this.wait(1);
    AudioManager.sound('effect/A3047/jin2');
    this.total.node.active = true;
    this.total.string = fullNumber(this.gold());
    // A held price kept its strike during the turn, so only a new one is stretched out from a
    // tenth of its width.
    if (!isHeld) {
      this.strike.active = true;
      this.strike.setScale(0.1, 1);
      this.strike.runAction(scaleTo(1, 1));
    }
    await this.wait(1);
    // The pack appears with buying blocked for 1.5 seconds. A tap that lands just as it appears
    // buys nothing.
    this.buy.allows = () => false;
    this.showOffer();
    await this.wait(1.5);
    this.buy.allows = () => true;
  }

  /** The index at which each reel stands, or -1 before the first turn. */
  private places(): [price: number, bonus: number] {
    // The server names values and the reels need positions: with prices of 100 and 300, an SMoney
    // of 300 gives place 1.
    const { SMoney, Addition } = this.state;
    const { LuckPrice, LuckAddition } = this.treasure;
    return [LuckPrice.findIndex(({ Price }) => Price === SMoney), LuckAddition.findIndex((one) => one.Addition === Addition)];
  }

  private gold(): number {
    const [price, bonus] = this.places();
    const { LuckPrice, LuckAddition } = this.treasure;
    // The bonus is a percentage on top: 3,000,000 coins with an Addition of 100 give 3,000,000 *
    // 200 / 100 = 6,000,000. An unknown price gives 0.
    return ((LuckPrice[price]?.PriceCoins ?? 0) * (100 + (LuckAddition[bonus]?.Addition ?? 0))) / 100;
  }

  private show(state: ResponseOf<'HongYunBaoZangInfoResp'>): void {
    // Replaces the whole state, unlike a turn, so a reply without a pack also clears the old one.
    // The methods below read it, so this comes first.
    this.state = state;
    const { LeftBuyTimes = 0, LockState = 0 } = state;
    const [price, bonus] = this.places();
    const isFound = price >= 0 && bonus >= 0;
    // Without a complete result the reels stay where they are, and strike and total are hidden.
    if (isFound) {
      this.reels[0]?.put(price);
      this.reels[1]?.put(bonus);
    }
    this.showBase();
    this.showBonus();
    this.strike.active = isFound;
    this.total.node.active = isFound;
    this.total.string = fullNumber(this.gold());
    this.showFree();
    this.showOffer();
    say(this.left, 'game_186', LeftBuyTimes);
    this.showLocks(LockState);
  }

  /** Shows whether the next turn is free. */
  private showFree(): void {
    this.free.shown = this.state.FreeTimes ? 'free' : 'paid';
  }

  /** Shows the gold for the price, without the bonus. */
  private showBase(): void {
    const row = this.treasure.LuckPrice[this.places()[0]];
    this.base.node.active = true;
    this.base.string = row ? fullNumber(row.PriceCoins) : '??,???,???';
  }

  private showBonus(): void {
    // Place -1 finds no row. The picture then falls back to number 2 and the praise is empty.
    const { pain } = this.treasure.LuckAddition[this.places()[1]] ?? {};
    setSpriteFrame(this.art, `res/img/activity/3047/ani_${pain ?? 2}`);
    this.praise.shown = `${pain ?? ''}`;
  }

  private showOffer(): void {
    const { GoodsID = 0, LeftBuyTimes = 0 } = this.state;
    // Having none left goes before having a pack: a GoodsID with LeftBuyTimes 0 still shows
    // 'sold'.
    this.offer.shown = LeftBuyTimes < 1 ? 'sold' : GoodsID ? 'pack' : 'none';
    if (!GoodsID) return;
    this.buy.goods = GoodsID;
    this.buy.showBonus(this.gold(), 1);
  }

  /**
   * Serves both locking and unlocking. An answer without a number means that nothing is locked,
   * and then there is no sound.
   */
  private locked(lock = 0): void {
    if (lock > 0) AudioManager.sound('effect/A3047/suo');
    this.showLocks(lock);
  }

  /** Whether the reel with the price (0) or with the bonus (1) is locked. Only one of them can be. */
  private isLocked(reel: number): boolean {
    // LockState is 0 for none, 1 for the price and 2 for the bonus, hence the added 1.
    return this.state.LockState === reel + 1;
  }

  private showLocks(lock: number): void {
    // State is written first because isLocked reads it for each face and bolt below.
    this.state = { ...this.state, LockState: lock };
    this.locks.forEach((faces, reel) => {
      faces.shown = this.isLocked(reel) ? 'held' : 'open';
    });
    this.bolts.forEach((bolt, reel) => {
      bolt.active = this.isLocked(reel);
    });
  }

  private tell(records: ResponseOf<'HongYunBaoZangInfoResp'>['Records']): void {
    for (const { VipLevel = 0, NickName = '', Addition = 0, SMoney } of records) {
      const place = this.treasure.LuckPrice.findIndex(({ Price }) => Price === SMoney);
      const name = escapeRichText(hideNickStr(NickName));
      // A record whose price isn't in the table is announced with the lowest price, since -1 would
      // point to the goods before the first.
      this.news.say(i18nMgr._getLabel('game_185', [VipLevel, name, Addition, FuncCfg.getMePay(goodsAt(Math.max(0, place)))]));
    }
  }
}
