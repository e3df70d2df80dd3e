import { flute, marimba, metal } from '#engine/audio/instruments';
import type { EffectRecipe, Layer, Voice } from '#engine/audio/SoundRecipe';

/**
 * Parts from which sound effects are made. All their notes are D, E, F#, A or B, which fit all of the game's music, so coins and chimes
 * never sound wrong.
 */

export type More = Partial<Layer>;

/** The same layers, starting later. */
export function after(seconds: number, layers: Layer[]): Layer[] {
  return layers.map((layer) => ({ ...layer, at: round((layer.at ?? 0) + seconds) }));
}

/** The same layers, softer. */
export function faint(share: number, layers: Layer[]): Layer[] {
  return layers.map((layer) => ({ ...layer, volume: round((layer.volume ?? 1) * share) }));
}

/** Air or water that rushes past. `sweep` is the sound's frequency in hertz from the beginning to the end. */
export function rush(seconds: number, sweep: number[], more: More = {}): Layer {
  return { wave: 'noise', bandpass: sweep, resonance: 1.1, attack: round(seconds * 0.4), decay: round(seconds * 0.6), ...more };
}

/**
 * An explosion: a crack that phones can play, a deep tone that falls, and a rumble at the end. `size` 1 is a grenade, and 3 shakes the
 * whole screen.
 */
export function boom(size: number): Layer[] {
  return [
    { wave: 'noise', lowpass: [4800, 1500, 380], drive: 1.6, decay: round(0.22 + 0.25 * size) },
    { wave: 'sine', note: 'A1', bend: [24, 8, 3, 0, -2], drive: 2, decay: round(0.35 + 0.3 * size), volume: 0.62 },
    { wave: 'noise', note: 'E4', lowpass: [450, 120], attack: 0.05, decay: round(0.8 * size), volume: 0.65, reverb: 0.3 },
  ];
}

/** Something heavy strikes the ground. */
export function thud(more: More = {}): Layer[] {
  return [
    { wave: 'triangle', note: 'D2', fm: { ratio: 2.3, depth: 2, decay: 0.14 }, bend: [26, 7, 1, -2], lowpass: 1500, decay: 0.4, ...more },
    { wave: 'noise', lowpass: [3400, 500], decay: 0.22, ...more },
  ];
}

/** Coins that tumble for so many seconds, on the left and on the right. */
export function coins(seconds: number): Layer[] {
  const tumble = 'E7 . B6 A7 . D7 . F#7 B7 . . A6 E7 . D7 . . A7 . B7 . E7 F#7 . . D8';
  return [
    { ...metal, notes: cut(tumble, seconds / 0.043), step: 0.043, lowpass: 6000, pan: -0.5, volume: 0.5, reverb: 0.15 },
    {
      ...metal,
      note: 'B6',
      notes: cut(`. x . . ${tumble}`, seconds / 0.053),
      step: 0.053,
      lowpass: 6000,
      pan: 0.5,
      volume: 0.45,
      reverb: 0.15,
    },
  ];
}

/** Bright rising notes, for precious things. */
export function sparkle(notes = 'D6 F#6 A6 B6 D7 F#7 A7', step = 0.05): Layer {
  return { ...metal, notes, step, decay: 0.9, volume: 0.35, reverb: 0.4 };
}

/** Rising bubbles. */
export function bubbles(notes = 'D5 . A5 F#5 . . D6 . B5 . E6', more: More = {}): Layer {
  return { wave: 'sine', notes, step: 0.07, bend: [-9, 4], decay: 0.09, volume: 0.5, reverb: 0.2, ...more };
}

/** A wheel that ticks for so many seconds. `first` and `last` are the seconds between two ticks at the beginning and at the end. */
export function ticks(seconds: number, first: number, last: number, more: More = {}): Layer {
  const step = 0.025;
  const notes: string[] = [];
  for (let time = 0; time < seconds; ) {
    const gap = first * (last / first) ** (time / seconds);
    const rests = Math.max(0, Math.round((time + gap) / step) - notes.length - 1);
    notes.push('x', ...Array<string>(rests).fill('.'));
    time += gap;
  }
  return { ...tick, notes: notes.join(' '), step, ...more };
}

const tick: Voice = { wave: 'triangle', note: 'D6', bend: [7, 0], decay: 0.05, highpass: 500 };

/** Electricity: a crackle, and a tone that falls in jumps. */
export function zap(note = 'D6', seconds = 0.35): Layer[] {
  return [
    {
      wave: 'saw',
      note,
      bend: [0, -7, 4, -12, -3, -19, -12, -26],
      fm: { ratio: 0.37, depth: 1.5 },
      lowpass: 5200,
      decay: seconds,
      volume: 0.7,
    },
    { wave: 'noise', highpass: 2500, notes: cut('x . x x . x . . x . x . . . x', seconds / 0.03), step: 0.03, decay: 0.05, volume: 0.6 },
  ];
}

/**
 * A friendly melody that is played when the guide says something. If it rises at the end, it sounds like a question; if it falls, like an
 * explanation.
 */
export function guide(notes: string): EffectRecipe {
  return {
    volume: 0.5,
    layers: [
      { ...marimba, notes, step: 0.11, reverb: 0.2 },
      { ...flute, notes: notes.replaceAll('.', '_'), step: 0.11, attack: 0.03, release: 0.1, volume: 0.35, reverb: 0.25 },
    ],
  };
}

function cut(notes: string, count: number): string {
  const tokens = notes.split(' ');
  return Array.from({ length: Math.max(1, Math.round(count)) }, (_, index) => tokens[index % tokens.length]).join(' ');
}

/** Rounds to hundredths, which are exact enough for the ear and keep the file small. */
export function round(value: number): number {
  return Math.round(value * 100) / 100;
}
