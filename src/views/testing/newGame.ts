import { vi } from 'vitest';
import { buildContent } from '../../../tools/content/build';
import type { Habit } from './ForeignCodec';

// The content is built before the first test, because it can take longer than a test may.
await buildContent({ root: process.cwd() });
// On a busy machine a game takes long to start.
vi.setConfig({ testTimeout: 120_000 });

/**
 * Starts a game with a client and a server of its own, as if the page and the server had just been started, so that earlier games
 * can't influence it. Tests must import the modules that they look into after this call.
 */
export async function newGame(seed = 1, habits?: readonly Habit[]) {
  vi.resetModules();
  const { WholeGame } = await import('./WholeGame');
  const { Person } = await import('./Person');
  const game = await WholeGame.begin(seed, habits);
  return { game, person: new Person(game) };
}
