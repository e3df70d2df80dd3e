/*
 * Plays through whole rooms to check how a right to free items changes what the item bar does.
 * Each test opens a room, seats the player, then taps a button or lets time run. The messages
 * passed to the mocked `SocketMananger.send` tell whether an item was used, bought or refused, so
 * the mock is cleared before each measured step.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { stage } from '#engine/Stage';
import { timeStampToYYMMDD } from '#GameUtils/dates';
import { G } from '#GameUtils/G';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LS } from '#GameUtils/LS';
import { SocketMananger } from '#network/socket/SocketMananger';
import { ItemId } from '#rules/ItemId';
import { openRoom, own, prepareQuietRooms, sitDown } from '../testing/openRoom';
import { ModuleFishUseItemLayer } from './ModuleFishUseItemLayer';

beforeAll(prepareQuietRooms);
afterAll(() => stage.scene?.destroy());

test('a player who has bought free rage for the room can rage at any multiple, even with items from the bag', () => {
  const { room } = openRoom({ Level: 2, ServerID: 102 }, 100, 1);
  room.setParams({ UserID: own, ServerID: 102 });
  sitDown();
  BagData.updateItem(ItemId.Rage, 15);
  const button = room.node.getComponentInChildren(ModuleFishUseItemLayer)?.buttonOf(ItemId.Rage);
  // Below the multiple of 300 that rage needs, `doPropClick` only shows a text, so no `UseProp`
  // goes out although the bag holds 15.
  const rages = () => {
    vi.mocked(SocketMananger.send).mockClear();
    button?.callFunc?.();
    return vi.mocked(SocketMananger.send).mock.calls.some(([name]) => name === 'UseProp');
  };
  // Both values must be taken before the purchase below, which changes the answer of `isFree`.
  const before = [button?.lockNode.active, rages()];
  const [, family] = GameSceneData.checkRechargeType(0);
  GameSceneData.setExampleRechargeType(0, [FuncCfg.getPaymentCfg(family)[1]?.id ?? 0]);
  expect([before, [button?.lockNode.active, rages()]]).toEqual([
    [true, false],
    [false, true],
  ]);
});

test('automatic rage that was only possible because it was free ends with that right, and doesn’t use up the items in the bag', () => {
  const { room, clock } = openRoom({ Level: 1 }, 100, 1);
  room.setParams({ UserID: own, ServerID: 101 });
  sitDown();
  BagData.setItemCnt(ItemId.Rage, 15);
  G.KUANGBAOAUTO = true;
  // `useAgain` returns early until the sea has been touched, so without this call the flag would
  // stay on and the test would fail.
  room.ui.onTouch();
  vi.mocked(SocketMananger.send).mockClear();
  clock.play(1, 30);
  expect([vi.mocked(SocketMananger.send).mock.calls.filter(([name]) => name === 'UseProp'), G.KUANGBAOAUTO]).toEqual([[], false]);
});

test('what a gift of the tortoise makes free has to be bought again after midnight, also by players who stay at the table', () => {
  const { room, clock } = openRoom({ Level: 3, ServerID: 103 }, 1000);
  LS.set(`xuanwuGt2${own}`, timeStampToYYMMDD(GlobalTimer.getServerTimeM()));
  room.setParams({ UserID: own, ServerID: 103 });
  sitDown();
  PlayerRecord.setDiamond(100);
  // Level 2 is the lowest at which `props` lets scatter be bought.
  PlayerRecord.setVipLevel(2);
  const taps = () => {
    vi.mocked(SocketMananger.send).mockClear();
    room.node.getComponentInChildren(ModuleFishUseItemLayer)?.buttonOf(ItemId.Scatter)?.callFunc?.();
    return vi.mocked(SocketMananger.send).mock.calls.map(([name]) => name);
  };
  const before = taps();
  // 86,400 seconds are a full day, so the date stored above is no longer today's, whatever the
  // starting hour.
  clock.pass(86_400);
  expect([before, taps()]).toEqual([['UseProp'], ['BuyProp']]);
});
