/*
 * Lets simulated time pass at a table and judges the robots by the messages that one player hears
 * and by who holds the chairs. The first test follows their coming and going; the others begin a
 * special game on a robot's own seat and watch it.
 */
import { describe, expect, it } from 'vitest';
import { SpecialGame } from '#rules/room/SpecialGame';
import { openTable } from '../../testing/openTable';

describe('Robots', () => {
  it('come and go, fire, change multiples, greet and go broke, but never keep a chair that a player needs', () => {
    const { table, pass, sit } = openTable({ robots: 2 });
    const anna = sit();
    const counts = new Set<number>();
    for (let minute = 0; minute < 100; minute++) {
      pass(60);
      counts.add(table.seats.size - 1);
    }
    expect(Math.max(...counts)).toBe(3);
    expect(Math.min(...counts)).toBeLessThan(3);
    const met = anna.hear('PlayerSitDown').flatMap(({ Info }) => Info);
    expect(new Set(met.map(({ NickName }) => NickName)).size).toBeGreaterThan(5);
    expect(anna.hear('PlayerStandUp').length).toBeGreaterThan(4);
    expect(anna.hear('UserChat').length).toBeGreaterThan(0);
    expect(anna.hear('ChangeBulletTimes').length).toBeGreaterThan(2);
    const shots = anna.hear('GameFire');
    // A hundred passes of 60 seconds make 6000, so the robots together must average more than
    // three shots a second.
    expect(shots.length / 6000).toBeGreaterThan(3);
    // Bullet ids come in blocks of 30,000 for each chair: those of chair 0 run from 30,000 to
    // 59,999, which divides down to 1.
    for (const { BulletID, ChairID = 0 } of shots) expect(Math.floor((BulletID[0] ?? 0) / 30_000)).toBe(ChairID + 1);

    // Where robots hold the free chairs, one has to get up for each newcomer.
    const others = [sit(), sit(), sit()];
    expect(table.persons).toBe(4);
    expect(new Set([anna, ...others].map(({ seat }) => seat.chair)).size).toBe(4);
    pass(300);
    expect(table.seats.size).toBe(4);
  });

  it('go on firing while a koi counts their win', () => {
    const { table, pass, sit } = openTable({ robots: 1 });
    const anna = sit();
    const robot = [...table.seats.values()].find(({ isRobot }) => isRobot);
    if (!robot) throw new Error('no robot has come');
    table.games.begin(robot, SpecialGame.Koi, 1000, robot.multiple);
    pass(12);
    expect(anna.hear('GameFire').length).toBeGreaterThan(0);
  });

  it('stay for a while after a great win', () => {
    const { table, pass } = openTable({ robots: 1 });
    const [robot] = table.seats.values();
    if (!robot) throw new Error('no robot has come');
    // Otherwise it might catch something great once more.
    table.sea.still(true);
    // Compares the seat itself, because another robot could sit on the same chair later.
    const stays = () => table.seats.get(robot.chair) === robot;
    table.games.begin(robot, SpecialGame.DragonKing, 10 * robot.purse.amount, robot.multiple);
    // The passes add up, so it looks after 25 and after 55 seconds.
    const seen = [25, 30].map((seconds) => {
      pass(seconds);
      return stays();
    });
    expect(seen).toEqual([true, false]);
  });
});
