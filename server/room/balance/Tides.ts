import { type Formation, type Kind, kinds, type Roads, type Role, type Room, type Timetable } from './tables';

export interface Swimmer {
  kind: Kind;
  role: Role;
  path: number;
  /** Its life on that path, and when that began. */
  seconds: number;
  since: number;
  /** When it comes into view and when it is out of it, in seconds on the sea's clock. */
  from: number;
  till: number;
  /** Catches left until it is gone. */
  lives: number;
  /** Its place in a formation, from the middle. */
  offset?: { x: number; y: number };
}

/** Seconds that the sea looks ahead: a fish that sets out now is in view by then. */
const arrival = 6;
/** Between the columns and the rows of a formation, and what it swims in a second. */
const gap = { x: 75, y: 85 };
const pace = 82;
const screen = 1334;

/** Decides what comes into a room's sea, and when. */
export class Tides {
  readonly fish = new Set<Swimmer>();
  private readonly turns = new Map<Kind, number>();
  /** Catches of the last seconds, roughly. As many will be missing when those that set out now arrive. */
  private eaten = 0;
  private act = -1;
  private actEnds: number;
  private prizeDue: number;
  private gameDue: number;

  /** The sea has been alive for a while when the first player looks at it. */
  constructor(
    private readonly room: Room,
    private readonly tables: { timetable: Timetable; roads: Roads; formations: Formation[] },
    private readonly random: () => number,
    now = 0,
  ) {
    const begin = now - 40;
    this.actEnds = begin;
    this.prizeDue = begin + 5;
    this.gameDue = begin + this.between(tables.timetable.gameEvery);
    for (let time = begin; time < now; time += 0.5) this.advance(time);
  }

  /** To be called about twice a second. Answers what came. */
  advance(now: number): Swimmer[] {
    const { acts, prizeEvery, gameEvery, emptyFor } = this.tables.timetable;
    for (const fish of this.fish) if (fish.till <= now) this.fish.delete(fish);

    this.eaten *= 1 - 0.5 / arrival;

    const come: Swimmer[] = [];
    if (now >= this.actEnds) {
      this.act = (this.act + 1) % acts.length;
      this.actEnds = now + (acts[this.act]?.seconds ?? 0);
      const isBossAbout = [...this.fish].some((fish) => fish.role === 'boss');
      if (acts[this.act]?.act === 'formation' && !isBossAbout) come.push(...this.formation(now));
      if (acts[this.act]?.act === 'boss' && !isBossAbout) come.push(...this.send('boss', now));
    }
    const act = acts[this.act];
    if (act && act.act !== 'formation') {
      const soon = [...this.fish].filter((fish) => fish.till > now + arrival);
      const isBigAbout = soon.some((fish) => fish.role !== 'small' && fish.role !== 'middling');
      if (!isBigAbout) this.prizeDue = Math.min(this.prizeDue, now + emptyFor);
      if (now >= this.gameDue) {
        this.gameDue = now + this.between(gameEvery);
        come.push(...this.send('game', now));
      } else if (now >= this.prizeDue) {
        this.prizeDue = now + this.between(prizeEvery);
        come.push(...this.send('prize', now));
      }
      if (soon.length < act.fish + this.eaten) {
        const middling = soon.filter((fish) => fish.role === 'middling').length;
        come.push(...this.send(middling < act.middling * act.fish ? 'middling' : 'small', now));
      }
    }
    return come;
  }

  /** Sends the next fish of a role, or a school of them. A lamp and a horn do so too. */
  send(role: Role, now: number): Swimmer[] {
    const kind = this.next(role);
    const { seen, paths } = this.tables.roads[kind.road];
    const path = this.pick(paths) ?? 0;
    const [least, most] = kind.school ?? [1, 1];
    const seconds = kind.seconds * this.between([0.85, 1.15]);
    return this.add(
      Array.from({ length: least + Math.floor(this.random() * (most - least + 1)) }, () => ({
        kind,
        role,
        path,
        seconds,
        since: now,
        from: now + seen[0] * seconds,
        till: now + seen[1] * seconds,
        lives: kind.lives ?? 1,
      })),
    );
  }

  /** One catch of it was paid. */
  caught(fish: Swimmer): void {
    fish.lives--;
    if (fish.lives > 0) return;
    this.fish.delete(fish);
    this.eaten++;
  }

  /** It sweeps the sea and has it to itself. */
  private formation(now: number): Swimmer[] {
    this.fish.clear();
    const formation = this.pick(this.tables.formations);
    if (!formation) return [];
    const roles: Record<string, Role> = { a: 'small', b: 'small', m: 'middling', P: 'prize' };
    const cast = new Map(Object.entries(roles).map(([letter, role]) => [letter, { role, kind: this.next(role) }]));
    const { path, seconds, heads } = formation;
    const middle = (formation.picture.length - 1) / 2;
    const fish = formation.picture.flatMap((row, y) =>
      [...row].flatMap((letter, x) => {
        const part = cast.get(letter);
        if (!part) return [];
        const from = now + 1 + (x * gap.x) / pace;
        const offset = { x: heads === 'right' ? -x * gap.x : x * gap.x, y: (y - middle) * gap.y };
        return { ...part, path, seconds, since: now, from, till: from + screen / pace, lives: 1, offset };
      }),
    );
    return this.add(fish);
  }

  private add(fish: Swimmer[]): Swimmer[] {
    for (const one of fish) this.fish.add(one);
    return fish;
  }

  /** The kinds of a role take turns that nobody can foresee. One worth four times as much comes half as often. */
  private next(role: Role): Kind {
    let next: Kind | undefined;
    for (const id of this.room[role]) {
      const kind = kinds.get(id);
      if (kind && (!next || this.turn(kind) < this.turn(next))) next = kind;
    }
    if (!next) throw new Error(`The room has no ${role} fish`);
    this.turns.set(next, this.turn(next) + Math.sqrt(next.worth[0]) * (0.5 + this.random()));
    return next;
  }

  private turn(kind: Kind): number {
    const turn = this.turns.get(kind) ?? Math.sqrt(kind.worth[0]) * this.random();
    this.turns.set(kind, turn);
    return turn;
  }

  private pick<Item>(items: readonly Item[]): Item | undefined {
    return items[Math.floor(this.random() * items.length)];
  }

  private between([least, most]: readonly [number, number]): number {
    return least + this.random() * (most - least);
  }
}
