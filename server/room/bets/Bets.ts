import type { OutcomeOf } from '#proto/answers';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { betVip, duelBet, readBets, toadBet } from '#rules/room/bets';
import { spend } from '../../accounts/award';
import { Debt } from '../../accounts/Debt';
import { table as rowsOf } from '../../tables';
import { kinds } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish } from '../fish/Fish';
import { happenings } from '../robots/rivals';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';
import { fighters, type Round, resultOf, resultsBefore, roundAt } from './rounds';

/** Milliseconds between two bets at other tables, which are made up. */
const APART = 900;
/** If the player who has caught the toad has bet on the right colour, this part of the stake is paid in addition. */
const EXTRA = 0.01;

/** What a player has staked on each side. It is noted as a debt until the end, so that it comes back if the server dies. */
interface Stake {
  readonly sides: number[];
  readonly debt: Debt;
}

/** Bets at a table. Each stake is taken once, and each win is paid once, even if its player isn't connected. */
export class Bets {
  private round: Round | null = null;
  private readonly stakes = new Map<Seat, Stake>();
  private toad?: Fish;
  private catcher?: Seat;
  private hasHunt = false;
  /** The number of the last round that this table has begun or left out. */
  private done: number;
  /** The moment up to which bets at other tables have been told. */
  private told = 0;

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {
    this.done = roundAt(table.clock.now()).number;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    if (!this.round) this.begin(now);
    const { round, toad, table } = this;
    if (!round) return;
    const passed = (now - round.start) / 1000;
    if (passed < round.open) {
      this.tellOthers(round, now);
      return;
    }
    if (round.kind === toadBet && !this.hasHunt) this.sendToad(round, now);
    const isHunted = toad !== undefined && table.sea.find(toad.id) !== undefined;
    if (passed >= round.ends || (round.kind === toadBet && this.hasHunt && !isHunted && passed >= round.open + 3)) this.conclude();
  }

  /** Tells a player who sits down that bets are open. */
  show(seat: Seat): void {
    if (this.round) seat.send('FiveColourBetStateResp', { BetType: this.round.kind, LeftTime: this.secondsLeft });
  }

  tell(seat: Seat): void {
    const round = this.round ?? roundAt(this.table.clock.now());
    const all = this.round ? this.others(round, round.start, this.table.clock.now()) : [];
    const { stakes } = readBets(rowsOf('CfgConfig'), round.kind);
    const bosses = round.kind === duelBet ? fighters(round) : [];
    const Info = round.weights.map((_, side) => {
      const here = [...this.stakes.values()].reduce((sum, { sides }) => sum + (sides[side] ?? 0), 0);
      const there = all.reduce((sum, bet) => sum + (bet.side === side + 1 ? (stakes[bet.stake - 1] ?? 0) : 0), 0);
      return { ElementID: side + 1, BetTotal: here + there, BetScore: this.stakes.get(seat)?.sides[side] ?? 0, BossID: bosses[side] };
    });
    seat.send('FiveColourBetInfoResp', { Info });
  }

  tellPast(seat: Seat): void {
    const { clock } = this.table;
    seat.send('FiveColourAwardLogResp', { Info: resultsBefore(this.round ?? roundAt(clock.now()), clock, this.dice) });
  }

  /** A player wants to bet. The whole table is told of it, but a refusal is told only to the player. */
  bet(seat: Seat, ElementID = 0, BetID = 0): void {
    const ResCode = this.stake(seat, ElementID - 1, BetID);
    const answer = { ResCode, UserID: seat.account.id, ElementID, BetID };
    if (ResCode === 'done') this.table.tell('FiveColourBetReq', answer);
    else seat.send('FiveColourBetReq', answer);
  }

  private stake(seat: Seat, side: number, BetID: number): OutcomeOf<'FiveColourBetReq'> {
    const { round } = this;
    const { most, stakes } = readBets(rowsOf('CfgConfig'), round?.kind ?? toadBet);
    const Counts = stakes[BetID - 1];
    if (!round || this.secondsLeft === 0 || !Counts || round.pays[side] === undefined) return 'closed';
    if (seat.account.profile.VipLevel < betVip) return 'closed';
    const staked = sumOf(this.stakes.get(seat)?.sides);
    if (staked + Counts > most) return 'capped';
    // The others at the table learn of the spent gold from the player's client.
    if (!spend(seat.account, { ID: ItemId.Gold, Counts })) return 'tooFew';
    const stake = this.stakes.get(seat) ?? { sides: round.pays.map(() => 0), debt: new Debt(seat.account, ItemId.Gold, 0) };
    this.stakes.set(seat, stake);
    stake.sides[side] = (stake.sides[side] ?? 0) + Counts;
    stake.debt.change(staked + Counts);
    return 'done';
  }

