import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import { call, fadeOut, parallel, scaleTo, sequence } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { leap } from '../wins/lightning';
import { PrizeWindow } from './PrizeWindow';

/** What is on a card, as the server's message about the catch says. */
enum Outcome {
  Coins = 1,
  ManyCoins = 2,
  Joker = 3,
}
const pictures: Readonly<Record<number, string>> = {
  [Outcome.Coins]: 'card_coin',
  [Outcome.ManyCoins]: 'card_coins',
  [Outcome.Joker]: 'card_joker',
};

/** The seconds that the game lasts if the tables don't say it. */
const usualTime = 60;
/** The order in which the cards turn automatically, counted from 1, and the seconds between two of them. */
const order = [10, 7, 4, 1, 11, 8, 5, 2, 12, 9, 6, 3];
const pace = 0.3;
/** Seconds for which the result is shown. */
const rest = 4;

/**
 * Twelve cards lie face down. They bring coins, or jokers that cost a heart each. The order of the results is fixed: what the next card
 * shows doesn't depend on which card the player chooses. When the last heart is lost, the remaining cards are only shown. When the time is
 * over, the remaining cards turn automatically.
 */
export class WinSpCardFish extends PrizeWindow {
  cards: Sprite[] = [];
  hearts: Node[] = [];
  fenLb!: Label;
  time!: Label;
  /** The label that is copied to show what a card has brought. */
  gain!: Label;

  protected override readonly endsAutoFire = true;
  private readonly closed = new Set<number>();
  private outcomes: (readonly [Outcome, number])[] = [];
  private won = 0;
  private hert = 2;
  private timeN = 0;

  override onLoad(): void {
    const { params } = this.win;
    this.outcomes = this.cards.map((_, i) => [params[2 * i] ?? 0, params[2 * i + 1] ?? 0]);
    for (const i of this.cards.keys()) this.closed.add(i);
    this.timeN = FuncCfg.getDefineValue('BeiKe')?.Value1 || usualTime;
    this.time.string = `${this.timeN}`;
    this.schedule(this.uptTime, 1);
  }

  btnOpenBeike(_event: unknown, card: string): void {
    if (this.timeN > 0 && this.hert > 0) this.turn(Number(card));
  }

  private readonly uptTime = (): void => {
    this.timeN = Math.max(0, this.timeN - 1);
    this.time.string = `${this.timeN}`;
    if (this.timeN === 0) this.openAllCard();
  };

  private turn(index: number): void {
    const card = this.cards[index];
    if (!card || !this.closed.delete(index)) return;
    const [outcome, coins] = this.outcomes.shift() ?? [Outcome.Coins, 0];
    const counts = this.hert > 0;
    if (outcome === Outcome.Joker && counts) this.hert--;
    else if (outcome !== Outcome.Joker && counts) this.won += coins;
    AudioManager.sound('effect/A3047/dian');
    const show = () => {
      setSpriteFrame(card, `res/img/prizes/${pictures[outcome] ?? 'card_coin'}`);
      if (!counts) card.node.color = 0x9a9aa8;
      else if (outcome === Outcome.Joker) this.loseHeart(card.node);
      else this.gainCoins(card.node, coins);
    };
    card.node.runAction(sequence(scaleTo(0.12, 0, 1.08), call(show), scaleTo(0.14, 1)));
    if (this.closed.size === 0) this.end();
    else if (this.hert === 0 && counts) this.scheduleOnce(() => this.openAllCard(), 1);
  }

  /** The joker's lightning destroys a heart. */
  private loseHeart(joker: Node): void {
    const heart = this.hearts[this.hert];
    AudioManager.sound('effect/mh/mh_low');
    if (!heart) return;
    const [from, to] = [joker, heart].map((node) => node.worldPosition) as [Point, Point];
    leap(this.node, from, to, 0, () => heart.runAction(sequence(scaleTo(0.12, 1.6), parallel(scaleTo(0.3, 0.2), fadeOut(0.3)))));
  }

  private gainCoins(card: Node, coins: number): void {
    this.tellGain(this.gain, coins, card.parent?.position ?? card.position);
    this.fenLb.string = fullNumber(this.won);
    this.fenLb.node.runAction(sequence(scaleTo(0.1, 1.3), scaleTo(0.16, 1)));
  }

  private openAllCard(): void {
    this.unschedule(this.uptTime);
    this.timeN = 0;
    if (this.hert > 0) this.schedule(this.turnNext, pace);
    else for (const card of order) this.turn(card - 1);
  }

  private readonly turnNext = (): void => {
    const next = order.find((card) => this.closed.has(card - 1));
    if (next !== undefined && this.hert > 0) this.turn(next - 1);
    else this.unschedule(this.turnNext);
  };

  private end(): void {
    this.unschedule(this.uptTime);
    this.endsAt(this.fenLb.node);
    this.scheduleOnce(this.close, rest);
  }
}
