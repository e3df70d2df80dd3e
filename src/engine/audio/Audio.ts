import type { AudioOutput, Playback } from './AudioOutput';
import { SoundLibrary } from './SoundLibrary';
import type { SoundRecipe } from './SoundRecipe';
import { type RenderLater, renderInWorkers } from './SoundRenderer';
import { Variety } from './Variety';
import { WebAudioOutput } from './WebAudioOutput';

/** Seconds in which the same effect sounds only once, unless its recipe says more: a little more than a frame. Fifty coins that drop together would only be loud. */
const SAME_MOMENT = 0.02;

/** Strength of the music under an effect that hushes it: −6 dB. */
const HUSHED = 0.5;

/** Seconds in which music steps back, and comes forward again. */
const STEP_BACK = 0.15;
const COME_FORWARD = 1.2;

/** Seconds in which music fades under the one that takes its place. */
const GIVE_WAY = 1.6;

interface Music {
  path: string;
  loop: boolean;
  volume: number;
  paused: boolean;
  playback?: Playback;
}

interface Effect {
  volume: number;
  hush: boolean;
  playback?: Playback;
}

/**
 * One piece of music and any number of effects, each named by its path. Music that can't be heard yet waits:
 * for the page's first touch, its volume or `resumeAll`. An effect that can't be heard at once is dropped.
 */
export class Audio {
  readonly #recipes: (path: string) => SoundRecipe | undefined;
  readonly #output: AudioOutput;
  readonly #sounds: SoundLibrary;
  readonly #variety = new Variety();
  #music: Music | undefined;
  /** What is heard until the music that was asked for is ready: on a slow phone that takes seconds. */
  #before: Music | undefined;
  #musicVolume = 1;
  readonly #effects = new Map<number, Effect>();
  #effectsVolume = 1;
  #lastEffect = 0;
  /** Effect path to its last start. */
  readonly #started = new Map<string, { time: number; volume: number }>();

  constructor(
    recipes: (path: string) => SoundRecipe | undefined,
    output: AudioOutput = new WebAudioOutput(),
    render: RenderLater = renderInWorkers(),
  ) {
    this.#recipes = recipes;
    this.#output = output;
    this.#sounds = new SoundLibrary(recipes, output, render);
    output.onAudible = () => this.#startMusic();
  }

  /** Plays from the start, in place of the music before. */
  playMusic(path: string, loop = true, volume = 1): void {
    this.#before ??= this.#music?.playback && this.#music;
    this.#music = { path, loop, volume, paused: false };
    this.#startMusic();
  }

  stopMusic(): void {
    this.#giveWay();
    this.#music?.playback?.stop();
    this.#music = undefined;
  }

  pauseMusic(): void {
    if (!this.#music) return;
    this.#music.paused = true;
    this.#giveWay();
    this.#music.playback?.pause();
  }

  resumeMusic(): void {
    if (!this.#music) return;
    this.#music.paused = false;
    this.#music.playback?.resume();
    this.#startMusic();
  }

  /** Returns the number by which the effect can be stopped. */
  playEffect(path: string, loop = false, volume = 1): number {
    const id = ++this.#lastEffect;
    if (!this.#effectsAudible) return id;
    const recipe = this.#recipes(path);
    const own = recipe && 'layers' in recipe ? recipe : { layers: [] };
    if (!loop && this.#hasJustStarted(path, volume, own.every)) return id;
    const speed = loop ? 1 : this.#variety.speed(path, own, this.#output.time);
    const effect: Effect = { volume, hush: !!own.hush };
    this.#effects.set(id, effect);
    this.#sounds.get(path, loop, (sound) => {
      if (!this.#effects.has(id)) return;
      if (sound && this.#effectsAudible) {
        effect.playback = sound.play(loop, volume * this.#effectsVolume, () => this.#forget(id), speed);
        if (effect.hush) this.#balance(STEP_BACK);
      } else {
        this.#effects.delete(id);
      }
    });
    return id;
  }

  stopEffect(id: number): void {
    this.#effects.get(id)?.playback?.stop();
    this.#forget(id);
  }

  stopAllEffects(): void {
    for (const id of this.#effects.keys()) this.stopEffect(id);
  }

  /** Holds music and effects, as when the game goes to the background. */
  pauseAll(): void {
    this.#output.suspend();
  }

  /** Music that was paused by itself stays paused. */
  resumeAll(): void {
    this.#output.resume();
  }

  /** 0 (off) to 1, for all music. */
  get musicVolume(): number {
    return this.#musicVolume;
  }

  set musicVolume(volume: number) {
    this.#musicVolume = volume;
    this.#balance();
    this.#startMusic();
  }

  /** 0 (off) to 1, for all effects. */
  get effectsVolume(): number {
    return this.#effectsVolume;
  }

  set effectsVolume(volume: number) {
    this.#effectsVolume = volume;
    for (const [id, { playback, volume: own }] of this.#effects) {
      if (playback) playback.setVolume(own * volume);
      else if (!volume) this.#effects.delete(id);
    }
  }

  /** Makes sounds ready one after another, so that each starts without delay. Music is made ready as a loop. */
  async preload(paths: string[]): Promise<void> {
    for (const path of paths) await new Promise((ready) => this.#sounds.get(path, true, ready));
  }

  #forget(id: number): void {
    const hushed = this.#effects.get(id)?.hush;
    this.#effects.delete(id);
    if (hushed) this.#balance(COME_FORWARD);
  }

  /** Gives the music that plays the strength that is due to it now. */
  #balance(seconds?: number): void {
    for (const music of [this.#before, this.#music]) music?.playback?.setVolume(this.#strengthOf(music), seconds);
  }

  #giveWay(seconds?: number): void {
    this.#before?.playback?.stop(seconds);
    this.#before = undefined;
  }

  #strengthOf({ volume }: Music): number {
    const hushed = [...this.#effects.values()].some(({ hush, playback }) => hush && playback);
    return volume * this.#musicVolume * (hushed ? HUSHED : 1);
  }

  get #effectsAudible(): boolean {
    return this.#output.audible && this.#effectsVolume > 0;
  }

  #hasJustStarted(path: string, volume: number, every = SAME_MOMENT): boolean {
    const { time } = this.#output;
    const last = this.#started.get(path);
    if (last && time - last.time < every && volume <= last.volume) return true;
    this.#started.set(path, { time, volume });
    return false;
  }

  #startMusic(): void {
    const music = this.#music;
    if (!this.#musicVolume) this.#giveWay();
    if (!music || music.playback || !this.#musicVolume) return;
    this.#sounds.get(music.path, music.loop, (sound) => {
      if (this.#music !== music || music.playback || music.paused) return;
      this.#giveWay(GIVE_WAY);
      if (!sound || !this.#musicVolume || !this.#output.audible) return;
      music.playback = sound.play(music.loop, this.#strengthOf(music), () => {
        if (this.#music === music) this.#music = undefined;
      });
    });
  }
}
