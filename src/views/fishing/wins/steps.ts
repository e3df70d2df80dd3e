import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { rockStars } from '#rules/sea/stages';
import { finales, poolShare } from '../bosses/finaleSteps';
import { guards } from '../bosses/worldBossKinds';
import type { GameStep, ShowStep } from '../prizes/prizeShows';
import { stroke } from './catchLooks';

/** One thing that a catch shows. The next step begins when it has ended. Only plates don't keep the next step waiting. */
export type CatchStep =
  /** Pays the catcher. If a catch has no such step, it is paid after the last one. */
  | 'pay'
  /** Shows a plate with the score and a name above the catcher's cannon. */
  | 'plate'
  /** Shows the same plate for a hit after which the fish swims on. */
  | 'hitPlate'
  /** Counts up on a plate what one of the Rock Star's songs has won. */
  | 'song'
  /** Shows the plate of the raging bull. */
  | 'bull'
  /** Lets the score rise from the catcher's cannon, then pays it. */
  | 'gain'
  /**
   * Counts the score up in the middle of the catcher's screen, then pays it. If another player is the catcher, nothing is shown and the win
   * is paid at once.
   */
  | 'bigWin'
  /** Does the same, but for everybody at the table. */
  | 'bigWinForAll'
  /** Counts the score up in a window with a phoenix. If another player is the catcher, the win is paid at once. */
  | 'phoenix'
  /** Waits while the dragon roars or the Rock Star stamps. */
  | 'struck'
  /** Waits until the treasure bowl has burst. Then the coins fly from the middle of the catcher's screen. */
  | 'bursts'
  /** Counts the score up in the middle of the catcher's screen. Other players see a plate. */
  | 'ownWin'
  /** Lets the bull king's axe fall on the sea for the player who has beaten him. */
  | 'axe'
  /** Lets the digits of the multiple roll at the catcher's seat. */
  | 'digits'
  /** Shows the pirate in his net. Only the catcher sees it. */
  | 'pirate'
  /** Lets the award fly to the seat, like all awards of the dragon girl's sea. */
  | 'treasure'
  /** Lets coins fly to the seat. This is a step of its own if the win is only known after a show. */
  | 'coins'
  /** Shows and games that only certain fish have. */
  | ShowStep
  | GameStep;

/** The way of death that stands for the end of a special game. Everything that the game has won is shown as one great catch. */
export const gameOver = 1000;

interface ShowRow {
  /** The row is for fish of these kinds, or for these ways of death. */
  kinds?: readonly number[];
  deaths?: readonly number[];
  /** The row is only for the temple, or only for the other rooms. */
  inTemple?: boolean;
  /** The row is for fish that pay a part of their worth and swim on. */
  isPart?: boolean;
  steps: readonly CatchStep[];
}

