/*
 * Checks how a ranking's prizes appear when the `IsShowPhone` switch and the payment channel
 * change together.
 */
import { beforeEach, expect, test } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { UserConfigData } from '#data/UserConfigData';
import { prizeAsShown } from './prizeAsShown';

/**
 * With the switch at 0, the first channel keeps phone 10523 and the card gets its words; the
 * second turns the phone into 11000.
 */
const [usual, careful] = [1, 671];

beforeEach(() => {
  AppConfig.release.APP_CHANEL = usual;
});

test.each([
  [0, usual, 10523, 10523, undefined],
  [0, careful, 10523, 11000, '高端手机'],
  [1, usual, 10523, 11000, '高端手机'],
  [2, usual, 10523, 2, '40万鱼券'],
  [0, usual, 888, 888, '1京东卡'],
  [0, careful, 888, 888, undefined],
  [2, usual, 10018, 10018, undefined],
])('with the switch at %i, channel %i shows a prize %i as %i', (IsShowPhone, channel, ID, shown, Words) => {
  AppConfig.release.APP_CHANEL = channel;
  UserConfigData.SpreaderConfig = { IsShowPhone };
  expect(prizeAsShown({ ID, Counts: 1 })).toEqual({ ID: shown, Counts: 1, ...(Words && { Words }) });
});
