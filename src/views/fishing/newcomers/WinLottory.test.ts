/*
 * Plays the page of cards with a clock moved by hand and a server that answers only the question
 * about bullets. A draw thus stays open until the connection is reported as restored, and then a
 * second draw must be possible.
 */
import { beforeAll, expect, test } from 'vitest';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { loadTables } from '#data/testing/content';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import page from '../../../../resources/Win1/playSev/WinLottory';
import { WinLottory } from './WinLottory';

beforeAll(async () => {
  await loadTables();
  await loadWindows();
});

test('if the connection is lost while a card is drawn, the cards are dealt again', async () => {
  const clock = ManualClock.install();
  const server = playServer({ XinShouWinLotteryInfoResp: () => ({ NeedBullets: 0, UserGoldCard: 80 }) });
  const node = page.instantiate();
  enterScene().node.addChild(node);
  const draws = async () => {
    // Dealing takes 1.3 seconds of waiting and 2.1 of shuffling, so after 5 a card can be chosen.
    await playOn(clock, 5);
    // Empties the record, so that only what the click sends is returned.
    server.take();
    node.getComponent(WinLottory)?.onItemClicked(null, '3');
    await playOn(clock, 0.1);
    return server.take().map(([name]) => name);
  };
  expect(await draws()).toEqual(['XinShouWinLotteryDrawResp']);
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketReconnected').key);
  expect(await draws()).toEqual(['XinShouWinLotteryDrawResp']);
});
