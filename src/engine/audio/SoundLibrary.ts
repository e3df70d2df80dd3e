import type { AudioOutput, Sound } from './AudioOutput';
import type { SoundRecipe } from './SoundRecipe';
import type { RenderLater } from './SoundRenderer';

const EFFECT_RATE = 44100;

/** Music is long and has few high tones. The lower rate saves a quarter of its memory and time. */
const MUSIC_RATE = 32000;

/** How many bytes of samples are kept: enough for two pieces of music and all effects of a room. */
const ROOM = 56 * 2 ** 20;

interface Shelved {
  sound: Sound;
  bytes: number;
}

/** Renders sounds by their paths, and keeps the ones that were used last. */
export class SoundLibrary {
  /** The sound that hasn't been used for the longest time comes first. */
  private readonly shelf = new Map<string, Shelved>();
  private readonly coming = new Map<string, Promise<Sound | undefined>>();
  private readonly reported = new Set<string>();

  constructor(
    private readonly recipes: (path: string) => SoundRecipe | undefined,
    private readonly output: AudioOutput,
    private readonly render: RenderLater,
  ) {}

  /** Calls `use` with the sound, at once if it is ready, and with undefined if there is none. */
  get(path: string, loop: boolean, use: (sound: Sound | undefined) => void): void {
    const recipe = this.recipes(path);
    if (!recipe) {
      this.report(path, 'There is no such sound');
      use(undefined);
      return;
    }
    const music = 'tempo' in recipe;
    // Music that isn't looped fades out at its end, so it is rendered separately. Effects are the same in both cases.
    const key = music && !loop ? `${path} once` : path;
    const shelved = this.shelf.get(key);
    if (shelved) {
      this.shelf.delete(key);
      this.shelf.set(key, shelved);
      use(shelved.sound);
      return;
    }
    const coming = this.coming.get(key) ?? this.fetch(key, path, recipe, loop);
    this.coming.set(key, coming);
    void coming.then(use);
  }

  private async fetch(key: string, path: string, recipe: SoundRecipe, loop: boolean): Promise<Sound | undefined> {
    const sampleRate = 'tempo' in recipe ? MUSIC_RATE : EFFECT_RATE;
    try {
      const rendered = await this.render(recipe, sampleRate, loop);
      const isMusic = !Array.isArray(rendered);
      const bytes = isMusic ? rendered.file.size : rendered.reduce((sum, samples) => sum + samples.byteLength, 0);
      const sound = isMusic ? this.output.createMusic(rendered) : await this.output.createSound(rendered, sampleRate);
      this.shelf.set(key, { sound, bytes });
      this.tidy();
      return sound;
    } catch (error) {
      this.report(path, String(error));
      return undefined;
    } finally {
      this.coming.delete(key);
    }
  }

  private tidy(): void {
    let bytes = [...this.shelf.values()].reduce((sum, shelved) => sum + shelved.bytes, 0);
    for (const [key, shelved] of this.shelf) {
      if (bytes <= ROOM) return;
      this.shelf.delete(key);
      bytes -= shelved.bytes;
    }
  }

  private report(path: string, problem: string): void {
    if (this.reported.has(path)) return;
    this.reported.add(path);
    console.warn(`Sound "${path}": ${problem}`);
  }
}
