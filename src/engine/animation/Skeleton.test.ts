/*
 * Checks which events, completions and ends a skeleton's listeners hear, in what order and at what
 * time. Listeners write everything into one shared log, which is emptied before each test together
 * with a fresh scene and skeleton. Most of the behaviour sits in a table of cases that runs under
 * several cache modes and step lengths, so a case must give the same log whether time passes in
 * small steps or in two long ones. Separate tests cover exact timing, tracks added during a step,
 * requests made before the data is there, and listeners that throw.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { loop } from '../Loop';
import { Node } from '../Node';
import { reportErrorsTo } from '../report';
import { stage } from '../Stage';
import { testSkeleton } from '../testing/testSkeleton';
import { type CacheMode, Skeleton } from './Skeleton';

let log: string[] = [];
let skeleton: Skeleton;

/**
 * 'still' asks for a duration of 0, but `Moves` raises this to 1/60 s, so it also reaches an end
 * and reports it.
 */
const fish = testSkeleton({
  animations: {
    // The events are out of order on purpose, with one at the very start and one at the very end.
    swim: {
      duration: 1,
      events: [
        [1, 'last'],
        [0, 'first'],
        [0.5, 'middle'],
      ],
    },
    turn: { duration: 0.25 },
    still: { duration: 0 },
  },
});
/**
 * What one full pass of 'swim' reports. The 'swim end' is left out because a loop never sends it.
 */
const pass = ['swim first', 'swim middle', 'swim last', 'swim complete'];

beforeEach(() => {
  log = [];
  stage.show('test', new Node());
  skeleton = new Node('fish').addComponent(Skeleton);
  skeleton.data = fish;
  skeleton.onEvent = (entry, name) => log.push(`${entry.animation} ${name}`);
  skeleton.onComplete = (entry) => log.push(`${entry.animation} complete`);
  skeleton.onEnd = (entry) => log.push(`${entry.animation} end`);
  stage.scene?.addChild(skeleton.node);
});
afterEach(() => stage.scene?.destroy());

/**
 * Rounding absorbs the error of the division: 2.9 s make 174 steps of 1/60 s, or 2 steps of 1.45
 * s.
 */
function play(seconds: number, dt = 1 / 60): void {
  for (let i = 0; i < Math.round(seconds / dt); i++) loop.step(dt);
}

/**
 * Replaces all three listeners. The name is logged before `act` runs, so whatever `act` causes
 * comes later in the log. Counting the entries lets `act` run only the first time; otherwise an
 * act that starts 'swim' again at 'swim end' would repeat itself with every pass.
 */
function when(what: string, act: () => void): void {
  const told = (name: string) => {
    log.push(name);
    if (name === what && log.filter((one) => one === what).length === 1) act();
  };
  skeleton.onEvent = (entry, name) => told(`${entry.animation} ${name}`);
  skeleton.onComplete = (entry) => told(`${entry.animation} complete`);
  skeleton.onEnd = (entry) => told(`${entry.animation} end`);
}

const once = () => skeleton.setAnimation(0, 'swim');
const turn = () => skeleton.setAnimation(0, 'turn');
/**
 * `tellPassed` asks only whether the skeleton is still valid, not whether it is awake, so a
 * skeleton hidden by onComplete still gets its onEnd.
 */
const hide = () => {
  skeleton.node.active = false;
};
/**
 * This turns `mayGoOn` false, so in a step of 1.45 s the events later in the same step must stay
 * unheard too.
 */
const pause = () => {
  skeleton.paused = true;
};
const turned = ['turn complete', 'turn end'];

interface Case {
  name: string;
  /** Starts the animations. By default, 'swim' is played once. */
  ask?: () => void;
  /** What a listener does when it gets this event for the first time. */
  on?: [heard: string, act: () => void];
  /** Everything that the listeners get within 2.9 seconds. */
  heard: string[];
}

