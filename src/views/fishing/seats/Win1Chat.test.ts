/*
 * Opens the chat window in a test scene, taps its send button and checks which messages reach a
 * fake server and which tips the player gets. Time is a manual clock, reinstalled before each
 * test, so the pause between two messages is measured without waiting. A last test fills the chat
 * data directly and reads the lines that the window draws.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { Alert } from '#common/windows/Alert';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { UserConfigData } from '#data/UserConfigData';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { Settings } from '#GameUtils/ports/Settings';
import Chat from '../../../../resources/Win1/Win1Chat';
import { Win1Chat } from './Win1Chat';

const bullhorn = 10050;
let clock: ManualClock;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1Chat': Chat });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});

// Columns: VIP level, bullhorns, typed text, seconds to wait before each tap, messages sent, tips
// shown. A second tap after 0.3 s falls within the 1000 ms pause, one after 1.2 s doesn't. Levels
// 9 and 10 lie on both sides of the limit.
test.each([
  ['a line', 4, 1, 'hello', [0], ['hello'], []],
  ['two taps at once', 4, 2, 'hello', [0, 0.3], ['hello'], ['tip_462']],
  ['two taps one after the other', 4, 2, 'hello', [0, 1.2], ['hello', 'hello'], []],
  ['nothing but spaces', 4, 1, '  ', [0], [], ['tip_463']],
  ['no bullhorn', 9, 0, 'hello', [0], [], ['tip_82']],
  ["no bullhorn, which the highest levels don't need", 10, 0, 'hello', [0], ['hello'], []],
])('%s', (_, VipLevel, bullhorns, text, taps, expected, told) => {
  const seen: string[] = [];
  vi.spyOn(Alert, 'confirmAuto').mockImplementation((txt) => void seen.push(txt));
  PlayerRecord.replace({ UserID: 7, VipLevel, PropInfo: [], CrabProp: [] });
  BagData.setItemCnt(bullhorn, bullhorns);
  // The answer names user 8, not the player (7), so the window keeps the typed text and the second
  // tap can send it again.
  const server = playServer({ UserChat: () => ({ UserID: 8, MsgType: 4 }) });
  Mgr.showWin1('Win1Chat');
  clock.play(0.8);
  const chat = Mgr.getWin1()?.getComponent(Win1Chat) as Win1Chat;
  chat.text.string = text;
  for (const wait of taps) {
    clock.play(wait);
    tapText('game_781', clock);
  }
  const sent = server.take().flatMap(([name, body]) => (name === 'UserChat' ? [(body as { UserMsg: string }).UserMsg] : []));
  expect(sent).toEqual(expected);
  expect([...seen, ...textsOf(stage.scene).filter((shown) => shown.startsWith('tip_'))]).toEqual(told);
  vi.restoreAllMocks();
});

// Both users have the same name, so only the user id can decide which line is masked.
test('where the channel masks names, the chat masks those of other players', () => {
  Settings.masksNames = () => true;
  UserConfigData.SpreaderConfig = { chat: 1 };
  PlayerRecord.replace({ UserID: 7, PropInfo: [], CrabProp: [] });
  for (const UserID of [7, 8]) GameSceneData.set_chat_info({ UserID, NickName: 'Captain', UserMsg: 'hello', MsgType: 4 });
  Mgr.showWin1('Win1Chat');
  clock.play(0.8);
  expect(textsOf(stage.scene).filter((text) => text.endsWith('hello'))).toEqual(['Captain: hello', 'C***n: hello']);
});
