import type { RenderReply, RenderRequest } from './SoundRenderer';
import { render } from './Synth';

addEventListener('message', ({ data }: MessageEvent<RenderRequest>) => {
  const { id, recipe, sampleRate, loop } = data;
  try {
    const channels = render(recipe, sampleRate, loop);
    reply({ id, channels }, channels);
  } catch (error) {
    reply({ id, mistake: String(error) });
  }
});

function reply(message: RenderReply, channels: Float32Array[] = []): void {
  postMessage(message, { transfer: channels.map((samples) => samples.buffer) });
}
