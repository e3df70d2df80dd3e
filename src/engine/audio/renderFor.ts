import type { SoundRecipe } from './SoundRecipe';
import { render } from './Synth';
import { record, type Tape } from './Tape';

export interface RenderRequest {
  recipe: SoundRecipe;
  sampleRate: number;
  loop: boolean;
}

/** Renders a sound in the form that the output needs: the samples of each channel, or a tape for music. */
export function renderFor({ recipe, sampleRate, loop }: RenderRequest): Float32Array[] | Tape {
  const channels = render(recipe, sampleRate, loop);
  return 'tempo' in recipe ? record(channels, sampleRate, loop) : channels;
}
