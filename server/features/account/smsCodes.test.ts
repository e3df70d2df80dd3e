/*
 * Tests the limits on SMS codes directly, without a server. A bare world with a clock, a random
 * source and a log is enough, and since codes and counts belong to a world, the tests don't
 * disturb each other.
 */
import { expect, it } from 'vitest';
import { CodePurpose } from '#proto/CodePurpose';
import { Clock } from '../../Clock';
import type { World } from '../../World';
import { maySend, proves, sendCode } from './smsCodes';

const phone = '13800000001';

it('wrong guesses from one address don’t lock out the owner at another', () => {
  let now = 0;
  const world = { clock: new Clock(() => now), random: () => 0.5, log: () => {} } as unknown as World;
  const [owner, stranger] = [
    { world, address: '10.0.0.2' },
    { world, address: '10.0.0.3' },
  ];
  // Each round uses up a code with five wrong guesses. After four rounds the stranger has reached
  // the limit of 20. `random` makes every code 5000, so `0000` is wrong.
  for (; maySend(stranger, phone); now += 60_000) {
    sendCode(world, phone, CodePurpose.login);
    for (let i = 0; i < 5; i++) expect(proves(stranger, phone, CodePurpose.login, '0000')).toBe(false);
  }
  expect(maySend(owner, phone)).toBe(true);
  const code = sendCode(world, phone, CodePurpose.login);
  expect(proves(stranger, phone, CodePurpose.login, code)).toBe(false);
  expect(proves(owner, phone, CodePurpose.login, code)).toBe(true);
});

it('everybody at a school with a single address gets a code and may mistype it, but a stranger can’t flood thousands of phones', () => {
  let now = 0;
  const world = { clock: new Clock(() => now), random: () => 0.5, log: () => {} } as unknown as World;
  const school = { world, address: '10.0.0.3' };
  const phones = Array.from({ length: 3000 }, (_, i) => `${13800000000 + i}`);
  for (const pupil of phones.slice(0, 200)) {
    expect(maySend(school, pupil)).toBe(true);
    const code = sendCode(world, pupil, CodePurpose.signUp);
    // The right code gives back both mistakes. Otherwise the tenth pupil would reach the limit.
    expect(['0000', '1111', code].map((digits) => proves(school, pupil, CodePurpose.signUp, digits))).toEqual([false, false, true]);
  }
  now += 59_000;
  // 200 of the day's 1000 codes are used, so 800 remain.
  expect(phones.filter((each) => maySend(school, each))).toHaveLength(800);
});
