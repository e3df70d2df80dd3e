/*
 * Throws bomb heads at a test table and checks the messages that a guest hears, the bag and the
 * coins. `choose` prepares what a throw needs: a chosen bomb head and a fish in the water. `hear`
 * also takes the messages away, so a later call returns only what came since.
 */
import { describe, expect, it } from 'vitest';
import { SpecialGame } from '#rules/room/SpecialGame';
import { openTable } from '../../testing/openTable';
import { kinds } from '../balance/tables';

const bronze = 10016;
const begin = 10_000;

function choose(count: number) {
  const open = openTable();
  const anna = open.sit({ Score: begin }, { [bronze]: count });
  open.table.bombs.select(anna.seat, { PID: bronze });
  const chest = kinds.get(33);
  const [target] = chest ? open.table.sea.send(chest, open.table.clock.now()) : [];
  // A throw counts only if `canBeHit` accepts the fish, so the chest gets twelve seconds to swim
  // in.
  open.pass(12);
  return { ...open, anna, FishID: [target?.id ?? 0] };
}

describe('Bombs', () => {
  it('pay coins that are independent of the multiple, and kill their fish', () => {
    const { table, anna, FishID } = choose(3);
    expect(anna.hear('SelectBomb')).toMatchObject([{ PID: bronze, SelectType: true }]);
    table.bombs.throw(anna.seat, { FishID, Counts: 2 });
    const [{ Score = 0, ...answer } = {}] = anna.hear('SendBomb');
    expect(answer).toMatchObject({ FishID: [FishID[0], FishID[0]], Counts: 2, SelectType: false });
    // Two draws are added up, so this bound means 80,000 for a single bomb head.
    expect(Score).toBeGreaterThanOrEqual(160_000);
    expect(anna.account.profile.Score).toBe(begin + Score);
    expect(table.sea.find(FishID[0])).toBeUndefined();
    // After a throw, the next bomb head must be chosen again.
    table.bombs.throw(anna.seat, { FishID, Counts: 1 });
    // One bomb head is still in the bag, so the silence comes from `seat.bomb` being 0.
    expect(anna.hear('SendBomb')).toEqual([]);
  });

  it.each([
    ['more than there are', 3, undefined],
    ['at a fish that is gone', 1, [99_999]],
  ])('a bomb head that is thrown %s stays in the bag', (_, Counts, other) => {
    const { table, anna, FishID } = choose(2);
    table.bombs.throw(anna.seat, { FishID: other ?? FishID, Counts });
    // The answer repeats the id that was asked for, and the 0 after it marks a failed throw.
    // `spend` is the last condition in `throw`, so a fish that is gone costs nothing.
    expect(anna.hear('SendBomb')).toMatchObject([{ FishID: [expect.any(Number), 0] }]);
    expect(anna.account).toMatchObject({ profile: { Score: begin }, features: { bag: { items: { [bronze]: 2 } } } });
  });

  it('a chosen bomb head is put away when it is chosen again, and nobody can choose one without having it', () => {
    const { table, anna } = choose(1);
    table.bombs.select(anna.seat, { PID: bronze });
    // Nothing is chosen any more here, so the third answer is about the item that the bag lacks.
    table.bombs.select(anna.seat, { PID: 10018 });
    expect(anna.hear('SelectBomb').map(({ SelectType }) => SelectType)).toEqual([true, false, false]);
  });

  it('nobody can choose a bomb head while a game needs the cannon, but a koi needs nothing', () => {
    const { table, sit } = openTable();
    const chosen = [SpecialGame.Laser, SpecialGame.Koi].map((game) => {
      const { seat } = sit({}, { [bronze]: 1 });
      table.games.begin(seat, game, 1000, 10);
      table.bombs.select(seat, { PID: bronze });
      return seat.bomb;
    });
    expect(chosen).toEqual([0, bronze]);
  });
});
