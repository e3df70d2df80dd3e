/*
 * Hands what a seated player does to the part of the table that is in charge of it: guns, catches,
 * bombs, items or a special game. Little is decided here besides the pace of shots and the right
 * to a cannon; prices and prizes are left to those parts. Messages for a special game look up the
 * seat's own game of that class, and pass without effect if there is none. Numbers that a request
 * leaves out count as 0 where a default is given.
 */
import { shotInterval } from '#rules/room/cadence';
import { FishRole } from '#rules/room/FishRole';
import { bag } from '../../accounts/bag';
import type { Feature } from '../../Feature';
import { Pace } from '../../Pace';
import { FireRain } from '../../room/games/FireRain';
import { Laser } from '../../room/games/Laser';
import { Puffer } from '../../room/games/Puffer';
import { Rocket } from '../../room/games/Rocket';
import { mayUse } from '../../room/seats/cannons';
import { atTable } from '../../room/Tables';

/** What players do with their cannons and items. */
export default {
  messages: {
    GameFire: atTable(({ table, seat }, request, { clock }) => {
      // A shot that comes too early never gets to the guns, and just the shooter hears of the
      // refusal. `rhythm` is defined at the end of the file, which works because this runs when a
      // message comes, long after the module has loaded.
      if (rhythm.keeps(seat, clock.now())) table.guns.fire(seat, request);
      else seat.send('GameFire', { ResCode: 'refused', ChairID: seat.chair });
    }),
    GameCrash: atTable(({ table, seat }, request) => table.guns.hit('GameCrash', seat, request)),
    FiveColourFishCrashReq: atTable(({ table, seat }, request) => table.guns.hit('FiveColourFishCrashReq', seat, request)),
    DragonFishCrashReq: atTable(({ table, seat }, request) => table.guns.hit('DragonFishCrashReq', seat, request)),
    WorldBossCrashReq: atTable(({ table, seat }, request) => table.guns.hit('WorldBossCrashReq', seat, request)),
    WorldBossXuanWuCrashReq: atTable(({ table, seat }, request) => table.guns.hit('WorldBossXuanWuCrashReq', seat, request)),
    ChangeBulletTimes: atTable(({ table, seat }, { BulletTimes = 0 }) => table.changeMultiple(seat, BulletTimes)),
    ChangeBulletType: atTable(({ table, seat }, { BulletType = 0 }, { clock }) => {
      // A cannon that the player may not use leaves the bag as it was, without an error.
      if (mayUse(seat.account, BulletType, clock.now())) bag(seat.account).cannon = BulletType;
      // Tells the cannon that the seat really has, not the one asked for. After a refused change
      // the client that has already switched is thereby set back to the old one.
      table.tell('ChangeBulletType', { ChairID: seat.chair, BulletType: seat.cannon });
      table.tellCannon(seat);
    }),
    WestBossKillFish: atTable(({ table, seat }, { Type = 0 }) => table.catches.strikes.strike(seat, Type)),
    LuckBoxGainAwardReq: atTable(({ table, seat }, request) => table.catches.boxes.guess(seat, request)),
    DrakanConfig: atTable(({ table, seat }) => table.catches.wheels.tellRates(seat)),
    DrakanResqWheel: atTable(({ table, seat }) => table.catches.wheels.turn(seat)),
    DrakanSuperReq: atTable(({ table, seat }, request) => table.catches.wheels.turnSuper(seat, request)),
    TurnTableResq: atTable(({ table, seat }) => table.catches.fortunes.turn(seat, FishRole.WealthWheel)),
    TurnTableNSResq: atTable(({ table, seat }) => table.catches.fortunes.turn(seat, FishRole.DragonWheel)),
    HuangShiBoxRandReq: atTable(({ table, seat }, request) => table.catches.chests.replace(seat, request)),
    HuangShiBoxReceiveResq: atTable(({ table, seat }) => table.catches.chests.take(seat)),
    SelectBomb: atTable(({ table, seat }, request) => table.bombs.select(seat, request)),
    SendBomb: atTable(({ table, seat }, request) => table.bombs.throw(seat, request)),
    DolphinHitResp: atTable(({ table, seat }) => table.games.of(seat, Puffer)?.strike()),
    DolphinAwardResp: atTable(({ table, seat }) => table.games.of(seat, Puffer)?.finish()),
    ThunderCrashReq: atTable(({ table, seat }, { Attach, Angle }) => table.games.of(seat, Laser)?.burn(Attach, Angle)),
    FireRain: atTable(({ table, seat }, request) => table.games.of(seat, FireRain)?.fall(request)),
    RocketFire: atTable(({ table, seat }, { Angle }) => table.games.of(seat, Rocket)?.launch(Angle)),
    RocketCrash: atTable(({ table, seat }, { FishID = 0, Attach }) => table.games.of(seat, Rocket)?.crash([FishID, ...Attach])),
    RocketAward: atTable(({ table, seat }) => table.games.of(seat, Rocket)?.burst()),
    UseProp: atTable(({ table, seat }, request) => table.items.use(seat, request)),
  },
} satisfies Feature;

/** The pace of the fastest cannon, a tenth faster because of inaccurate clocks. */
const rhythm = new Pace(900 * shotInterval(0, true));
