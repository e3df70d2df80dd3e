import { Helper } from '../host/Helper';
import { type RenderRequest, renderFor } from './renderFor';
import type { SoundRecipe } from './SoundRecipe';
import type { Tape } from './Tape';

/** Like `render` of the synthesiser, but later, and music comes on a tape. Rejects when the recipe holds a mistake. */
export type RenderLater = (recipe: SoundRecipe, sampleRate: number, loop: boolean) => Promise<Float32Array[] | Tape>;

/** Music and effects go to workers of their own, so that a shot never waits for a piece of music. */
export function renderInWorkers(): RenderLater {
  const music = new SoundRenderer();
  const effects = new SoundRenderer();
  return (recipe, sampleRate, loop) => ('tempo' in recipe ? music : effects).render(recipe, sampleRate, loop);
}

/** Renders sounds one after another in a worker. */
export class SoundRenderer {
  readonly #helper = new Helper<RenderRequest, Float32Array[] | Tape>(
    () => new Worker(new URL('./synth.worker.ts', import.meta.url), { type: 'module' }),
    renderFor,
  );

  render(recipe: SoundRecipe, sampleRate: number, loop: boolean): Promise<Float32Array[] | Tape> {
    return this.#helper.ask({ recipe, sampleRate, loop });
  }
}
