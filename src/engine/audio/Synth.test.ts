/*
 * Renders small recipes and measures the resulting samples: pitch by counting waves, loudness by
 * peaks in short windows. The times in the checks are seconds from the start of the sound, so they
 * follow from the recipe's steps, bars and tempo. Effects and music have groups of their own, as
 * `render` scales effects by their peak and music by its average.
 */
import { describe, expect, it } from 'vitest';
import { meanOf, peakOf } from './levels';
import type { MusicRecipe } from './SoundRecipe';
import { render } from './Synth';

const RATE = 32000;

/** The frequency in hertz, measured by the rising zero crossings between two times. */
function pitchOf(samples: Float32Array, from: number, to: number): number {
  const crossings: number[] = [];
  for (let i = Math.round(from * RATE) + 1; i < to * RATE; i++) {
    const before = samples[i - 1] ?? 0;
    const after = samples[i] ?? 0;
    // The crossing is placed between the two samples by linear interpolation: with −1 before and 3
    // after, it lies 0.75 of a sample before `i`.
    if (before < 0 && after >= 0) crossings.push(i - after / (after - before));
  }
  // A number of crossings encloses one wave fewer. With less than two crossings, the result isn't
  // a finite number.
  return ((crossings.length - 1) * RATE) / ((crossings.at(-1) ?? 0) - (crossings[0] ?? 0));
}

function strengthAt(samples: Float32Array, time: number): number {
  // Looks at 20 ms, because a single sample can be near zero in the middle of a loud wave.
  return peakOf([samples.subarray(Math.round(time * RATE), Math.round((time + 0.02) * RATE))]);
}

describe('effects', () => {
  it.each(['sine', 'triangle', 'square', 'saw'] as const)('play a %s at the written pitch', (wave) => {
    const [samples = new Float32Array()] = render({ layers: [{ wave, notes: 'A3 E5', step: 0.5, sustain: 1 }] }, RATE);
    expect(pitchOf(samples, 0.1, 0.4)).toBeCloseTo(220, 0);
    expect(pitchOf(samples, 0.7, 0.9)).toBeCloseTo(659.3, 0);
  });

  it('change their pitch as their bend says', () => {
    const [samples = new Float32Array()] = render({ layers: [{ wave: 'sine', note: 'A4', bend: [0, 12, 12], step: 1, sustain: 1 }] }, RATE);
    // Three values put the octave at the middle of the note, and from there it stays. After 20 ms
    // the pitch has risen by only about half a semitone, from 440 to some 452 Hz.
    expect(pitchOf(samples, 0, 0.02)).toBeLessThan(460);
    expect(pitchOf(samples, 0.7, 0.9)).toBeCloseTo(880, 0);
  });

  it.each([
    [{ lowpass: 300 }, 50, 500],
    [{ highpass: 6000 }, 6000, 12000],
    [{ bandpass: 2000, resonance: 20 }, 1800, 2300],
    [{ bandpass: [200, 2000, 2000], resonance: 20 }, 1800, 2300],
  ])('only let the frequencies of %o pass', (filter, lowest, highest) => {
    const [samples = new Float32Array()] = render({ layers: [{ wave: 'noise', step: 1, sustain: 1, ...filter }] }, RATE);
    // Measured late, because the filter in the last row first moves from 200 to 2000 Hz and must
    // have arrived.
    const hertz = pitchOf(samples, 0.6, 1);
    expect(hertz).toBeGreaterThan(lowest);
    expect(hertz).toBeLessThan(highest);
  });

  it('have the requested volume, however many layers they have, and begin and end silently', () => {
    const layer = { wave: 'saw', reverb: 0.5, echo: { after: 0.1, fade: 0.5 } } as const;
    for (const layers of [[layer], [layer, layer, layer]]) {
      const channels = render({ layers, volume: 0.5 }, RATE);
      // The recipe's 0.5 times the effects' peak of 0.5. Scaling comes after mixing, so three
      // layers are no louder than one.
      expect(peakOf(channels)).toBeCloseTo(0.25);
      for (const samples of channels) expect(peakOf([samples.slice(0, 1), samples.slice(-1)])).toBe(0);
    }
  });

  it('only have a second channel if something isn’t in the middle', () => {
    expect(render({ layers: [{ wave: 'sine' }] }, RATE)).toHaveLength(1);
    const [left = new Float32Array(), right = new Float32Array()] = render({ layers: [{ wave: 'sine', pan: -1 }] }, RATE);
    expect(peakOf([left])).toBeCloseTo(0.5);
    expect(peakOf([right])).toBeCloseTo(0);
  });
});

