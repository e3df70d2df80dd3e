/*
 * Runs `AudioManager` against a fake loudspeaker, which records in `music` and `effects` what
 * would be heard, and a clock that the tests move by hand. The manager's state is static, so
 * remembered music and settings pass from one test to the next. The hooks therefore start known
 * music before each test and switch both settings on after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager, type Loudspeaker } from './AudioManager';

/** The sounds that would be heard. */
let music: string | null;
let effects: string[];
let clock: ManualClock;

const speaker: Loudspeaker = {
  // Looped music is recorded as its bare path, so " once" shows that looping was off.
  playMusic: (path, loop) => {
    music = loop ? path : `${path} once`;
  },
  stopMusic: () => {
    music = null;
  },
  playEffect: (path) => effects.push(path),
  stopAllEffects: () => {
    effects = [];
  },
  pauseAll() {},
  resumeAll() {},
  async preload() {},
};

beforeEach(() => {
  clock = ManualClock.install();
  effects = [];
  AudioManager.use(speaker);
  // `use` replays music left by an earlier test. Overwriting the record after this call reveals
  // whether a test starts music again.
  AudioManager.music('start');
  music = 'untouched';
});
afterEach(() => {
  AudioManager.setSoundEnabled(true);
  AudioManager.setEffectEnabled(true);
});

test('music only restarts if another path is played, and begins from the start when it is switched on again', () => {
  AudioManager.music('start');
  expect(music).toBe('untouched');
  AudioManager.music('sea', 0, false);
  expect(music).toBe('res/sfx/sea once');
  AudioManager.stopSound();
  expect(music).toBe(null);
  // `resumeSound` doesn't remember the earlier `loop = false`, so the music loops now.
  AudioManager.resumeSound();
  expect(music).toBe('res/sfx/sea');
});

test('music that was requested while music was off is played when it is switched on', () => {
  AudioManager.setSoundEnabled(false);
  AudioManager.music('sea');
  expect(music).toBe(null);
  AudioManager.setSoundEnabled(true);
  expect(music).toBe('res/sfx/sea');
});

test('delayed music is played, but doesn’t replace music that was requested later', () => {
  AudioManager.music('boss', 3);
  // Stopping doesn't cancel the waiting music, which begins once 2.9 + 0.2 seconds exceed its
  // delay of 3.
  AudioManager.stopMusic();
  AudioManager.resumeSound();
  clock.pass(2.9);
  expect(music).toBe('res/sfx/start');
  clock.pass(0.2);
  expect(music).toBe('res/sfx/boss');
  AudioManager.music('dragon', 3);
  AudioManager.music('lobby');
  clock.pass(10);
  expect(music).toBe('res/sfx/lobby');
});

test('the sound of falling coins isn’t repeated until another effect was played', () => {
  for (const path of ['effect/gold_drop', 'effect/gold_drop', 'shot', 'shot', 'effect/gold_drop']) AudioManager.sound(path);
  expect(effects).toEqual(['effect/gold_drop', 'shot', 'shot', 'effect/gold_drop'].map((path) => `res/sfx/${path}`));
  AudioManager.setEffectEnabled(false);
  AudioManager.sound('shot');
  expect(effects).toEqual([]);
});

// Every object inherits `toString`, so only the table's own names may count as voices.
test.each([
  ['guide_call', ['res/sfx/newhund/guide_call']],
  ['yscnmw_wait', []],
  ['toString', []],
])('the guide’s voice %s plays %s', (name, said) => {
  AudioManager.newhund(name);
  expect(effects).toEqual(said);
});

test('the settings for music and effects are kept after a restart', async () => {
  expect([AudioManager.getSoundEnabled(), AudioManager.getEffectEnabled()]).toEqual([true, true]);
  AudioManager.setEffectEnabled(false);
  const { storage } = await import('#engine/host/storage');
  // The settings are read when the class is evaluated. The module must therefore be loaded afresh,
  // and only after the new storage module has received the old storage.
  vi.resetModules();
  (await import('#engine/host/storage')).useStorage(storage);
  const { AudioManager: next } = await import('./AudioManager');
  expect([next.getSoundEnabled(), next.getEffectEnabled()]).toEqual([true, false]);
});
