import { loners, rush, unmoved } from '#rules/room/templeBosses';
import type { Swim } from '#rules/sea/ways';
import { Dice } from '../Dice';
import { placesInSchool } from './schools';
import { type Formation, type Kind, kinds, type Road, type Roads, type Role, type Room, type Timetable } from './tables';
import { headingOf, timeInView, ways } from './ways';

export interface Swimmer {
  kind: Kind;
  role: Role;
  path: number;
  /** How far from the path the fish swims. */
  offset: { x: number; y: number };
  /** The fish's position at each age. Clients themselves place the kinds that are on stage. */
  swim: Swim;
  /** When the fish sets out, comes into view, leaves the view, and is gone, in seconds on the server's clock. */
  since: number;
  from: number;
  till: number;
  ends: number;
  /** Since when it hurries out of the sea, if it does. */
  rushes?: number;
  /** How many more catches it takes until the fish is gone. */
  lives: number;
  /** If it shows its worth on a sign: a copy of its kind that always pays this worth. */
  signed?: Kind;
  /** Either that it belongs to a formation, or the size of its school. */
  company: 'formation' | number;
  /** Whether a player has called it with an item. */
  isCalled?: boolean;
}

/** The sea plans so many seconds ahead, because a fish that sets out now is in view by then. */
const arrival = 7;
/** While a rest lasts, so few fish are sent that at most `fish` of them are left in its second half. */
const lull = { fish: 13, seconds: 35 };
/** Kinds that come only during a festival come so many times as often as others of their worth. */
const asOften = 4;
/** The distance between the columns and between the rows of a formation. */
const gap = { x: 75, y: 85 };
/** Where a formation begins, outside of the widest screen. */
const lead = { right: -120, left: 340 };
/** Seconds in which all others flee from a formation, and after which it sets out. */
export const flight = 2;
const pause = 2.5;

/** Decides which fish come into a room's sea, and when. */
export class Tides {
  readonly fish = new Set<Swimmer>();
  private readonly dice: Dice;
  private readonly turns = new Map<Kind, number>();
  /** The paths of each road that haven't had their turn yet. */
  private readonly waiting = new Map<Road, number[]>();
  /** Roughly how many fish were caught in the last seconds. As many will be missing when the fish that set out now arrive. */
  private eaten = 0;
  private act = -1;
  private actEnds: number;
  private prizeDue: number;
  private gameDue: number;
  private lullEnds = 0;
  /** The kinds that swim here while a boss has changed the scene, in place of the room's own. */
  cast: Partial<Record<Role, number[]>> = {};
  private guests: Partial<Record<Role, number[]>> = {};
  /** While it is true, no fish comes by itself. */
  isStill = false;
  /** While it is true, no boss and no formation comes by itself, because a greater boss is about to come. */
  isReserved = false;

  /** Simulates the last 40 seconds, so that the sea isn't empty when the first player sees it. */
  constructor(
    private readonly room: Room,
    private readonly tables: { timetable: Timetable; roads: Roads; formations: Formation[] },
    random: () => number,
    now = 0,
  ) {
    this.dice = new Dice(random);
    const begin = now - 40;
    this.actEnds = begin;
    this.prizeDue = begin + 5;
    this.gameDue = begin + this.dice.between(tables.timetable.gameEvery);
    for (let time = begin; time < now; time += 0.5) this.advance(time);
  }

  /** Kinds that come in addition to the room's own, because of a festival. */
  set visitors(visitors: Partial<Record<Role, number[]>>) {
    // Kinds that leave now are forgotten. Otherwise they would catch up on all missed turns when they come back after weeks.
    for (const kind of [...this.turns.keys()]) if (Object.values(this.guests).flat().includes(kind.kind)) this.turns.delete(kind);
    this.guests = visitors;
  }

