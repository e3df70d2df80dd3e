import type { Audio } from '#engine/audio/Audio';
import { clock, type TimerHandle } from '#engine/time/Clock';
import { GAME_SFX } from './GAME_SFX';
import { LS } from './LS';

/** The methods of the engine's `Audio` that are used here. */
export type Loudspeaker = Pick<Audio, 'playMusic' | 'stopMusic' | 'playEffect' | 'stopAllEffects' | 'pauseAll' | 'resumeAll' | 'preload'>;

const musicKey = 'audiomusic';
const effectKey = 'audiosound';

/**
 * Plays the game's music and effects, which are named by their paths in "res/sfx/". Also holds the player's two settings, for music and for
 * effects.
 */
export class AudioManager {
  static readonly GAME_SFX = GAME_SFX;
  static readonly dir = 'res/sfx/';

  private static speaker: Loudspeaker | null = null;
  private static musicEnabled = LS.get(musicKey, '1') === '1';
  private static effectEnabled = LS.get(effectKey, '1') === '1';
  /** The music of the current scene. It is remembered while music is switched off. */
  private static bgMusicName = '';
  /** The music and the effect that were started last. */
  private static currMusic = '';
  private static currSound = '';
  private static later: TimerHandle | null = null;
  /** Effects that will be prepared as soon as there is a speaker. */
  private static early: string[] = [];

  /** Loads the speaker when something shall be heard for the first time. */
  static bring: (() => void) | null = null;

  /** Called when sounds can be played. Music that was requested before begins now. */
  static use(speaker: Loudspeaker): void {
    this.speaker = speaker;
    this.preload(this.early.splice(0));
    this.currMusic = '';
    this.resumeSound();
  }

  /** Plays music instead of the current one and of any that still waits. Music with a delay (in seconds) always loops. */
  static music(path: string, delay = 0, loop = true): void {
    if (this.later !== null) clock.cancel(this.later);
    this.later = delay > 0 ? clock.after(delay * 1000, () => this.play(path)) : null;
    if (delay <= 0) this.play(path, loop);
  }

  /** Prepares effects, so that they are heard without a delay even the first time. */
  static preload(paths: readonly string[]): void {
    if (this.speaker) void this.speaker.preload(paths.map((path) => this.dir + path));
    else this.early.push(...paths);
    this.summon();
  }

  /** Plays an effect. `volume` is a part (0 to 1) of the effect's own volume. */
  static sound(path: string, loop = false, volume = 1): void {
    if (!this.effectEnabled) return;
    // The sound of falling coins isn't repeated until another effect has been played.
    if (path === GAME_SFX.jinbidiaoluo && path === this.currSound) return;
    this.currSound = path;
    this.speaker?.playEffect(this.dir + path, loop, volume);
  }

  /** The music that is playing; "" if there is none. */
  static get playingMusic(): string {
    return this.currMusic;
  }

  /** The music that was requested last, even if music is switched off. */
  static get chosenMusic(): string {
    return this.bgMusicName;
  }

  /** Plays one of the guide's voices, given by its name in `GAME_SFX`. */
  static newhund(name: string): void {
    const path = Object.hasOwn(GAME_SFX, name) ? GAME_SFX[name as keyof typeof GAME_SFX] : null;
    if (typeof path === 'string') this.sound(path);
  }

  static getSoundEnabled(): boolean {
    return this.musicEnabled;
  }

  /** Switches music on or off. (Effects have their own setting.) */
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

  /** Plays the scene's music from the start. */
  static resumeSound(): void {
    if (this.bgMusicName) this.play(this.bgMusicName);
  }

  static stopEffect(): void {
    this.speaker?.stopAllEffects();
  }

  /** Pauses all sounds until `resumeEffect` is called. */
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
