/*
 * Feeds the room with messages as the server would send them and reads the result back through
 * `room`. `sit` puts players on chairs and `enter` delivers a scene, usually in this order,
 * because much of the state belongs to a chair. That state is shared by all tests, so it is
 * cleared before each of them, together with the player's account. The chat is an exception: its
 * messages outlast the clearing.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { GameScene, PlayerInfo } from '#cache/proto/schema';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Ui } from '#GameUtils/ports/Ui';
import { SocketMananger } from '#network/socket/SocketMananger';
import { BagData } from '../BagData';
import { CaiShenData } from '../CaiShenData';
import { PlayerRecord } from '../PlayerRecord';
import { loadTables } from '../testing/content';
import { UserConfigData } from '../UserConfigData';
import { takeDayBuffs } from './buffs';
import { GameSceneData as room } from './GameSceneData';

let log: unknown[] = [];
/**
 * A seat is the player's own if its `UserID` equals this one, which is also the account's.
 */
const own = 7;

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  // Requests are recorded as pairs of name and body instead of being sent, so that a test can
  // compare all of them at once.
  vi.spyOn(SocketMananger, 'send').mockImplementation((name, body) => void log.push([name, body]));
  await loadTables();
});
beforeEach(() => {
  // The tests rely on these values: 500 shows whether a login changed the balance, and
  // `TimeCannon` limits the multiples in the time temple.
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: own, Score: 500, Cannon: 50000, TimeCannon: 2500 });
  room.clearPlayerData();
  // Emptied last, so that the log contains nothing from the clearing above.
  log = [];
});

const sit = (...players: PlayerInfo[]) => room.onPlayerSitDown({ Info: players });
const lists = { BulletType: [], BulletTimes: [], UserScore: [], GameType: [], BombPID: [], FishInfo: [], MatchBullet: [], MatchScore: [] };
/**
 * The test's own fields come last and replace the empty lists.
 */
const enter = (scene: Partial<GameScene> = {}) => room.onReceiveData({ ...lists, MatchIntegral: [], RechInfo: [], BuffInfo: [], ...scene });

// The player's own chair is always shown at the bottom. For chairs 2 and 3, the view is mirrored:
// 0 changes places with 2, and 1 with 3.
test.each([
  [0, ['leftbottom', 'rightbottom', 'righttop', 'lefttop'], false],
  [1, ['leftbottom', 'rightbottom', 'righttop', 'lefttop'], false],
  [2, ['righttop', 'lefttop', 'leftbottom', 'rightbottom'], true],
  [3, ['righttop', 'lefttop', 'leftbottom', 'rightbottom'], true],
])('a player on chair %i sees the chairs at %j', (ChairID, corners, mirrored) => {
  sit({ ChairID, UserID: own });
  // The view depends on the player's own chair, so it is calculated after they have sat down.
  room.calcuteOffsetChair();
  expect([[0, 1, 2, 3].map(room.getPlayerViewTag), room.chkIsMirror()]).toEqual([corners, mirrored]);
});

test.each([0, 1])('a message without a chair is about chair 0, also if the player sits on chair %i', (ChairID) => {
  sit({ ChairID, UserID: own });
  // An undefined chair counts as 0, so it is the player's own if they sit there. Null means no
  // chair and is never their own.
  expect([room.isOwnChair(undefined), room.isOwnChair(null)]).toEqual([ChairID === 0, false]);
});

