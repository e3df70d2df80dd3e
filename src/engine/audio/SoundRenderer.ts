import type { SoundRecipe } from './SoundRecipe';
import { render } from './Synth';

/** Like `render` of the synthesiser, but later. Rejects when the recipe holds a mistake. */
export type RenderLater = (recipe: SoundRecipe, sampleRate: number, loop: boolean) => Promise<Float32Array[]>;

export interface RenderRequest {
  id: number;
  recipe: SoundRecipe;
  sampleRate: number;
  loop: boolean;
}

/** What the worker sends back: the samples, or what is wrong with the recipe. */
export interface RenderReply {
  id: number;
  channels?: Float32Array[];
  mistake?: string;
}

/** Music and effects go to workers of their own, so that a shot never waits for a piece of music. */
export function renderInWorkers(): RenderLater {
  const music = new SoundRenderer();
  const effects = new SoundRenderer();
  return (recipe, sampleRate, loop) => ('tempo' in recipe ? music : effects).render(recipe, sampleRate, loop);
}

interface Waiting {
  request: RenderRequest;
  resolve(channels: Float32Array[]): void;
  reject(error: Error): void;
}

/** Renders sounds one after another in a worker, so that no frame is lost; where there can be no worker, at once. */
export class SoundRenderer {
  #worker: Worker | undefined;
  readonly #waiting = new Map<number, Waiting>();
  #lastId = 0;

  constructor() {
    if (typeof Worker === 'undefined') return;
    this.#worker = new Worker(new URL('./synth.worker.ts', import.meta.url), { type: 'module' });
    this.#worker.onmessage = ({ data }: MessageEvent<RenderReply>) => this.#receive(data);
    this.#worker.onerror = () => this.#dismiss();
  }

  render(recipe: SoundRecipe, sampleRate: number, loop: boolean): Promise<Float32Array[]> {
    return new Promise((resolve, reject) => {
      const request = { id: ++this.#lastId, recipe, sampleRate, loop };
      if (!this.#worker) {
        resolve(render(recipe, sampleRate, loop));
        return;
      }
      this.#waiting.set(request.id, { request, resolve, reject });
      this.#worker.postMessage(request);
    });
  }

  #receive({ id, channels, mistake }: RenderReply): void {
    const waiting = this.#waiting.get(id);
    this.#waiting.delete(id);
    if (channels) waiting?.resolve(channels);
    else waiting?.reject(new Error(mistake));
  }

  /** The worker's file couldn't be loaded, as in some shells: what waits for it is rendered here. */
  #dismiss(): void {
    this.#worker = undefined;
    const waiting = [...this.#waiting.values()];
    this.#waiting.clear();
    for (const { request, resolve, reject } of waiting) {
      this.render(request.recipe, request.sampleRate, request.loop).then(resolve, reject);
    }
  }
}
