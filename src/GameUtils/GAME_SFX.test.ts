import { expect, it } from 'vitest';
import { GAME_SFX } from './GAME_SFX';

it('names only sounds that there are', () => {
  const recipes = import.meta.glob('/resources/res/sfx/**/*.sound.ts');
  const silent = Object.values(GAME_SFX)
    .flat()
    .filter((path) => !recipes[`/resources/res/sfx/${path}.sound.ts`]);
  expect(silent).toEqual([]);
});
