/*
 * Plays special games at a table from `openTable`, and checks the coins on the seat's account
 * against the messages that clients hear. The first test sends a list of plays through the same
 * checks, among them leaving the table and doing nothing, so a new play needs just one more entry.
 * The other tests cover prizes, robots, and what someone who sits down or reconnects is told.
 * `pass` moves the clock on by seconds, so the numbers given to it follow from the durations in
 * the game classes.
 */
import { describe, expect, it } from 'vitest';
import { SpecialGame } from '#rules/room/SpecialGame';
import { openTable } from '../../testing/openTable';
import { FireRain } from './FireRain';
import { Laser } from './Laser';
import { Puffer } from './Puffer';
import { Rocket } from './Rocket';

const price = 10;
const pot = 1000;
const begin = 10_000;

type Table = ReturnType<typeof openTable>;
type Guest = ReturnType<Table['sit']>;
const around = ({ table }: Table) => table.sea.inView(table.clock.now()).map(({ id }) => id);

/** Starts the seat's rocket, and returns `next`. */
function launch<Next>(table: Table['table'], seat: Guest['seat'], next: Next): Next {
  // Arguments are evaluated before this call, so `next` must not depend on the flight unless it is
  // a function that the caller runs afterwards.
  table.games.of(seat, Rocket)?.launch(5);
  return next;
}

/**
 * Plays that wait must outlast the game: 31 seconds for the laser's 30, 20 for a rocket's 12 + 5
 * on the ground or 10 + 5 in flight, 18 for the fire rain's 12 + 5, 14 for the koi's 13 and 66 for
 * the puffer's 60 + 5.
 */
const plays: [name: string, type: SpecialGame, play: (open: Table, guest: Guest) => void][] = [
  [
    'a laser that burns all it can',
    SpecialGame.Laser,
    (open, { seat }) => {
      // A shot tries no more ids than it has charges left, so dropping the first id each time
      // brings later fish into reach. The first shot may take 1000 - 1000 * 44 / 45, about 22
      // coins, which at price 10 is a fish worth 2 at most. The loop ends by the 45th shot, when
      // the seat's game is forgotten.
      for (let ids = around(open); open.table.games.typeAt(seat); ids = ids.slice(1)) open.table.games.of(seat, Laser)?.burn(ids, 30);
    },
  ],
  [
    'a laser into empty water',
    SpecialGame.Laser,
    ({ table }, { seat }) => Array.from({ length: 60 }, () => table.games.of(seat, Laser)?.burn([], 0)),
  ],
  ['a laser that nobody fires', SpecialGame.Laser, ({ pass }) => pass(31)],
  ['a laser whose player leaves', SpecialGame.Laser, ({ table }, { seat }) => table.leave(seat)],
  [
    'a rocket that meets everything, and is asked for twice',
    SpecialGame.Rocket,
    (open, { seat }) => {
      const rocket = open.table.games.of(seat, Rocket);
      rocket?.launch(5);
      rocket?.crash(around(open));
      // Looks the game up again each time: the first burst ends it, so the second finds none and
      // can't pay twice.
      for (let i = 0; i < 2; i++) open.table.games.of(seat, Rocket)?.burst();
    },
  ],
  ['a rocket that nobody starts', SpecialGame.Rocket, ({ pass }) => pass(20)],
  ['a rocket whose end is never told', SpecialGame.Rocket, ({ table, pass }, { seat }) => pass(launch(table, seat, 20))],
  [
    'a fire rain on everything, asked for twice',
    SpecialGame.FireRain,
    (open, { seat }) => {
      // The game goes on while the fire falls, so the second call does reach it and must be
      // ignored there.
      for (let i = 0; i < 2; i++) open.table.games.of(seat, FireRain)?.fall({ FishID: around(open), PosX: 600, PosY: 300 });
      // The fall takes 2.2 seconds, and the win is paid only after it.
      open.pass(3);
    },
  ],
  ['a fire rain that nobody calls', SpecialGame.FireRain, ({ pass }) => pass(18)],
  ['a koi', SpecialGame.Koi, ({ pass }) => pass(14)],
  ['a puffer whose prize is taken', SpecialGame.Puffer, ({ table }, { seat }) => table.games.of(seat, Puffer)?.finish()],
  ['a puffer that nobody hits', SpecialGame.Puffer, ({ pass }) => pass(66)],
  ['a puffer whose player leaves', SpecialGame.Puffer, ({ table }, { seat }) => table.leave(seat)],
  ['a rocket whose player leaves', SpecialGame.Rocket, ({ table }, { seat }) => table.leave(launch(table, seat, seat))],
];