test("changes at the player's own seat also change their account, and an empty chair ignores changes", () => {
  sit({ ChairID: 1, UserID: own, Score: 0, Diamond: 3 }, { ChairID: 2, UserID: 8, Score: 40, NickName: 'Ann' });
  // A balance of 0 at the own seat is a real value and replaces the account's 500.
  expect(PlayerRecord.Score()).toBe(0);
  room.addPlayerScore(1, 30);
  room.addPlayerScore(2, 5);
  room.addPlayerScore(3, 5);
  // Chair 1 has 0 + 30 and chair 2 has 40 + 5. Chair 3 is empty and stays at 0, and the account
  // follows chair 1 alone.
  expect([room.getPlayerScore(1), room.getPlayerScore(2), room.getPlayerScore(3), PlayerRecord.Score()]).toEqual([30, 45, 0, 30]);
  expect([room.getPlayerName(2), room.getPlayerAttributeByField(2, 'Diamond'), room.getUserChairIdByUserID(9)]).toEqual(['Ann', 0, null]);

  expect(room.fishDeadIsRewardDiamond()).toBe(false);
  room.onCrashBack({ ChairID: 1, DeadInfo: [], Diamond: 4, Lottery: 9 });
  // The message contains the new balance, not a gain: the 3 diamonds become 4, not 7.
  expect([room.fishDeadIsRewardDiamond(), PlayerRecord.Diamond(), PlayerRecord.Lottery()]).toEqual([true, 4, 9]);
  room.updatePlayerLevel(1, 2);
  // Reading the mark also removes it, so a second call no longer reports the same new level.
  expect([room.fishDeadIsLevelUp(), room.fishDeadIsLevelUp()]).toEqual([true, false]);
});

test("the other players at a table learn of a purchase's diamonds; a player's own stay, even if the server fills in zeros", () => {
  sit({ ChairID: 1, UserID: own, Diamond: 30 }, { ChairID: 2, UserID: 8, Diamond: 30 });
  // Both chairs get the same message with 0 diamonds. The other player's 30 become 0, but the
  // player's own must stay.
  for (const ChairID of [1, 2]) room.onUserInfoPush({ ChairID, CannonID: 0, Cannon: 10, RechType: [], Diamond: 0 });
  expect([1, 2].map((chair) => room.getPlayerAttributeByField(chair, 'Diamond'))).toEqual([30, 0]);
});

test('the login changes only the values that it contains, and the scene sets cannons, wings, balances and bomb heads', () => {
  room.onLoginResp({
    UserID: own,
    Score: 0,
    Diamond: 9,
    PropInfo: [{ ID: 10001, Counts: 2 }],
    CrabProp: [{ PropID: 10152, PropCount: 1, PropMax: 4 }],
  });
  // The login's `Score` of 0 leaves the 500 alone, unlike the 0 of a seat. The crab item 10152 is
  // counted at the second of five places.
  expect([PlayerRecord.Score(), PlayerRecord.Diamond(), BagData.getItemCnt(10001), PlayerRecord.getCrabInfo()]).toEqual([
    500,
    9,
    2,
    [0, 1, 0, 0, 0],
  ]);
  sit({ ChairID: 0, UserID: own, Score: 1 }, { ChairID: 1, UserID: 8, Score: 1 });
  enter({ BulletType: [1010305, 10305, 90005, 10201], UserScore: [70, 80, 90, 0], BombPID: [0, 10017, 0, 0], BulletTimes: [10, 20, 0, 0] });
  // A cannon and a wing can share one number: 1010305 gives cannon 10, and 10305 gives cannon 0
  // with wing 10305. The numbers 90005 and 10201 have no wing and are returned whole.
  expect([0, 1, 2, 3].map(room.getPaoId)).toEqual([10, 0, 90005, 10201]);
  expect([room.getWingId(1), room.getWingId(2), room.getPlayerScore(0), room.getPlayerScore(1)]).toEqual([10305, null, 70, 80]);
  // A 0 in `BombPID` means that the chair has no bomb head, so it gives null and not item 0.
  expect([0, 1, 2].map(room.getCurUseDanTouByChairId)).toEqual([null, 10017, null]);
  expect([room.getSpecialPaoId(1), gamestate.getstate(), room.getBosslastTime()]).toEqual([60, GameState.fishing, -1]);

  room.setSpecialGameType(0, 14);
  room.setRocketState(room.RocketState.launch);
  expect(room.getSpecialPaoId(0)).toBe(30);
  // When the player gets up, their rocket and special game end with the seat, while the player on
  // chair 1 stays.
  room.onPlayerStandUp({ ChairID: 0 });
  expect([room.getRocketState(), room.getSpecialGameType(0), room.getUserChairId(), room.checkIsExit(0), room.checkIsExit(1)]).toEqual([
    0,
    0,
    null,
    false,
    true,
  ]);
});

