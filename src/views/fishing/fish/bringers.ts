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

/** What is seen in the middle of the sea before a great one comes. */
const bringers: Readonly<Record<number, Bringer>> = {
  [GreatFish.RockStar]: concert,
  [GreatFish.RockStarEncore]: concert,
  [GreatFish.ThunderDragon]: {
    path: 'res/ani/bossDragon/longshenrc',
    animation: 'qczs',
    sounds: ['effect/bossDragon/L_Quan', 'effect/bossDragon/L_Quan_1'],
  },
  // Clouds close over the sea and part in her valley.
  [GreatFish.LadySkeleton]: { path: 'res/temple/fishani/guochang', animation: 'animation' },
};

/** Hides a fish that has joined the sea just now until what brings it is over. Its time runs on. */
export function bring(fish: ModuleFishBase): void {
  const bringer = bringers[fish.kindId];
  if (!bringer || GlobalManager.isEnterBackGround) return;
  const { path, animation, sounds = [] } = bringer;
  for (const sound of sounds) AudioManager.sound(sound);
  fish.wait();
  playOver(fish, path, animation, () => fish.isValid && fish.isLive && fish.appear(false), middle());
}
