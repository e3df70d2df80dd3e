/*
 * Passes messages about shooting on to the table where the player sits. Each handler is wrapped by
 * `atTable`, which finds the table and seat first. Shots and hits then go to the table's guns,
 * while changes of the cannon go to the table itself.
 */
import { bag } from '../accounts/bag';
import type { Feature } from '../Feature';
import type { Player } from '../Player';
import { type Place, tablesOf } from '../room/Tables';

/** What players do with their cannons. Whoever has just left a table may still send such messages, which then mean nothing. */
export default {
  messages: {
    GameFire: atTable(({ table, seat }, request) => table.guns.fire(seat, request)),
    GameCrash: atTable(({ table, seat }, request) => table.guns.hit('GameCrash', seat, request)),
    FiveColourFishCrashReq: atTable(({ table, seat }, request) => table.guns.hit('FiveColourFishCrashReq', seat, request)),
    DragonFishCrashReq: atTable(({ table, seat }, request) => table.guns.hit('DragonFishCrashReq', seat, request)),
    WorldBossCrashReq: atTable(({ table, seat }, request) => table.guns.hit('WorldBossCrashReq', seat, request)),
    ChangeBulletTimes: atTable(({ table, seat }, { BulletTimes = 0 }) => table.changeMultiple(seat, BulletTimes)),
    ChangeBulletType: atTable(({ table, seat }, { BulletType = 0 }) => {
      // The choice is kept in the account's bag, not only at the table, before the others hear of
      // it.
      bag(seat.account).cannon = BulletType;
      table.tell('ChangeBulletType', { ChairID: seat.chair, BulletType });
      table.tellCannon(seat);
    }),
  },
} satisfies Feature;

function atTable<Request>(handle: (place: Place, request: Request) => void): (player: Player, request: Request) => void {
  return (player, request) => {
    // Looked up anew for each message, because the player may have changed tables since the last
    // one.
    const place = tablesOf(player.world).placeOf(player);
    if (place) handle(place, request);
  };
}
