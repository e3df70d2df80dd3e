/*
 * Checks the lookup of messages by name and key, and the delivery of received messages to
 * observers. Frames go from a simulated server through the real connection to callbacks registered
 * with `observe`, which note who was called. The closing block never runs: its functions exist to
 * be type-checked, and each expected error must really occur.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Node } from '#engine/Node';
import { SocketMananger } from '../socket/SocketMananger';
import { enterLobby } from '../testing/startClient';
import { CommandManager } from './CommandManager';
import { observe, stopObserving } from './observe';

vi.spyOn(console, 'debug').mockImplementation(() => {});
const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
afterEach(() => warned.mockClear());

test('every name always gives the same message, and every key has one name', () => {
  const beat = CommandManager.findMsg('HeartBeat');
  expect(beat).toEqual({ key: '1000_3', mainCommand: 1000, subCommand: 3 });
  expect(CommandManager.findMsg('HeartBeat')).toBe(beat);
  expect(CommandManager.findMsg('ClientSocketConnected').key).toBe('-1000_1');
  expect(['1000_3', '2_2', '0_13'].map((key) => CommandManager.findCommandKey(key))).toEqual([
    'HeartBeat',
    'WeekSignAwardX',
    'LobbryKickPlayer',
  ]);
  // Must come before the failing lookups below, because each of those adds a warning.
  expect(warned).not.toHaveBeenCalled();
  expect([CommandManager.findMsg('Nonsense'), CommandManager.findCommandKey('3_1000')]).toEqual([null, '']);
  expect(warned.mock.calls).toEqual([
    ['找不到对应消息', 'Nonsense'],
    ['找不到对应协议', '3_1000'],
  ]);
});

test('a target gets its messages, also under a second name of the same key, until it stops observing or is destroyed', () => {
  const { server } = enterLobby();
  const heard: unknown[] = [];
  const [staying, leaving, ending] = [new Node('staying'), new Node('leaving'), new Node('ending')];
  for (const node of [staying, leaving, ending]) {
    observe(node, 'SignInResp7Day', function () {
      heard.push(this.name);
    });
  }
  // The nodes observe `SignInResp7Day`, but notifications go by key, and both names stand for 2_2,
  // so this frame reaches them.
  const award = server.frame('WeekSignAwardX');
  server.deliver(award);
  stopObserving(leaving, 'SignInResp7Day');
  ending.destroy();
  server.deliver(award);
  // The first delivery reaches three nodes in the order of their registration, the second just the
  // one that is still observing.
  expect(heard).toEqual(['staying', 'leaving', 'ending', 'staying']);
});

// The compiler finds these mistakes.
void [
  // @ts-expect-error: a misspelt field
  () => SocketMananger.send('SyncTime', { Clienttime: 5 }),
  // @ts-expect-error: a number in place of a text
  () => SocketMananger.send('BindAuth', { IDCard: 5 }),
  // @ts-expect-error: a field that the answer doesn't have
  () => observe({}, 'SyncTime', (reply) => reply.UserID),
  // @ts-expect-error: no such message
  () => observe({}, 'SyncTimes', () => {}),
];
