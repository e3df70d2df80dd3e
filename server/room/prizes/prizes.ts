import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import type { Dice } from '../Dice';
import type { Fish, FishRecord } from '../fish/Fish';
import { cardsOf } from './cards';
import { sharesOf } from './shares';
import { wheelOf } from './wheel';

/** A catch of a prize fish. What it wins is decided already. */
interface Prize {
  score: number;
  /** Times that it was caught by now, and can be. */
  hit: number;
  hits: number;
  dice: Dice;
}

/** How it is told: as which kind of death, and what the show of that needs to know. */
type Telling = (prize: Prize) => FishRecord;

const girlsWheels: Telling = () => ({ Type: FishRole.GirlsWheels, Score: 0 });
const wheel: Telling = ({ score, dice }) => ({ Type: FishRole.Turntable, Params: wheelOf(score, dice) });

/** How much of a tree's coins are down after each shake, in per cent. The last one brings all. */
const shakes = [20, 50, 80];

/** So many come out of a furnace. */
const elixirs = 5;

const tellings: Readonly<Record<number, Telling>> = {
  13: wheel,
  418: wheel,
  [GreatFish.TurntableFish]: wheel,
  [GreatFish.DragonGirl]: girlsWheels,
  [GreatFish.GiantOctopus]: girlsWheels,
  [GreatFish.TempleTurtle]: girlsWheels,
  [GreatFish.GoldenDolphin]: () => ({ Type: FishRole.WealthWheel, Score: 0 }),
  [GreatFish.GoldenDragonfish]: () => ({ Type: FishRole.DragonWheel, Score: 0 }),
  [GreatFish.Marshal]: () => ({ Type: FishRole.Marshal }),
  [GreatFish.JokerFish]: ({ score, dice }) => ({ Type: FishRole.JokerFish, Params: cardsOf(score, dice) }),
  [GreatFish.SurpriseBox]: () => ({ Type: FishRole.SurpriseBox, Score: 0 }),
  [GreatFish.GoldenMooncake]: () => ({ Type: FishRole.GoldenMooncake }),
  [GreatFish.ElixirFurnace]: ({ score, dice }) => ({ Type: FishRole.ElixirFurnace, Params: sharesOf(score, elixirs, dice) }),
  // With its last but one hit the tree turns gold.
  [GreatFish.MoneyTree]: ({ hit, hits }) => ({ Type: FishRole.MoneyTree, Params: [hit, hits, hits - 1, ...(hit < hits ? [] : shakes)] }),
  // The temple's gives all at once.
  [GreatFish.RootedMoneyTree]: () => ({ Type: FishRole.ShakenTree, Params: [1, 1, 1, ...shakes] }),
  // His axe falls after him.
  [GreatFish.BullKing]: () => ({ Type: FishRole.BullKing }),
  [GreatFish.BullDemonKing]: () => ({ Type: FishRole.BullKing }),
  // The last number tells whether the treasure bowl is empty.
  [GreatFish.TreasureBowl]: ({ hit, hits }) => ({ Type: FishRole.TreasureBowl, Params: [1, hit < hits ? 0 : 1] }),
};

/** These tell themselves what each of their catches is; others that take several are told as great bosses are. */
const patient: readonly number[] = [GreatFish.MoneyTree, GreatFish.TreasureBowl];

/** `user` is the catcher. */
export function tellPrize({ swimmer: { kind, lives } }: Fish, score: number, dice: Dice, user: number): FishRecord {
  const hits = kind.lives ?? 1;
  const hit = hits - lives + 1;
  if (lives > 1 && !patient.includes(kind.kind))
    return { Type: FishRole.Dragon, Params: [hit, hits, ...(kind.kind === GreatFish.ThunderDragon ? [user] : [])] };
  return tellings[kind.kind]?.({ score, dice, hits, hit }) ?? {};
}