test('a player who takes the seat of one with the laser has an ordinary cannon', () => {
  sit({ ChairID: 0, UserID: own }, { ChairID: 1, UserID: 8 });
  enter({ BulletType: [0, 10201, 0, 0] });
  room.setSpecialGameType(1, 13);
  // The special game belongs to the player who leaves. If it stayed with the chair, user 9 would
  // start with the laser instead of the cannon 10201.
  room.onPlayerStandUp({ ChairID: 1 });
  sit({ ChairID: 1, UserID: 9 });
  expect(room.getSpecialPaoId(1)).toBe(10201);
});

test('a shot is paid for when it was accepted, in the time temple with bullets', () => {
  sit({ ChairID: 0, UserID: own, Score: 50 });
  enter({ UserScore: [50] });
  room.onFireBack({ ResCode: 1, ChairID: 0, UserScore: 10, BulletID: [] });
  room.onFireBack({ ResCode: 0, ChairID: 0, UserScore: 10, BulletID: [] });
  // The shot with `ResCode` 1 was refused and costs nothing, so one payment of 10 is taken from
  // 50.
  expect(room.getPlayerScore(0)).toBe(40);
  room.cacheRoomInfo({ GameName: 'temple', Level: 1 });
  enter({ UserScore: [30], BulletTimes: [20000] });
  // This compares the whole log, so it also shows that entering the first room sent no request.
  expect(log).toEqual([['ChangeBulletTimes', { BulletTimes: 10000 }]]);
  room.onFireBack({ ResCode: 0, ChairID: 0, BulletCounts: 4, BulletID: [] });
  // In the temple, the scene's `UserScore` is the number of bullets: 30 - 4 = 26. The gold stays
  // at the 40 from before.
  expect([room.getPlayerScore(0), room.getPlayerTimeBulletCnt(0), PlayerRecord.getTempleBulletCnt()]).toEqual([40, 26, 26]);
});

// The lists go down from the highest multiple. In the temple's first room that is 2500, the
// account's `TimeCannon`, although the room allows 200000. In the last row, the extra 30000 raises
// the top from 11000 to 41000.
test.each([
  ['by', 2, 1000, 3000, [3000, 2500, 2000, 1500, 1000]],
  ['temple', 1, 1000, 200000, [2500, 2000, 1500, 1000]],
  ['temple', 2, 10, 6000, [6000, 5500, 5000]],
  ['by', 4, 1000, 11000, [41000, 31000, 21000, 11000, 10000]],
])('the multiples that can be chosen in the room "%s" %i', (GameName, Level, MinCannon, MaxCannon, multiples) => {
  vi.spyOn(CaiShenData, 'getExtraMultiple').mockReturnValue(30000);
  room.cacheRoomInfo({ GameName, Level, MinCannon, MaxCannon });
  expect(room.changlePaoTimes()).toEqual(multiples);
});

test('while a formation passes, there are no other fish', () => {
  enter({
    FishInfo: [
      { ID: 1, Params: [] },
      { ID: 2, OutType: 11, Params: [] },
    ],
  });
  // The fish with `OutType` 11 belongs to a formation, so fish 1 of the same scene is left out.
  // Without such a fish, the next scene returns it.
  expect(room.getAllFishForRecover().map(({ ID }) => ID)).toEqual([2]);
  enter({ FishInfo: [{ ID: 1, Params: [] }] });
  expect(room.getAllFishForRecover()).toHaveLength(1);
});

