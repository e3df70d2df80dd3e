import { Helper } from '../host/Helper';
import { type RenderRequest, renderFor } from './renderFor';
import type { SoundRecipe } from './SoundRecipe';
import type { Tape } from './Tape';

/**
 * Renders a sound like `render` of the synthesiser, but asynchronously, and returns music as a `Tape`. Rejects if the recipe contains a
 * mistake.
 */
export type RenderLater = (recipe: SoundRecipe, sampleRate: number, loop: boolean) => Promise<Float32Array[] | Tape>;

/** Renders music and effects in separate workers, so that a short effect never waits for a piece of music. */
export function renderInWorkers(): RenderLater {
  const music = new SoundRenderer();
  const effects = new SoundRenderer();
  return (recipe, sampleRate, loop) => ('tempo' in recipe ? music : effects).render(recipe, sampleRate, loop);
}

/** Renders sounds in a worker, one after another. */
export class SoundRenderer {
  private readonly helper = new Helper<RenderRequest, Float32Array[] | Tape>(
    () => new Worker(new URL('./synth.worker.ts', import.meta.url), { type: 'module' }),
    renderFor,
  );

  render(recipe: SoundRecipe, sampleRate: number, loop: boolean): Promise<Float32Array[] | Tape> {
    return this.helper.ask({ recipe, sampleRate, loop });
  }
}
