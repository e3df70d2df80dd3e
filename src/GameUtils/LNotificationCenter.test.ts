import { expect, test } from 'vitest';
import { reportErrorsTo } from '#engine/report';
import { G } from './G';
import { LNotificationCenter as Bus } from './LNotificationCenter';

test('observers are called in order; one gone is dropped, one that throws stops nobody', () => {
  const calls: string[] = [];
  const gone = { isValid: false };
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  Bus.addObserver(gone, 'x', () => calls.push('gone'));
  Bus.addObserver({}, 'x', () => {
    throw new Error('broken');
  });
  Bus.addObserver({}, 'x', () => calls.push('b'));
  Bus.postNotification('x');
  gone.isValid = true;
  Bus.postNotification('x');
  reportErrorsTo(before);
  expect([calls, errors.length]).toEqual([['b', 'b'], 2]);
});

test('observers may remove, add and post while they are called', () => {
  const calls: string[] = [];
  const first = {};
  const late = {};
  Bus.addObserver(first, 'y', () => {
    calls.push('first');
    Bus.removeObserver(first, 'y');
    Bus.addObserver(late, 'y', () => calls.push('late'));
    Bus.postNotification('y', 'inner');
  });
  Bus.addObserver(first, 'y', () => calls.push('never: removed with the other'));
  Bus.addObserver({}, 'y', (what?: string) => calls.push(`second ${what}`));
  Bus.postNotification('y');
  expect(calls).toEqual(['first', 'second inner', 'late', 'second undefined', 'late']);
});

test('who registers again while called hears the next post, not the same one for ever', () => {
  const calls: string[] = [];
  const listen = (name: string, other?: object) => {
    const self = { name };
    const hear = () => {
      calls.push(name);
      Bus.removeObserver(self, 'again');
      Bus.addObserver(self, 'again', hear);
      if (other) Bus.addObserver(other, 'again', () => calls.push('guest'));
    };
    Bus.addObserver(self, 'again', hear);
  };
  listen('a');
  listen('b', {});
  Bus.postNotification('again');
  Bus.postNotification('again');
  expect(calls).toEqual(['a', 'b', 'guest', 'a', 'b', 'guest']);
});

test('arguments and receiver arrive as they were posted', () => {
  const got: unknown[] = [];
  const target = { name: 'me' };
  Bus.addObserver(target, 'z', function (this: typeof target, ...args: unknown[]) {
    got.push([this.name, ...args]);
  });
  Bus.postNotification('z');
  Bus.postNotification('z', [1, 2]);
  Bus.postNotification('z', 1, 2);
  expect(got).toEqual([['me'], ['me', [1, 2]], ['me', 1, 2]]);
});

test('names whose text differs from their member still meet', () => {
  const calls: string[] = [];
  Bus.addObserver({}, G.NotifyKey.ON_BAG_DATA_UPDATE, () => calls.push('member'));
  Bus.addObserver({}, 'on_bag_data_update', () => calls.push('text'));
  Bus.postNotification(G.NotifyKey.ON_BAG_DATA_UPDATE);
  expect(calls).toEqual(['member']);
});
