/*
 * Checks that a game won with a catch pays its pot once, whether it is played, left alone or cut
 * short by its player leaving. A list of plays drives the games through the calls of Games or
 * through time, and one shared test compares the balance and what a second player hears. The
 * puffer's changing prize, gold that is paid at the start, robots and late guests are tested on
 * their own.
 */
import { describe, expect, it } from 'vitest';
import { openTable } from '../testing/openTable';
import type { SpecialGame } from './balance/tables';
import { DRAGON_KING, FIRE_RAIN, KOI, LASER, PUFFER, ROCKET } from './Games';

const price = 10;
/**
 * At price 10 a fish of worth 30 takes 300 of it and leaves 700 for other fish and the end. One
 * worth more than 100 never fits in.
 */
const pot = 1000;
const begin = 10_000;

type Table = ReturnType<typeof openTable>;
type Guest = ReturnType<Table['sit']>;
const around = ({ table }: Table) => table.sea.inView(table.clock.now()).map(({ id }) => id);

/** Answers what is wanted next. */
function launch<Next>(table: Table['table'], seat: Guest['seat'], next: Next): Next {
  table.games.launch(seat, 5);
  // Handing a value back lets the call stand as an argument, so the rocket has started before pass
  // or leave runs.
  return next;
}

const plays: [name: string, type: SpecialGame, play: (open: Table, guest: Guest) => void][] = [
  [
    'a laser that burns all it can',
    LASER,
    (open, { seat }) => {
      // Each id costs a charge, even if its fish can't be caught. With 12 in view the first shot
      // leaves 20 - 12 = 8 charges, and the second, with 11 ids, is cut to 8 and ends the game. An
      // empty list still costs one, so the loop can't run forever.
      for (let ids = around(open); open.table.games.typeAt(seat); ids = ids.slice(1)) open.table.games.burn(seat, ids, 30);
    },
  ],
  ['a laser into empty water', LASER, ({ table }, { seat }) => Array.from({ length: 30 }, () => table.games.burn(seat, [], 0))],
  ['a laser that nobody fires', LASER, ({ pass }) => pass(31)],
  ['a laser whose player leaves', LASER, ({ table }, { seat }) => table.leave(seat)],
  [
    'a rocket that meets everything, and is asked for twice',
    ROCKET,
    (open, { seat }) => {
      const { games } = open.table;
      games.launch(seat, 5);
      games.crash(seat, around(open));
      games.burst(seat);
      // The first burst has paid and removed the game, so this one finds none.
      games.burst(seat);
    },
  ],
  ['a rocket that nobody starts', ROCKET, ({ pass }) => pass(20)],
  ['a rocket whose end is never told', ROCKET, ({ table, pass }, { seat }) => pass(launch(table, seat, 20))],
  [
    'a fire rain on everything, asked for twice',
    FIRE_RAIN,
    (open, { seat }) => {
      // The second call is ignored, because the first has marked the game as flying.
      for (let i = 0; i < 2; i++) open.table.games.rain(seat, { FishID: around(open), PosX: 600, PosY: 300 });
      // The fire falls for 2.2 seconds, and the pot is paid only after that.
      open.pass(3);
    },
  ],
  ['a fire rain that nobody calls', FIRE_RAIN, ({ pass }) => pass(18)],
  ['a koi', KOI, ({ pass }) => pass(14)],
  ['a puffer whose prize is taken', PUFFER, ({ table }, { seat }) => table.games.take(seat)],
  ['a puffer that nobody hits', PUFFER, ({ pass }) => pass(66)],
  ['a puffer whose player leaves', PUFFER, ({ table }, { seat }) => table.leave(seat)],
  ['a rocket whose player leaves', ROCKET, ({ table }, { seat }) => table.leave(launch(table, seat, seat))],
];

describe('Games', () => {
  it.each(plays)('%s pays what was won, once, and ends', (_, type, play) => {
    const open = openTable();
    const anna = open.sit({ Score: begin });
    const bert = open.sit();
    open.table.games.begin(anna.seat, type, pot, price);
    expect(bert.hear('SpecialGameRespX')).toMatchObject([{ ChairID: anna.seat.chair, GameType: type }]);
    play(open, anna);
    expect(anna.account.profile.Score).toBe(begin + pot);
    // Arrays must match in length, so a second ending would fail here, too.
    expect(bert.hear('SpecialGameRespX')).toMatchObject([{ GameType: type, GameOver: 1, GameScore: pot }]);
    expect(open.table.games.typeAt(anna.seat)).toBe(0);
  });

  // A blow bursts it if the draw is below 0.05 times the number of blows: 0.05, 0.10, 0.15. So 0.2
  // survives all three, and the prize grows to 1000 * (1 + 0.2 * 3) = 1600, while 0.12 bursts at
  // the third and pays nothing.
  it.each([
    [0.2, [1200, 1400, 1600], 1600],
    [0.12, [1200, 1400, 0], 0],
  ])('a puffer that is hit is worth more, or bursts (%f)', (chance, told, paid) => {
    const { table, sit } = openTable({ random: () => chance });
    const { seat, account, hear } = sit({ Score: begin });
    table.games.begin(seat, PUFFER, pot, price);
    for (const _ of told) table.games.strike(seat);
    expect(hear('DolphinHitResp').map(({ GameScore }) => GameScore)).toEqual(told);
    table.games.take(seat);
    table.games.take(seat);
    expect([account.profile.Score, hear('SpecialGameRespX').at(-1)]).toMatchObject([begin + paid, { GameOver: 1, GameScore: paid }]);
  });

  it("the dragon king's gold is paid when it is told", () => {
    const { table, sit, pass } = openTable();
    const { seat, account, hear } = sit({ Score: begin });
    table.games.begin(seat, DRAGON_KING, pot, price);
    pass(2);
    // The pot is paid at the beginning. The ending, a second later, has nothing left and tells 0.
    expect([account.profile.Score, hear('SpecialGameRespX')]).toMatchObject([
      begin + pot,
      [{ GameScore: pot }, { GameOver: 1, GameScore: 0 }],
    ]);
  });

  it('a robot plays its own', () => {
    const { table, pass, sit } = openTable({ robots: 3 });
    const anna = sit();
    const robot = [...table.seats.values()].find(({ isRobot }) => isRobot);
    if (!robot) throw new Error('no robot has come');
    for (const [type, answer] of [
      [LASER, 'ThunderCrashReq'],
      [ROCKET, 'RocketCrash'],
      [FIRE_RAIN, 'FireRain'],
    ] as const) {
      table.games.begin(robot, type, pot, price);
      // A robot first acts after 1.2 seconds. Its rocket then flies for 10, so 14 seconds cover
      // the whole flight.
      pass(14);
      expect(anna.hear(answer).flatMap(({ DeadInfo }) => DeadInfo).length).toBeGreaterThan(0);
    }
  });

  it('who comes in the middle of one is told of it', () => {
    const { table, sit } = openTable();
    table.games.begin(sit().seat, LASER, pot, price);
    // No shot was fired yet, so all 20 charges are told.
    expect(sit().hear('SpecialGameRespX')).toMatchObject([{ GameType: LASER, GameCounts: 20 }]);
  });
});
