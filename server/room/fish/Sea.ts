import { isRestless, roleOf } from '#rules/room/FishRole';
import { stageOf, stations } from '#rules/sea/stages';
import { type Swimmer, Tides } from '../balance/Tides';
import { type Formation, formations, type Kind, type Role, type Room, roads, timetable } from '../balance/tables';
import { Fish } from './Fish';

/** Milliseconds between two checks of whether new fish should come. */
const PACE = 500;

/** The fish of one table. Their positions depend only on the server's clock. */
export class Sea {
  private readonly fish = new Map<number, Fish>();
  private readonly tides: Tides;
  private lastId = 0;
  private nextLook: number;
  private frozenTill = 0;
  /** Fish that will set out later. */
  private coming: Swimmer[] = [];
  /** A formation that the director has ordered. */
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

  /** Returns the fish that have come, each school by itself, and whether a formation is near, from which all others flee. */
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

  /** Finds a living fish by its id. */
  find(id = 0): Fish | undefined {
    return this.fish.get(id);
  }

  /** The fish that can be seen. */
  inView(now: number): Fish[] {
    return this.all().filter((fish) => fish.isInView(now));
  }

  all(): Fish[] {
    return [...this.fish.values()];
  }

  /** Whether a formation is here or has been announced. */
  get hasFormation(): boolean {
    return [...this.tides.fish].some(({ company }) => company === 'formation');
  }

  get hasBoss(): boolean {
    return this.all().some(({ swimmer }) => swimmer.role === 'boss');
  }

  /** How many fish are here that players have called. */
  get called(): number {
    return this.all().filter(({ swimmer }) => swimmer.isCalled).length;
  }

  /** To be called when a catch of this fish was paid. */
  caught(fish: Fish): void {
    this.tides.caught(fish.swimmer);
    if (fish.swimmer.lives <= 0) this.fish.delete(fish.id);
  }

  /**
   * Lets the next fish of that role, or one of that kind, come at once, because a player has called it. It appears in view, not at the
   * edge.
   */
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

  /** Lets the next fish of that role set out now. */
  sendNext(role: Role, now: number): Fish[] {
    return this.tides.send(role, now / 1000).map((swimmer) => this.add(swimmer));
  }

  /** Lets a fish of that kind, or a school, set out now. */
  send(kind: Kind, now: number, count?: number, path?: number): Fish[] {
    return this.tides.sendKind(kind, 'middling', now / 1000, count, path).map((swimmer) => this.add(swimmer));
  }

  /** Sends a boss that the whole table fights. It stays for as long as its kind says. */
  sendBoss(kind: Kind, now: number): Fish[] {
    return this.tides.sendKind(kind, 'boss', now / 1000).map((swimmer) => this.add(swimmer));
  }

  /** Removes a fish that wasn't caught. */
  remove(fish: Fish): void {
    this.tides.fish.delete(fish.swimmer);
    this.fish.delete(fish.id);
  }

  /** While it is true, no boss and no formation comes by itself. */
  set isReserved(isReserved: boolean) {
    this.tides.isReserved = isReserved;
  }

  /** Kinds that come in addition to the room's own, because of a festival. */
  set visitors(visitors: Partial<Record<Role, number[]>>) {
    this.tides.visitors = visitors;
  }

  get isStill(): boolean {
    return this.tides.isStill;
  }

  /** Lets a formation come as soon as all others have fled. */
  sendFormation(formation: Formation, now: number): void {
    this.ordered = this.tides.sendFormation(formation, now / 1000);
  }

  /**
   * Changes the scene. Fish for which `stays` is false are removed, and from now on the kinds of `cast` come in place of the room's own.
   */
  changeTo(cast: Partial<Record<Role, number[]>>, stays: (fish: Fish) => boolean): void {
    this.tides.cast = cast;
    for (const fish of this.all().filter((one) => !stays(one))) {
      this.tides.fish.delete(fish.swimmer);
      this.fish.delete(fish.id);
    }
  }

  /** Removes all fish, and lets none come by itself until this is called with false. */
  still(isStill: boolean): void {
    this.tides.isStill = isStill;
    if (!isStill) return;
    this.fish.clear();
    this.tides.fish.clear();
    this.coming = [];
    this.ordered = [];
  }

  /** Lets few fish come for a while. */
  rest(now: number): void {
    this.tides.rest(now / 1000);
  }

  /** Lets the fish stand still for so many seconds. They live longer by the same time. */
  freeze(seconds: number, now: number): void {
    this.frozenTill = Math.max(this.frozenTill, now + seconds * 1000);
  }

  /** For how many more seconds the fish stand still. */
  frozen(now: number): number {
    return Math.max(0, this.frozenTill - now) / 1000;
  }

  /** Lets frozen fish live longer by the time that has passed. */
  private hold(now: number): void {
    const held = (Math.min(now, this.frozenTill) - this.lastStep) / 1000;
    if (held <= 0) return;
    for (const fish of this.fish.values()) if (canFreeze(fish)) fish.delay(held);
  }

  /** If a called boss would appear in front of another one, he takes the place that is farthest from all others. */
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

/**
 * Whether frost holds the fish. Clients decide this by the role that they were told, which may differ from the usual role of the kind, so
 * the server must do the same.
 */
function canFreeze({ more, swimmer: { kind } }: Fish): boolean {
  return !isRestless(kind.kind, more.Type ?? roleOf(kind.kind)) && !stageOf(kind.kind);
}
