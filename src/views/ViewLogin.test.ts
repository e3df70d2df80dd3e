/*
 * Plays the login scene with its surroundings replaced: connecting, windows and alerts are spies,
 * web calls wait until a test answers them, and the scene's time moves only with the manual clock.
 * A test prepares stored accounts or other state, enters the scene, calls the methods behind its
 * buttons or posts the notification about the configuration tables, and then looks at which spies
 * were called. The stubs must stand before the scene is entered, because it asks for the notice
 * switches as soon as it is enabled.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { ConfigerInfo } from '#cfg/ConfigerInfo';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { Alert } from '#common/windows/Alert';
import { NewHandData } from '#data/NewHandData';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { StepPaymentData } from '#data/StepPaymentData';
import { UserConfigData } from '#data/UserConfigData';
import { UserData } from '#data/UserData';
import type { Toggle } from '#engine/controls/Toggle';
import { storage } from '#engine/host/storage';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import { Func } from '#GameUtils/Func';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { SDKManager } from '#platform/SDKManager';
import { LoginWay } from '#proto/LoginWay';
import login from '../../resources/scene/ViewLogin';
import { ViewLogin } from './ViewLogin';

// Vitest moves this call above the imports, so modules that import the list already get the empty
// one.
vi.mock('./login/singletons', () => ({ singletons: [] }));
vi.spyOn(console, 'debug').mockImplementation(() => {});
vi.spyOn(RecodeData, 'sendRecodeById').mockImplementation(() => {});
/**
 * The replacements last for the whole file: clearing the mocks before each test drops only the
 * recorded calls.
 */
const connect = vi.spyOn(SocketMgrSender, 'doConnect').mockImplementation(() => {});
const open = vi.spyOn(Mgr, 'showWin1').mockResolvedValue();
const alert = vi.spyOn(Alert, 'Win3Alert').mockImplementation(() => {});
/**
 * Setting a reporter hands back the previous one, which is put back after the last test.
 */
const reporter = reportErrorsTo(() => {});
afterAll(() => void reportErrorsTo(reporter));

/** Lets the web backend answer the call whose address ends with `end`. Until then the call waits. */
let answer: (end: string, config: object) => Promise<void>;
let clock: ManualClock;
beforeEach(() => {
  vi.clearAllMocks();
  clock = ManualClock.install();
  // The switches are kept outside the scene, so those from an earlier test would otherwise show
  // their buttons here.
  ConfigerInfo.kaiguanInfo = null;
  for (const key of [G.last_login_account, G.last_login_type, G.cur_login_account, G.cur_login_type, 'uuid']) storage.remove(key);
  // Open web calls by address. A second call to the same address replaces the first, which then
  // stays unanswered.
  const waiting = new Map<string, (response: Response) => void>();
  vi.stubGlobal('fetch', (address: string) => new Promise((done) => waiting.set(address, done)));
  answer = async (end, config) => {
    const address = [...waiting.keys()].find((key) => key.endsWith(end)) ?? '';
    // The configuration is JSON text inside a JSON object, hence the double encoding. If no
    // address matches, nothing is answered.
    waiting.get(address)?.(new Response(JSON.stringify({ config: JSON.stringify(config) })));
    // Gives the code that waits for the response a turn before the test goes on.
    await new Promise((go) => setTimeout(go));
  };
});

function enter(): ViewLogin {
  const scene = login.instantiate();
  stage.show('ViewLogin', scene);
  // Runs the first frames, yet stays far below the scene's waits of two and five seconds.
  clock.play(0.1);
  return scene.getComponent(ViewLogin) as ViewLogin;
}

const tap = () => ({ target: new Node() }) as TouchEvent;
const arrival = () => new Promise((go) => setTimeout(go));

/**
 * Each row has a name, the player's choice and its result: 'connects', or the name of the window
 * that opens.
 */
const ways: [string, (scene: ViewLogin) => Promise<void>, string][] = [
  ['guest', (scene) => scene.onClickLogin(tap(), '-1'), 'connects'],
  ['new account', (scene) => scene.onClickNewAccount(), 'connects'],
  ['sign-up', (scene) => scene.onSignclick(), 'registerLogin'],
  ['account', (scene) => scene.onBtnaccount(), 'newLogin'],
  ['saved accounts', (scene) => scene.onChooseBtnclick(), 'Win1zhanghao'],
];

