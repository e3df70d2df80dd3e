/*
 * Checks which deeds are reported from login to logout, and how `goldOf` values a catch. The
 * listener is registered before the server starts and gathers everything in one array, which the
 * first test reads once the logout is answered.
 */
import { expect, it } from 'vitest';
import { type Deed, followDeeds } from './deeds';
import { goldOf } from './measures';
import { findRoom, type Room } from './room/rooms';
import { buy } from './testing/buy';
import { direct } from './testing/call';
import { startTestServer } from './testing/startTestServer';
import { Visitor } from './testing/Visitor';

const deeds: Deed[] = [];
followDeeds((_who, deed) => void deeds.push(deed));

it('tells features what a player does between login and logout', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  await buy(port, 'anna', 7006);
  await anna.sit(101);
  await direct(port, 'clock', { forward: 90 });
  anna.send('LogoutResp');
  await anna.next('LogoutResp');
  // Time may be reported in several pieces, so their seconds are added up, and the ordered list
  // below leaves them out.
  const stays = deeds.flatMap((deed) => (deed.what === 'stay' ? [deed.seconds] : []));
  expect(stays.reduce((sum, seconds) => sum + seconds, 0)).toBeGreaterThanOrEqual(90);
  // Order and number of the deeds must match, but fields that aren't named here may have any
  // value.
  expect(deeds.filter(({ what }) => what !== 'stay')).toMatchObject([
    { what: 'login' },
    { what: 'buy', goods: 7006, price: 68 },
    { what: 'reach', goal: 'vip', value: 2 },
    { what: 'reach', goal: 'multiple' },
    { what: 'enterRoom', room: { id: 101 } },
  ]);
});

it('a catch that is paid in jade counts only for the gold that the jade is worth', () => {
  const catchIn = (room: number): Deed => ({
    what: 'catch',
    room: findRoom(room) as Room,
    kind: 22,
    isBoss: false,
    price: 1000,
    worth: 30,
  });
  // 1000 times 30 is 30,000 in room 104; the same catch counts for a fifth of that in room 113.
  expect([goldOf(catchIn(104)), goldOf(catchIn(113))]).toEqual([30_000, 6000]);
});
