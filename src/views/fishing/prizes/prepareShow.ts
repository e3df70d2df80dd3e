/*
 * Starts loading prefabs, pictures and skeletons before a catch needs them. `prepareShow` gathers
 * them from the table of games by kind, from the boss finales, and from the steps that `stepsOf`
 * gives for the fish in this room. A step's name leads to its prefab through `prizeShows` or
 * `prizeGames`.
 */
import { isRoom } from '#data/room/kinds';
import { assets } from '#engine/assets/Assets';
import { GreatFish } from '#rules/GreatFish';
import { finales } from '../bosses/finaleSteps';
import { stepsOf } from '../wins/steps';
import { axePath } from './bullAxe';
import { isGameStep, isShowStep, prizeGames, prizeShows } from './prizeShows';

const girlsWheels = ['Win1/Win1DragonGirlWheels', 'Win3/Win3AlertFadaCai', 'Prefabs/room/treasureFlight', 'Win1/Win1DragonGirlScorll'];
const fortune = ['Win1/Win1CaiShenWheels', 'Win3/Win3AlertFadaCai'];
/** The prefabs of the games that a kind of fish brings. */
const games: Readonly<Record<number, readonly string[]>> = {
  [GreatFish.CrazyPuffer]: ['Win1/Win1Citun'],
  [GreatFish.DragonGirl]: girlsWheels,
  [GreatFish.GiantOctopus]: girlsWheels,
  [GreatFish.TempleTurtle]: girlsWheels,
  [GreatFish.GoldenDragonfish]: fortune,
  [GreatFish.GoldenDolphin]: fortune,
  [GreatFish.GoldenPig]: ['Win1/Win1GlodPigWheels', 'Win3/Win3AlertWellBeing'],
};

/** Loads what will be shown when a fish is caught, while it still swims. */
export function prepareShow(kind: number, role: number): void {
  for (const path of games[kind] ?? []) assets.preload('prefab', path);
  // A kind without a finale finds nothing here, and the panel isn't loaded.
  const finale = Object.values(finales).find(({ kinds }) => kinds.includes(kind));
  if (finale) {
    assets.preload('prefab', 'Prefabs/hitPanel');
    assets.preload('frame', finale.panel.picture(1));
  }
  for (const step of stepsOf(kind, role, isRoom('temple'))) {
    if (step === 'axe') assets.preload('skeleton', axePath);
    if (isShowStep(step)) assets.preload('prefab', `Prefabs/${prizeShows[step]}`);
    // From here on the step is a key of `prizeGames`. Other steps have nothing more to load.
    if (!isGameStep(step)) continue;
    // Nobody knows yet who will catch the fish: the player who does needs the window, and the
    // others see the sign above the seat.
    for (const path of [`Win1/${prizeGames[step].window}`, 'Prefabs/room/seatGame']) assets.preload('prefab', path);
  }
}
