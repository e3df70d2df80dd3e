/*
 * Drives a trigger with a hand-moved clock and a fake gun that records the points it fires at.
 * Clock and trigger must advance together: the trigger measures the wait before a new touch by the
 * clock, but its rhythm by the summed frame times.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Point } from '#engine/Matrix';
import { ManualClock } from '#engine/time/ManualClock';
import { shotInterval } from '#rules/room/cadence';
import { type Gun, Trigger } from './Trigger';

const [a, b, fish] = [100, 200, 300].map((x) => ({ x, y: 400 })) as [Point, Point, Point];

let clock: ManualClock;
let trigger: Trigger;
let shots: Point[];
let gun: { -readonly [K in keyof Gun]: Gun[K] };

beforeEach(() => {
  clock = ManualClock.install();
  shots = [];
  gun = {
    interval: shotInterval(0),
    steadyInterval: shotInterval(0),
    rests: false,
    isAutoShoot: false,
    lockedPoint: () => null,
    turn: () => {},
    fire: (point) => shots.push(point),
  };
  trigger = new Trigger(gun);
});

/** Returns the points at which the trigger has fired in that time. */
function play(seconds: number, rate = 60): Point[] {
  // Drops earlier shots, such as the one that a touch fires at once, so the result covers only the
  // time played here.
  shots = [];
  for (let i = 0; i < Math.round(seconds * rate); i++) {
    clock.pass(1 / rate);
    trigger.step(1 / rate);
  }
  return shots;
}

test.each([
  ['plain', 0, false, 65],
  ['quick', 10213, false, 70],
  ['in a frenzy', 10213, true, 84],
])('a finger held on a %s cannon fires at once and then in rhythm, at any frame rate', (_, cannon, isFrenzied, inTenSeconds) => {
  gun.steadyInterval = shotInterval(cannon);
  gun.interval = shotInterval(cannon, isFrenzied);
  trigger.begin(a);
  expect(shots).toEqual([a]);
  // The finger stays down across all three rates. One shot more or less is allowed because the ten
  // seconds can start anywhere in the rhythm.
  for (const rate of [90, 60, 33]) expect(Math.abs(play(10, rate).length - inTenSeconds)).toBeLessThanOrEqual(1);
  trigger.end(a);
  expect(play(1)).toEqual([]);
});

test('a tap that comes too soon after the last shot fires once, as soon as the next shot is due', () => {
  trigger.begin(a);
  trigger.end(a);
  play(0.05);
  trigger.begin(b);
  trigger.end(b);
  expect(play(0.05)).toEqual([]);
  expect(play(1)).toEqual([b]);
});

test('the shots follow the finger, also after it was lifted and put down elsewhere', () => {
  trigger.begin(a);
  trigger.move(b);
  // The first shot leaves 1/60 on the count. Ten more frames make about 0.18 seconds, which is one
  // interval of about 0.15 but not two.
  expect(play(0.16)).toEqual([b]);
  trigger.cancel();
  trigger.move(a);
  expect(play(1)).toEqual([]);
  trigger.begin(a);
  expect(shots).toEqual([a]);
});

test('a long frame fires one shot, and not all missed ones afterwards', () => {
  trigger.begin(a);
  shots = [];
  // The count of about 0.52 is cut down to less than two intervals and fires once, which leaves
  // less than one interval for the frames that follow.
  trigger.step(0.5);
  expect(shots).toHaveLength(1);
  expect(play(0.15).length).toBeLessThanOrEqual(1);
});

test("while the cannon may not fire, a tap is forgotten and doesn't fire later", () => {
  gun.rests = true;
  // A touch steps the trigger straight away, and a step while the gun rests drops the waiting tap.
  trigger.begin(a);
  trigger.end(a);
  expect(play(1)).toEqual([]);
  gun.rests = false;
  expect(play(1)).toEqual([]);
});

test.each<[string, Partial<Gun>, (Point | undefined)[]]>([
  ['automatic fire goes on at the last touch', { isAutoShoot: true }, [a]],
  ['a locked fish draws the shots', { lockedPoint: () => fish }, [fish]],
])('%s', (_, state, expected) => {
  trigger.begin(a);
  trigger.end(a);
  Object.assign(gun, state);
  expect(play(0.2)).toEqual(expected);
});

test('automatic fire starts in the middle of the sea', () => {
  gun.isAutoShoot = true;
  // No finger has been down, so there is no last touch to go on from and the centre of the 1334 by
  // 750 screen is used.
  expect(play(0.2)).toEqual([{ x: 667, y: 375 }]);
});
