import { meanOf, peakOf, scale } from './levels';
import { mix } from './mix';
import { readScore } from './Score';
import type { SoundRecipe } from './SoundRecipe';

/** The highest peak of an effect: −6 dB. */
const EFFECT_PEAK = 0.5;

/** The average of music: −18 dB. */
const MUSIC_MEAN = 0.126;

/** The highest peak of music. Music with higher peaks is made quieter, so that it isn't clipped. */
const MUSIC_PEAK = 0.9;

/** The end of a sound is cut off where it is weaker than this part of its peak: −60 dB. */
const SILENCE = 0.001;

/** Seconds in which a sound fades to silence before it is cut off. */
const LAST_FADE = 0.01;

/**
 * Turns a recipe into samples, with one array for each channel. The same recipe always gives the same samples. Music is made for a loop:
 * the end still sounds while the start is played again. With `loop` set to false, it fades out after its end. Throws if the recipe contains
 * a mistake.
 */
export function render(recipe: SoundRecipe, sampleRate: number, loop = true): Float32Array[] {
  const score = readScore(recipe);
  const { volume = 1 } = recipe;
  if (score.loop === undefined) {
    const channels = endQuietly(mix(score, recipe.room ?? 1.2, sampleRate), sampleRate);
    scale(channels, (volume * EFFECT_PEAK) / (peakOf(channels) || 1));
    return channels;
  }
  const ringing = mix(score, recipe.room ?? 2.5, sampleRate);
  const frames = Math.round(score.loop * sampleRate);
  const channels = loop ? ringing.map((samples) => fold(samples, frames)) : endQuietly(ringing, sampleRate);
  scale(channels, Math.min((volume * MUSIC_MEAN) / (meanOf(channels) || 1), MUSIC_PEAK / (peakOf(channels) || 1)));
  return channels;
}

/** Adds the sound that goes on after the end to the start. */
function fold(samples: Float32Array, frames: number): Float32Array {
  const out = new Float32Array(frames);
  let place = 0;
  for (let i = 0; i < samples.length; i++) {
    out[place] = (out[place] as number) + (samples[i] as number);
    place = place + 1 === frames ? 0 : place + 1;
  }
  return out;
}

function endQuietly(channels: Float32Array[], sampleRate: number): Float32Array[] {
  const silence = peakOf(channels) * SILENCE;
  const end = 1 + Math.max(...channels.map((samples) => samples.findLastIndex((sample) => Math.abs(sample) > silence)));
  const fading = Math.min(end, Math.round(LAST_FADE * sampleRate));
  return channels.map((samples) => {
    const out = samples.slice(0, end);
    for (let i = 1; i <= fading; i++) out[end - i] = ((out[end - i] as number) * (i - 1)) / fading;
    return out;
  });
}