test('offers and buffs belong to one chair and one kind of room', () => {
  room.cacheRoomInfo({ GameName: 'by', Level: 3 });
  enter({ RechInfo: [{ Type: [] }, { Type: [] }], BuffInfo: [{ ChairID: 1, BuffID: [1] }] });
  const [first, second, both] = room.getPayMentIds(4);
  // The third number stands for both offers together and is the sum of their own two.
  expect(both).toBe(first + second);
  room.setExampleRechargeType(1, [second]);
  // A bought offer is listed at its own place, with 0 for one that was not bought. Chair 0 bought
  // nothing, so the purchase of chair 1 must not show up there.
  expect([room.checkRechargeType(1), room.checkRechargeType(0)]).toEqual([
    [[0, second], 4],
    [[0, 0], 4],
  ]);
  room.setExampleExchangeBuff(1, 10156);
  // Setting the same buff again must not list it twice.
  room.setExampleExchangeBuff(1, 10156);
  room.addLiBaoBuffInfo({ ChairID: 1, BuffID: [2] });
  // The scene had no buffs for chair 3, so its list begins with this one. On chair 1, the 2 is
  // added to the scene's 1.
  room.addLiBaoBuffInfo({ ChairID: 3, BuffID: [2] });
  expect([room.getExampleExchangeBuff(1), room.getLiBaoBuffInfo(1), room.getLiBaoBuffInfo(3), room.getLiBaoBuffInfo(0)]).toEqual([
    [10156],
    [1, 2],
    [2],
    [],
  ]);
  room.cacheRoomInfo({ GameName: 'temple', Level: 2 });
  // The buff was set in a room of another kind, so it doesn't count in the temple.
  expect(room.getExampleExchangeBuff(1)).toEqual([]);
});

test('a right for one day ends when it can be bought again', () => {
  room.cacheRoomInfo({ GameName: 'by', Level: 3 });
  enter({});
  const told = (LeftTimes: number) => {
    takeDayBuffs({ DayInfo: [{ GetProp: { ID: 10166, Counts: 1 }, CfgTimes: 1, LeftTimes }] });
    return room.getExampleExchangeBuff(room.getUserChairId());
  };
  // The right can be bought once a day. With 0 purchases left it has been bought and is valid;
  // with 1 left it is on sale again, so the second message must remove it.
  expect([told(0), told(1)]).toEqual([[10166], []]);
});

test('the latest chat messages stay at the next table, and a refused one is explained to its sender', () => {
  const said: unknown[] = [];
  Object.assign(Ui, { toast: (text: string) => said.push(text) });
  LNotificationCenter.addObserver(said, NotifyKey.ON_BROADCAST_CHATBUBBLE, (text: string, isOwn: boolean) => said.push([text, isOwn]));
  UserConfigData.SpreaderConfig = { chat: 0 };
  // While the configuration has `chat: 0`, a message is dropped, so "unheard" must not appear in
  // `said`.
  room.set_chat_info({ UserMsg: 'unheard' });
  UserConfigData.SpreaderConfig = { chat: 1 };
  room.set_chat_info({ ErrorCode: 2 });
  for (let i = 1; i <= 10; i++) room.set_chat_info({ UserID: i, UserMsg: `${i}`, MsgType: 4, LeftChatPropCount: 5 });
  expect(said).toEqual(['tip_6', ...Array.from({ length: 10 }, (_, i) => [`${i + 1}`, i + 1 === own])]);
  // All ten messages were announced, but nine are kept, from "2" to "10". Places count from the
  // oldest, so place 1 is "3"; without a place, the latest is returned.
  expect([room.get_all_chat_info().length, room.get_one_chat_info()?.UserMsg, room.get_one_chat_info(1)?.UserMsg]).toEqual([9, '10', '3']);
  // This message updates the count of item 10050 but is not kept as chat, so there are still nine.
  room.set_chat_info({ UserID: own, MsgType: 2, LeftChatPropCount: 3 });
  expect([BagData.getItemCnt(10050), room.get_all_chat_info().length]).toEqual([3, 9]);
  room.blockChat(true);
  for (const UserID of [own, own + 1]) room.set_chat_info({ UserID, UserMsg: `by ${UserID - own}`, MsgType: 4 });
  // While chat is blocked, the player's own message is still announced and kept. The one of user 8
  // came later but is neither.
  expect([said.at(-1), room.get_one_chat_info()?.UserMsg]).toEqual([['by 0', true], 'by 0']);
  room.blockChat(false);
  room.clearPlayerData();
  expect(room.get_all_chat_info().length).toBe(9);
});
