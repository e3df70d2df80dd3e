import type { Award } from '../../accounts/award';
import type { Feature } from '../../Feature';
import { formations, type Kind, kinds, robots } from '../../room/balance/tables';
import { roundNow } from '../../room/bets/rounds';
import type { FishRecord } from '../../room/fish/Fish';
import { isSpecialGame } from '../../room/games/Games';
import type { Seat } from '../../room/seats/Seat';
import type { Table } from '../../room/Table';
import { type Place, tablesOf } from '../../room/Tables';
import type { World } from '../../World';

/**
 * Commands that show anything that can be seen at a fishing table. `who` is the id or name of a player at a table. Without it the player
 * who has sat longest is meant. Single steps of bosses and special games are messages, so use `push` for them.
 */
export default {
  director: {
    /**
     * `{ kind, count?, path?, seconds?, ...more }`: a fish of any kind comes, or a school. `more` is added to its record, such as `Type` or
     * `Params`. Returns the ids.
     */
    fish({ who, kind, count, path, seconds, ...more }, world) {
      const { table } = placeOf(who, world);
      const row = { ...(kinds.get(Number(kind)) ?? stranger(kind)), ...(seconds ? { seconds: Number(seconds) } : {}) };
      const fish = table.sea.send(row, world.clock.now(), optional(count, 'count'), optional(path, 'path'));
      for (const one of fish) one.more = more as FishRecord;
      table.announce(fish);
      return fish.map(({ id }) => id);
    },

    /** `{ boss, announced? }`: the white tiger (6100) or the black tortoise (6200) is announced, and comes after so many seconds. */
    visit({ who, boss, announced = 3 }, world) {
      placeOf(who, world).table.visits.begin(world.clock.now(), whole(boss, 'boss'), whole(announced, 'announced'));
    },

    /** `{ kind }`: opens bets on the toad's element (1) or on a duel (2). */
    bets({ who, kind }, world) {
      placeOf(who, world).table.bets.open(roundNow(whole(kind, 'kind'), world.clock.now()));
    },

    /** `{ anger? }`: the empress begins her challenge. If it has begun already, sets how angry she is. */
    empress({ who, anger }, world) {
      const { empress, seaPlan } = placeOf(who, world).table;
      if (anger !== undefined) return empress.anger(whole(anger, 'anger'));
      if (!seaPlan.allows('empress')) throw new Error('a boss or a formation has the sea');
      empress.begin(world.clock.now());
    },

    /** `{ name? }`: a formation comes. */
    formation({ who, name }, world) {
      const formation = formations.find((one) => name === undefined || one.name === name);
      if (!formation) throw new Error(`the formations are ${formations.map((one) => one.name).join(', ')}`);
      placeOf(who, world).table.sea.sendFormation(formation, world.clock.now());
    },

    /**
     * `{ fish?, kind?, chair?, worth?, items?, part?, ...more }`: a fish is caught, chosen by its id, or else the first one of a kind. With
     * `part` a fish that must be caught several times is caught only once. `items` are `{ ID, Counts }`, and `more` is added to the record
     * of the dead fish, such as `Type` or `Params`.
     */
    catch({ who, fish: id, kind, chair, worth, items, part, ...more }, world) {
      const { table, seat: own } = placeOf(who, world);
      const seat = chair === undefined ? own : seatOn(table, chair);
      const fish = table.sea.all().find((one) => (id === undefined ? one.swimmer.kind.kind === kind : one.id === id));
      if (!fish) throw new Error('there is no such fish in the sea');
      const times = optional(worth, 'worth') ?? fish.swimmer.kind.worth[0];
      if (table.visits.hit(seat, fish, times, seat.multiple)) return;
      if (!part) fish.swimmer.lives = 1;
      table.catches.settle('GameCrash', seat, fish, times, seat.multiple, (items ?? []) as Award[], more as FishRecord);
      table.catches.credit(seat, fish, times, seat.multiple);
    },

    /**
     * `{ game, chair?, worth?, ...more }`: a seat wins a special game: 6 is the puffer, 9 the koi, 13 the laser, 14 the rocket, 15 the fire
     * rain, 23 the dragon king's gold, and 32 a golden pig, whose three symbols are in `PokeValue`.
     */
    game({ who, game, chair, worth, ...more }, world) {
      const { table, seat: own } = placeOf(who, world);
      const seat = chair === undefined ? own : seatOn(table, chair);
      if (!isSpecialGame(game)) throw new Error(`there is no special game ${game}`);
      table.games.begin(seat, game, (optional(worth, 'worth') ?? 100) * seat.multiple, seat.multiple, more);
    },

    /** `{ chair, robot? }`: seats a robot of that temper. Without `robot`, the robot on that chair gets up. */
    seat({ who, chair, robot }, world) {
      const { table } = placeOf(who, world);
      const temper = robots.tempers.find(({ name }) => name === robot);
      table.robots.makeRoom(whole(chair, 'chair'));
      if (temper) table.robots.come(world.clock.now(), whole(chair, 'chair'), temper);
      else if (robot !== undefined) throw new Error(`the tempers are ${robots.tempers.map(({ name }) => name).join(', ')}`);
    },

    /** `{ coins, chair? }`: sets how many coins somebody at the table has. */
    coins({ who, coins, chair }, world) {
      const { table, seat: own } = placeOf(who, world);
      const seat = chair === undefined ? own : seatOn(table, chair);
      seat.account.profile.Score = whole(coins, 'coins');
      table.refresh(seat);
    },

    /** `{ on? }`: removes all fish and robots. Only what is sent comes then, until this is called with `on: false`. */
    still({ who, on = true }, world) {
      const { table } = placeOf(who, world);
      table.sea.still(on === true);
      if (on !== true) {
        table.robots.begin(0, world.clock.now());
        return;
      }
      table.robots.end();
      for (const seat of table.seats.values()) table.show(seat);
    },
  },
} satisfies Feature;

function placeOf(who: unknown, world: World): Place {
  const tables = tablesOf(world);
  const account = who === undefined ? undefined : world.accounts.find(who as string | number);
  const place = who === undefined ? tables.first : account && tables.placeOf({ account });
  if (!place) throw new Error(who === undefined ? 'nobody sits at a table' : `${who} sits at no table`);
  return place;
}

function seatOn(table: Table, chair: unknown): Seat {
  const seat = table.seats.get(whole(chair, 'chair'));
  if (!seat) throw new Error(`nobody sits on chair ${chair}`);
  return seat;
}

/** A kind that comes to no sea by itself, with values that suit the show of any fish. */
function stranger(kind: unknown): Kind {
  return { kind: whole(kind, 'kind'), name: '', worth: [50, 50], road: 'stage', seconds: 60 };
}

function optional(value: unknown, name: string): number | undefined {
  return value === undefined ? undefined : whole(value, name);
}

function whole(value: unknown, name: string): number {
  if (!Number.isSafeInteger(value) || (value as number) < 0) throw new Error(`${name} must be a whole number from 0 on`);
  return value as number;
}