/** The steps of each catch. The first row that matches is used. */
const shows: readonly ShowRow[] = [
  { kinds: [GreatFish.TreasureBowl], isPart: true, steps: ['gain'] },
  { kinds: [GreatFish.ThunderDragon], isPart: true, steps: ['pay', 'struck', 'hitPlate'] },
  { kinds: rockStars, isPart: true, steps: ['struck', 'song', 'pay'] },
  // These pay for hits at any time, and nothing else shows it.
  { kinds: [GreatFish.BlackTortoise, ...guards.keys()], isPart: true, steps: ['coins', 'pay', 'hitPlate'] },
  { isPart: true, steps: ['pay', 'hitPlate'] },
  // The windows with the wheels show what they have won.
  { deaths: [FishRole.GirlsWheels, FishRole.WealthWheel, FishRole.DragonWheel], steps: ['pay'] },
  { deaths: [gameOver], steps: ['bigWin', 'plate'] },
  { deaths: [stroke], steps: ['pay', 'plate'] },
  { deaths: [FishRole.GoldenMooncake], steps: ['cake', 'coins', 'pay', 'plate'] },
  { deaths: [FishRole.ShakenTree, FishRole.GoldTree], steps: ['shakes', 'coins', 'pay', 'plate'] },
  { deaths: [poolShare], steps: ['pool', 'coins', 'pay', 'plate'] },
  { deaths: [FishRole.MoneyTree], steps: ['tree', 'coins', 'pay', 'plate'] },
  { deaths: [FishRole.JokerFish], steps: ['cards', 'coins', 'plate', 'phoenix'] },
  { deaths: [FishRole.SurpriseBox], steps: ['boxes', 'coins', 'bigWin', 'plate'] },
  { deaths: [FishRole.ElixirFurnace], steps: ['furnace', 'coins', 'bigWin', 'plate'] },
  { deaths: [FishRole.MoonLady], steps: ['volleys', 'coins', 'pay', 'plate'] },
  { kinds: [GreatFish.GoldenDragonfish], steps: ['reel', 'coins', 'pay', 'plate'] },
  { kinds: [GreatFish.Plesiosaur], steps: ['reel', 'coins', 'bigWin', 'plate'] },
  { kinds: [GreatFish.MermaidQueen], steps: ['reel', 'coins', 'plate', 'phoenix'] },
  { kinds: [GreatFish.TreasureChest, GreatFish.DevouringChest], steps: ['chest', 'coins', 'pay', 'plate'] },
  // Their strikes have already shown the win, so some of them have no plate.
  { kinds: [GreatFish.ThunderDragon], steps: ['coins', 'pay', 'box'] },
  { kinds: [...rockStars, GreatFish.DragonGod, GreatFish.BlackTortoise], steps: ['coins', 'pay'] },
  { kinds: [GreatFish.RagingBull], steps: ['coins', 'pay', 'bull'] },
  { kinds: Object.values(finales).flatMap(({ kinds }) => kinds), steps: ['coins', 'pay', 'plate'] },
  { kinds: [GreatFish.LadySkeleton], steps: ['storm', 'coins', 'pay', 'plate', 'bigWinForAll'] },
  { kinds: [GreatFish.FirePhoenix, GreatFish.IcePhoenix], steps: ['storm', 'coins', 'plate', 'phoenix'] },
  { kinds: [GreatFish.WhiteTiger], steps: ['coins', 'pay', 'hitPlate'] },
  { deaths: [FishRole.GirlsPrize], steps: ['pay', 'plate', 'treasure'] },
  { deaths: [FishRole.Turntable], steps: ['wheel', 'coins', 'pay', 'plate'] },
  // 1600 and 1650 are second numbers of the same two heroes.
  { kinds: [1600, 1650, GreatFish.PigMonk, GreatFish.MonkeyKing], steps: ['strikes', 'coins', 'pay', 'plate'] },
  { kinds: [GreatFish.BullKing, GreatFish.BullDemonKing], steps: ['plate', 'axe', 'bigWin'] },
  { deaths: [FishRole.Marshal, FishRole.GoldMarshal], inTemple: true, steps: ['feast', 'digits', 'coins', 'pay', 'plate'] },
  { inTemple: true, steps: ['pay', 'plate'] },
  { kinds: [GreatFish.LuckyDuck], steps: ['digits', 'coins', 'plate', 'phoenix'] },
  { kinds: [GreatFish.ColorfulToad], steps: ['digits', 'coins', 'bigWin', 'plate'] },
  { deaths: [FishRole.Pirate, FishRole.GoldenTotem], steps: ['pay', 'pirate', 'plate'] },
  { kinds: [GreatFish.GoldenDolphin, GreatFish.WarOrca], steps: ['bigWin', 'plate'] },
  { kinds: [GreatFish.TreasureBowl], steps: ['bursts', 'coins', 'ownWin'] },
  {
    kinds: [GreatFish.LittleTiger, GreatFish.WalrusMaestro, GreatFish.FallenAngel, GreatFish.MutantKun, GreatFish.Hippocampus],
    steps: ['plate', 'bigWin'],
  },
  { steps: ['pay', 'plate'] },
];

export function stepsOf(kind: number, death: number, inTemple: boolean, isPart = false): readonly CatchStep[] {
  const fits = ({ kinds, deaths, inTemple: where = inTemple, isPart: partly = false }: ShowRow) =>
    where === inTemple && partly === isPart && (kinds?.includes(kind) ?? true) && (deaths?.includes(death) ?? true);
  return shows.find(fits)?.steps ?? [];
}