describe('Games', () => {
  it.each(plays)('%s pays its win once, and ends', (_, type, play) => {
    const open = openTable();
    const anna = open.sit({ Score: begin });
    const bert = open.sit();
    open.table.games.begin(anna.seat, type, pot, price);
    // The arrays must match in length, so exactly one message is expected here, and below only the
    // one that has come since.
    expect(bert.hear('SpecialGameRespX')).toMatchObject([{ ChairID: anna.seat.chair, GameType: type }]);
    play(open, anna);
    expect(anna.account.profile.Score).toBe(begin + pot);
    expect(bert.hear('SpecialGameRespX')).toMatchObject([{ GameType: type, GameOver: 1, GameScore: pot }]);
    expect(open.table.games.typeAt(anna.seat)).toBe(0);
  });

  // A blow bursts the puffer if the random number is below 0.05 times the count of blows. The
  // third blow's limit is 0.15, so 0.2 survives it and 0.12 doesn't. Until then each blow adds
  // 200, a fifth of the pot.
  it.each([
    [0.2, [1200, 1400, 1600], 1600],
    [0.12, [1200, 1400, 0], 0],
  ])('each blow raises the puffer’s prize, or the puffer bursts (random number: %f)', (chance, told, paid) => {
    const { table, sit } = openTable({ random: () => chance });
    const { seat, account, hear } = sit({ Score: begin });
    table.games.begin(seat, SpecialGame.Puffer, pot, price);
    for (const _ of told) table.games.of(seat, Puffer)?.strike();
    expect(hear('DolphinHitResp').map(({ GameScore }) => GameScore)).toEqual(told);
    table.games.of(seat, Puffer)?.finish();
    table.games.of(seat, Puffer)?.finish();
    expect([account.profile.Score, hear('SpecialGameRespX').at(-1)]).toMatchObject([begin + paid, { GameOver: 1, GameScore: paid }]);
  });

  it('the dragon king’s gold is paid as soon as it is announced', () => {
    const { table, sit, pass } = openTable();
    const { seat, account, hear } = sit({ Score: begin });
    table.games.begin(seat, SpecialGame.DragonKing, pot, price);
    // The coins are paid at the beginning, but the game lasts one more second. Its end then
    // reports 0, because nothing is left to pay.
    pass(2);
    expect([account.profile.Score, hear('SpecialGameRespX')]).toMatchObject([
      begin + pot,
      [{ GameScore: pot }, { GameOver: 1, GameScore: 0 }],
    ]);
  });

  it('robots play their own games', () => {
    const { table, pass, sit } = openTable({ robots: 3 });
    const anna = sit();
    const robot = [...table.seats.values()].find(({ isRobot }) => isRobot);
    if (!robot) throw new Error('no robot has come');
    for (const [type, answer] of [
      [SpecialGame.Laser, 'ThunderCrashReq'],
      [SpecialGame.Rocket, 'RocketCrash'],
      [SpecialGame.FireRain, 'FireRain'],
    ] as const) {
      table.games.begin(robot, type, pot, price);
      // Long enough for each of the three: a robot first moves after 1.2 seconds, and its rocket
      // then needs 10.5 more.
      pass(14);
      expect(anna.hear(answer).flatMap(({ DeadInfo }) => DeadInfo).length).toBeGreaterThan(0);
    }
  });

  // The rocket starts after 1.2 seconds at the earliest and ends 10.5 later, so it is still there
  // at 11.5. The puffer's robot waits 2.5 seconds before its first move.
  it.each([
    ['the rocket of a robot has burst', SpecialGame.Rocket, 11.5],
    ['the puffer of a robot has been seen', SpecialGame.Puffer, 2.4],
  ])('a game goes on until %s', (_, type, seconds) => {
    const { table, pass } = openTable({ robots: 3 });
    const robot = [...table.seats.values()][0] as Guest['seat'];
    // Each round replaces the game of the round before, which sets the robot's waiting time anew.
    for (let i = 0; i < 5; i++) {
      table.games.begin(robot, type, pot, price);
      pass(seconds);
      expect(table.games.typeAt(robot)).toBe(type);
    }
  });

  it('a player who sits down during a game is told of it', () => {
    const { table, sit } = openTable();
    table.games.begin(sit().seat, SpecialGame.Laser, pot, price);
    expect(sit().hear('SpecialGameRespX')).toMatchObject([{ GameType: SpecialGame.Laser, GameCounts: 45 }]);
  });

  it('a player who reconnects during a puffer’s game is told how often it was hit, and how long it still waits', () => {
    const { table, pass, sit } = openTable({ random: () => 0.2 });
    const { seat, hear } = sit();
    table.games.begin(seat, SpecialGame.Puffer, pot, price);
    for (let i = 0; i < 2; i++) table.games.of(seat, Puffer)?.strike();
    pass(20);
    table.resume(seat, seat.sitter);
    // The time told leaves out the 5 seconds of slowness: 65 - 20 - 5 = 40.
    expect(hear('SpecialGameRespX')).toMatchObject([{ GameTime: 60 }, { GameScore: 1400, GameTimes: 2, GameTime: 40 }]);
  });

  it('a player who reconnects is told how long a rocket still waits or flies', () => {
    const { table, pass, sit } = openTable();
    const { seat, hear } = sit();
    const returns = () => {
      pass(4);
      table.resume(seat, seat.sitter);
    };
    table.games.begin(seat, SpecialGame.Rocket, pot, price);
    returns();
    expect(hear('SpecialGameRespX')).toMatchObject([{ GameTime: 12 }, { GameTime: 8 }]);
    // The rocket starts first, and only then do the 4 seconds of `returns` pass, so 6 of its 10
    // seconds in flight remain.
    launch(table, seat, returns)();
    expect(hear('RocketFire')).toMatchObject([{ GameTime: 10 }, { GameTime: 6 }]);
  });
});