  /** To be called about twice a second. Returns the fish that have set out. */
  advance(now: number): Swimmer[] {
    const { acts, prizeEvery, gameEvery, emptyFor } = this.tables.timetable;
    for (const fish of this.fish) if (fish.till <= now) this.fish.delete(fish);

    this.eaten *= 1 - 0.5 / arrival;

    if (this.isStill) return [];
    const come: Swimmer[] = [];
    const next = (this.act + 1) % acts.length;
    if (now >= this.actEnds && !(acts[next]?.act === 'formation' && this.hasCalled)) {
      this.act = next;
      this.actEnds = now + (acts[this.act]?.seconds ?? 0);
      const isBossAbout = this.isReserved || [...this.fish].some((fish) => fish.role === 'boss');
      if (acts[this.act]?.act === 'formation' && !isBossAbout) come.push(...this.formation(now));
      if (acts[this.act]?.act === 'boss' && !isBossAbout) come.push(...this.send('boss', now));
    }
    const act = acts[this.act];
    if (act && act.act !== 'formation' && !this.hasLoner(now)) {
      const soon = [...this.fish].filter((fish) => fish.till > now + arrival);
      const isBigAbout = soon.some((fish) => fish.role !== 'small' && fish.role !== 'middling');
      if (!isBigAbout) this.prizeDue = Math.min(this.prizeDue, now + emptyFor);
      if (now >= this.gameDue) {
        this.gameDue = now + this.dice.between(gameEvery);
        come.push(...this.send('game', now));
      } else if (now >= this.prizeDue) {
        this.prizeDue = now + this.dice.between(prizeEvery);
        come.push(...this.send('prize', now));
      }
      if (soon.length < (now < this.lullEnds ? lull.fish : act.fish) + this.eaten) {
        const middling = soon.filter((fish) => fish.role === 'middling').length;
        come.push(...this.send(middling < act.middling * act.fish ? 'middling' : 'small', now));
      }
    }
    return come;
  }

  /** Whether a fish is there that a player has called. Formations wait for it, because they would sweep away what somebody has paid for. */
  private get hasCalled(): boolean {
    for (const fish of this.fish) if (fish.isCalled) return true;
    return false;
  }

  /** Whether a boss is there that wants the sea to itself, and stays until fish that set out now would arrive. */
  private hasLoner(now: number): boolean {
    for (const { kind, till } of this.fish) if (loners.includes(kind.kind) && till > now + arrival) return true;
    return false;
  }

  /** Lets few fish come for a while. */
  rest(now: number): void {
    this.lullEnds = now + lull.seconds;
  }

  /** Sends the next fish of a role, or a school. Lamps and horns use it, too. */
  send(role: Role, now: number): Swimmer[] {
    const kind = this.next(role);
    const [least, most] = kind.school ?? [1, 1];
    return this.sendKind(kind, role, now, least + Math.floor(this.dice.random() * (most - least + 1)));
  }

  sendKind(kind: Kind, role: Role, now: number, count = 1, path = this.nextPath(kind.road)): Swimmer[] {
    const seconds = kind.seconds * (kind.road === 'stage' ? 1 : this.dice.between([0.85, 1.15]) * this.stretch(kind.road, path));
    const middle = this.swim(path, seconds, { x: 0, y: 0 });
    if (loners.includes(kind.kind)) this.leaveTo(now);
    const offsets = count > 1 ? placesInSchool(kind.kind, count, headingOf(middle), this.dice.random) : [{ x: 0, y: 0 }];
    return this.add(offsets.map((offset) => this.swimmer({ kind, role, path, offset, since: now, company: count }, seconds)));
  }

  /** To be called when a catch of this fish was paid. */
  caught(fish: Swimmer): void {
    fish.lives--;
    if (fish.lives > 0) return;
    this.fish.delete(fish);
    this.eaten++;
  }

  /** Sends a formation, for which all other fish leave. */
  private formation(now: number): Swimmer[] {
    const formation = this.dice.pick(this.tables.formations);
    return formation ? this.sendFormation(formation, now) : [];
  }

  sendFormation({ path, seconds, heads, picture }: Formation, now: number): Swimmer[] {
    // All fish that are there flee.
    for (const fish of this.fish) fish.till = fish.ends = Math.min(fish.till, now + flight);
    const roles: Record<string, Role> = { a: 'small', b: 'small', m: 'middling', P: 'prize' };
    const cast = new Map(Object.entries(roles).map(([letter, role]) => [letter, { role, kind: this.next(role) }]));
    const middle = (picture.length - 1) / 2;
    const fish = picture.flatMap((row, y) =>
      [...row].flatMap((letter, x) => {
        const part = cast.get(letter);
        if (!part) return [];
        const offset = { x: lead[heads] + (heads === 'right' ? -x : x) * gap.x, y: (y - middle) * gap.y };
        return this.swimmer({ ...part, path, offset, since: now + pause, company: 'formation' }, seconds);
      }),
    );
    return this.add(fish);
  }

