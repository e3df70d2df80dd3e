import { help } from '../host/Helper';
import type { RenderRequest } from './SoundRenderer';
import { render } from './Synth';

help(
  ({ recipe, sampleRate, loop }: RenderRequest) => render(recipe, sampleRate, loop),
  (channels) => channels.map((samples) => samples.buffer as ArrayBuffer),
);