test.each(ways)('%s: only a player who has accepted the terms goes on', async (_name, choose, leadsTo) => {
  const scene = enter();
  // Plays the terms window once: it hands the scene's `prepare` callback a window whose
  // `onShowWin` ticks the box at once, as if the player had accepted.
  open.mockImplementationOnce(async (_window, prepare) => {
    const onShowWin = (terms: Toggle) => {
      terms.isChecked = true;
    };
    prepare?.(new Node(), { onShowWin } as never);
  });
  await choose(scene);
  // The box is ticked by now, but the first tap still leads nowhere else. The notice window can't
  // appear in this list, because the call for the switches is never answered.
  expect(open.mock.calls.map(([name]) => name)).toEqual(['Win1LittleAgreeMent']);
  expect(connect).not.toHaveBeenCalled();
  // Forgets the terms window, so that the first recorded call below belongs to the second tap.
  open.mockClear();
  await choose(scene);
  expect(connect.mock.calls.length > 0 ? 'connects' : open.mock.calls[0]?.[0]).toBe(leadsTo);
});

test('a new account gets a new device id', async () => {
  LS.set('uuid', 'old');
  const scene = enter();
  (scene.agreeTog as Toggle).isChecked = true;
  await scene.onClickNewAccount();
  // Connecting is a spy, so no new id is made here; null shows that the old one was dropped. The
  // '0' is the stored login way of a visitor.
  expect([LS.get('uuid'), LS.get(G.cur_login_type)]).toEqual([null, '0']);
});

test('guests wait at most five seconds for the configuration tables, and switches that arrive later change nothing for them', async () => {
  const { startBtn } = enter();
  expect(startBtn?.interactable).toBe(false);
  // Together with the 0.1 seconds from `enter` this makes 5.1, just past the limit of five.
  clock.play(5);
  expect(startBtn?.interactable).toBe(true);
  // The late switches still open the notice, but the start button must stay usable.
  await answer('SpreaderID=800004', { Noticeeject: 1 });
  expect([startBtn?.interactable, open.mock.calls[0]?.[0]]).toEqual([true, 'Win1Notice']);

  const next = enter();
  // In the second scene the button is freed by the loaded tables, without any waiting.
  LNotificationCenter.postNotification(G.NotifyKey.ON_CONFIGERS_LOADED);
  expect(next.startBtn?.interactable).toBe(true);
  await arrival();
  // The one call is from the first scene. A scene opens the notice only for switches that are
  // reported as new.
  expect(open).toHaveBeenCalledOnce();
});

test('nothing of the previous player is left for the next one', () => {
  // Everything up to `enter` leaves traces of a previous player, which the scene's `onLoad` has to
  // remove.
  UserData.setDoNotTips();
  UserConfigData.onReceiveData({ AppendConfig: '{"MonthCard": 1, "FirstRecharge": [3000]}' });
  NewHandData.saveNewHandTaskInfo([{ ID: 1, IsGet: 0 }]);
  GameSceneData.setBeKickFromFish();
  SaiJiInfoDate.left = { season: 1, awards: [] };
  SaiJiInfoDate.setInfo({ CurLevel: 3 });
  G.SUODINGAUTO = true;
  StepPaymentData.pushTopupQuene({ TriggerValue: 14, writeDB: false });
  const ask = vi.spyOn(SocketMananger, 'send').mockReturnValue();
  const question = { name: 'MailInfoResp', quiet: true } as const;
  request({ owner: {}, ...question });
  enter();
  const { left } = SaiJiInfoDate;
  const { allTopupQuene } = StepPaymentData;
  expect([UserData.getDoNotTips(), NewHandData.getNewHandTaskInfo(), left, G.SUODINGAUTO, allTopupQuene]).toEqual([
    false,
    null,
    null,
    false,
    [],
  ]);
  expect([UserConfigData.getMonthCardState(), UserConfigData.chkHasFirstRecharge()]).toEqual([0, false]);
  // Had level 3 from above been remembered, level 9 would count as a rise. After the reset it is
  // merely the first known level.
  SaiJiInfoDate.setInfo({ CurLevel: 9 });
  expect(SaiJiInfoDate.isShowLevelUp).toBe(false);
  expect(GameSceneData.chkIsKickFromFish()).toBe(false);
  // The same question can be asked again, although the first one was never answered.
  request({ owner: {}, ...question });
  // The second request is sent only because entering the scene dropped the first, which was still
  // waiting. Filtering by name leaves out whatever else is sent.
  expect(ask.mock.calls.filter(([name]) => name === question.name)).toHaveLength(2);
});

