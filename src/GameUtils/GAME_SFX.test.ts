/*
 * Compares the paths in the sound table with the sound recipes found under the resources folder,
 * so that a wrong path is listed by name.
 */
import { expect, it } from 'vitest';
import { GAME_SFX } from './GAME_SFX';

it('GAME_SFX only contains sounds that exist', () => {
  const recipes = import.meta.glob('/resources/res/sfx/**/*.sound.ts');
  const silent = Object.values(GAME_SFX)
    .flat()
    .filter((path) => !recipes[`/resources/res/sfx/${path}.sound.ts`]);
  expect(silent).toEqual([]);
});
