/*
 * Checks whom a notification reaches, and in which order, when observers vanish, fail, or change
 * the list during the delivery. Observers stay registered in a static list after a test, so each
 * test posts under a name of its own.
 */
import { expect, test } from 'vitest';
import { reportErrorsTo } from '#engine/report';
import { G } from './G';
import { LNotificationCenter as Bus } from './LNotificationCenter';

test('observers are called in order; those that no longer exist are removed, and errors don’t stop the others', () => {
  const calls: string[] = [];
  const gone = { isValid: false };
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  Bus.addObserver(gone, '0_1', () => calls.push('gone'));
  Bus.addObserver({}, '0_1', () => {
    throw new Error('broken');
  });
  Bus.addObserver({}, '0_1', () => calls.push('b'));
  Bus.postNotification('0_1');
  // The entry was already dropped when the next observer was added, so a target that becomes valid
  // again isn't called.
  gone.isValid = true;
  Bus.postNotification('0_1');
  reportErrorsTo(before);
  expect([calls, errors.length]).toEqual([['b', 'b'], 2]);
});

test('observers may remove and add observers and post notifications while they are called', () => {
  const calls: string[] = [];
  const first = {};
  const late = {};
  Bus.addObserver(first, '0_2', () => {
    calls.push('first');
    Bus.removeObserver(first, '0_2');
    Bus.addObserver(late, '0_2', () => calls.push('late'));
    // This inner delivery runs to its end before the outer one goes on. It already reaches `late`,
    // which the outer one calls again in its second round.
    Bus.postNotification('0_2', 'inner');
  });
  // Has the same target as the observer above. Removing by target takes out both, and the delivery
  // skips this one although it was already in its round.
  Bus.addObserver(first, '0_2', () => calls.push('never: removed with the other'));
  Bus.addObserver({}, '0_2', (what?: string) => calls.push(`second ${what}`));
  Bus.postNotification('0_2');
  expect(calls).toEqual(['first', 'second inner', 'late', 'second undefined', 'late']);
});

test('an observer that adds itself again gets the next notification, but not the same one again', () => {
  const calls: string[] = [];
  const listen = (name: string, other?: object) => {
    const self = { name };
    const hear = () => {
      calls.push(name);
      Bus.removeObserver(self, '0_3');
      Bus.addObserver(self, '0_3', hear);
      // The guest is one and the same object each time. At the second notification it is called
      // through its old entry, and the entry added here has to wait, so `guest` appears once per
      // notification.
      if (other) Bus.addObserver(other, '0_3', () => calls.push('guest'));
    };
    Bus.addObserver(self, '0_3', hear);
  };
  listen('a');
  listen('b', {});
  Bus.postNotification('0_3');
  Bus.postNotification('0_3');
  expect(calls).toEqual(['a', 'b', 'guest', 'a', 'b', 'guest']);
});

test('observers that another one adds, or removes and adds again, before their turn are still called', () => {
  const calls: string[] = [];
  const page = {};
  const show = () => {
    Bus.removeObserver(page, '0_5');
    // Both parts share one target. Targets already called are sorted out before a round starts,
    // not during it, so `top` doesn't keep `list` from being called.
    for (const part of ['top', 'list']) Bus.addObserver(page, '0_5', () => calls.push(part));
  };
  Bus.addObserver({}, '0_5', show);
  Bus.postNotification('0_5');
  Bus.postNotification('0_5');
  expect(calls).toEqual(['top', 'list', 'top', 'list']);
});

test('observers get the arguments, and their target as `this`', () => {
  const got: unknown[] = [];
  const target = { name: 'me' };
  Bus.addObserver(target, '0_4', function (this: typeof target, ...args: unknown[]) {
    got.push([this.name, ...args]);
  });
  Bus.postNotification('0_4');
  // An array is passed on as one argument and isn't spread.
  Bus.postNotification('0_4', [1, 2]);
  Bus.postNotification('0_4', 1, 2);
  expect(got).toEqual([['me'], ['me', [1, 2]], ['me', 1, 2]]);
});

test('notifications work even if their text differs from their name', () => {
  const calls: string[] = [];
  Bus.addObserver({}, G.NotifyKey.ON_BAG_DATA_UPDATE, () => calls.push('member'));
  // Names are matched exactly as they are. This text isn't the value behind the member, so its
  // observer stays silent.
  Bus.addObserver({}, 'on_bag_data_update' as never, () => calls.push('text'));
  Bus.postNotification(G.NotifyKey.ON_BAG_DATA_UPDATE);
  expect(calls).toEqual(['member']);
});