  /** Lets all fish hurry out, because a boss wants the sea to himself. */
  private leaveTo(now: number): void {
    const sooner = (time: number) => (time > now ? now + (time - now) / rush : time);
    for (const fish of this.fish) {
      if (unmoved.includes(fish.kind.kind) || fish.rushes !== undefined) continue;
      Object.assign(fish, { rushes: now, from: sooner(fish.from), till: sooner(fish.till), ends: sooner(fish.ends) });
    }
  }

  private swimmer(fish: Omit<Swimmer, 'swim' | 'from' | 'till' | 'ends' | 'lives'>, seconds: number): Swimmer {
    const swim = this.swim(fish.path, seconds, fish.offset);
    const [from, till] = fish.kind.road === 'stage' ? [0, seconds] : timeInView(swim);
    const { since, kind } = fish;
    return { ...fish, swim, from: since + from, till: since + till, ends: since + seconds, lives: kind.lives ?? 1, ...this.signOf(kind) };
  }

  /** Draws the worth that a fish shows on its sign. Twice the worth is half as frequent. */
  private signOf(kind: Kind): Pick<Swimmer, 'signed'> {
    if (!kind.sign) return {};
    const [least, most] = kind.worth;
    const worth = Math.round(1 / (1 / most + (1 / least - 1 / most) * this.dice.random()));
    return { signed: { ...kind, worth: [worth, worth] } };
  }

  private swim(Path: number, LifeTime: number, { x: PointX, y: PointY }: { x: number; y: number }): Swim {
    const swim = ways.swim({ Path, LifeTime, PointX, PointY, Params: [0, ...(this.tables.roads.loop.legs ?? [])] });
    if (!swim) throw new Error(`There is no path ${Path}`);
    return swim;
  }

  /** All paths of a road are used before one is used again, so that schools keep apart. */
  private nextPath(road: Road): number {
    let paths = this.waiting.get(road) ?? [];
    if (paths.length === 0) paths = [...this.tables.roads[road].paths];
    this.waiting.set(road, paths);
    const [path = 0] = paths.splice(Math.floor(this.dice.random() * paths.length), 1);
    return path;
  }

  /** How long this path is, compared with the average of its road. Fish live longer on longer paths, so that all swim at the same speed. */
  private stretch(road: Road, path: number): number {
    const { paths } = this.tables.roads[road];
    const lengthOf = (one: number) => this.swim(one, 1, { x: 0, y: 0 }).way.length;
    return (lengthOf(path) * paths.length) / paths.reduce((sum, one) => sum + lengthOf(one), 0);
  }

  private add(fish: Swimmer[]): Swimmer[] {
    for (const one of fish) this.fish.add(one);
    return fish;
  }

  /** The kinds of a role take turns, in an order that nobody can foresee. A kind that is worth four times as much comes half as often. */
  private next(role: Role): Kind {
    let next: Kind | undefined;
    const visitors = this.guests[role] ?? [];
    const all = [...(this.cast[role] ?? this.room[role]), ...visitors].flatMap((id) => kinds.get(id) ?? []);
    const begun = all.flatMap((kind) => this.turns.get(kind) ?? []);
    const first = begun.length > 0 ? Math.min(...begun) : 0;
    for (const kind of all) if (!next || this.turn(kind, first) < this.turn(next, first)) next = kind;
    if (!next) throw new Error(`The room has no ${role} fish`);
    const rests = Math.sqrt(next.worth[0]) * (0.5 + this.dice.random());
    this.turns.set(next, this.turn(next, first) + (visitors.includes(next.kind) ? rests / asOften : rests));
    return next;
  }

  /** When this kind's turn comes. Kinds that are new here start level with those whose turn is next. */
  private turn(kind: Kind, first: number): number {
    const turn = this.turns.get(kind) ?? first + Math.sqrt(kind.worth[0]) * this.dice.random();
    this.turns.set(kind, turn);
    return turn;
  }
}
