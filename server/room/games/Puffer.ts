import { AutoDefine } from '#rules/room/AutoDefine';
import { Game, type Start } from './Game';

/** By what part of its first prize a blow raises it, and how much likelier each makes that it bursts. */
const RISE = 0.2;
const RISK = 0.05;
/** Seconds until its prize is taken by itself, and that clients take longer. */
const WAITS = 60;
const SLOWNESS = 5;
/** A robot stops after about so many blows. */
const BLOWS = 3;

/** Each blow raises the puffer's prize, until the player takes that, or the puffer bursts with all of it. */
export class Puffer extends Game {
  protected readonly lasts = WAITS + SLOWNESS;
  private readonly first = this.left;
  private blows = 0;

  /** The sea remembers by how much its prize has changed. */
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
    const left = Math.round((this.endsAt - this.table.clock.now()) / 1000) - SLOWNESS;
    return { GameScore: this.left, GameTime: Math.max(1, left), GameTimes: this.blows, Cannon: this.price };
  }

  protected override move(): void {
    if (this.dice.random() * BLOWS < 1) this.finish();
    else this.strike();
  }
}
