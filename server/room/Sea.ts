import { type Swimmer, Tides } from './balance/Tides';
import { formations, type Role, type Room, roads, timetable } from './balance/tables';
import { Fish } from './Fish';
import { canFreeze } from './fishTypes';

/** Milliseconds between two looks at what should come. */
const PACE = 500;

/** The fish of one table. Where they are follows from the server's clock alone. */
export class Sea {
  private readonly fish = new Map<number, Fish>();
  private readonly tides: Tides;
  private lastId = 0;
  private nextLook: number;
  private frozenTill = 0;

  constructor(
    room: Room,
    random: () => number,
    private lastStep: number,
  ) {
    this.tides = new Tides(room, { timetable, roads, formations }, random, lastStep / 1000);
    for (const swimmer of this.tides.fish) this.add(swimmer);
    this.nextLook = lastStep + PACE;
  }

  /** Answers who came, each school by itself. */
  advance(now: number): Fish[][] {
    this.hold(now);
    this.lastStep = now;
    if (now < this.nextLook) return [];
    this.nextLook = now + PACE;
    const schools = new Map<string, Fish[]>();
    for (const swimmer of this.tides.advance(now / 1000)) {
      const key = swimmer.offset ? 'formation' : `${swimmer.kind.kind} ${swimmer.path}`;
      const school = schools.get(key) ?? [];
      school.push(this.add(swimmer));
      schools.set(key, school);
    }
    for (const [id, { swimmer }] of this.fish) if (!this.tides.fish.has(swimmer)) this.fish.delete(id);
    return [...schools.values()];
  }

  /** A fish that lives. */
  find(id: number | undefined, now: number): Fish | undefined {
    const fish = this.fish.get(id ?? 0);
    return fish?.lives(now) ? fish : undefined;
  }

  /** Those that can be seen. */
  inView(now: number): Fish[] {
    return this.all().filter((fish) => fish.isInView(now));
  }

  all(): Fish[] {
    return [...this.fish.values()];
  }

  get hasFormation(): boolean {
    return this.all().some(({ swimmer }) => swimmer.offset);
  }

  get hasBoss(): boolean {
    return this.all().some(({ swimmer }) => swimmer.role === 'boss');
  }

  /** One catch of it was paid. */
  caught(fish: Fish): void {
    this.tides.caught(fish.swimmer);
    if (fish.swimmer.lives <= 0) this.fish.delete(fish.id);
  }

  /** The next fish of that role comes at once. It appears in the middle of things, with a third of its way behind it. */
  call(role: Role, chair: number, now: number): Fish[] {
    return this.tides.send(role, now / 1000).map((swimmer) => {
      const ahead = swimmer.seconds / 3;
      swimmer.from = now / 1000;
      swimmer.till -= ahead;
      return this.add(swimmer, chair);
    });
  }

  /** Fish stand still, and live so much longer. */
  freeze(seconds: number, now: number): void {
    this.frozenTill = Math.max(this.frozenTill, now + seconds * 1000);
  }

  /** Seconds for which fish still stand. */
  frozen(now: number): number {
    return Math.max(0, this.frozenTill - now) / 1000;
  }

  private hold(now: number): void {
    const held = (Math.min(now, this.frozenTill) - this.lastStep) / 1000;
    if (held <= 0) return;
    for (const { swimmer } of this.fish.values()) {
      if (!canFreeze(swimmer.kind.kind)) continue;
      swimmer.since += held;
      swimmer.from += held;
      swimmer.till += held;
    }
  }

  private add(swimmer: Swimmer, caller?: number): Fish {
    const fish = new Fish(++this.lastId, swimmer, caller);
    this.fish.set(fish.id, fish);
    return fish;
  }
}
