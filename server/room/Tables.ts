import type { Account } from '../accounts/Account';
import type { Player } from '../Player';
import type { World } from '../World';
import type { Room } from './rooms';
import type { Seat } from './Seat';
import { Table } from './Table';

/** Milliseconds between two steps of the tables. */
const STEP = 50;

export interface Place {
  table: Table;
  seat: Seat;
}

/** The tables where someone sits. One that is left by its last player is forgotten. */
export class Tables {
  private readonly tables = new Set<Table>();
  private readonly places = new Map<Account, Place>();
  private clockwork?: NodeJS.Timeout;

  constructor(private readonly world: World) {}

  placeOf(player: Player): Place | undefined {
    return this.places.get(player.account);
  }

  sit(player: Player, room: Room): Place {
    this.leave(player);
    let table = [...this.tables].find((one) => one.room.id === room.id && one.persons < 4);
    if (!table) {
      table = new Table(room, this.world.clock, this.world.random);
      this.tables.add(table);
      this.clockwork ??= setInterval(() => this.advance(), STEP);
    }
    const place = { table, seat: table.sit(player) };
    this.places.set(player.account, place);
    return place;
  }

  leave(player: Player): void {
    const place = this.places.get(player.account);
    if (!place) return;
    this.places.delete(player.account);
    place.table.leave(place.seat);
    if (place.table.persons > 0) return;
    this.tables.delete(place.table);
    if (this.tables.size > 0) return;
    clearInterval(this.clockwork);
    this.clockwork = undefined;
  }

  private advance(): void {
    for (const table of this.tables) table.advance();
  }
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
