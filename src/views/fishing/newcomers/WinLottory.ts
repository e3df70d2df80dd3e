import type { Countdown } from '#common/counters/Countdown';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { PageTab } from '#common/forms/Pages';
import type { Roll } from '#common/forms/Roll';
import { done } from '#common/forms/reveal';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import { tellReason } from '#common/page/refusals';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { delay, fadeOut, moveBy, moveTo, parallel, rotateTo, scaleTo, sequence } from '#engine/actions/index';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import type { NewPlayerHand } from '#GamePrefab/NewPlayerHand';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { random } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { pointOut } from './pointOut';

/** The steps that a hand shows: choose a card, more cards can be won, and what they are good for. */
const [choose, keepFiring, redeem] = [2, 3, 4] as const;
const jitters = 12;
/** Seconds after which a drawn card is turned over again. */
const turnsBack = 2;
/** Seconds for which the number of new cards is shown, and in which it rises to the total. */
const [tells, rises] = [1, 0.6];

/**
 * The page with eight cards. Players who have fired enough bullets turn one of them. It wins gold cards, which can be exchanged for a great
 * prize.
 */
export class WinLottory extends PageBase {
  readonly cards!: Faces[];
  readonly needLabel!: Label;
  readonly timeLabel!: Countdown;
  readonly numLabel!: Roll;
  /** The number of cards that a draw has added. */
  readonly plus!: Label;
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  readonly prize!: ItemStrip;
  readonly tipLabel!: Label;

  private minCannon = 1;
  /**
   * What the page is doing: it waits for bullets, deals the cards, lets the player choose, or has shown the result. Each time it opens, it
   * allows one draw.
   */
  private stage: 'waits' | 'deals' | 'chooses' | 'drawn' = 'waits';
  private hand: NewPlayerHand | null = null;
  /** How many cards have wobbled in the first round, in which each of them does so once. */
  private wobbled = 0;

  setTab(tab: PageTab & { minCannon?: number }): void {
    this.minCannon = tab.minCannon ?? 1;
  }

  override onLoad(): void {
    const [item, prize, , , needed] = convert();
    // The prize is a number or a text.
    this.prize.fill(Number(prize) ? [Number(item), Number(prize)] : { ID: Number(item), Words: i18nMgr._getLabel(`${prize}`) });
    say(this.tipLabel, `${needed}`);
    this.asks('XinShouWinLotteryInfoResp', (info) => this.show(info));
    this.earns('XinShouWinLotteryConvertResp', undefined, { refusals: { tooFew: 'game_1122', failed: 'tip_23' } });
    LNotificationCenter.addObserver(this, NotifyKey.newPlayHandClosed, () => this.point(redeem));
  }

  onItemClicked(_event: unknown, place: string): void {
    const card = this.cards[Number(place)];
    if (this.stage !== 'chooses' || !card) return;
    this.stage = 'drawn';
    this.plays(() => this.draw(card));
  }

  onExchangeBtnClicked(): void {
    if (this.numLabel.value < needs()) Mgr.alertTxt('game_1483');
    else this.sends('XinShouWinLotteryConvertResp');
  }

  private show({ NeedBullets = 0, LeftTime = 0, UserGoldCard = 0 }: ResponseOf<'XinShouWinLotteryInfoResp'>): void {
    this.timeLabel.count(GlobalTimer.getServerTimeM() + LeftTime);
    this.showCards(UserGoldCard);
    if (this.stage === 'deals' || this.stage === 'chooses') return;
    if (NeedBullets > 0) {
      const isTooSmall = GameSceneData.getPaoTimes(GameSceneData.getUserChairId()) < this.minCannon;
      say(this.needLabel, isTooSmall ? 'game_1120' : 'game_1121', NeedBullets);
    } else if (this.stage === 'waits') void this.deal();
  }

  private showCards(count: number): void {
    this.numLabel.value = count;
    this.bar.progress = Math.min(1, count / needs());
    this.progress.string = `${count}/${needs()}`;
  }

  /** Shows what can be won, then shuffles the cards. */
  private async deal(): Promise<void> {
    this.stage = 'deals';
    say(this.needLabel, 'game_1119');
    const values = [...((FuncCfg.getDefineValue('XinShouChou')?.Value5 ?? []) as number[])];
    for (const card of this.cards) card.string = `${values.splice(random(values.length), 1)[0] ?? 1}`;
    await this.wait(0.5);
    AudioManager.sound('newhund/xxtx0');
    this.turnAll('front');
    await this.wait(0.5);
    this.turnAll('back');
    await this.wait(0.3);
    await Promise.all(this.cards.map(({ node }) => shuffle(node)));
    this.stage = 'chooses';
    this.point(choose);
    this.beckon();
    this.schedule(this.beckon, 1);
  }

  private async draw(card: Faces): Promise<void> {
    this.unschedule(this.beckon);
    this.hand?.onTipClicked();
    const answer = await this.ask('XinShouWinLotteryDrawResp').catch((lost: unknown) => {
      // The server may not have drawn. If so, its next answer lets the page deal again.
      this.stage = 'waits';
      throw lost;
    });
    if (tellReason('XinShouWinLotteryDrawResp', answer, { early: 'game_1122', failed: 'tip_23' })) return;
    const { AddGoldCard = 0, UserGoldCard = 0 } = answer;
    card.string = `${AddGoldCard}`;
    card.shown = 'front';
    AudioManager.sound('newhund/xxtx2');
    this.scheduleOnce(() => {
      card.shown = 'back';
    }, turnsBack);
    await Mgr.showWin2('Win2ChooseCard', (_window, won) => won.setCardNum(AddGoldCard, this.numLabel.node));
    await this.add(AddGoldCard);
    void done(this.numLabel.node, scaleTo(0.4, 1.8), scaleTo(0.4, 1));
    await this.numLabel.roll(UserGoldCard, 0.8);
    this.point(keepFiring);
  }

  private async add(cards: number): Promise<void> {
    const { node } = this.plus;
    const { y } = node;
    this.plus.string = `+${cards}`;
    node.active = true;
    await done(node, delay(tells), parallel(moveTo(rises, node.x, this.numLabel.node.y), fadeOut(rises)));
    Object.assign(node, { active: false, opacity: 255, y });
  }

  private turnAll(face: 'front' | 'back'): void {
    for (const card of this.cards) card.shown = face;
  }

  /** Lets one of the cards wobble, so that the player turns one. */
  private readonly beckon = (): void => {
    AudioManager.sound('newhund/xxtx1');
    const { length } = this.cards;
    const node = this.cards[this.wobbled < length ? this.wobbled++ : random(length)]?.node;
    node?.runAction(sequence(...[8, -8, 6, -6, 0].map((angle) => rotateTo(0.08, angle))));
  };

  private point(step: number): void {
    pointOut(this.node, step, 1, (hand) => {
      this.hand = hand;
    });
  }
}

/** Moves a card to the middle, shakes it there and moves it back. */
function shuffle(node: Node): Promise<void> {
  const { x, y } = node;
  const shakes = Array.from({ length: jitters }, (_, i) => moveBy(0.1, (i % 2 ? -1 : 1) * random(2, 10), (i % 3 ? -1 : 1) * random(2, 10)));
  return done(node, moveTo(0.6, 0, 0), ...shakes, moveTo(0.3, x, y), delay(0));
}

const convert = () => UserConfigData.findCfg('NewUserActivityConvert');
/** The number of cards that the prize costs. */
const needs = () =>
  Math.max(Number(UserConfigData.findCfg('NewUserActivityTitle1')[0]), Number(UserConfigData.findCfg('NewUserActivityTitle2')[0]));