const cases: Case[] = [
  { name: 'an animation that plays once', heard: [...pass, 'swim end'] },
  { name: 'a loop', ask: () => skeleton.setAnimation(0, 'swim', true), heard: [...pass, ...pass, ...pass.slice(0, 2)] },
  { name: 'an animation without a duration', ask: () => skeleton.setAnimation(0, 'still'), heard: ['still complete', 'still end'] },
  {
    name: 'a loop at twice the speed',
    // 2.9 s at double speed are 5.8 s of animation: five full passes, then the events at 0 and 0.5
    // of the sixth.
    ask: () => {
      skeleton.setAnimation(0, 'swim', true);
      skeleton.timeScale = 2;
    },
    heard: [...Array(5).fill(pass).flat(), ...pass.slice(0, 2)],
  },
  {
    name: 'an animation that is replaced at once, together with its queue',
    // No step runs between these calls, so 'swim' and its queued copy are gone before they could
    // report anything.
    ask: () => {
      once();
      skeleton.addAnimation(0, 'swim');
      turn();
    },
    heard: turned,
  },
  {
    name: 'an animation that a listener replaces during an event',
    on: ['swim middle', turn],
    heard: ['swim first', 'swim middle', ...turned],
  },
  { name: 'another animation started by onComplete', on: ['swim complete', turn], heard: [...pass, 'swim end', ...turned] },
  { name: 'another animation started by onEnd', on: ['swim end', turn], heard: [...pass, 'swim end', ...turned] },
  {
    name: 'a new onEnd set by onComplete waits for the new animation',
    on: [
      'swim complete',
      () => {
        // Because onEnd is a different function after onComplete, `tellPassed` skips the end of
        // 'swim', and the new listener first hears 'turn'.
        turn();
        skeleton.onEnd = (entry) => log.push(`next: ${entry.animation} end`);
      },
    ],
    heard: [...pass, 'turn complete', 'next: turn end'],
  },
  { name: 'tracks that are cleared during an event', on: ['swim middle', () => skeleton.clearTracks()], heard: pass.slice(0, 2) },
  { name: 'a skeleton that is destroyed during an event', on: ['swim middle', () => skeleton.node.destroy()], heard: pass.slice(0, 2) },
  { name: 'a skeleton that is destroyed by onComplete', on: ['swim complete', () => skeleton.node.destroy()], heard: pass },
  { name: 'a skeleton that is hidden by onComplete', on: ['swim complete', hide], heard: [...pass, 'swim end'] },
  { name: 'a skeleton that is paused during an event', on: ['swim middle', pause], heard: pass.slice(0, 2) },
  {
    name: 'new data set by onEnd',
    on: [
      'swim end',
      () => {
        // The data must be set before the animation is asked for, since changing it clears the
        // tracks. The new 'swim' has no events, so only its completion and end are heard.
        skeleton.data = testSkeleton({ animations: { swim: { duration: 0.5 } } });
        once();
      },
    ],
    heard: [...pass, 'swim end', 'swim complete', 'swim end'],
  },
  {
    name: 'animations that are queued after a loop and after each other',
    // The loop stops after its pass at 1 s. The first 'turn' runs until 1.25 s, the second waits
    // 0.5 s and runs from 1.75 to 2 s.
    ask: () => {
      skeleton.setAnimation(0, 'swim', true);
      skeleton.addAnimation(0, 'turn');
      skeleton.addAnimation(0, 'turn', false, 0.5);
    },
    heard: [...pass, ...turned, ...turned],
  },
  {
    name: 'animations on two tracks',
    ask: () => {
      once();
      skeleton.setAnimation(1, 'turn');
    },
    on: ['turn end', () => skeleton.setAnimation(1, 'still')],
    heard: [...pass, 'swim end', ...turned, 'still complete', 'still end'],
  },
];

// A step of 1.45 s is longer than a whole pass of 'swim', so one update has to report events from
// two passes.
describe.each<[CacheMode, number]>([
  ['realtime', 1 / 60],
  ['realtime', 1.45],
  ['shared', 1 / 60],
  ['shared', 1.45],
  ['private', 1.45],
])('with the cache mode %s and steps of %f s, listeners get the right events for', (mode, dt) => {
  test.each(cases)('$name', ({ ask = once, on, heard }) => {
    skeleton.cacheMode = mode;
    ask();
    if (on) when(...on);
    play(2.9, dt);
    // Both tracks run at the same time, so only the order within each is certain.
    const byName = (list: string[]) => [...list].sort((a, b) => (a.split(' ')[0] ?? '').localeCompare(b.split(' ')[0] ?? ''));
    // Sorting is stable, so entries of the same animation keep their order, and only that order is
    // compared.
    expect(byName(log)).toEqual(byName(heard));
  });
});

test('events are reported at the right time', () => {
  once();
  // This makes 29 steps, one short of the event at 0.5 s; the next step reaches it.
  play(0.5 - 1 / 60);
  expect(log).toEqual(['swim first']);
  play(1 / 60);
  expect(log).toEqual(['swim first', 'swim middle']);
  play(0.5);
  expect(log.at(-1)).toBe('swim end');
});

test('a track that a listener adds takes no time from the other tracks', () => {
  const entries = [1, 2].map((track) => skeleton.setAnimation(track, 'swim'));
  // Track 0 is sorted in front of the track that is just being advanced. The running update keeps
  // the old list; inserting into that list would shift track 1 and advance it twice, to 0.2.
  when('swim first', () => skeleton.setAnimation(0, 'turn'));
  play(0.1, 0.1);
  expect(entries.map((entry) => entry?.time)).toEqual([0.1, 0.1]);
});

test('animations that are requested before the data is loaded begin with it, and only the last one counts', () => {
  const errors: string[] = [];
  const before = reportErrorsTo((error) => errors.push(String(error)));
  skeleton.data = null;
  once();
  skeleton.setAnimation(0, 'turn');
  // Without data the name can't be checked, so the entry is queued. It is dropped with an error
  // when the data arrives, and 'swim' follows 'turn' directly.
  skeleton.addAnimation(0, 'no such thing');
  skeleton.addAnimation(0, 'swim');
  // `update` returns early without data, so these 5 s do not count towards the animations.
  play(5);
  expect(log).toEqual([]);
  skeleton.data = fish;
  play(3);
  expect(log).toEqual([...turned, ...pass, 'swim end']);
  // With data the name is checked at once, which gives null and the second error.
  expect(skeleton.setAnimation(0, 'nor this')).toBeNull();
  reportErrorsTo(before);
  expect(errors).toHaveLength(2);
});

test('if a listener throws, the later events are still reported', () => {
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  // `guarded` catches the error and reports it, so `tellPassed` goes on to onEnd.
  skeleton.onComplete = () => {
    throw new Error('broken');
  };
  once();
  play(1.5);
  reportErrorsTo(before);
  expect([errors.length, log.at(-1)]).toEqual([1, 'swim end']);
});
