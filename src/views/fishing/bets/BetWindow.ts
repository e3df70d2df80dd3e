import type { Countdown } from '#common/counters/Countdown';
import { fly } from '#common/forms/fly';
import { Mgr } from '#common/Mgr';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { bets } from '#data/room/bets';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { readBets } from '#rules/room/bets';
import type { BetCard } from './BetCard';
import type { Stakes } from './Stakes';

const refusals: Refusals<'FiveColourBetReq'> = { tooFew: 'server_93', closed: 'tip_591', capped: 'tip_592' };
/**
 * Milliseconds without an answer after which further taps place no bets, because the connection hangs. It delivers all requests in the end,
 * so players who tap again and again would bet more than they want.
 */
const hangsAfter = 1000;

/** The common part of both windows with bets. A tap on a card bets the chosen stake on it. Coins fly to the card when other players bet. */
export abstract class BetWindow extends WinBase {
  readonly cards!: readonly BetCard[];
  readonly stakes!: Stakes;
  readonly clock!: Countdown;
  /** Says how much can be bet, or that no more bets are accepted. */
  readonly words!: Label;
  /** The place from which other players' coins come. */
  readonly others!: Node;

  /** `toadBet` or `duelBet`. */
  protected abstract readonly kind: number;

  /** The stakes of other players whose coins are flying now. More coins of the same stake would only hide them. */
  private readonly flying = new Set<number>();
  /** The times of the player's bets that the server hasn't answered yet. */
  private unanswered: number[] = [];

  override onLoad(): void {
    this.asks('FiveColourBetInfoResp', (info) => this.show(info));
    this.hears('FiveColourBetReq', (bet) => this.lay(bet));
    this.hears('FiveColourBetStateResp', () => this.begin());
    // After a lost connection the server sends bets that are still open again at once. If it doesn't, their result has been missed, so the
    // window closes.
    this.hears('GameScene', () => this.closeIfOver());
    // The result may also have come while the window was loading.
    if (bets.until > 0) this.closeIfOver();
    // Earlier bets get no answer any more.
    for (const name of ['GameScene', 'OperateError'] as const) {
      this.hears(name, () => {
        this.unanswered = [];
      });
    }
    this.begin();
  }

  onBtnBet(_event: unknown, side: string): void {
    const [oldest = Number.POSITIVE_INFINITY] = this.unanswered;
    if (!this.isOpen || clock.now() - oldest > hangsAfter) return;
    const { most, stakes } = this.rules;
    const laid = this.cards.reduce((sum, { own }) => sum + own, 0);
    if (laid + (stakes[this.stakes.chosen - 1] ?? 0) > most) Mgr.alertTxt('game_380');
    else {
      // Each tap is a bet of its own, so it doesn't wait for the answer to the last one.
      this.unanswered.push(clock.now());
      SocketMananger.send('FiveColourBetReq', { ElementID: Number(side), BetID: this.stakes.chosen });
    }
  }

  onChart(): void {
    Mgr.showWin2('Win2QuillonRecord', (_window, script) => script?.init(this.kind));
  }

  /** Closes the chart, because it would cover the result. */
  protected closeChart(): void {
    if (Mgr.getWin2()?.name === 'Win2QuillonRecord') Mgr.closeWin2();
  }

  protected get isOpen(): boolean {
    // The next round may be about something else, which has its own window.
    return bets.kind === this.kind && GlobalTimer.getServerTimeM() < bets.until;
  }

  protected show({ Info }: ResponseOf<'FiveColourBetInfoResp'>): void {
    for (const { ElementID = 0, BetTotal = 0, BetScore = 0 } of Info) this.cards[ElementID - 1]?.set(BetTotal, BetScore);
  }

  /** Starts the countdown, and allows bets if they are open. */
  protected begin(): void {
    this.enable(this.isOpen);
    this.clock.count(bets.until, () => this.enable(this.isOpen));
  }

  private closeIfOver(): void {
    this.scheduleOnce(() => bets.kind !== this.kind && this.close(), 1);
  }

  private get rules() {
    return readBets(FuncCfg.findCfg('CfgConfig'), this.kind);
  }

  private enable(canBet: boolean): void {
    this.stakes.canChoose = canBet;
    say(this.words, canBet ? this.rules.words : 'game_873');
  }

  private lay(answer: ResponseOf<'FiveColourBetReq'>): void {
    const { ResCode, UserID, ElementID = 0, BetID = 0 } = answer;
    const isOwn = UserID === PlayerRecord.UserID();
    const card = this.cards[ElementID - 1];
    if (isOwn) {
      this.unanswered.shift();
      tellRefusal('FiveColourBetReq', answer, refusals);
    }
    if (ResCode || !card) return;
    card.add(this.rules.stakes[BetID - 1] ?? 0, isOwn);
    if (!isOwn && this.flying.has(BetID)) return;
    AudioManager.sound(AudioManager.GAME_SFX.rengjinbi);
    if (isOwn) {
      this.stakes.fire(BetID, card.node);
      return;
    }
    this.flying.add(BetID);
    void fly(this, 0, this.others, card.node, { count: 5, seconds: 0.35, size: 0.36 }).then(() => this.flying.delete(BetID));
  }
}
