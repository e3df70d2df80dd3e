/** A sound as it is written by hand. It is plain data that can be sent as JSON; the synthesiser turns it into samples. */
export type SoundRecipe = EffectRecipe | MusicRecipe;

/** A short sound, made of layers that play together. */
export interface EffectRecipe {
  layers: Layer[];
  /** The volume compared with other effects. At 1, the highest peak is 6 dB below the limit. */
  volume?: number;
  /** The length of the reverb in seconds, for layers with `reverb`; 1.2 by default. */
  room?: number;
  /** By which part its pitch may randomly differ each time it is played. Sounds that are heard every second are less tiring with it. */
  vary?: number;
  /** How many semitones higher the effect sounds each time it is soon repeated: [0, 2, 4] climbs two steps and stays there. */
  climb?: number[];
  /**
   * The shortest time between two starts, in seconds, for effects that are played very often. An earlier start is skipped, unless it is
   * louder.
   */
  every?: number;
  /** Whether music becomes quieter while the effect plays. For the most important moments. */
  hush?: boolean;
}

/** A piece of music that can be repeated without a gap. */
export interface MusicRecipe {
  /** In beats per minute. */
  tempo: number;
  /** The number of beats in a bar; 4 by default. */
  beats?: number;
  /** How late a note halfway between two beats comes, as a part of a beat. 0.17 is a full swing. */
  swing?: number;
  instruments: Record<string, Voice>;
  /**
   * The sections by their names. `chords`, such as "D | Bm7/A | G A" (one bar, one bar over an A, half a bar each), also decides the
   * section's length. All other entries are patterns of the instruments that play in it. A pattern that is shorter than the section is
   * repeated.
   */
  sections: Record<string, { chords: string; [instrument: string]: string }>;
  /** The names of the sections in the order in which they are played, such as "verse verse bridge". */
  order: string;
  /** The volume compared with other music. At 1, the average is 18 dB below the limit. */
  volume?: number;
  /** The length of the reverb in seconds, for instruments with `reverb`; 2.5 by default. */
  room?: number;
}

/**
 * How notes are written, in layers and in patterns. Steps are separated by spaces:
 * - `F#4`, `Bb3`: a note; `D4+A4`: several notes at once
 * - `x`: the voice's own `note`
 * - `.`: a rest; `_`: the previous note goes on
 * - `x,`, `D4,`: the same notes, played softly
 *
 * In music, the steps between two `|` share the bar evenly, and can play the current chord:
 * - `1`, `2`, `3`…: its tones from the root upwards, continued in the next octave
 * - `*`: all of its tones, close together; chords of four or more tones leave the root to the bass
 */
export type Notes = string;

/** One part of an effect: a voice and its notes. */
export interface Layer extends Voice {
  /** By default `x`: the voice's own note, once. */
  notes?: Notes;
  /** Seconds from one note to the next; a sustained note is held as long. 0.1 by default. */
  step?: number;
  /** The start in seconds, 0 by default. */
  at?: number;
}

/** How notes sound. */
export interface Voice {
  wave: 'sine' | 'triangle' | 'square' | 'saw' | 'noise';
  /** The note that `x` plays, and the lowest note that a chord's root may have; A4 by default. */
  note?: string;
  /** The peak of a note compared with the other voices; 1 by default. */
  volume?: number;
  /** −1 (left) to 1 (right). */
  pan?: number;

  /** Seconds until full strength; 0.002 by default. */
  attack?: number;
  /** Seconds from there until the note has faded out, or has reached `sustain`; 0.3 by default. */
  decay?: number;
  /** The strength of a note while it is held, 0 to 1. Without it, a note always fades out by itself, even if it is written shorter. */
  sustain?: number;
  /** Seconds in which a held note fades out after its end; 0.1 by default. */
  release?: number;

  /** Changes of the pitch during a note, in semitones, at evenly spread times: [12, 0] falls by an octave. */
  bend?: number[];
  vibrato?: { hertz: number; semitones: number };
  /**
   * Frequency modulation: a second wave, which isn't heard itself, changes the pitch very fast and makes the sound metallic or woody.
   * `ratio` is its pitch divided by the note's; `depth` fades in `decay` seconds.
   */
  fm?: { ratio: number; depth: number; decay?: number };
  /** The filters' frequencies in hertz. Several numbers are values at evenly spread times. */
  lowpass?: number | number[];
  highpass?: number | number[];
  bandpass?: number | number[];
  /** Overdrive, from 1 upwards: flattens the wave's peaks. Drums sound heavier with it, and strings rougher. */
  drive?: number;
  /** How much the filters stress their own frequency, from 0.5 upwards; 0.7 by default. */
  resonance?: number;

  /** Splits the note into a lower one on the left and a higher one on the right, this many cents apart. It sounds wide and soft. */
  detune?: number;
  /**
   * Repeats the sound. Each repetition is weaker than the one before by the factor `fade` (0 to 1). `after` is in seconds for effects, and
   * in beats for music.
   */
  echo?: { after: number; fade: number };
  /** How much of the sound goes into the reverb, 0 to 1. */
  reverb?: number;
}
