import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import type { Dice } from '../Dice';
import type { Fish, FishRecord } from '../fish/Fish';
import { cardsOf } from './cards';
import { sharesOf } from './shares';
import { wheelOf } from './wheel';

/** A catch of a prize fish. What it wins has been decided already. */
interface Prize {
  score: number;
  /** How often the fish has been caught, including this time, and how often it can be. */
  hit: number;
  hits: number;
  dice: Dice;
}

/** Returns the fields that tell clients as which kind of death to show the catch, and what that show needs to know. */
type Telling = (prize: Prize) => FishRecord;

const girlsWheels: Telling = () => ({ Type: FishRole.GirlsWheels, Score: 0 });
const wheel: Telling = ({ score, dice }) => ({ Type: FishRole.Turntable, Params: wheelOf(score, dice) });

/** How many per cent of a tree's coins have fallen after each shake but the last, which brings down the rest. */
const shakes = [20, 50, 80];

/** How many elixirs come out of a furnace. */
export const elixirs = 5;

const tellings: Readonly<Record<number, Telling>> = {
  // The golden toad and the clockwork fish.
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
  // With its last hit but one the tree turns gold.
  [GreatFish.MoneyTree]: ({ hit, hits }) => ({ Type: FishRole.MoneyTree, Params: [hit, hits, hits - 1, ...(hit < hits ? [] : shakes)] }),
  // The temple's tree drops everything with one catch.
  [GreatFish.RootedMoneyTree]: () => ({ Type: FishRole.ShakenTree, Params: [1, 1, 1, ...shakes] }),
  // His axe falls after his death.
  [GreatFish.BullKing]: () => ({ Type: FishRole.BullKing }),
  [GreatFish.BullDemonKing]: () => ({ Type: FishRole.BullKing }),
  // The last number tells whether the treasure bowl is empty.
  [GreatFish.TreasureBowl]: ({ hit, hits }) => ({ Type: FishRole.TreasureBowl, Params: [1, hit < hits ? 0 : 1] }),
};

/**
 * These kinds have a show for each of their catches. All other kinds that must be caught several times are shown like great bosses until
 * the last catch.
 */
const patient: readonly number[] = [GreatFish.MoneyTree, GreatFish.TreasureBowl];

/** What clients are told about the way in which the fish has died. `user` is the id of the catcher. */
export function tellPrize({ swimmer: { kind, lives } }: Fish, score: number, dice: Dice, user: number): FishRecord {
  const hits = kind.lives ?? 1;
  const hit = hits - lives + 1;
  if (lives > 1 && !patient.includes(kind.kind))
    return { Type: FishRole.Dragon, Params: [hit, hits, ...(kind.kind === GreatFish.ThunderDragon ? [user] : [])] };
  return tellings[kind.kind]?.({ score, dice, hits, hit }) ?? {};
}
