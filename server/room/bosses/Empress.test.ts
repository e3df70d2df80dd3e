/*
 * Runs the empress's challenge to both of its ends: she comes if her followers were hunted enough,
 * and leaves otherwise. Both tests wait for the challenge through `challenge` and then follow the
 * announced stages, of which each reading returns only the new ones.
 */
import { expect, it } from 'vitest';
import { openTable } from '../../testing/openTable';
import { type Kind, kinds } from '../balance/tables';

const price = 1000;

/** Begins a challenge. `hunt` catches one of the empress's followers, which makes her so much angrier. */
function challenge() {
  const { table, pass, sit } = openTable({ room: 103 });
  const anna = sit({ Score: 1e9, Cannon: price });
  for (let waited = 0; !table.seaPlan.empress.isOn && waited < 900; waited++) pass(1);
  const hunt = (anger: number, at = price) => {
    const [fish] = table.sea.send(kinds.get(651) as Kind, table.clock.now());
    if (fish) table.catches.settle('GameCrash', anna.seat, fish, anger, at, []);
    // Slightly more than one step of a second, so that the new anger is told before the next
    // catch.
    pass(1.1);
  };
  return { table, pass, sit, anna, hunt, announced: () => anna.hear('BossBillBoardResp').map(({ Count }) => Count) };
}

it('the more of her followers are hunted, the greater is the empress who comes', () => {
  const { table, pass, sit, anna, hunt, announced } = challenge();
  expect(announced()).toEqual([1]);
  hunt(150);
  // This shot is too cheap to count.
  hunt(500, price - 1);
  // 150 + 100 = 250 passes the first limit of 200 but not 500, hence stage 2. The cheap shot would
  // have made it 750 and stage 3.
  hunt(100);
  expect([announced(), anna.hear('DragonLadyFightInfoResp').at(-1)]).toMatchObject([
    [2],
    { CurStage: 2, NowSysScore: 250, StageMaxScore: [900, 500, 200] },
  ]);
  expect(sit().hear('DragonLadyFightInfoResp')).toMatchObject([{ NowSysScore: 250 }]);
  pass(160);
  expect(announced()).toEqual([4]);
  const queen = () => table.sea.all().find(({ swimmer }) => swimmer.role === 'boss')?.swimmer.kind.kind;
  expect(queen()).toBe(610);
  // The challenge ends only when she is neither in the sea nor in a finale.
  for (let waited = 0; table.seaPlan.empress.isOn && waited < 120; waited++) pass(1);
  expect([queen(), table.seaPlan.empress.isOn]).toEqual([undefined, false]);
  expect(sit().hear('DragonLadyFightInfoResp')).toEqual([]);
});

it('the empress leaves if nobody has hunted her followers', () => {
  const { table, pass, announced } = challenge();
  pass(170);
  expect([announced(), table.seaPlan.empress.isOn]).toEqual([[1, -1], false]);
});
