import { assets } from '#engine/assets/Assets';
import { isRoom } from '../../../data/room/kinds';
import { finales } from '../bosses/finaleSteps';
import { stepsOf } from '../effects/steps';
import { isGameStep, isShowStep, prizeGames, prizeShows } from './prizeShows';

/** Windows of games that a kind of fish brings. */
const gameWindows: Readonly<Record<number, string>> = {
  26: 'Win1Citun',
  54: 'Win1DragonGirlWheels',
  91: 'Win1DragonGirlWheels',
  92: 'Win1DragonGirlWheels',
  313: 'Win1GlodPigWheels',
};

/** Loads what a fish will show at its end, while it still swims. */
export function prepareShow(kind: number, role: number): void {
  if (kind in gameWindows) assets.preload('prefab', `Win1/${gameWindows[kind]}`);
  const finale = Object.values(finales).find(({ kinds }) => kinds.includes(kind));
  if (finale) {
    assets.preload('prefab', 'Prefabs/hitPanel');
    assets.preload('frame', finale.panel.picture(1));
  }
  for (const step of stepsOf(kind, role, isRoom('temple'))) {
    if (isShowStep(step)) assets.preload('prefab', `Prefabs/${prizeShows[step]}`);
    if (isGameStep(step)) assets.preload('prefab', `Win1/${prizeGames[step].window}`);
  }
}
