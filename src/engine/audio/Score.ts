import { readBars, readNote, readSteps, readToken, readTouch, type Step } from './notation';
import { pseudoRandom } from './pseudoRandom';
import type { EffectRecipe, MusicRecipe, SoundRecipe, Voice } from './SoundRecipe';

/** A recipe that was translated into single notes. All times are in seconds. */
export interface Score {
  parts: Part[];
  /** The length of a beat. Echoes are measured in beats. */
  beat: number;
  /** The time after which music starts again; effects have none. */
  loop?: number;
}

/** The notes of one voice. */
export interface Part {
  voice: Voice;
  notes: Note[];
}

export interface Note {
  at: number;
  length: number;
  /** In semitones; A4 is 69. */
  pitch: number;
  /** 0 to 1. */
  strength: number;
}

const OWN_NOTE = 'A4';

/** Factor for notes between the beats: musicians play them more softly. */
const OFF_BEAT = 0.8;

/** The strength of a note that is marked as soft. */
const SOFT = 0.45;

/** How much weaker than written a note can be, by chance, as if a person played it. */
const UNEVEN = 0.15;

/** Two times count as equal if they differ by less than this part of a beat. */
const SAME = 0.01;

/** Translates a recipe into notes. Throws if the recipe names a note, chord, instrument or section that doesn't exist. */
export function readScore(recipe: SoundRecipe): Score {
  return 'layers' in recipe ? readEffect(recipe) : readMusic(recipe);
}

function readEffect({ layers }: EffectRecipe): Score {
  const parts = layers.map((layer) => ({
    voice: layer,
    notes: readNotes(layer, readSteps(layer.notes ?? 'x', layer.step ?? 0.1, layer.at)),
  }));
  return { parts, beat: 1 };
}

function readMusic(recipe: MusicRecipe): Score {
  const beat = 60 / recipe.tempo;
  const { chords, steps, end } = arrange(recipe, beat);
  const chordAt = (time: number) => chords.findLast((chord) => chord.at < time + beat * SAME)?.token;
  const parts = Object.entries(recipe.instruments).map(([name, voice], index) => {
    const hand = pseudoRandom(index + 1);
    const notes = readNotes(voice, steps[name] ?? [], chordAt);
    for (const note of notes) {
      const place = note.at / beat;
      if (Math.abs(place - Math.round(place)) > SAME) note.strength *= OFF_BEAT;
      if (recipe.swing) note.at += beat * late(place, recipe.swing);
      note.strength *= 1 - UNEVEN * Math.abs(hand());
    }
    return { voice, notes };
  });
  return { parts, beat, loop: end };
}

/** How much later a note comes because of the swing, as a part of a beat. Notes on a beat aren't moved. */
function late(place: number, swing: number): number {
  const share = place - Math.floor(place + SAME);
  return share < 0.5 + SAME ? 2 * share * swing : 2 * (1 - share) * swing;
}

/** Puts the sections one after another, and returns the chords and the steps of each instrument. */
function arrange({ beats = 4, instruments, sections, order }: MusicRecipe, beat: number) {
  const bar = beats * beat;
  const chords: Step[] = [];
  const steps: Record<string, Step[]> = {};
  let end = 0;
  for (const name of order.split(/\s+/)) {
    const section = sections[name];
    if (!section) throw new Error(`There is no section "${name}"`);
    const { chords: harmony, ...patterns } = section;
    const { steps: changes, length } = readBars(harmony, bar);
    chords.push(...later(changes, end));
    for (const [instrument, text] of Object.entries(patterns)) {
      if (!instruments[instrument]) throw new Error(`There is no instrument "${instrument}"`);
      const pattern = readBars(text, bar);
      for (let at = 0; at < length - beat * SAME; at += pattern.length) {
        const fitting = pattern.steps.filter((step) => at + step.at < length - beat * SAME);
        steps[instrument] = [...(steps[instrument] ?? []), ...later(fitting, end + at)];
      }
    }
    end += length;
  }
  return { chords, steps, end };
}

function later(steps: Step[], by: number): Step[] {
  return steps.map((step) => ({ ...step, at: step.at + by }));
}

function readNotes(voice: Voice, steps: Step[], chordAt?: (time: number) => string | undefined): Note[] {
  const own = readNote(voice.note ?? OWN_NOTE);
  const notes: Note[] = [];
  let sounding: Note[] = [];
  for (const { token, at, length } of steps) {
    const { played, soft } = readTouch(token);
    if (played === '_') {
      for (const note of sounding) note.length = at + length - note.at;
      continue;
    }
    const pitches = played === '.' ? [] : readToken(played, own, chordAt?.(at));
    sounding = pitches.map((pitch) => ({ at, length, pitch, strength: soft ? SOFT : 1 }));
    notes.push(...sounding);
  }
  return notes;
}