test('a returning player is logged in as soon as the configuration tables are loaded', () => {
  LS.set(G.cur_login_type, LoginWay.account);
  // Saved while the login way is `account`. The way set afterwards must not win: the automatic
  // login has to restore the one saved with the account.
  Func.saveUserAccount('anna');
  // Another login was refused since then.
  LS.set(G.cur_login_type, LoginWay.phoneAndPassword);
  enter();
  expect(connect).not.toHaveBeenCalled();
  LNotificationCenter.postNotification(G.NotifyKey.ON_CONFIGERS_LOADED);
  expect([connect.mock.calls.length, LS.get(G.cur_login_account), Number(LS.get(G.cur_login_type))]).toEqual([1, 'anna', LoginWay.account]);
});

test('a returning player who has begun to log in otherwise is not logged in automatically', async () => {
  LS.set(G.last_login_account, 'anna');
  const scene = enter();
  (scene.agreeTog as Toggle).isChecked = true;
  // Passing the check of terms and login marks the player as having chosen, so the loaded tables
  // no longer start the automatic login.
  await scene.onBtnaccount();
  LNotificationCenter.postNotification(G.NotifyKey.ON_CONFIGERS_LOADED);
  expect(connect).not.toHaveBeenCalled();
});

// The notice's switch counts as a number or as text, and so do the channels exempt from it. The
// last column tells whether the login connects.
test.each([
  ['open', {}, true],
  ['open because the backend has no notice', [], true],
  ['closed', { LoginGameNotice: '1', LoginGameNoticeDesc: 'Back at noon', LoginGameNoticeTitle: 'Repairs' }, false],
  ['closed, but not for this channel', { LoginGameNotice: 1, LoginGameNoticeSpreader: ['800004'] }, true],
  ['closed, with exceptions for other channels only', { LoginGameNotice: 1, LoginGameNoticeSpreader: [671] }, false],
])('on a production server, a login that is %s connects or says why not', async (_what, notice, isOpen) => {
  // Makes the test's own server count as a production server. The list is shared, so it is emptied
  // again at the end.
  addresses.production.push(AppConfig.release.SERVER_HOST);
  const scene = enter();
  (scene.agreeTog as Toggle).isChecked = true;
  // Not awaited yet: the login waits for the backend's answer, which is given only in the next
  // step. Its address ends differently from that of the scene's own call for switches, so the
  // right one is answered.
  const done = scene.onClickLogin(tap(), '-1');
  await answer('SpreaderID=-2', notice);
  await done;
  expect([connect.mock.calls.length, alert.mock.calls.length]).toEqual(isOpen ? [1, 0] : [0, 1]);
  addresses.production.length = 0;
});

test('the service button opens the customer service of the app around the game', () => {
  // Only `false` means that there is no customer service; undefined must not bring up the message.
  const opened = vi.spyOn(SDKManager, 'customerService').mockReturnValue(undefined);
  const says = vi.spyOn(Mgr, 'alertTxt').mockReturnValue();
  enter().onServerBtnClicked();
  expect([opened.mock.calls.length, says.mock.calls.length]).toEqual([1, 0]);
});

test('ten taps on the version show the frame rate, and ten more hide it', () => {
  const scene = enter();
  const shows = () => stage.scene?.getChildByName('frameRate') !== null;
  const taps = (count: number) => {
    for (let i = 0; i < count; i++) scene.onClickDebugFps();
    clock.play(0.1);
  };
  // The counter goes from 0 to 9, one short of showing the frame rate, and the tenth tap shows it.
  // From then on taps count down: nine lead from 10 to 1, where it is still shown, and the next
  // reaches 0 and hides it.
  taps(9);
  expect(shows()).toBe(false);
  taps(1);
  expect(shows()).toBe(true);
  taps(9);
  expect(shows()).toBe(true);
  taps(1);
  expect(shows()).toBe(false);
});
