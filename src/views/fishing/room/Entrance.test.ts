import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import type { ResponseOf } from '../../../../proto/messages';
import scene from '../../../../resources/scene/ViewFishing';
import { Mgr } from '../../../common/Mgr';
import { loadWindows } from '../../../common/mgr/testScene';
import { PlayerRecord } from '../../../data/PlayerRecord';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { loadTables } from '../../../data/testing/content';
import { LNotificationCenter } from '../../../GameUtils/LNotificationCenter';
import { CommandManager } from '../../../network/message/CommandManager';
import { SocketMananger } from '../../../network/socket/SocketMananger';
import { ViewFishing } from '../ViewFishing';
import type { EnterParams } from './Entrance';

const own = 7;
const four = [0, 0, 0, 0];
const lists = { BulletType: four, BulletTimes: [10, 0, 0, 0], GameType: four, BombPID: four, FishInfo: [], RechInfo: [], BuffInfo: [] };

let clock: ManualClock;
let room: ViewFishing;
let sent: [string, object | undefined][];

beforeAll(async () => {
  for (const method of ['debug', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  // The test has no pictures.
  reportErrorsTo(() => {});
  await loadTables();
  await loadWindows();
  vi.spyOn(SocketMananger, 'send').mockImplementation((name, body) => void sent.push([name, body]));
  vi.spyOn(SocketMananger, 'loggedIn', 'get').mockReturnValue(true);
  vi.spyOn(Mgr, 'showMain').mockImplementation(() => void sent.push(['to the lobby', undefined]));
});
beforeEach(() => {
  clock = ManualClock.install();
  sent = [];
  PlayerRecord.replace({ UserID: own, Cannon: 100, PropInfo: [], CrabProp: [] });
  GameSceneData.clearPlayerData();
  GameSceneData.cacheRoomInfo({ GameName: 'by', Level: 1, ServerID: 101, MinCannon: 10, MaxCannon: 1000 });
  stage.show('ViewFishing', scene.instantiate());
  room = stage.scene?.getChildByName('Canvas')?.getComponent(ViewFishing) as ViewFishing;
});

const enter = (params: Partial<EnterParams> = {}) => room.setParams({ UserID: own, ServerID: 101, ...params });
const hear = (name: 'PlayerSitDown' | 'GameScene' | 'LoginResp', body: object) =>
  LNotificationCenter.postNotification(CommandManager.findMsg(name).key, body);
const tellScene = (changes: Partial<ResponseOf<'GameScene'>> = {}) => {
  hear('PlayerSitDown', { Info: [{ ChairID: 0, UserID: own, Score: 500 }] });
  hear('GameScene', { ...lists, UserScore: [500, 0, 0, 0], MatchBullet: [], MatchScore: [], MatchIntegral: [], ...changes });
};
const told = (name: string) => sent.filter(([message]) => message === name).map(([, body]) => body);

test.each([
  [{}, 'LoginResp', { UserID: own, ServerID: 101, AutoSit: true, MatchType: 0 }],
  [{ MatchType: 3 }, 'LoginResp', { UserID: own, ServerID: 101, AutoSit: true, MatchType: 3 }],
  [{ TableID: 0 }, 'PlayerSitDown', { TableID: 0 }],
])('who enters with %j asks by %s', (params, name, body) => {
  enter(params);
  expect(sent).toEqual([[name, body]]);
});

test('the scene begins with the wanted multiple; who comes back has the last one', () => {
  enter({ BulletTimes: 50 });
  tellScene();
  expect(told('ChangeBulletTimes')).toEqual([{ BulletTimes: 50 }]);
  GameSceneData.setPaoTimes(0, 80);
  hear('LoginResp', { PropInfo: [], CrabProp: [] });
  tellScene();
  expect(told('ChangeBulletTimes').at(-1)).toEqual({ BulletTimes: 80 });
});

test('a freeze that ran already goes on for what is left of it', () => {
  enter();
  tellScene({ FreezeTime: 5 });
  expect([room.chkIsBingDong(), GameSceneData.getFreezeTime()]).toEqual([true, 0]);
  clock.play(4.9, 20);
  expect(room.chkIsBingDong()).toBe(true);
  clock.play(0.2, 20);
  expect(room.chkIsBingDong()).toBe(false);
});

test('a server that tells no scene leaves nobody in an empty room, also after a lost connection', () => {
  enter();
  clock.play(20, 20);
  expect(told('to the lobby')).toHaveLength(1);
  tellScene();
  clock.play(20, 20);
  expect(told('to the lobby')).toHaveLength(1);
  LNotificationCenter.postNotification(CommandManager.findMsg('ClientSocketConnected').key, {});
  clock.play(20, 20);
  expect(told('to the lobby')).toHaveLength(2);
});
