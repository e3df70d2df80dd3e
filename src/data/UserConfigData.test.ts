/*
 * Checks how UserConfigData turns the server's messages into switches, purchases and access to
 * features, and how HallBtnManager builds the lobby's buttons from the same controller data. The
 * objects under test are shared by the whole file, so the switches, the controller and the release
 * settings are put back after each test. The player's record and the purchases are not, so tests
 * that depend on them set them first.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { reportErrorsTo } from '#engine/report';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { CommandManager } from '#network/message/CommandManager';
import { type HallBtnRow, HallBtnType } from '#rules/lobby';
import { HallBtnManager } from './HallBtnManager';
import { PlayerRecord } from './PlayerRecord';
import { UserConfigData } from './UserConfigData';

/**
 * A copy is needed, because a test below writes into the release object itself.
 */
const release = { ...AppConfig.release };
/**
 * The switches travel as JSON text inside the message, not as an object.
 */
const switches = (values: object) => UserConfigData.onReceiveData({ SpreaderConfig: JSON.stringify(values) });

beforeAll(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
});
afterEach(() => {
  Object.assign(AppConfig.release, release);
  UserConfigData.SpreaderConfig = null;
  UserConfigData.setTotalController(null);
  vi.unstubAllGlobals();
});

// The server's value wins, then the caller's default, then the built-in one. An empty list counts
// as no value if there is a built-in list: AutoSkill gives [3, 3] even when the caller passes [].
// Null counts as missing too, and a number sent as text becomes a number.
test.each([
  // server's switches, requested name, the caller's default, expected value
  [null, 'giftSwitch', undefined, 1],
  [{}, 'AutoSkill', undefined, [3, 3]],
  [{}, 'AutoSkill', [2, 2], [2, 2]],
  [{}, 'AutoSkill', [], [3, 3]],
  [{ AutoSkill: [5, 6] }, 'AutoSkill', [2, 2], [5, 6]],
  [{ giftSwitchfenye: [] }, 'giftSwitchfenye', undefined, [0, 0, 0]],
  [{ sign: null }, 'sign', undefined, 0],
  [{ sign: 0, share: 0 }, 'share', undefined, 0],
  [{ realName: '1' }, 'realName', undefined, 1],
  [{ downGiftUrl: 'https://sea.example' }, 'downGiftUrl', undefined, 'https://sea.example'],
  [{}, 'NewUserGoFish', undefined, 0],
  [{}, 'downGifCode', [], []],
])("with the server's switches %j, the value of %s with the default %j is %j", (sent, name, fallback, answer) => {
  if (sent) switches(sent);
  expect(UserConfigData.findCfg<unknown>(name, fallback)).toEqual(answer);
});

test("a message that can't be parsed changes nothing and is reported", () => {
  const faults: unknown[] = [];
  const before = reportErrorsTo((fault) => faults.push(fault));
  UserConfigData.onReceiveData({ SpreaderConfig: '{"sign": 3}', AppendConfig: '{"MonthCard": 1, "FirstRecharge": [3011]}' });
  // The second text is valid JSON, yet the month card and the purchase from the first message must
  // survive as well.
  UserConfigData.onReceiveData({ SpreaderConfig: '{"sign": ', AppendConfig: '[]' });
  // The former handler is put back before the checks, so that a failed check can't leave this one
  // in place.
  reportErrorsTo(before);
  expect([UserConfigData.findCfg('sign'), UserConfigData.getMonthCardState(), UserConfigData.getFirstRecharge(3011)]).toEqual([3, 1, true]);
  expect(faults).toHaveLength(1);
});

test('purchases that are possible only once are remembered, and the first charge raises the cannon', () => {
  UserConfigData.onReceiveData({ AppendConfig: '{"FirstRecharge": [7000, 7001, 7100, 7101, 10002]}' });
  // 7001 and 7100 are kept while their neighbours 7000 and 7101 are not, which tests both ends of
  // the range. 10002 counts although it lies outside.
  expect([UserConfigData.getPreferentail(), UserConfigData.chkHasFirstRecharge()]).toEqual([[7001, 7100, 10002], false]);
  UserConfigData.setFirstRecharge(1);
  expect([UserConfigData.chkHasFirstRecharge(), PlayerRecord.Cannon()]).toEqual([true, 100]);
  PlayerRecord.setCannon(2000);
  UserConfigData.setFirstRecharge(1);
  // The first charge only lifts the cannon to at least 100, so a higher one stays as it is.
  expect(PlayerRecord.Cannon()).toBe(2000);
});

