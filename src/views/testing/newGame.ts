import { vi } from 'vitest';
import { buildContent } from '../../../tools/content/build';

// However long it takes the first time, no test waits for it.
await buildContent({ root: process.cwd() });
// On a busy machine a game begins slowly.
vi.setConfig({ testTimeout: 120_000 });

/**
 * Each game has a client and a server of its own, as if page and server had just started: what others before it have left
 * can't change its story. A test imports what it wants to look into afterwards.
 */
export async function newGame(seed = 1) {
  vi.resetModules();
  const { WholeGame } = await import('./WholeGame');
  const { Person } = await import('./Person');
  const game = await WholeGame.begin(seed);
  return { game, person: new Person(game) };
}
