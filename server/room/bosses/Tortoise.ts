/*
 * Runs the black tortoise's visit as a chain of times that are checked on every advance: a plan
 * announces it and lets it come with its guards, the fall of the last guard sets when the seal is
 * gone, and a deadline ends the visit if the hunters are too slow. A hit first books harm and
 * strength, and then goes on to the guard or the tortoise. The list of fish starts with the
 * tortoise, and the guards are taken out as they fall. Escape and defeat both set the flag that
 * ends the visit.
 */
import { BossNotice, GuardsEnd } from '#proto/BossNotice';
import type { Odds } from '../balance/Odds';
import { type Kind, kinds, type WorldBoss } from '../balance/tables';
import type { Fish, FishRecord } from '../fish/Fish';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import type { Finales } from './Finales';
import { Harm } from './Harm';
import { Health } from './Health';
import { Ranking } from './Ranking';
import type { StarPosts } from './StarPosts';
import { Plan, type Visit } from './Visit';

/** How many seconds its arrival is shown, and the breaking of its seal. */
const SHOW = 7;
const BREAKS = 8;

/** The black tortoise. It is sealed until all seven guards are beaten. Then it can be hunted itself. */
export class Tortoise implements Visit {
  fish: Fish[] = [];
  fallen: FishRecord[] = [];
  /**
   * Filled when the fish come. A hit on a fish without an entry here is ignored.
   */
  private readonly health = new Map<Fish, Health>();
  private readonly harm = new Map<Fish, Harm>();
  private readonly ranking: Ranking;
  private readonly plan: Plan;
  private readonly comesAt: number;
  /** When the tortoise escapes. */
  private deadline = Number.POSITIVE_INFINITY;
  /**
   * Infinite except while the seal breaks, so that unsealing happens once.
   */
  private unsealsAt = Number.POSITIVE_INFINITY;
  private isOver = false;

  constructor(
    private readonly table: TableForParts & { readonly posts: StarPosts },
    private readonly boss: WorldBoss,
    private readonly odds: Odds,
    private readonly finales: Finales,
    now: number,
    announced: number,
  ) {
    this.ranking = new Ranking(table, boss);
    this.comesAt = now + announced * 1000;
    this.plan = new Plan(now, [
      [0, () => table.tell('XuanWuAdvanceNoticeResp', { ResType: BossNotice.Soon, Duration: announced })],
      [announced, () => table.tell('XuanWuAdvanceNoticeResp', { ResType: BossNotice.Here, Duration: 0 })],
      [announced + SHOW, (at) => this.come(at)],
    ]);
  }

  advance(now: number): boolean {
    this.plan.advance(now);
    if (now >= this.unsealsAt) this.unseal();
    if (now >= this.deadline && !this.isOver) this.escape();
    return !this.isOver;
  }

  /**
   * Rounds up, so 9.2 seconds left are told as 10. Once the time is reached, nothing is sent.
   */
  show(seat: Seat, now: number): void {
    const Duration = Math.ceil((this.comesAt - now) / 1000);
    if (Duration > 0) seat.send('XuanWuAdvanceNoticeResp', { ResType: BossNotice.Soon, Duration });
  }

  secondsLeft(): number {
    return 0;
  }

  hit(seat: Seat, fish: Fish, worth: number, price: number): void {
    const health = this.health.get(fish);
    if (!health) return;
    this.ranking.add(seat, price);
    // A hit that wins something costs a life, and one that wins nothing just lowers the strength.
    // This must come before the strength is read and the hit is passed on, since both depend on
    // the lives left.
    health.hit(worth > 0);
    fish.more = { XuanWuHP: health.strength };
    this.tellHarm(seat, fish, price);
    const score = worth * price;
    if (fish === this.fish[0]) this.hitBoss(seat, fish, health, score, price);
    else this.hitGuard(seat, fish, health, score);
  }

  /** Tells the table how much harm the hit has done. What the hit pays is told in another message. */
  private tellHarm(seat: Seat, fish: Fish, price: number): void {
    const { table, harm } = this;
    const own = harm.get(fish) ?? new Harm();
    harm.set(fish, own);
    const BloodValue = own.add(seat, price, table.clock.now(), false);
    const KindID = fish.swimmer.kind.kind;
    if (BloodValue > 0)
      table.tell('WorldBossXuanWuCrashReq', { ChairID: seat.chair, UserID: seat.account.id, KindID, BloodValue, Cannon: price });
  }