// A row holds the start, the end and the highest VIP level. The clock stands at 1700 in the rows'
// unit, and the player registered at 1500 and has level 2. So an end of 1700 is already over, a
// start of 1600 is too late, and a highest level of 2 still lets the player in.
test.each([
  ['no campaign', [], false],
  ['during one', [[1000, 2000, 3]], true],
  ['the player registered before it', [[1600, 2000, 3]], false],
  ['the campaign is over', [[1000, 1700, 3]], false],
  ['too high a VIP level', [[1000, 2000, 1]], false],
  [
    'the second campaign applies',
    [
      [100, 200, 3],
      [1000, 2000, 2],
    ],
    true,
  ],
  [
    'a row that ends the search',
    [
      [-1, 0, 0],
      [1000, 2000, 3],
    ],
    false,
  ],
  ['half a row', [[1000, 2000]], false],
  ['not a list', 5, false],
])('the rooms for players of a campaign: %s', (_, cplSwitch, isIn) => {
  ManualClock.install(1_700_000);
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7, RegisterDate: 1500, VipLevel: 2 });
  switches({ cplSwitch });
  expect(UserConfigData.needEnterCPL()).toBe(isIn);
  const ids = [1, 4, 5, 12, 13].map((id) => UserConfigData.transferGameID(id));
  // In a campaign several rooms share one counterpart, and 13 has none. Outside of it, each number
  // stays the same.
  expect(ids).toEqual(isIn ? [2001, 2004, 2001, 2004, undefined] : [1, 4, 5, 12, 13]);
  expect(UserConfigData.transferGameName('by')).toBe(isIn ? 'cpl' : 'by');
  expect(UserConfigData.transferGameName('temple')).toBe('temple');
  expect(UserConfigData.transferCfgUnLockConnon()).toBe(isIn ? 'CfgUnLockConnoncpl' : 'CfgUnLockConnon');
});

test.each([
  [{}, false],
  [{ AnimalOpenVip: [] }, false],
  [{ AnimalOpenVip: [-1] }, true],
  [{ AnimalOpenVip: [1, 800004] }, true],
  [{ AnimalOpenVip: [1, 2] }, false],
])('a feature is open only on the channels of its list: %j', (controller, isOpen) => {
  // The local server opens the feature whatever the list says, so the list can only be tested with
  // another host.
  AppConfig.release.SERVER_HOST = 'wss://elsewhere.example';
  UserConfigData.setTotalController(controller);
  expect(UserConfigData.xsdzzOpen()).toBe(isOpen);
  AppConfig.release.SERVER_HOST = addresses.local.game;
  expect(UserConfigData.xsdzzOpen()).toBe(true);
});

test("it reads the server's messages, and finds out the player's region", async () => {
  vi.stubGlobal('fetch', async () => new Response('{"short_name": "ID", "ip": "10.0.0.9"}'));
  expect(UserConfigData.isLand).toBe(true);
  UserConfigData.init();
  // The region arrives with the answer to a request that init doesn't wait for, so the test polls
  // until the value changes.
  await vi.waitFor(() => expect(UserConfigData.isLand).toBe(false));
  UserConfigData.setTotalController({ IPConfig: ['10.0.0.9'] });
  expect(UserConfigData.isIpWhite()).toBe(true);
  const deletion = { FinishTime: 1_800_000_000, SpreaderConfig: '{"sign": 9}' };
  // Posting the message, instead of calling onReceiveData, shows that UserConfigData listens for
  // it. The message brings the switches along with the time.
  LNotificationCenter.postNotification(CommandManager.findMsg('LoginLogoffFinishTimeResp').key, deletion);
  expect([UserConfigData.DeleteEndTime, UserConfigData.findCfg('sign')]).toEqual([1_800_000_000, 9]);
});

test("the lobby's buttons are in order, entries that aren't buttons are ignored, and a drawer contains no drawers", () => {
  const row = (Id: number, Order: number, more = {}) => ({
    Id,
    Order,
    NodeName: `button${Id}`,
    Type: HallBtnType.plain,
    Section: 1,
    ...more,
  });
  const drawer = { Type: HallBtnType.drawer, DrawerContain: '3,1,2,9' };
  const rows = [
    row(1, 3, drawer),
    null,
    row(2, 1),
    'bag',
    row(3, 2, { Type: HallBtnType.inside }),
    row(4, 1, { Type: 2, DrawerContain: 3 }),
  ];
  UserConfigData.setTotalController({ ButtonConfig: rows });
  HallBtnManager.setJson();
  const ids = (buttons: HallBtnRow[]) => buttons.map(({ Id }) => Id);
  const drawers = [1, 4].map((id) => ids(HallBtnManager.getDrawer(HallBtnManager.getConfigById(id) as HallBtnRow)));
  // Buttons 2 and 4 have the same order and stay as listed, while 3 appears only inside drawers. A
  // drawer follows its own list, not the order numbers: "3,1,2,9" gives 3 and 2, because 1 is a
  // drawer itself and 9 doesn't exist. A single number works as a list, too.
  expect([ids(HallBtnManager.getConfigBySection(1)), ...drawers]).toEqual([[2, 4, 1], [3, 2], [3]]);
  UserConfigData.setTotalController({ ButtonConfig: 'none' });
  HallBtnManager.setJson();
  expect(HallBtnManager.getConfigBySection(1)).toEqual([]);
});
