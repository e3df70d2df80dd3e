import { vi } from 'vitest';
import { loadWindows } from '#common/testing/scene';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { RoomInfo } from '#data/room/state';
import { loadTables } from '#data/testing/content';
import type { Prefab } from '#engine/assets/Prefab';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { Codec } from '#proto/codec';
import { readFrames } from '#proto/frame';
import type { Draft, MessageName, ResponseOf } from '#proto/messages';
import scene from '../../../../resources/scene/ViewFishing';
import { buildProto } from '../../../../tools/proto/build';
import { ViewFishing } from '../ViewFishing';

const codec = new Codec(await buildProto());

/** The player's user id in tests. */
export const own = 7;

/** Loads the tables, and the prefabs that will be opened. Must be called before the first room of a test. */
export async function prepareRooms(prefabs?: Record<string, Prefab>): Promise<void> {
  await loadTables();
  await loadWindows(prefabs);
}

/** The same as `prepareRooms`, but nothing is logged or sent. */
export async function prepareQuietRooms(): Promise<void> {
  for (const method of ['debug', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  // Missing pictures aren't reported.
  reportErrorsTo(() => {});
  vi.spyOn(SocketMananger, 'send').mockImplementation(() => {});
  await prepareRooms();
}

/** Opens a fishing room without pictures and players. Its time only passes when the test says so. */
export function openRoom(info: Partial<RoomInfo> = {}, Cannon = 100, VipLevel = 0): { room: ViewFishing; clock: ManualClock } {
  const clock = ManualClock.install(1_800_000_000_000);
  GlobalTimer.onUpdateServerTimer({ ServerTime: clock.now() });
  PlayerRecord.replace({ UserID: own, Score: 0, Cannon, VipLevel, PropInfo: [], CrabProp: [] });
  GameSceneData.clearPlayerData();
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 1, ServerID: 101, MinCannon: 10, MaxCannon: 1000, ...info });
  stage.show('ViewFishing', scene.instantiate());
  return { room: stage.scene?.getChildByName('Canvas')?.getComponent(ViewFishing) as ViewFishing, clock };
}

/** Pretends that the server has sent a message. It is encoded and decoded as usual, so that lists exist even if they are empty. */
export function hear<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
  const [frame] = readFrames(codec.writeResponse(name, body)).frames;
  const reply = codec.readResponse(name, frame?.body ?? new Uint8Array());
  LNotificationCenter.postNotification(CommandManager.findMsg(name).key, reply);
}

/** Seats the player on chair 0 with 500 coins, and sends the scene. */
export function sitDown(changes?: Draft<ResponseOf<'GameScene'>>): void {
  const four = [0, 0, 0, 0];
  hear('PlayerSitDown', { Info: [{ ChairID: 0, UserID: own, Score: 500 }] });
  hear('GameScene', { BulletType: four, BulletTimes: [10, 0, 0, 0], UserScore: [500, 0, 0, 0], GameType: four, BombPID: four, ...changes });
}
