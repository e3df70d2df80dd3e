/*
 * Tests which sounds `Audio` plays and when, without a browser's sound output. The fake renderer
 * gives each sound a single sample, the index of its path, and the fake output reads the path back
 * from it, so tests can compare names in `output.heard`. Renders stay pending until `arrive` is
 * called, which lets a test change something between request and arrival. The clock moves only
 * when a test adds to `output.time`.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Audio } from './Audio';
import type { AudioOutput, Playback, Sound } from './AudioOutput';
import type { SoundRecipe } from './SoundRecipe';

/** Records what would be heard: "path" or "path loop", with the volume. */
class FakeOutput implements AudioOutput {
  audible = true;
  time = 0;
  onAudible = (): void => {};
  readonly playing: { name: string; volume: number; end(): void }[] = [];

  get heard(): string[] {
    return this.playing.map(({ name }) => name);
  }

  createMusic(): Sound {
    throw new Error('all is rendered as an effect here');
  }

  createSound([samples]: Float32Array[]): Sound {
    const path = paths[samples?.[0] ?? -1];
    return {
      play: (loop, volume, onEnd): Playback => {
        // On its own, this is `stop`: the entry goes without `onEnd`, because a stopped sound
        // hasn't reached its end.
        const remove = () => this.playing.splice(this.playing.indexOf(entry), 1);
        const end = () => {
          remove();
          onEnd();
        };
        const entry = { name: loop ? `${path} loop` : `${path}`, volume, end };
        this.playing.push(entry);
        return {
          setVolume: (value) => {
            entry.volume = value;
          },
          stop: remove,
        };
      },
    };
  }

  suspend(): void {
    this.audible = false;
  }

  resume(): void {
    this.audible = true;
    this.onAudible();
  }
}

const paths = ['sea', 'room', 'coin', 'shot', 'horn', 'splash'];
/**
 * `render` finds the path by comparing recipe objects, so each path needs an object of its own.
 */
const recipes = new Map<string, SoundRecipe>(
  paths.map((path) => [path, { layers: [], hush: path === 'horn', ...(path === 'splash' && { every: 0.1 }) }]),
);

let output: FakeOutput;
let audio: Audio;
/** Waits until all requested sounds are ready. */
let arrive: () => Promise<void>;
let rendered: string[];

beforeEach(() => {
  output = new FakeOutput();
  rendered = [];
  let waiting: (() => void)[] = [];
  const render = (recipe: SoundRecipe) => {
    const index = paths.findIndex((path) => recipes.get(path) === recipe);
    rendered.push(paths[index] ?? '');
    return new Promise<Float32Array[]>((resolve) => waiting.push(() => resolve([Float32Array.of(index)])));
  };
  // The timer lets the callbacks of the resolved promises run first. Sounds that they request join
  // the new list and need another call.
  arrive = async () => {
    for (const resolve of waiting) resolve();
    waiting = [];
    await new Promise((resolve) => setTimeout(resolve));
  };
  audio = new Audio((path) => recipes.get(path), output, render);
});

describe('a sound that is ready too late isn’t played', () => {
  it.each<[string, () => void, string[]]>([
    ['music that was stopped meanwhile', () => audio.stopMusic(), []],
    ['music that was replaced meanwhile', () => audio.playMusic('room'), ['room loop']],
    ['music while everything is paused', () => audio.pauseAll(), []],
  ])('%s', async (_, change, heard) => {
    audio.playMusic('sea');
    change();
    await arrive();
    expect(output.heard).toEqual(heard);
    expect(output.playing).toHaveLength(heard.length);
  });

  it.each<[string, (id: number) => void]>([
    ['an effect that was stopped meanwhile', (id) => audio.stopEffect(id)],
    ['an effect that was stopped together with all others', () => audio.stopAllEffects()],
    ['an effect while everything is paused', () => audio.pauseAll()],
  ])('%s', async (_, change) => {
    // A stopped effect's id is gone when the sound arrives. After a pause the id is still there,
    // but the output isn't audible, so the effect is dropped.
    change(audio.playEffect('coin', true));
    await arrive();
    expect(output.playing).toEqual([]);
  });
});

