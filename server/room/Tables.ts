import { isUsual } from '#rules/rooms';
import type { Account } from '../accounts/Account';
import { tellDeed } from '../deeds';
import { limits } from '../limits';
import { Pace } from '../Pace';
import type { Player } from '../Player';
import type { World } from '../World';
import { robots } from './balance/tables';
import type { Room } from './rooms';
import type { Seat } from './seats/Seat';
import { Table } from './Table';

/** Milliseconds between two steps of the tables. */
const STEP = 50;
/** Milliseconds for which the seat of a lost connection is kept. */
const KEPT = 30_000;
/** After so many milliseconds at a table features are told how long a player has sat there. */
const MINUTE = 60_000;
/** From how many tables in each room everybody can choose, and how many more are for players who want a table to themselves. */
const COMMON = 20;
const PRIVATE = 10;

/** The seat of a player. */
export interface Place {
  readonly table: Table;
  readonly seat: Seat;
  /** If the connection is lost: until when the seat is kept. */
  keptTill?: number;
  /** The moment up to which features have been told of the player's stay. */
  toldAt: number;
}

/** All tables of a server. A table exists only as long as a player sits there. */
export class Tables {
  /** The existing tables, by room and number. */
  private readonly tables = new Map<string, Table>();
  private readonly places = new Map<Account, Place>();
  private clockwork?: NodeJS.Timeout;
  private lastFault = '';

  constructor(private readonly world: World) {}

  placeOf({ account }: { account: Account }): Place | undefined {
    return this.places.get(account);
  }

  /** The places of all players who sit at a table. */
  get taken(): Place[] {
    return [...this.places.values()];
  }

  /** The place of the player who has sat longest. */
  get first(): Place | undefined {
    return this.places.values().next().value;
  }

  /** How many players and robots sit at each table of a room. */
  counts(room: Room): number[] {
    return Array.from({ length: COMMON + (hasPrivate(room) ? PRIVATE : 0) }, (_, number) => {
      const table = this.tables.get(keyOf(room, number));
      // A table is shown as full only if four players sit there, because robots make room for players.
      return table ? Math.min(table.seats.size, table.persons < 4 ? 3 : 4) : (companyOf(room, number) ?? 0);
    });
  }

  /**
   * Seats a player at the table with that number, or at any table with a free chair. Players who had lost the connection get their old
   * seat. Returns false if there is no free chair.
   */
  sit(player: Player, room: Room, number?: number): boolean {
    const old = this.placeOf(player);
    if (old && number === undefined && old.table.room.id === room.id) {
      old.keptTill = undefined;
      old.table.resume(old.seat, player);
      return true;
    }
    this.leave(player);
    const place = number ?? this.freeTable(room);
    const persons = this.personsAt(room, place);
    if (persons === 4 || (isPrivate(place) && persons > 0)) return false;
    const table = this.tableOf(room, place);
    this.places.set(player.account, { table, seat: table.sit(player), toldAt: this.world.clock.now() });
    tellDeed(player, { what: 'enterRoom', room });
    this.clockwork ??= setInterval(() => this.advance(), STEP);
    return true;
  }

  leave({ account }: { account: Account }): void {
    const place = this.places.get(account);
    if (!place) return;
    this.places.delete(account);
    place.table.leave(place.seat);
    this.forgetEmpty();
    this.tellStay(place);
  }

  /** To be called when the player's connection is lost. The seat is kept for a while. */
  lose(player: Player): void {
    const place = this.placeOf(player);
    if (place?.seat.sitter === player) place.keptTill = this.world.clock.now() + KEPT;
  }

  /** Lets all players get up, so that they are paid whatever they have still to win. */
  stop(): void {
    for (const account of [...this.places.keys()]) this.attempt(() => this.leave({ account }));
  }

  private advance(): void {
    const now = this.world.clock.now();
    for (const table of this.tables.values()) this.attempt(() => table.advance());
    for (const [account, place] of this.places) {
      this.attempt(() => {
        if (now >= place.toldAt + MINUTE) this.tellStay(place);
        if (place.keptTill !== undefined && now >= place.keptTill) this.leave({ account });
      });
    }
  }

  private tellStay(place: Place): void {
    const { clock } = this.world;
    const { account } = place.seat;
    const seconds = Math.floor((clock.now() - place.toldAt) / 1000);
    place.toldAt += seconds * 1000;
    if (seconds > 0) tellDeed({ account, clock }, { what: 'stay', room: place.table.room, seconds });
  }

  /** If one table fails, the others go on. The next step tries it again, so the same error is logged only once. */
  private attempt(step: () => void): void {
    try {
      step();
    } catch (error) {
      const fault = (error as Error).stack ?? '';
      if (fault !== this.lastFault) this.world.log(`a table failed: ${fault}`);
      this.lastFault = fault;
    }
  }

  private tableOf(room: Room, number: number): Table {
    const key = keyOf(room, number);
    let table = this.tables.get(key);
    if (!table) {
      table = new Table(room, this.world.clock, this.world.random, companyOf(room, number));
      table.news.tell = (message) => this.world.broadcast('BroastcastMessage', message);
      this.tables.set(key, table);
    }
    return table;
  }

  /**
   * The number of a table where a player already sits, so that people meet, or else of an empty one. If all tables that players can choose
   * are full, others open, because a single stranger could take every chair of a room.
   */
  private freeTable(room: Room): number {
    let empty = -1;
    for (let number = 0; empty < 0 || number < COMMON; number++) {
      if (isPrivate(number)) continue;
      const persons = this.personsAt(room, number);
      if (persons > 0 && persons < 4) return number;
      if (persons === 0 && empty < 0) empty = number;
    }
    return empty;
  }

  private personsAt(room: Room, number: number): number {
    return this.tables.get(keyOf(room, number))?.persons ?? 0;
  }

  private forgetEmpty(): void {
    for (const [key, table] of this.tables) if (table.persons === 0) this.tables.delete(key);
    if (this.tables.size > 0) return;
    clearInterval(this.clockwork);
    this.clockwork = undefined;
  }
}

function keyOf(room: Room, number: number): string {
  return `${room.id} ${number}`;
}

/** Whether a table is one of those for players who want a table to themselves. */
export const isPrivate = (number: number) => number >= COMMON && number < COMMON + PRIVATE;

/** Whether the room has tables for players who want one to themselves. Only the highest rooms have. */
function hasPrivate(room: Room): boolean {
  return room.GameName === 'temple' || (isUsual(room) && room.Level === 4);
}

/** How many robots sit at a table where no player is. Undefined if robots never come there. */
function companyOf(room: Room, number: number): number | undefined {
  const [least, most] = robots.atTable;
  return isPrivate(number) ? undefined : least + ((number * 7 + room.id) % (most - least + 1));
}

/** Whether the player sits at a table and is connected. */
export function isPlaying(player: Player): boolean {
  const place = tablesOf(player.world).placeOf(player);
  return place !== undefined && place.keptTill === undefined;
}

const all = new WeakMap<World, Tables>();

export function tablesOf(world: World): Tables {
  let tables = all.get(world);
  if (!tables) {
    tables = new Tables(world);
    all.set(world, tables);
  }
  return tables;
}

const pace = new Pace(1000 / limits.seatMessagesASecond);

/** Makes a handler for a message that players send from their seats. It ignores players who have just left the table, or send too much. */
export function atTable<Request>(
  handle: (place: Place, request: Request, player: Player) => void,
): (player: Player, request: Request) => void {
  return (player, request) => {
    const place = tablesOf(player.world).placeOf(player);
    if (place && pace.keeps(player.account, player.clock.now())) handle(place, request, player);
  };
}
