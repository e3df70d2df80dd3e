import type { Audio } from '#engine/audio/Audio';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { GAME_SFX } from './GAME_SFX';
import { LS } from './LS';

/** What it needs of the engine's sound. */
export type Loudspeaker = Pick<Audio, 'playMusic' | 'stopMusic' | 'playEffect' | 'stopAllEffects' | 'pauseAll' | 'resumeAll' | 'preload'>;

const musicKey = 'audiomusic';
const effectKey = 'audiosound';

/** The game's music and effects, by their paths in "res/sfx/", and the player's two switches for them. */
export class AudioManager {
  static readonly GAME_SFX = GAME_SFX;
  static readonly dir = 'res/sfx/';

  private static speaker: Loudspeaker | null = null;
  private static musicEnabled = LS.get(musicKey, '1') === '1';
  private static effectEnabled = LS.get(effectKey, '1') === '1';
  /** What is to be heard whenever music is on. */
  private static bgMusicName = '';
  /** What plays now. */
  private static currMusic = '';
  private static currSound = '';
  private static later: TimerHandle | null = null;
  /** Effects to be made ready as soon as there is a speaker. */
  private static early: string[] = [];

  /** Brings the speaker, once there is something to be heard. */
  static bring: (() => void) | null = null;

  /** Once sounds can be played. Music asked for before begins now. */
  static use(speaker: Loudspeaker): void {
    this.speaker = speaker;
    this.preload(this.early.splice(0));
    this.currMusic = '';
    this.resumeSound();
  }

  /** Music takes the place of the one before, also of one that still waits for its delay (in seconds). */
  static music(path: string, delay = 0, loop = true): void {
    if (this.later !== null) clock.cancel(this.later);
    this.later = delay > 0 ? clock.after(delay * 1000, () => this.play(path)) : null;
    if (delay <= 0) this.play(path, loop);
  }

  /** Makes effects ready, so that they are heard without delay also the first time. */
  static preload(paths: readonly string[]): void {
    if (this.speaker) void this.speaker.preload(paths.map((path) => this.dir + path));
    else this.early.push(...paths);
    this.summon();
  }

  /** `volume`: 0 to 1 of its own strength. */
  static sound(path: string, loop = false, volume = 1): void {
    if (!this.effectEnabled) return;
    // A rain of coins is heard once, until something else sounds.
    if (path === GAME_SFX.jinbidiaoluo && path === this.currSound) return;
    this.currSound = path;
    this.speaker?.playEffect(this.dir + path, loop, volume);
  }

  /** The track that plays; "" for none. */
  static get playingMusic(): string {
    return this.currMusic;
  }

  /** The track that was asked for last, also while music is off. */
  static get chosenMusic(): string {
    return this.bgMusicName;
  }

  /** A voice of the guide, by its name in the table. */
  static newhund(name: string): void {
    const path = Object.hasOwn(GAME_SFX, name) ? GAME_SFX[name as keyof typeof GAME_SFX] : null;
    if (typeof path === 'string') this.sound(path);
  }

  static getSoundEnabled(): boolean {
    return this.musicEnabled;
  }

  /** The switch for music. */
  static setSoundEnabled(on: boolean): void {
    this.musicEnabled = on;
    LS.set(musicKey, on ? '1' : '0');
    this.stopMusic();
    if (on) this.resumeSound();
  }

  static getEffectEnabled(): boolean {
    return this.effectEnabled;
  }

  static setEffectEnabled(on: boolean): void {
    this.effectEnabled = on;
    LS.set(effectKey, on ? '1' : '0');
    if (!on) this.stopEffect();
  }

  static stopMusic(): void {
    this.currMusic = '';
    this.speaker?.stopMusic();
  }

  static stopSound(): void {
    this.stopMusic();
  }

  /** Plays the scene's music from its start. */
  static resumeSound(): void {
    if (this.bgMusicName) this.play(this.bgMusicName);
  }

  static stopEffect(): void {
    this.speaker?.stopAllEffects();
  }

  /** Holds whatever sounds, until `resumeEffect`. */
  static pauseAll(): void {
    this.speaker?.pauseAll();
  }

  static resumeEffect(): void {
    this.speaker?.resumeAll();
  }

  private static play(path: string, loop = true): void {
    this.bgMusicName = path;
    if (!this.musicEnabled || path === this.currMusic) return;
    this.currMusic = path;
    this.speaker?.playMusic(this.dir + path, loop);
    this.summon();
  }

  private static summon(): void {
    const { bring } = this;
    this.bring = null;
    bring?.();
  }
}
