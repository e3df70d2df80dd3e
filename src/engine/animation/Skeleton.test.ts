import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { loop } from '../Loop';
import { Node } from '../Node';
import { reportErrorsTo } from '../report';
import { stage } from '../Stage';
import { testSkeleton } from '../testing/testSkeleton';
import { type CacheMode, Skeleton } from './Skeleton';

let log: string[] = [];
let skeleton: Skeleton;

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

function play(seconds: number, dt = 1 / 60): void {
  for (let i = 0; i < Math.round(seconds / dt); i++) loop.step(dt);
}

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
const hide = () => {
  skeleton.node.active = false;
};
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
  { name: 'once', heard: [...pass, 'swim end'] },
  { name: 'looping', ask: () => skeleton.setAnimation(0, 'swim', true), heard: [...pass, ...pass, ...pass.slice(0, 2)] },
  { name: 'without length', ask: () => skeleton.setAnimation(0, 'still'), heard: ['still complete', 'still end'] },
  {
    name: 'twice as fast',
    ask: () => {
      skeleton.setAnimation(0, 'swim', true);
      skeleton.timeScale = 2;
    },
    heard: [...Array(5).fill(pass).flat(), ...pass.slice(0, 2)],
  },
  {
    name: 'replaced at once, with its queue',
    ask: () => {
      once();
      skeleton.addAnimation(0, 'swim');
      turn();
    },
    heard: turned,
  },
  { name: 'replaced by an event', on: ['swim middle', turn], heard: ['swim first', 'swim middle', ...turned] },
  { name: 'followed from complete', on: ['swim complete', turn], heard: [...pass, 'swim end', ...turned] },
  { name: 'followed from end', on: ['swim end', turn], heard: [...pass, 'swim end', ...turned] },
  {
    name: 'its next listener set from complete',
    on: [
      'swim complete',
      () => {
        turn();
        skeleton.onEnd = (entry) => log.push(`next: ${entry.animation} end`);
      },
    ],
    heard: [...pass, 'turn complete', 'next: turn end'],
  },
  { name: 'cleared by an event', on: ['swim middle', () => skeleton.clearTracks()], heard: pass.slice(0, 2) },
  { name: 'destroyed by an event', on: ['swim middle', () => skeleton.node.destroy()], heard: pass.slice(0, 2) },
  { name: 'destroyed from complete', on: ['swim complete', () => skeleton.node.destroy()], heard: pass },
  { name: 'hidden from complete', on: ['swim complete', hide], heard: [...pass, 'swim end'] },
  { name: 'paused by an event', on: ['swim middle', pause], heard: pass.slice(0, 2) },
  {
    name: 'with other data from end',
    on: [
      'swim end',
      () => {
        skeleton.data = testSkeleton({ animations: { swim: { duration: 0.5 } } });
        once();
      },
    ],
    heard: [...pass, 'swim end', 'swim complete', 'swim end'],
  },
  {
    name: 'queued behind a loop and behind one another',
    ask: () => {
      skeleton.setAnimation(0, 'swim', true);
      skeleton.addAnimation(0, 'turn');
      skeleton.addAnimation(0, 'turn', false, 0.5);
    },
    heard: [...pass, ...turned, ...turned],
  },
  {
    name: 'on two tracks',
    ask: () => {
      once();
      skeleton.setAnimation(1, 'turn');
    },
    on: ['turn end', () => skeleton.setAnimation(1, 'still')],
    heard: [...pass, 'swim end', ...turned, 'still complete', 'still end'],
  },
];

describe.each<[CacheMode, number]>([
  ['realtime', 1 / 60],
  ['realtime', 1.45],
  ['shared', 1 / 60],
  ['shared', 1.45],
  ['private', 1.45],
])('listeners, %s, steps of %f s', (mode, dt) => {
  test.each(cases)('$name', ({ ask = once, on, heard }) => {
    skeleton.cacheMode = mode;
    ask();
    if (on) when(...on);
    play(2.9, dt);
    // Both tracks run at the same time, so only the order within each is certain.
    const byName = (list: string[]) => [...list].sort((a, b) => (a.split(' ')[0] ?? '').localeCompare(b.split(' ')[0] ?? ''));
    expect(byName(log)).toEqual(byName(heard));
  });
});

test('events come at their moment', () => {
  once();
  play(0.5 - 1 / 60);
  expect(log).toEqual(['swim first']);
  play(1 / 60);
  expect(log).toEqual(['swim first', 'swim middle']);
  play(0.5);
  expect(log.at(-1)).toBe('swim end');
});

test('a track that a listener adds takes no time from the others', () => {
  const entries = [1, 2].map((track) => skeleton.setAnimation(track, 'swim'));
  when('swim first', () => skeleton.setAnimation(0, 'turn'));
  play(0.1, 0.1);
  expect(entries.map((entry) => entry?.time)).toEqual([0.1, 0.1]);
});

test('what is asked before the data arrives begins with it; only the last play counts', () => {
  const errors: string[] = [];
  const before = reportErrorsTo((error) => errors.push(String(error)));
  skeleton.data = null;
  once();
  skeleton.setAnimation(0, 'turn');
  skeleton.addAnimation(0, 'no such thing');
  skeleton.addAnimation(0, 'swim');
  play(5);
  expect(log).toEqual([]);
  skeleton.data = fish;
  play(3);
  expect(log).toEqual([...turned, ...pass, 'swim end']);
  expect(skeleton.setAnimation(0, 'nor this')).toBeNull();
  reportErrorsTo(before);
  expect(errors).toHaveLength(2);
});

test('an error in a listener loses nothing that follows', () => {
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  skeleton.onComplete = () => {
    throw new Error('broken');
  };
  once();
  play(1.5);
  reportErrorsTo(before);
  expect([errors.length, log.at(-1)]).toEqual([1, 'swim end']);
});
