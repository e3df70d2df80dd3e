import { AutoDefine } from '#rules/room/AutoDefine';
import { Game, SLOWNESS, type Start } from './Game';

/** Each blow raises the prize by this part of the first one, and makes it so much likelier that the puffer bursts. */
const RISE = 0.2;
const RISK = 0.05;
/** Seconds until the prize is taken by itself. */
const WAITS = 60;
/** A robot stops after about so many blows. */
const BLOWS = 3;

/** Each blow raises the puffer's prize. The player may take it at any time, but loses it if the puffer bursts. */
export class Puffer extends Game {
  protected readonly lasts = WAITS + SLOWNESS;
  /** The other players only see the puffer a second after the catch, and then want to look at it. */
  protected override readonly hesitates = 2500;
  private readonly first = this.left;
  private blows = 0;

  /** Strikes the puffer. The sea remembers how much more or less it pays now. */
  strike(): void {
    const { table, seat } = this;
    const isBurst = this.dice.random() < RISK * ++this.blows;
    const prize = isBurst ? 0 : Math.round(this.first * (1 + RISE * this.blows));
    seat.luck.owed += this.left - prize;
    this.left = prize;
    this.debt.change(prize);
    table.tell('DolphinHitResp', { ChairID: seat.chair, GameScore: prize });
    if (seat.isRobot) table.tell('RedundantResp', { Type: AutoDefine.CiTun, SubType: prize, ChairID: seat.chair });
    if (isBurst) this.end();
  }

  override finish(): void {
    this.payAll();
    this.seat.send('DolphinAwardResp', { ChairID: this.seat.chair, GameScore: this.won, UserScore: this.seat.purse.amount });
    this.end();
  }

  protected get terms(): Start {
    return { GameScore: this.left, GameTime: this.waits, GameTimes: this.blows, Cannon: this.price };
  }

  protected override move(): void {
    if (this.dice.random() * BLOWS < 1) this.finish();
    else this.strike();
  }
}
