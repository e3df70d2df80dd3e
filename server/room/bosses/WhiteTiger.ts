/*
 * Runs the white tiger's visit from a single plan: notices, arrival and end are steps at fixed
 * seconds, and the visit is over when the last step has been taken. Hits don't shorten the stay,
 * as there is no strength to wear down. A hit books harm for the ranking, may bring points and a
 * token, and can pay a win straight away. The prizes for harm follow at the end, when the ranking
 * is settled.
 */
import { BossNotice } from '#proto/BossNotice';
import { ItemId } from '#rules/ItemId';
import { tigerStages } from '#rules/sea/stages';
import { type Award, award } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { bulletsLeft } from '../../keptForRooms/goldCards';
import { addPoints } from '../../keptForRooms/rankPoints';
import { kinds, type WorldBoss } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish } from '../fish/Fish';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { Harm } from './Harm';
import { Ranking } from './Ranking';
import { Plan, type Visit } from './Visit';

/** How many seconds before its end clients are told that it leaves. */
const LEAVES = 10;
/** How much harm brings a point in the ranking of the activity "tigerHunt". */
const A_POINT = 1000;
/** How many shots with the room's highest multiple bring a token on average. */
const SHOTS_A_TOKEN = 12;

/** The white tiger. It stays for three stages, and every hit may win something. */
export class WhiteTiger implements Visit {
  fish: Fish[] = [];
  private readonly plan: Plan;
  private readonly ranking: Ranking;
  private readonly stay: number;
  private readonly comesAt: number;
  private ends = 0;
  private readonly harm = new Harm();

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
    private readonly boss: WorldBoss,
    now: number,
    announced: number,
  ) {
    const stay = tigerStages.reduce((sum, seconds) => sum + seconds, 0);
    this.stay = stay;
    this.comesAt = now + announced * 1000;
    this.ranking = new Ranking(table, boss);
    // A plan looks just at its first step, so the steps must stand in order of time. The two at
    // the same second run as listed: clients hear that the tiger is here before it is sent into
    // the sea.
    this.plan = new Plan(now, [
      [0, () => this.notice(BossNotice.Soon, announced)],
      [announced, () => this.notice(BossNotice.Here, stay)],
      [announced, (at) => this.come(at)],
      [announced + stay - LEAVES, () => this.notice(BossNotice.Leaves, LEAVES)],
      [announced + stay, () => this.end()],
    ]);
  }

  advance(now: number): boolean {
    return this.plan.advance(now);
  }

  show(seat: Seat, now: number): void {
    const Countdown = Math.ceil((this.comesAt - now) / 1000);
    if (Countdown > 0) seat.send('WorldBossNoticeResp', { Type: BossNotice.Soon, Countdown });
  }

  /**
   * Stays 0 until the tiger has arrived, as there is no fish before.
   */
  secondsLeft(now: number): number {
    return this.fish.length > 0 ? Math.max(0, Math.ceil((this.ends - now) / 1000)) : 0;
  }

  hit(seat: Seat, fish: Fish, worth: number, price: number): void {
    const { table } = this;
    const now = table.clock.now();
    this.ranking.add(seat, price);
    // These points also count for players who leave before the end.
    if (!seat.isRobot && calendarOf(table.clock).isOpen('tigerHunt')) addPoints(seat.account, 'tiger', price / A_POINT, now);
    const Award = this.tokenFor(price);
    if (Award) award(seat.account, [Award]);
    // Hits that have won something are marked as such, because a win is paid and told below just
    // if the returned harm isn't 0.
    const BloodValue = this.harm.add(seat, price, now, worth > 0 || Award !== undefined);
    if (BloodValue === 0) return;
    const AwardScore = worth * price;
    seat.purse.earn(AwardScore);
    const { kind } = fish.swimmer.kind;
    const { account, chair: ChairID } = seat;
    const LeftBullets = bulletsLeft({ account, clock: table.clock });
    const answer = { ChairID, UserID: account.id, KindID: kind, BloodValue, AwardScore, Award, Cannon: price, LeftBullets };
    table.tell('WorldBossCrashReq', answer);
    if (worth > 0) table.news.caught(seat, kind, worth, AwardScore, table.room.Level, now);
  }

  /** While the activity "luckyBoxes" is open, any hit may bring a token that opens one of its boxes. Dearer shots bring one more often. */
  private tokenFor(price: number): Award | undefined {
    const { dice, table } = this;
    if (!calendarOf(table.clock).isOpen('luckyBoxes')) return undefined;
    // Rounding down after adding a draw between 0 and 1 turns a fraction into a chance. At the
    // highest multiple the quotient is 1/12, so a draw of at least 11/12 gives a token; at half of
    // it, the draw must reach 23/24.
    const Counts = Math.floor(price / (table.room.MaxCannon * SHOTS_A_TOKEN) + dice.random());
    return Counts > 0 ? { ID: ItemId.WhiteTigerToken, Counts } : undefined;
  }

  private come(now: number): void {
    const kind = kinds.get(this.boss.boss);
    if (!kind) return;
    this.ends = now + this.stay * 1000;
    const [Stage1, Stage2, Stage3] = tigerStages.map((Time) => ({ Time, Counts: 1 }));
    // The fish gets 10 seconds more than the visit lasts, so that it is still there when the last
    // step removes it.
    this.fish = this.table.sea.sendBoss({ ...kind, seconds: this.stay + LEAVES }, now);
    for (const fish of this.fish) fish.more = { Stage1, Stage2, Stage3 };
    this.table.announce(this.fish);
  }

  private end(): void {
    const { table } = this;
    this.notice(BossNotice.Gone);
    for (const fish of this.fish) table.sea.remove(fish);
    // This also hands out the prizes, so it must run just once in a visit.
    const { own, List, Last } = this.ranking.settle();
    for (const seat of table.seats.values()) {
      // Robots and players who have done no harm have no entry. They get the lists without a rank
      // or prizes of their own.
      const { ID, Damage, Award } = own.get(seat) ?? {};
      seat.send('WorldBossAccountsResp', { List, Last, UserAWard: Award, UserRank: ID, UserDamage: Damage });
    }
  }

  private notice(Type: BossNotice, Countdown = 0): void {
    this.table.tell('WorldBossNoticeResp', { Type, Countdown });
  }
}