describe('music', () => {
  // One bar is a second long.
  const tune: MusicRecipe = {
    tempo: 240,
    instruments: { bell: { wave: 'sine', note: 'A4', decay: 0.8 } },
    sections: { a: { chords: 'A', bell: '. . . x' }, b: { chords: 'A | A', bell: '.' } },
    order: 'a b',
  };

  it('goes on from its end into its start as a loop, and otherwise fades out after its end', () => {
    const ending = { ...tune, order: 'b a' };
    const [loop = new Float32Array()] = render(ending, RATE);
    const [once = new Float32Array()] = render(ending, RATE, false);
    // The bell starts on the last beat, at 2.75 s, and rings for 0.8 s. In the loop, what sounds
    // after 3 s is added to the start: audible at 0.05 s, over by 0.6 s. Rendered once, it rings
    // on past 3 s instead, and the start stays empty.
    expect(loop.length).toBe(3 * RATE);
    expect(once.length).toBeGreaterThan(3.3 * RATE);
    expect(strengthAt(loop, 0.05)).toBeGreaterThan(0.02);
    expect(strengthAt(loop, 0.6)).toBe(0);
    expect(strengthAt(once, 0.05)).toBe(0);
  });

  it('plays its sections in order, and holds notes across bar lines', () => {
    const held: MusicRecipe = {
      ...tune,
      instruments: { organ: { wave: 'sine', sustain: 1, release: 0.01 } },
      sections: { a: { chords: 'A', organ: 'A4' }, b: { chords: 'D', organ: '_ _ . .' }, c: { chords: 'D | D', organ: '. . 1 .' } },
      order: 'a b c a',
    };
    const [samples = new Float32Array()] = render(held, RATE);
    // The sections start at 0, 1, 2 and 4 s. `_ _` holds the A until 1.5 s. The one-bar pattern of
    // `c` is repeated, so its note comes at 2.5 s and again at 3.5 s.
    const sounding = [0.5, 1.4, 1.6, 2.2, 2.6, 2.9, 3.6, 4.5].map((time) => strengthAt(samples, time) > 0);
    expect(sounding).toEqual([true, true, false, false, true, false, true, true]);
    // The chord's root may not lie below the default note A4, so `1` is D5 here.
    expect(pitchOf(samples, 2.55, 2.7)).toBeCloseTo(587.3, 0);
  });

  it('with swing plays the notes between two beats late, but not the beats', () => {
    const bell = { wave: 'sine', note: 'A4', decay: 0.03 } as const;
    const [samples = new Float32Array()] = render(
      { tempo: 60, beats: 2, swing: 0.2, instruments: { bell }, sections: { a: { chords: 'A', bell: 'x x x .' } }, order: 'a' },
      RATE,
    );
    // Steps are half a second long. The second lies between two beats and is delayed by 0.2 of a
    // beat, from 0.5 to 0.7 s. The short decay leaves silence at 0.5 s.
    const sounding = [0, 0.5, 0.7, 1].map((time) => strengthAt(samples, time + 0.002) > 0);
    expect(sounding).toEqual([true, false, true, true]);
  });

  it('always has the same average volume, unless it would be clipped', () => {
    expect(meanOf(render({ ...tune, order: 'a' }, RATE))).toBeCloseTo(0.126, 2);
    // One short note in 25 bars: raising the average to 0.126 would push its peak above 0.9, so
    // the peak limit decides.
    const sparse = render({ ...tune, order: 'a b b b b b b b b b b b b' }, RATE);
    expect(peakOf(sparse)).toBeCloseTo(0.9);
  });

  it.each([
    ['section', { order: 'a nowhere' }],
    ['instrument', { sections: { a: { chords: 'A', kazoo: 'x' } }, order: 'a' }],
    ['chord', { sections: { a: { chords: 'Aqua', bell: '1' } }, order: 'a' }],
  ])('with an unknown %s is refused', (_, mistake) => {
    // A mistake replaces `sections` as a whole. Its row therefore sets `order` to `a`, or the
    // missing section `b` would already throw and hide what is tested.
    expect(() => render({ ...tune, ...mistake }, RATE)).toThrow();
  });
});
