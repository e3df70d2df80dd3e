import type { AudioOutput, Playback } from './AudioOutput';
import { SoundLibrary } from './SoundLibrary';
import type { SoundRecipe } from './SoundRecipe';
import { type RenderLater, renderInWorkers } from './SoundRenderer';
import { Variety } from './Variety';
import { WebAudioOutput } from './WebAudioOutput';

/**
 * The same effect isn't played twice within this many seconds, unless its recipe sets another time. It is a little more than a frame: fifty
 * coins that drop together would only be too loud.
 */
const SAME_MOMENT = 0.02;

/** Factor for the volume of music while an important effect plays: −6 dB. */
const HUSHED = 0.5;

/** Seconds in which music becomes quieter for such an effect, and louder again after it. */
const STEP_BACK = 0.15;
const COME_FORWARD = 1.2;

/** Seconds in which the old music fades out when new music begins. */
const GIVE_WAY = 1.6;

interface Music {
  path: string;
  loop: boolean;
  volume: number;
  playback?: Playback;
}

interface Effect {
  volume: number;
  hush: boolean;
  playback?: Playback;
}

/**
 * Plays one piece of music and any number of effects. Each sound is named by its path. If nothing can be heard yet, music waits for the
 * page's first touch or for `resumeAll`, and effects are dropped.
 */
export class Audio {
  private readonly sounds: SoundLibrary;
  private readonly variety = new Variety();
  private music: Music | undefined;
  /** The old music, which goes on until the new one is ready. On a slow phone that takes seconds. */
  private before: Music | undefined;
  private readonly effects = new Map<number, Effect>();
  private lastEffect = 0;
  /** For each effect, by its path, when it was last started, and how loud. */
  private readonly started = new Map<string, { time: number; volume: number }>();

  constructor(
    private readonly recipes: (path: string) => SoundRecipe | undefined,
    private readonly output: AudioOutput = new WebAudioOutput(),
    render: RenderLater = renderInWorkers(),
  ) {
    this.sounds = new SoundLibrary(recipes, output, render);
    output.onAudible = () => this.startMusic();
  }

  /** Plays a piece of music from the start, instead of the current one. */
  playMusic(path: string, loop = true, volume = 1): void {
    this.before ??= this.music?.playback && this.music;
    this.music = { path, loop, volume };
    this.startMusic();
  }

  stopMusic(): void {
    this.giveWay();
    this.music?.playback?.stop();
    this.music = undefined;
  }

  /** Returns a number for `stopEffect`. */
  playEffect(path: string, loop = false, volume = 1): number {
    const id = ++this.lastEffect;
    if (!this.output.audible) return id;
    const recipe = this.recipes(path);
    const own = recipe && 'layers' in recipe ? recipe : { layers: [] };
    if (!loop && this.hasJustStarted(path, volume, own.every)) return id;
    const speed = loop ? 1 : this.variety.speed(path, own, this.output.time);
    const effect: Effect = { volume, hush: !!own.hush };
    this.effects.set(id, effect);
    this.sounds.get(path, loop, (sound) => {
      if (!this.effects.has(id)) return;
      if (sound && this.output.audible) {
        effect.playback = sound.play(loop, volume, () => this.forget(id), speed);
        if (effect.hush) this.balance(STEP_BACK);
      } else {
        this.effects.delete(id);
      }
    });
    return id;
  }

  stopEffect(id: number): void {
    this.effects.get(id)?.playback?.stop();
    this.forget(id);
  }

  stopAllEffects(): void {
    for (const id of this.effects.keys()) this.stopEffect(id);
  }

  /** Pauses music and effects, for example when the game goes to the background. */
  pauseAll(): void {
    this.output.suspend();
  }

  resumeAll(): void {
    this.output.resume();
  }

  /** Prepares sounds one after another, so that each can start without a delay. Music is prepared as a loop. */
  async preload(paths: string[]): Promise<void> {
    for (const path of paths) await new Promise((ready) => this.sounds.get(path, true, ready));
  }

  private forget(id: number): void {
    const hushed = this.effects.get(id)?.hush;
    this.effects.delete(id);
    if (hushed) this.balance(COME_FORWARD);
  }

  /** Sets the volume that the music should have now. The change takes some seconds. */
  private balance(seconds: number): void {
    for (const music of [this.before, this.music]) music?.playback?.setVolume(this.strengthOf(music), seconds);
  }

  private giveWay(seconds?: number): void {
    this.before?.playback?.stop(seconds);
    this.before = undefined;
  }

  private strengthOf({ volume }: Music): number {
    const hushed = [...this.effects.values()].some(({ hush, playback }) => hush && playback);
    return volume * (hushed ? HUSHED : 1);
  }

  private hasJustStarted(path: string, volume: number, every = SAME_MOMENT): boolean {
    const { time } = this.output;
    const last = this.started.get(path);
    if (last && time - last.time < every && volume <= last.volume) return true;
    this.started.set(path, { time, volume });
    return false;
  }

  private startMusic(): void {
    const music = this.music;
    if (!music || music.playback) return;
    this.sounds.get(music.path, music.loop, (sound) => {
      if (this.music !== music || music.playback) return;
      this.giveWay(GIVE_WAY);
      if (!sound || !this.output.audible) return;
      music.playback = sound.play(music.loop, this.strengthOf(music), () => {
        if (this.music === music) this.music = undefined;
      });
    });
  }
}