  private hitGuard(seat: Seat, fish: Fish, health: Health, score: number): void {
    const { table } = this;
    const FishID = fish.swimmer.kind.kind;
    // The call also remembers the strength that it lets through: after 1000, a strength of 981 is
    // held back and 979 is sent. A lost life is sent at once, because it sets the count of hits to
    // 0.
    if (health.tells()) table.tell('XuanWuShouHuStatusResp', { FishID, FishHP: health.strength });
    if (score === 0) return;
    seat.purse.earn(score);
    if (health.left > 0) {
      table.tell('XuanWuShouHuBreakAwardResp', { FishID, AwardScore: score, ChairID: seat.chair });
      return;
    }
    // Taken out before the count below, where a length of 1 means that just the tortoise is left.
    this.take(fish);
    this.fallen.push({ ...fish.record, XuanWuHP: 0 });
    table.tell('XuanWuShouHuDeadResp', { FishID, Score: score, ChairID: seat.chair, NickName: seat.account.profile.NickName });
    table.posts.add(FishID, this.harm.get(fish)?.done);
    if (this.fish.length === 1) this.breakSeal();
  }

  private hitBoss(seat: Seat, fish: Fish, health: Health, score: number, price: number): void {
    const { table } = this;
    // The last blow isn't paid here, as its score goes to the finale. No strength of 0 is sent
    // either.
    if (health.left === 0) {
      this.beat(seat, fish, score, price);
      return;
    }
    if (health.tells()) table.tell('XuanWuHPResp', { FishHP: health.strength });
    if (score === 0) return;
    seat.purse.earn(score);
    table.tell('XuanWuBreakAwardResp', { AwardScore: score, ChairID: seat.chair });
  }

  private come(now: number): void {
    const { boss, table } = this;
    const [guarded = 0, free = 0] = boss.seconds ?? [];
    const send = (id: number, seconds: number) => {
      const kind = kinds.get(id);
      const fish = kind ? table.sea.sendBoss({ ...kind, seconds }, now) : [];
      for (const one of fish) this.health.set(one, healthOf(one.swimmer.kind, this.odds, id === boss.boss));
      return fish;
    };
    // So long that they never leave by themselves: this class removes them.
    this.fish = [boss.boss, ...(boss.guards ?? [])].flatMap((kind) => send(kind, guarded + BREAKS + free + SHOW));
    for (const fish of this.fish) fish.more = { XuanWuHP: 1000 };
    if (this.fish[0]) this.fish[0].isSealed = true;
    // Holds for the guards. When the last of them falls, breakSeal sets a new one for the
    // tortoise.
    this.deadline = now + guarded * 1000;
    table.tell('XuanWuShouHuOutResp');
    table.announce(this.fish);
  }

  private breakSeal(): void {
    this.fallen = [];
    const now = this.table.clock.now();
    this.unsealsAt = now + BREAKS * 1000;
    // Counted from the fall of the last guard, so time that the guards left over is lost. The
    // breaking is added on top, which leaves the tortoise its full time without the seal.
    this.deadline = now + (BREAKS + (this.boss.seconds?.[1] ?? 0)) * 1000;
    this.table.tell('XuanWuStage1OverResp', { OverType: GuardsEnd.Beaten });
  }

  private unseal(): void {
    this.unsealsAt = Number.POSITIVE_INFINITY;
    const [tortoise] = this.fish;
    if (!tortoise) return;
    tortoise.isSealed = false;
    tortoise.station = Math.round(this.table.clock.now() / 1000 - tortoise.swimmer.since);
    // One below full, as clients take a round number for a lost life.
    tortoise.more = { XuanWuHP: 999 };
  }

  private escape(): void {
    this.isOver = true;
    for (const fish of [...this.fish]) this.take(fish);
    // The posts vanish at once here, while after a victory they stay for another minute.
    this.table.posts.close();
    this.table.tell('XuanWuStage1OverResp', { OverType: GuardsEnd.Fled });
  }

  /** It was beaten. The ranking is sent at once, but clients show it only when the tortoise has ended its strikes for the catcher. */
  private beat(seat: Seat, fish: Fish, score: number, price: number): void {
    const { table } = this;
    // The next advance returns false, and Visits lets go of this object. The posts and the finale
    // go on without it.
    this.isOver = true;
    this.take(fish);
    table.posts.closeSoon();
    const { own, List, Last } = this.ranking.settle();
    for (const one of table.seats.values()) {
      one.send('XuanWuRankInfoResp', { IsLaterRank: true, List: [...(Last ? [Last] : []), ...List], Self: own.get(one) });
    }
    const { kind } = fish.swimmer.kind;
    const worth = score / price;
    this.finales.begin(seat, fish, score, price, () => table.news.caught(seat, kind, worth, score, table.room.Level, table.clock.now()));
  }

  private take(fish: Fish): void {
    this.fish = this.fish.filter((one) => one !== fish);
    this.table.sea.remove(fish);
  }
}

/**
 * A kind without a number of lives falls at its first win. The mean of its odds serves as the
 * number of hits that a life takes on average.
 */
function healthOf(kind: Kind, odds: Odds, isBoss: boolean): Health {
  return new Health(kind.lives ?? 1, odds.mean(kind), isBoss);
}
