import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GreatFish } from '#rules/GreatFish';
import { middle } from '../effects/placeOfCatch';
import type { ModuleFishBase } from './ModuleFishBase';
import { playOver } from './playOver';

interface Bringer {
  path: string;
  animation: string;
  sounds?: readonly string[];
}

const concert: Bringer = { path: 'res/ani/newfishani/coming', animation: 'animation', sounds: ['effect/kulou/boss_coming'] };

/** Shows in the middle of the sea that play before certain bosses appear. */
const bringers: Readonly<Record<number, Bringer>> = {
  [GreatFish.RockStar]: concert,
  [GreatFish.RockStarEncore]: concert,
  [GreatFish.ThunderDragon]: {
    path: 'res/ani/bossDragon/longshenrc',
    animation: 'qczs',
    sounds: ['effect/bossDragon/L_Quan', 'effect/bossDragon/L_Quan_1'],
  },
  // Clouds close over the sea. When they part, her valley is seen.
  [GreatFish.LadySkeleton]: { path: 'res/temple/fishani/guochang', animation: 'animation' },
};

/** If a show brings this fish, plays it and hides the fish until the show has ended. The fish's time runs on meanwhile. */
export function bring(fish: ModuleFishBase): void {
  const bringer = bringers[fish.kindId];
  if (!bringer || GlobalManager.isEnterBackGround) return;
  const { path, animation, sounds = [] } = bringer;
  for (const sound of sounds) AudioManager.sound(sound);
  fish.wait();
  playOver(fish, path, animation, () => fish.isValid && fish.isLive && fish.appear(false), middle());
}
