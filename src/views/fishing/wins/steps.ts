import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { rockStars } from '#rules/sea/stages';
import { finales, poolShare } from '../bosses/finaleSteps';
import { guards } from '../bosses/worldBossKinds';
import type { GameStep, ShowStep } from '../prizes/prizeShows';
import { stroke } from './catchLooks';

/** One thing that a catch shows. The next begins when it has ended; a plate goes on by itself. */
export type CatchStep =
  /** The catcher's purse gets what was won. Whatever a show does, it is paid at its end. */
  | 'pay'
  /** Score and name over the catcher's cannon. */
  | 'plate'
  /** The same for a hit: the fish swims on, and the hunt with it. */
  | 'hitPlate'
  /** What one of the Rock Star's songs has won counts up there. */
  | 'song'
  /** The divine bull has a plate of its own. */
  | 'bull'
  /** The score rises from the catcher's cannon; then it is paid. */
  | 'gain'
  /** The score counts up in the middle of the screen; then it is paid. Others see nothing of it, and their seat is paid at once. */
  | 'bigWin'
  /** The same for everybody at the table. */
  | 'bigWinForAll'
  /** It counts up under a phoenix's wings, in a window of its catcher's. Others are paid at once. */
  | 'phoenix'
  /** It first roars, or stamps the beat. */
  | 'struck'
  /** The fish bursts first. Its catcher then sees in the middle of the screen what it held. */
  | 'bursts'
  /** The score counts up in the middle of its catcher's screen. Others see a plate. */
  | 'ownWin'
  /** The bull king's axe falls on the sea, for whoever has beaten him. */
  | 'axe'
  /** The multiple rolls in over the catcher's seat, digit by digit. */
  | 'digits'
  /** The pirate hangs in his net, for the catcher alone. */
  | 'pirate'
  /** It flies to the seat, as all awards of the dragon girl's sea do. */
  | 'treasure'
  /** Coins fly to the seat only now: what was won isn't known before. */
  | 'coins'
  /** What only some fish have. */
  | ShowStep
  | GameStep;

/** The way of death by which the end of a special game is told: all that it has won is one great catch. */
export const gameOver = 1000;

interface ShowRow {
  /** Fish of these kinds, or that died in these ways. */
  kinds?: readonly number[];
  deaths?: readonly number[];
  /** Only in the temple, or only outside it. */
  inTemple?: boolean;
  /** The fish gives only a part of what it has, and swims on. */
  isPart?: boolean;
  steps: readonly CatchStep[];
}

/** The first row that fits a catch holds. */
const shows: readonly ShowRow[] = [
  { kinds: [GreatFish.TreasureBowl], isPart: true, steps: ['gain'] },
  { kinds: [GreatFish.ThunderDragon], isPart: true, steps: ['pay', 'struck', 'hitPlate'] },
  { kinds: rockStars, isPart: true, steps: ['struck', 'song', 'pay'] },
  // They pay for hits at any time, and nothing else tells of that.
  { kinds: [GreatFish.BlackTortoise, ...guards.keys()], isPart: true, steps: ['coins', 'pay', 'hitPlate'] },
  { isPart: true, steps: ['pay', 'hitPlate'] },
  // Wheels tell what they have won.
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
  { kinds: [33, GreatFish.DevouringChest], steps: ['chest', 'coins', 'pay', 'plate'] },
  // Their strikes have told it already. Some say no more.
  { kinds: [GreatFish.ThunderDragon], steps: ['coins', 'pay', 'box'] },
  { kinds: [...rockStars, GreatFish.DragonGod, GreatFish.BlackTortoise], steps: ['coins', 'pay'] },
  { kinds: [GreatFish.RagingBull], steps: ['coins', 'pay', 'bull'] },
  { kinds: Object.values(finales).flatMap(({ kinds }) => kinds), steps: ['coins', 'pay', 'plate'] },
  { kinds: [GreatFish.LadySkeleton], steps: ['storm', 'coins', 'pay', 'plate', 'bigWinForAll'] },
  { kinds: [GreatFish.FirePhoenix, GreatFish.IcePhoenix], steps: ['storm', 'coins', 'plate', 'phoenix'] },
  { kinds: [GreatFish.WhiteTiger], steps: ['coins', 'pay', 'hitPlate'] },
  { deaths: [FishRole.GirlsPrize], steps: ['pay', 'plate', 'treasure'] },
  { deaths: [FishRole.Turntable], steps: ['wheel', 'coins', 'pay', 'plate'] },
  { kinds: [1600, 1650, GreatFish.PigMonk, GreatFish.MonkeyKing], steps: ['strikes', 'coins', 'pay', 'plate'] },
  { kinds: [GreatFish.BullKing, GreatFish.BullDemonKing], steps: ['plate', 'axe', 'bigWin'] },
  { deaths: [FishRole.Marshal, FishRole.GoldMarshal], inTemple: true, steps: ['feast', 'digits', 'coins', 'pay', 'plate'] },
  { inTemple: true, steps: ['pay', 'plate'] },
  { kinds: [GreatFish.LuckyDuck], steps: ['digits', 'coins', 'plate', 'phoenix'] },
  { kinds: [GreatFish.ColorfulToad], steps: ['digits', 'coins', 'bigWin', 'plate'] },
  { deaths: [37, FishRole.GoldenTotem], steps: ['pay', 'pirate', 'plate'] },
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