  /** To be called for each fish that was caught. */
  caught(seat: Seat, fish: Fish): void {
    if (fish === this.toad) this.catcher = seat;
  }

  /** Players who leave get their stakes back as long as bets are open. After that they are paid at once what they have won. */
  end(seat: Seat): void {
    const stake = this.stakes.get(seat);
    if (!stake || !this.round) return;
    this.stakes.delete(seat);
    stake.debt.end();
    if (this.secondsLeft > 0) seat.purse.earn(sumOf(stake.sides));
    else seat.purse.earn(this.wonBy(this.round, seat, stake).won);
  }

  private get secondsLeft(): number {
    const { round, table } = this;
    return round ? Math.max(0, Math.ceil(round.open - (table.clock.now() - round.start) / 1000)) : 0;
  }

  private begin(now: number): void {
    const round = roundAt(now);
    if (round.number === this.done) return;
    this.done = round.number;
    const { GameName, Level } = this.table.room;
    // If nobody sat here when the round began, the table leaves it out.
    if (GameName !== 'by' || Level === 1 || !this.table.seaPlan.allows('bets') || now > round.start + 5000) return;
    this.open({ ...round, start: now });
  }

  /** Opens that round now. */
  open(round: Round): void {
    this.conclude();
    this.done = roundAt(this.table.clock.now()).number;
    Object.assign(this, { round, told: round.start, hasHunt: false, toad: undefined, catcher: undefined });
    this.table.tell('FiveColourBetStateResp', { BetType: round.kind, LeftTime: round.open });
  }

  private tellOthers(round: Round, now: number): void {
    for (const { who, side, stake } of this.others(round, this.told, now)) {
      this.table.tell('FiveColourBetReq', { ResCode: 'done', UserID: who, ElementID: side, BetID: stake });
    }
    this.told = now + 1;
  }

  /** Bets at other tables, which are made up. */
  private others({ number, pays, start, open }: Round, from: number, to: number) {
    const end = Math.min(to, start + open * 1000);
    return happenings(`bets ${number}`, APART, from, end).map(({ who, luck }) => ({
      who: who.account.id,
      side: 1 + Math.floor(luck * pays.length),
      // Mostly small stakes.
      stake: 1 + Math.floor(((luck * 97) % 1) ** 2 * 4),
    }));
  }

  /** When no more bets are taken, the toad comes, and the whole table hunts it. */
  private sendToad({ ends, open }: Round, now: number): void {
    const { sea, seaPlan } = this.table;
    const kind = kinds.get(GreatFish.ColorfulToad);
    this.hasHunt = true;
    if (!kind || !seaPlan.allows('boss')) return;
    const fish = sea.sendBoss({ ...kind, seconds: ends - open }, now);
    this.toad = fish[0];
    this.table.announce(fish);
  }

  private conclude(): void {
    const { round, table, toad, catcher } = this;
    if (!round) return;
    this.round = null;
    if (toad) table.sea.remove(toad);
    const result = resultOf(round, table.clock, this.dice);
    const NickName = catcher?.account.profile.NickName;
    for (const seat of table.seats.values()) {
      const stake = this.stakes.get(seat);
      const { won, extra } = stake ? this.wonBy(round, seat, stake) : { won: 0, extra: 0 };
      stake?.debt.end();
      // The player's client tells the others when it has shown the result.
      seat.purse.earn(won, false);
      seat.send('FiveColourAwardResp', { ElementID: stake ? result : 0, NickName, BetAward: won - extra, ExtraAward: extra });
    }
    this.stakes.clear();
  }

  private wonBy(round: Round, seat: Seat, { sides }: Stake): { won: number; extra: number } {
    const side = resultOf(round, this.table.clock, this.dice) - 1;
    const staked = sides[side] ?? 0;
    const extra = seat === this.catcher ? Math.floor(staked * EXTRA) : 0;
    return { won: Math.floor(staked * (round.pays[side] ?? 0)) + extra, extra };
  }
}

const sumOf = (sides: readonly number[] = []) => sides.reduce((sum, side) => sum + side, 0);
