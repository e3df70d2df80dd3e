/** A sound as it is written by hand. Plain data: it travels as JSON and the synthesiser turns it into samples. */
export type SoundRecipe = EffectRecipe | MusicRecipe;

/** A short sound: layers that sound together. */
export interface EffectRecipe {
  layers: Layer[];
  /** Loudness among the effects; at 1 the highest peak lies 6 dB below the limit. */
  volume?: number;
  /** Seconds for which the room rings on, for layers with `reverb`; 1.2 when not given. */
  room?: number;
  /** Share of its pitch by which each playing lies higher or lower, by chance: what is heard every second then never tires. */
  vary?: number;
  /** Semitones by which each playing lies higher that soon follows the one before: [0, 2, 4] climbs two steps and stays there. */
  climb?: number[];
  /** Seconds from one playing to the next, for what happens many times in a second: what comes sooner is left out, unless it is to be louder. */
  every?: number;
  /** Music steps back while it sounds: for the great moments. */
  hush?: boolean;
}

/** A piece of music that runs into its own start without a gap. */
export interface MusicRecipe {
  /** Beats a minute. */
  tempo: number;
  /** Beats in a bar; 4 when not given. */
  beats?: number;
  /** Share of a beat by which a note halfway between two beats comes late: 0.17 is a full swing. */
  swing?: number;
  instruments: Record<string, Voice>;
  /**
   * Section name to its chords ("D | Bm7/A | G A": one bar, one bar over an A, half a bar each), which give its length,
   * and to a pattern for each instrument that plays in it. A pattern shorter than the section repeats.
   */
  sections: Record<string, { chords: string; [instrument: string]: string }>;
  /** Names of sections in the order in which they are played: "verse verse bridge". */
  order: string;
  /** Loudness among the music; at 1 the mean lies 18 dB below the limit. */
  volume?: number;
  /** Seconds for which the room rings on, for instruments with `reverb`; 2.5 when not given. */
  room?: number;
}

/**
 * How notes are written, in layers and in patterns, each step parted by a space:
 * - `F#4`, `Bb3`: a note; `D4+A4`: several at once
 * - `x`: the voice's own `note`
 * - `.`: rest; `_`: the note before it sounds on
 * - `x,`, `D4,`: the same, struck softly
 *
 * In music the steps between two `|` share the bar evenly, and the chord of the moment can be played:
 * - `1`, `2`, `3`…: its tones upwards from the root, on into the next octave
 * - `*`: all of it in close position; one of four or more tones leaves the root to the bass
 */
export type Notes = string;

/** One part of an effect: a voice and what it plays. */
export interface Layer extends Voice {
  /** `x`, its own note once, when not given. */
  notes?: Notes;
  /** Seconds from one note to the next, and for which a sustained one is held; 0.1 when not given. */
  step?: number;
  /** Seconds before it begins. */
  at?: number;
}

/** What a note sounds like. */
export interface Voice {
  wave: 'sine' | 'triangle' | 'square' | 'saw' | 'noise';
  /** The note of `x`, and the lowest at which a chord's root may lie; A4 when not given. */
  note?: string;
  /** Peak of a note beside the other voices; 1 when not given. */
  volume?: number;
  /** −1 (left) to 1 (right). */
  pan?: number;

  /** Seconds to full strength; 0.002 when not given. */
  attack?: number;
  /** Seconds from there until it has faded, or has sunk to `sustain`; 0.3 when not given. */
  decay?: number;
  /** Strength at which a held note stays, 0 to 1. Without it a note rings out, however short it is written. */
  sustain?: number;
  /** Seconds in which a held note fades after its end; 0.1 when not given. */
  release?: number;

  /** Semitones above the written note, at points spread evenly over the sound: [12, 0] falls an octave. */
  bend?: number[];
  vibrato?: { hertz: number; semitones: number };
  /** A second, unheard wave shakes the pitch and makes the sound metallic or woody. `ratio`: its pitch over the note's; `depth` fades in `decay` seconds. */
  fm?: { ratio: number; depth: number; decay?: number };
  /** Filters in hertz; several numbers are points spread evenly over the sound. */
  lowpass?: number | number[];
  highpass?: number | number[];
  bandpass?: number | number[];
  /** Overdrive from 1: the wave is pressed flat, which gives weight to drums and a growl to strings. */
  drive?: number;
  /** How sharply the filters ring at their frequency, from 0.5; 0.7 when not given. */
  resonance?: number;

  /** Cents by which the note is split into a lower one on the left and a higher one on the right: broad and soft. */
  detune?: number;
  /** Repeats, each weaker than the one before by the factor `fade` (0 to 1). `after`: seconds in an effect, beats in music. */
  echo?: { after: number; fade: number };
  /** Share of it that the room answers, 0 to 1. */
  reverb?: number;
}