describe('before the first touch', () => {
  beforeEach(() => output.suspend());

  it('music waits, and effects are dropped', async () => {
    audio.playMusic('sea');
    audio.playEffect('coin');
    await arrive();
    expect(output.playing).toEqual([]);
    // The music was kept without a playback, so `onAudible` starts it within `resume`. The effect
    // was dropped when it was requested.
    output.resume();
    expect(output.heard).toEqual(['sea loop']);
  });
});

describe('music', () => {
  beforeEach(async () => {
    audio.playMusic('sea', true, 0.5);
    await arrive();
  });

  it('replaces the previous music', async () => {
    audio.playMusic('room', false);
    await arrive();
    expect(output.heard).toEqual(['room']);
  });

  it('goes on until the next music is ready', async () => {
    audio.playMusic('room');
    expect(output.heard).toEqual(['sea loop']);
    await arrive();
    expect(output.heard).toEqual(['room loop']);
    // Now `room` goes on as the old music while `horn` is rendered, so `stopMusic` has to stop the
    // one and drop the other.
    audio.playMusic('horn');
    audio.stopMusic();
    expect(output.heard).toEqual([]);
  });

  it('becomes quieter while an important effect plays', async () => {
    audio.playEffect('horn');
    await arrive();
    const [sea, horn] = output.playing;
    // The music's own 0.5 times the factor 0.5. The fake output ignores how long the change takes.
    expect(sea?.volume).toBe(0.25);
    horn?.end();
    expect(sea?.volume).toBe(0.5);
  });
});

describe('effects', () => {
  beforeEach(async () => {
    // `preload` requests a sound only when the one before is ready, so each `arrive` finishes one
    // of the three. Awaiting `preload` here would block forever.
    void audio.preload(['coin', 'shot', 'splash']);
    await arrive();
    await arrive();
    await arrive();
  });

  it('start at once if they are ready, as often as they are requested', () => {
    audio.playEffect('coin');
    audio.playEffect('shot');
    output.time += 0.1;
    audio.playEffect('coin');
    expect(output.heard).toEqual(['coin', 'shot', 'coin']);
    expect(rendered).toEqual(['coin', 'shot', 'splash']);
  });

  it('are played once if they are requested many times in one frame', () => {
    for (let count = 0; count < 50; count++) audio.playEffect('coin');
    expect(output.heard).toEqual(['coin']);
  });

  it('can be stopped one by one, even loops that started together', () => {
    const first = audio.playEffect('coin', true);
    audio.playEffect('coin', true);
    audio.stopEffect(first);
    expect(output.heard).toEqual(['coin loop']);
  });

  it('with a minimum interval are skipped if they come too soon, unless they are louder', () => {
    // The requests come at 0, 0.03, 0.06, 0.09 and 0.12 seconds. The first plays, and the third
    // does because 1 is louder than 0.3. The last is only 0.06 after the third and no louder, so
    // it is skipped. The request at 0.25 is late enough.
    for (const volume of [0.3, 0.3, 1, 0.3, 1]) {
      audio.playEffect('splash', false, volume);
      output.time += 0.03;
    }
    expect(output.playing.map(({ volume }) => volume)).toEqual([0.3, 1]);
    output.time += 0.1;
    audio.playEffect('splash', false, 0.3);
    expect(output.heard).toHaveLength(3);
  });

  it('that have ended don’t stop others', () => {
    const ended = audio.playEffect('coin');
    output.playing[0]?.end();
    audio.playEffect('shot');
    // Had `Audio` kept the ended effect, its `stop` would find no entry, and `splice(-1, 1)` would
    // remove `shot` instead.
    audio.stopEffect(ended);
    expect(output.heard).toEqual(['shot']);
  });
});

it('reports an unknown path once and plays nothing', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  audio.playMusic('nowhere');
  audio.playMusic('nowhere');
  audio.playEffect('nowhere');
  await arrive();
  expect(output.playing).toEqual([]);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
