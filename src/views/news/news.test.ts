/*
 * Delivers broadcasts to an open fishing room and checks which of them reach the moving text, the
 * lamp and the show for large catches. A manual clock replaces the waiting, so the order and
 * length of each show can be tested. Reported errors are collected anew for each test, which tells
 * news that are left out quietly from news that raise an error.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { LoadRes } from '#cfg/LoadRes';
import { PlayerRecord } from '#data/PlayerRecord';
import { assets } from '#engine/assets/Assets';
import { reportErrorsTo } from '#engine/report';
import { i18nMgr } from '#i18n/i18nMgr';
import { ModuleKillFish } from '../fishing/hud/ModuleKillFish';
import { hear, openRoom, prepareRooms } from '../fishing/testing/openRoom';
import { ModuleHorseLamp } from './ModuleHorseLamp';

/**
 * News with the spreader -1 are shown here, while the one with 5 below belongs to another channel
 * and is dropped.
 */
const line = (Message: string) => ({ Message, SpreaderID: [-1] });

let errors: unknown[];

beforeAll(async () => {
  vi.spyOn(assets, 'preload').mockImplementation(() => {});
  await prepareRooms();
});
beforeEach(() => {
  errors = [];
  reportErrorsTo((error) => errors.push(error));
});
afterEach(() => {
  // Removes the VIP limit that a test has set, so that the next room gets its news again.
  LoadRes.areaSwitches = {};
});

function enter(level = 2) {
  const { room, clock } = openRoom({ Level: level });
  const find = <T>(type: new () => T) => room.node.getComponentInChildren(type as never) as T;
  return { clock, lamp: find(ModuleHorseLamp), kill: find(ModuleKillFish) };
}

test('texts are shown one after the other, whether they are long or short, while the lamp moves past', () => {
  const { clock, lamp } = enter();
  const { text } = lamp.noticeTxt;
  hear('BroastcastMessage', { ...line('another channel'), SpreaderID: [5] });
  clock.play(0.1);
  expect(lamp.noticeNode.active).toBe(false);
  hear('BroastcastMessage', line('short'));
  hear('BroastcastMessage', line('<color=255,255,0>long</color>'.repeat(20)));
  // This subtype goes to the lamp and not into the queue of texts, so both can be seen at the same
  // time.
  hear('BroastcastMessage', { SubType: 1, MessageID: [306], Params: [{ Param: ['a', 'b', 'c', 'd'] }], SpreaderID: [-1] });
  clock.play(0.2);
  expect([lamp.noticeNode.active, lamp.vipLampNode.active, text.string]).toEqual([true, true, 'short']);
  // The lamp needs 0.5 seconds to come, 2.5 to stay and 0.5 to leave, so it is gone after 3.5.
  clock.play(4);
  expect(lamp.vipLampNode.active).toBe(false);
  clock.play(14);
  expect(text.string).toContain('<color=#FFFF00>long');
  clock.play(18.2);
  expect(lamp.noticeNode.active).toBe(false);
});

test("marks in names have no effect, and news that can't be read are left out", () => {
  const { lamp } = enter();
  const say = vi.spyOn(lamp.noticeTxt, 'say');
  hear('BroastcastMessage', { ...line(''), SubType: 2, MessageID: [310], Params: [{ Param: ['<size=99>', 'CfgFish1001', '{b}'] }] });
  hear('BroastcastMessage', { ...line('{&quot;zh_CN&quot;: &quot;你好&quot;, "en": "Hello"}'), SubType: 3 });
  // A text without the player's language is left out, but that isn't an error.
  hear('BroastcastMessage', { ...line('{"fr": "Salut"}'), SubType: 3 });
  expect(errors).toEqual([]);
  hear('BroastcastMessage', { ...line('{"zh_CN": "'), SubType: 3 });
  hear('BroastcastMessage', { ...line('null'), SubType: 3 });
  expect(errors).toHaveLength(1);
  // The first call belongs to the message with the marks and is checked on the next line. Of the
  // others only the Chinese text may have been said.
  expect(say.mock.calls.flat().slice(1)).toEqual(['你好']);
  expect(say.mock.calls[0]?.[0]).not.toContain('<size');
  expect(i18nMgr.getLanguage()).toBe('zh_CN');
});

test('only players of a certain VIP level get the news', () => {
  // The lamp compares the level once, in onLoad, so the limit has to be set before the room opens.
  LoadRes.areaSwitches = { publicmessage: 3 };
  const { lamp } = enter();
  expect(PlayerRecord.VipLevel()).toBe(0);
  hear('BroastcastMessage', line('hello'));
  expect(lamp.noticeTxt.runs).toBe(false);
});

test('large catches from rooms at least as high as this one are announced one at a time, after their show has ended', () => {
  const { clock, kill } = enter(2);
  const names = () => (kill.nodeMain.active ? kill.labNickName.string : '');
  for (const [name, level] of [
    ['Finn', 1],
    ['Coral', 2],
    ['Neptune', 3],
  ] as const) {
    // The fifth value is the gold, shown as 1.25M, and the last is the room's level. Finn's room
    // has level 1, below this one's 2, so he must not appear.
    hear('BroastcastMessage', { MsgType: 5, Params: [{ Param: [name, '0', '12', '300', '1250000', `${level}`] }] });
  }
  // Coral appears between 15.9 and 16.2 seconds. Each show lasts about ten seconds, so Neptune
  // follows by 26.2 and is gone at 36.3.
  clock.play(15.9);
  expect(names()).toBe('');
  clock.play(0.3);
  expect([names(), kill.labGold.string]).toEqual(['C***l', '1.25M']);
  clock.play(9.5);
  expect(names()).toBe('C***l');
  clock.play(0.5);
  expect(names()).toMatch(/^Ne?\*\*\*/);
  clock.play(10.1);
  expect(names()).toBe('');
});

test('all news wait for their turn, but after a busy hour only the latest thirty are shown', () => {
  const { clock, lamp } = enter();
  // Text 0 starts at once and the other 39 have to wait. Only the last thirty of them are kept, so
  // 1 to 9 are lost and 10 to 39 remain.
  for (let i = 0; i < 40; i++) hear('BroastcastMessage', line(`${i}`));
  const told = new Set<string>();
  for (let i = 0; i < 600; i++) {
    // Looks once a second. The set drops repeated sightings but keeps the order in which the texts
    // first appeared.
    clock.play(1);
    if (lamp.noticeNode.active) told.add(lamp.noticeTxt.text.string);
  }
  expect([...told]).toEqual(['0', ...Array.from({ length: 30 }, (_, i) => `${i + 10}`)]);
});
