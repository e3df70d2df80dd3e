import { isRestless, roleOf } from '#rules/room/FishRole';
import { stageOf, stations } from '#rules/sea/stages';
import { type Swimmer, Tides } from '../balance/Tides';
import { type Formation, formations, type Kind, type Role, type Room, roads, timetable } from '../balance/tables';
import { Fish } from './Fish';

/** Milliseconds between two looks at what should come. */
const PACE = 500;

/** The fish of one table. Where they are follows from the server's clock alone. */
export class Sea {
  private readonly fish = new Map<number, Fish>();
  private readonly tides: Tides;
  private lastId = 0;
  private nextLook: number;
  private frozenTill = 0;
  /** Those whose time to set out is still to come. */
  private coming: Swimmer[] = [];
  private ordered: Swimmer[] = [];

  constructor(
    room: Room,
    random: () => number,
    private lastStep: number,
  ) {
    this.tides = new Tides(room, { timetable, roads, formations }, random, lastStep / 1000);
    for (const swimmer of this.tides.fish) this.add(swimmer);
    this.nextLook = lastStep + PACE;
  }

  /** Answers who came, each school by itself, and whether a formation is near: all others flee from it. */
  advance(now: number): { schools: Fish[][]; isFormationNear: boolean } {
    this.hold(now);
    this.lastStep = now;
    let isFormationNear = false;
    if (now >= this.nextLook) {
      this.nextLook = now + PACE;
      const news = [...this.ordered, ...this.tides.advance(now / 1000)];
      this.ordered = [];
      isFormationNear = news.some(({ company }) => company === 'formation');
      this.coming.push(...news);
      for (const fish of this.fish.values()) if (fish.hasEnded(now)) this.fish.delete(fish.id);
    }
    const schools = new Map<string, Fish[]>();
    for (const swimmer of this.coming.filter(({ since }) => since * 1000 <= now)) {
      const key = swimmer.company === 'formation' ? swimmer.company : `${swimmer.kind.kind} ${swimmer.path}`;
      schools.set(key, [...(schools.get(key) ?? []), this.add(swimmer)]);
    }
    if (schools.size > 0) this.coming = this.coming.filter(({ since }) => since * 1000 > now);
    return { schools: [...schools.values()], isFormationNear };
  }

  /** A fish that lives. */
  find(id = 0): Fish | undefined {
    return this.fish.get(id);
  }

  /** Those that can be seen. */
  inView(now: number): Fish[] {
    return this.all().filter((fish) => fish.isInView(now));
  }

  all(): Fish[] {
    return [...this.fish.values()];
  }

  /** One is here, or announced. */
  get hasFormation(): boolean {
    return [...this.tides.fish].some(({ company }) => company === 'formation');
  }

  get hasBoss(): boolean {
    return this.all().some(({ swimmer }) => swimmer.role === 'boss');
  }

  /** One catch of it was paid. */
  caught(fish: Fish): void {
    this.tides.caught(fish.swimmer);
    if (fish.swimmer.lives <= 0) this.fish.delete(fish.id);
  }

  /** The next fish of that role, or one of a kind, comes at once. It appears in the middle of things. */
  call(role: Role, chair: number, now: number, kind?: Kind): Fish[] {
    const called = kind ? this.tides.sendKind(kind, role, now / 1000) : this.tides.send(role, now / 1000);
    return called.map((swimmer) => {
      const fish = this.add(swimmer, chair);
      swimmer.isCalled = true;
      swimmer.from = now / 1000;
      swimmer.till -= fish.behind;
      swimmer.ends -= fish.behind;
      if (role === 'boss') this.standAside(fish, now);
      return fish;
    });
  }

  /** The next fish of that role sets out now. */
  sendNext(role: Role, now: number): Fish[] {
    return this.tides.send(role, now / 1000).map((swimmer) => this.add(swimmer));
  }

  /** A fish of that kind comes now, or a school of it. */
  send(kind: Kind, now: number, count?: number, path?: number): Fish[] {
    return this.tides.sendKind(kind, 'middling', now / 1000, count, path).map((swimmer) => this.add(swimmer));
  }

  /** One that the whole table fights, for as long as its kind says. */
  sendBoss(kind: Kind, now: number): Fish[] {
    return this.tides.sendKind(kind, 'boss', now / 1000).map((swimmer) => this.add(swimmer));
  }

  /** It goes without being caught. */
  remove(fish: Fish): void {
    this.tides.fish.delete(fish.swimmer);
    this.fish.delete(fish.id);
  }

  /** No boss and no formation comes by itself. */
  set isReserved(isReserved: boolean) {
    this.tides.isReserved = isReserved;
  }

  /** Who comes besides those who live here, because of a feast. */
  set visitors(visitors: Partial<Record<Role, number[]>>) {
    this.tides.visitors = visitors;
  }

  get isStill(): boolean {
    return this.tides.isStill;
  }

  sendFormation(formation: Formation, now: number): void {
    this.ordered = this.tides.sendFormation(formation, now / 1000);
  }

  /** Another scene begins: all others leave, and what comes now is the scene's own. */
  changeTo(cast: Partial<Record<Role, number[]>>, stays: (fish: Fish) => boolean): void {
    this.tides.cast = cast;
    for (const fish of this.all().filter((one) => !stays(one))) {
      this.tides.fish.delete(fish.swimmer);
      this.fish.delete(fish.id);
    }
  }

  /** All fish are gone, and none comes by itself until the sea goes on. */
  still(isStill: boolean): void {
    this.tides.isStill = isStill;
    if (!isStill) return;
    this.fish.clear();
    this.tides.fish.clear();
    this.coming = [];
    this.ordered = [];
  }

  /** Few fish come for a while. */
  rest(now: number): void {
    this.tides.rest(now / 1000);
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
    for (const fish of this.fish.values()) if (canFreeze(fish)) fish.delay(held);
  }

  /** A boss who would appear in front of another takes the place that is farthest from all of them. */
  private standAside(fish: Fish, now: number): void {
    const others = this.all().filter((one) => one !== fish && one.swimmer.role === 'boss' && stageOf(one.swimmer.kind.kind));
    const places = others.map((one) => one.placeAt(now));
    let [best, widest] = [0, 0];
    for (const station of stations.keys()) {
      const { x, y } = Object.assign(fish, { station }).placeAt(now);
      const room = Math.min(...places.map((place) => Math.hypot(place.x - x, place.y - y)));
      if (room <= widest) continue;
      widest = room;
      best = station;
    }
    fish.station = best;
  }

  private add(swimmer: Swimmer, caller?: number): Fish {
    const fish = new Fish(++this.lastId, swimmer, caller);
    this.fish.set(fish.id, fish);
    return fish;
  }
}

/** Clients go by the role that they were told, which isn't always that of the kind. */
function canFreeze({ more, swimmer: { kind } }: Fish): boolean {
  return !isRestless(kind.kind, more.Type ?? roleOf(kind.kind)) && !stageOf(kind.kind);
}
