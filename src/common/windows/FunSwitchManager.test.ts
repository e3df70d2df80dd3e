/*
 * Checks which features are open by setting the three things that the rules read: the account, the
 * server's switches and the last room. Switches are worked out at each question, so a test can
 * change one of these and ask again at once. All three are reset before each test, but the
 * platform is set only once, so a test that changes it must put it back.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { type Account, PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { UserConfigData } from '#data/UserConfigData';
import { LS } from '#GameUtils/LS';
import { switchDefaults } from '#rules/switchDefaults';
import { FunSwitchManager } from './FunSwitchManager';

const { switchName } = FunSwitchManager;
const isOn = (key: string) => FunSwitchManager.getSwitchState(key);
/**
 * Replaces the whole account, so nothing stays from an earlier player. The user ID 7 is part of
 * the storage key that the download test sets.
 */
const player = (account: Partial<Account>) => PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7, ...account });

beforeAll(() => {
  AppConfig.release.APP_PLAT = 1;
});
beforeEach(() => {
  player({});
  UserConfigData.SpreaderConfig = null;
  GameSceneData.cacheRoomInfo(null);
});

// The counts change with the table of entries and the switch defaults. 'downGiftShow' is a setting
// and not a button, so it has no name here although its state can be asked.
test('107 buttons have a switch, and for twelve of them it has another name', () => {
  const entries = Object.entries(switchName);
  expect(entries).toHaveLength(107);
  expect(entries.filter(([button, key]) => button !== key)).toHaveLength(12);
  expect(entries.filter(([, key]) => !Object.hasOwn(switchDefaults, String(key)))).toEqual([]);
  expect([switchName.pigBtn, switchName.downGiftShow, switchName.shopBtn]).toEqual(['Piggy', undefined, undefined]);
});

// Most pairs are cannon, then VIP level, but 'MysteriousShop' has them the other way round.
// Numbers may come as strings: ['20', '1'] opens at cannon 20 and VIP level 1. An empty list acts
// like a value that wasn't sent; taken as a pair it would be NaN twice and open to nobody.
test.each([
  // switch, the server's value (null: not sent), a player just below it, a player who has reached it
  ['bag', null, { VipLevel: 0 }, { VipLevel: 1 }],
  ['fuhaoRankVip', null, { VipLevel: 10 }, { VipLevel: 11 }],
  ['sign', 3, { VipLevel: 2 }, { VipLevel: 3 }],
  ['TempleShowOpenVip', '3', { VipLevel: 2 }, { VipLevel: 3 }],
  ['MysteriousShop', null, { VipLevel: 1, Cannon: 2000 }, { VipLevel: 2, Cannon: 2000 }],
  ['MysteriousShop', null, { VipLevel: 2, Cannon: 1900 }, { VipLevel: 2, Cannon: 2000 }],
  ['Piggy', null, { VipLevel: 12, Cannon: 90 }, { VipLevel: 0, Cannon: 100 }],
  ['NewUserActivity', null, { VipLevel: 1, Cannon: 50 }, { VipLevel: 2, Cannon: 50 }],
  ['OpenFaBao', ['20', '1'], { VipLevel: 1 }, { VipLevel: 1, Cannon: 20 }],
  ['GameiconShow', [], { VipLevel: 2, Cannon: 90 }, { VipLevel: 2, Cannon: 100 }],
  ['ZLShow', null, {}, { Cannon: 20 }],
  ['bandPhone', null, { Phone: '138' }, {}],
  ['LoginRepairRes', 1, { Phone: '138' }, {}],
  ['realName', null, { IsAuth: true }, {}],
])('the switch "%s" with the value %j is closed for the player %j, and open for %j', (key, value, below, reached) => {
  UserConfigData.onReceiveData({ SpreaderConfig: JSON.stringify({ [key]: value }) });
  player(below);
  expect(isOn(key)).toBe(false);
  player(reached);
  expect(isOn(key)).toBe(true);
});

// With such a player only the value decides. 'act' is reversed and opens at 0, while switches
// without a rule of their own open at exactly 1, so 2 closes 'Kefu'.
test.each([
  ['act', null, true],
  ['act', 1, false],
  ['gift30', null, false],
  ['gift30', '1', true],
  ['Kefu', null, true],
  ['Kefu', 2, false],
  ['LoginRepairRes', null, false],
  ['unheardOf', null, false],
  // This switch needs a pair of numbers.
  ['Piggy', 1, false],
])('whether the switch "%s" with the value %j is open for a player with the highest level: %s', (key, value, expected) => {
  player({ VipLevel: 12, Cannon: 310000 });
  UserConfigData.onReceiveData({ SpreaderConfig: JSON.stringify({ [key]: value }) });
  expect(isOn(key)).toBe(expected);
});

test.each([
  [{ GameName: 'by', Level: 1 }, true],
  [{ GameName: 'cpl', Level: 4 }, true],
  [{ GameName: 'temple', Level: 2 }, true],
  [{ GameName: 'special', Level: 1 }, true],
  [{ GameName: 'temple', Level: 1 }, false],
  [{ GameName: 'match', Level: 1 }, false],
])('whether the season is open to a player who was last in the room %j: %s', (room, expected) => {
  // Cannon 20 is just enough for the season's default pair, so the room alone decides.
  player({ Cannon: 20 });
  GameSceneData.cacheRoomInfo(room);
  expect(isOn('ZLShow')).toBe(expected);
});

test('the season is closed in builds in which nothing is sold for money', () => {
  // No room is cached, which counts as the lobby, so only the kind of build can close the season
  // here.
  player({ Cannon: 20 });
  Object.assign(AppConfig, { isVouchersOnly: true });
  expect(isOn('ZLShow')).toBe(false);
  Object.assign(AppConfig, { isVouchersOnly: false });
});

test('the gift for a download needs both addresses, or the desktop client and a certain channel', () => {
  player({ VipLevel: 15, Cannon: 1000, SpreaderID: 2001 });
  UserConfigData.SpreaderConfig = { downGiftUrl: 'https://a', downGifCode: ['2001'] };
  expect(isOn('downGiftShow')).toBe(false);
  UserConfigData.SpreaderConfig.downGiftUrl2 = 'https://b';
  expect(isOn('downGiftShow')).toBe(true);
  // This player lacks the level, which closes the gift here. On the desktop client the level
  // doesn't matter: channel 2001 is in the list, so it opens until the stored mark says that it
  // was taken.
  player({ SpreaderID: 2001 });
  expect(isOn('downGiftShow')).toBe(false);
  AppConfig.release.APP_PLAT = 1000;
  expect(isOn('downGiftShow')).toBe(true);
  LS.set('downGiftShowGet7', true);
  expect(isOn('downGiftShow')).toBe(false);
  AppConfig.release.APP_PLAT = 1;
});

// The pair holds the VIP levels for the lock and the frenzy. Without a setting both are 2; with
// [2, 3], a player at level 2 gets only the lock.
test.each([
  [1, null, false, false],
  [2, null, true, true],
  [2, [2, 3], true, false],
])(
  'at the VIP level %i with the setting %j, the lock and the frenzy can repeat by themselves: %s, %s',
  (VipLevel, AutoSkill, lock, frenzy) => {
    player({ VipLevel });
    UserConfigData.SpreaderConfig = { AutoSkill };
    expect([FunSwitchManager.isOpenAutoSuodingSkill(), FunSwitchManager.isOpenAutoKuangbaoSkill()]).toEqual([lock, frenzy]);
  },
);
