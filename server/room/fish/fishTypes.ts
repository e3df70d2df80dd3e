import { GreatFish } from '#rules/GreatFish';
import { stageOf } from '#rules/sea/stages';

/** Clients choose some fish by their type. */
const types: Readonly<Record<number, number>> = {
  [GreatFish.GoldenTotem]: 38,
  [GreatFish.LittleTiger]: 43,
  [GreatFish.Marshal]: 16,
  [GreatFish.Weaver]: 64,
  [GreatFish.GoldenMooncake]: 67,
  [GreatFish.MoonLady]: 68,
  [GreatFish.ElixirFurnace]: 50,
  [GreatFish.SurpriseBox]: 51,
  [GreatFish.ThorsHammer]: 52,
  [GreatFish.JokerFish]: 53,
  [GreatFish.TurntableFish]: 41,
  [GreatFish.MoneyTree]: 42,
  [GreatFish.RockStarEncore]: 63,
  [GreatFish.RootedMoneyTree]: 30,
  [GreatFish.LadySkeleton]: 36,
  [GreatFish.HappyBomb]: 9,
  [GreatFish.MermaidQueen]: 47,
  [GreatFish.IcePhoenix]: 39,
  [GreatFish.BlackTortoise]: 66,
};
/** Those of the temple, which look where they swim. */
const TEMPLE = { first: 651, last: 664, type: 49 };
const EMPRESS = 48;
/** A freeze doesn't hold these kinds, nor those of two types, nor those with a place of their own. */
const restless = [GreatFish.ColorfulToad, GreatFish.TreasureBowl];

export function typeOf(kind: number): number {
  return kind >= TEMPLE.first && kind <= TEMPLE.last ? TEMPLE.type : (types[kind] ?? 0);
}

/** Clients go by the type that they were told, which isn't always that of the kind. */
export function canFreeze(kind: number, type = typeOf(kind)): boolean {
  return !restless.includes(kind) && ![EMPRESS, TEMPLE.type].includes(type) && !stageOf(kind);
}
