import { Helper } from '../host/Helper';
import type { SoundRecipe } from './SoundRecipe';
import { render } from './Synth';

/** Like `render` of the synthesiser, but later. Rejects when the recipe holds a mistake. */
export type RenderLater = (recipe: SoundRecipe, sampleRate: number, loop: boolean) => Promise<Float32Array[]>;

export interface RenderRequest {
  recipe: SoundRecipe;
  sampleRate: number;
  loop: boolean;
}

/** Music and effects go to workers of their own, so that a shot never waits for a piece of music. */
export function renderInWorkers(): RenderLater {
  const music = new SoundRenderer();
  const effects = new SoundRenderer();
  return (recipe, sampleRate, loop) => ('tempo' in recipe ? music : effects).render(recipe, sampleRate, loop);
}

/** Renders sounds one after another in a worker. */
export class SoundRenderer {
  readonly #helper = new Helper<RenderRequest, Float32Array[]>(
    () => new Worker(new URL('./synth.worker.ts', import.meta.url), { type: 'module' }),
    ({ recipe, sampleRate, loop }) => render(recipe, sampleRate, loop),
  );

  render(recipe: SoundRecipe, sampleRate: number, loop: boolean): Promise<Float32Array[]> {
    return this.#helper.ask({ recipe, sampleRate, loop });
  }
}
