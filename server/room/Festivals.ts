import type { Draft, ResponseOf } from '#proto/messages';
import { isUsual } from '#rules/rooms';
import { beastLevels } from '#rules/spring';
import { registrationDay } from '../accounts/registrationDay';
import { calendarOf } from '../calendar';
import { pigFilling } from '../keptForRooms/voyage';
import { visitorsOf } from './balance/guests';
import { kinds } from './balance/tables';
import type { Fish } from './fish/Fish';
import type { Seat } from './seats/Seat';
import type { TableForParts } from './TableForParts';
import { beastOf } from './YearBeast';

/** Seconds from one beast to the next. */
const APART = 600;
/**
 * Rooms up to this id are for players from VIP 2 on. The usual rooms for others have greater ids, and mutants come only to the first two
 * levels of those.
 */
const LAST_OF_VIPS = 104;
/** Seconds between two reports to the clients. */
const TELLS = 10;

/** What festivals bring to a table: fish of their own, a beast that gathers strength and comes, and a pig that fills with gold. */
export class Festivals {
  private next = 0;
  /** The number of the season's current beast. Null while there is no season. */
  private beasts: number | null = null;
  /** The beast that is in the sea now. */
  private beast?: Fish | undefined;
  private visitors = '';

  constructor(private readonly table: TableForParts) {}

  /** To be called several times a second. */
  advance(now: number): void {
    if (this.beast && !this.table.sea.find(this.beast.id)) this.endBeast({ BKill: false });
    if (now < this.next || !isUsual(this.table.room)) return;
    if (this.hasBeast) this.invite();
    const round = this.hasBeast ? this.round() : null;
    this.next = Math.min(now + TELLS * 1000, (round?.end ?? Number.POSITIVE_INFINITY) * 1000);
    const comes = round !== null && this.beasts !== null && round.number > this.beasts;
    this.beasts = round?.number ?? null;
    if (comes) this.comes(now);
    for (const seat of this.table.seats.values()) this.tell(seat);
  }

  /** Lets in the fish that come only during certain festivals. */
  private invite(): void {
    const { room, clock, sea } = this.table;
    const visitors = visitorsOf(room, (feast) => calendarOf(clock).isOpen(feast));
    const key = JSON.stringify(visitors);
    if (key !== this.visitors) sea.visitors = visitors;
    this.visitors = key;
  }

  /** To be called with the kind of each fish that was hit. Every hit on the beast makes it stronger. */
  hit(kind: number): void {
    if (beastLevels.some((level) => level.kind === kind)) beastOf(this.table.clock).hit(this.table.room.Level);
  }

  /** Tells a player who sits down how the festivals stand. */
  show(seat: Seat): void {
    if (this.hasVoyage(seat)) seat.send('SCOpenQHSD');
    this.tell(seat);
  }

  /** The beast doesn't come to the first room. */
  private get hasBeast(): boolean {
    const { room } = this.table;
    return isUsual(room) && room.Level > 1;
  }

  /** In the first room this festival is hidden from players who registered today: they have enough to look at. */
  private hasVoyage({ account }: Seat): boolean {
    const { room, clock } = this.table;
    const isReady = room.Level > 1 || registrationDay(account, clock.now()) > 1;
    return isUsual(room) && isReady && calendarOf(clock).current('voyage') !== undefined;
  }

  /** The number of the season's current beast, and when the next one comes. Null while there is no season. */
  private round(): { number: number; end: number } | null {
    const season = calendarOf(this.table.clock).current('qilin');
    if (!season) return null;
    const number = Math.floor((this.table.clock.now() / 1000 - season.start) / APART);
    return { number, end: season.start + (number + 1) * APART };
  }

  private get hasMutants(): boolean {
    const { GameName, Level, id } = this.table.room;
    return GameName !== 'by' || Level < 3 || id <= LAST_OF_VIPS;
  }

  /** Tells how strong the beast is. Only mutants are announced with the time at which they come. */
  tellBeast(seat: Seat): void {
    const round = this.round();
    if (!round) return;
    const { level: BossLevel, strength: CurExp, most: MaxExp } = beastOf(this.table.clock).state;
    const IsOutYearMonster = Boolean(beastLevels[BossLevel - 1]?.isMutant) && this.hasMutants && !this.beast;
    seat.send('YearMonsterInfoResp', { BossLevel, CurExp, MaxExp, IsOutYearMonster, NextCallTime: IsOutYearMonster ? round.end : 0 });
  }

  private tell(seat: Seat): void {
    if (seat.isRobot) return;
    if (this.hasBeast) this.tellBeast(seat);
    if (!this.hasVoyage(seat)) return;
    const { gold, part } = pigFilling({ account: seat.account, clock: this.table.clock });
    seat.send('SCZCJBGoldRate', { GoldRate: Math.floor(100 * part), CurGold: gold });
  }

  private comes(now: number): void {
    const { kind: id = 0, multiple = 0, isMutant = false } = beastLevels[beastOf(this.table.clock).state.level - 1] ?? {};
    const kind = kinds.get(id);
    if (!kind || (isMutant && !this.hasMutants)) return;
    const school = this.table.sea.send(kind, now);
    // The beast pays what was promised for its level, not what is usual for its kind.
    for (const { swimmer } of school) swimmer.signed = { ...kind, worth: [multiple, multiple] };
    this.beast = school[0];
    this.table.announce(school);
  }

  /** To be called for each fish that was caught. */
  caught(seat: Seat, fish: Fish, worth: number, price: number): void {
    if (fish !== this.beast) return;
    const { NickName, VipLevel: Vip } = seat.account.profile;
    this.endBeast({ BKill: true, Vip, NickName, CannonTimes: price, BossTimes: worth, WinScore: worth * price });
  }

  private endBeast(how: Draft<ResponseOf<'YearMonsterMissOrDeadTipsResp'>>): void {
    this.beast = undefined;
    this.table.tell('YearMonsterMissOrDeadTipsResp', how);
  }
}
