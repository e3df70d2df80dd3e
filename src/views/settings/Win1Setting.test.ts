/*
 * Opens the real settings window in a named scene and works it with simulated taps. The sound goes
 * to a fake speaker, so the tests can see what would be played or stopped. The scene's name
 * matters for the exit button, which acts differently in the lobby and in a room. Switches and
 * platform are global, so they are put back after each test.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import { UserConfigData } from '#data/UserConfigData';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { LS } from '#GameUtils/LS';
import { SDKManager } from '#platform/SDKManager';
import Win1SettingPrefab from '../../../resources/Win1/Win1Setting';
import { Win1Setting } from './Win1Setting';

const speaker = {
  playMusic: vi.fn(),
  stopMusic: vi.fn(),
  playEffect: vi.fn(),
  stopAllEffects: vi.fn(),
  pauseAll: vi.fn(),
  resumeAll: vi.fn(),
  preload: vi.fn(async () => {}),
};
/**
 * Kept so that `afterEach` can undo the case that changes the platform.
 */
const platform = AppConfig.release.APP_PLAT;
let clock: ManualClock;

beforeAll(async () => {
  AudioManager.use(speaker);
  await loadWindows({
    'Win1/Win1Feedback': { instantiate: () => new Node() },
    'Win1/Win1Setting': Win1SettingPrefab,
    'scene/ViewLogin': { instantiate: () => enterScene('old').node },
  });
});
beforeEach(() => {
  clock = ManualClock.install();
  vi.clearAllMocks();
});
afterEach(() => {
  UserConfigData.SpreaderConfig = null;
  AppConfig.release.APP_PLAT = platform;
  stage.scene?.destroy();
});

/**
 * The default scene is the lobby. Another name makes `onExit` look for a room's menu instead.
 */
function open(scene = 'ViewMain'): Win1Setting {
  enterScene(scene);
  Mgr.showWin1('Win1Setting');
  clock.play(0.5);
  return Mgr.getWin1()?.getComponent(Win1Setting) as Win1Setting;
}
const child = (window: Win1Setting, name: string) =>
  window.node.getComponentsInChildren(Component).find((one) => one.node.name === name)?.node;

function tap(node: Node | null | undefined): void {
  // A missing button fails here with a clear message, so a test can't pass because nothing was
  // tapped.
  if (!node) throw new Error('The node to tap does not exist.');
  // Without their pictures and fonts, some buttons have no size.
  if (node.width * node.height === 0) node.setSize(40, 40);
  new Finger(clock).tap(node);
  clock.play(0.35);
}

// In the second case `Kefu` 0 removes 'game_756', and the leading 1 of `DeleteUserShow` adds
// 'game_966'. In the third, platform 10077 loses the agreements, the last two texts. A platform of
// 0 means that it stays as it is.
test.each([
  [{}, 0, ['game_756', 'game_757', 'game_22', 'game_21']],
  [{ Kefu: 0, DeleteUserShow: [1, 5] }, 0, ['game_757', 'game_966', 'game_22', 'game_21']],
  [{}, 10077, ['game_756', 'game_757']],
])('with the switches %j on the platform %i the settings offer %j', (switches, plat, offers) => {
  UserConfigData.SpreaderConfig = switches;
  if (plat) AppConfig.release.APP_PLAT = plat;
  const texts = textsOf(open().node);
  // The title is drawn on top, so it is the last text.
  expect(texts.slice(texts.indexOf('game_762') + 2, -1)).toEqual(offers);
});

test('the music stops at once when it is switched off, stays off, and comes back when it is switched on', () => {
  AudioManager.music('bg/bgmLogin');
  const { musicToggle } = open();
  expect(musicToggle.isChecked).toBe(true);
  // Drops the call that started the music, so the empty list below shows that switching it off
  // plays nothing.
  speaker.playMusic.mockClear();
  tap(musicToggle?.node);
  expect([musicToggle.isChecked, speaker.stopMusic.mock.calls.length > 0, speaker.playMusic.mock.calls]).toEqual([false, true, []]);
  // Opens a second window, which has to read the stored '0' to show its toggle unchecked.
  expect([LS.get('audiomusic'), open().musicToggle.isChecked]).toEqual(['0', false]);
  // The toggle comes from the window that is open now, not from the first one.
  tap(Mgr.getWin1()?.getComponent(Win1Setting)?.musicToggle?.node);
  // Nobody asks for the track again: `AudioManager` remembers which music was wanted and starts
  // it.
  expect([LS.get('audiomusic'), speaker.playMusic.mock.calls]).toEqual(['1', [['res/sfx/bg/bgmLogin', true]]]);
});

test('sound effects can be switched off and on', () => {
  const { effectToggle } = open();
  tap(effectToggle?.node);
  // Forgets any sound of the tap itself, so only what comes after the switch counts.
  speaker.playEffect.mockClear();
  AudioManager.sound('effect/shot');
  expect([speaker.stopAllEffects.mock.calls.length, speaker.playEffect.mock.calls]).toEqual([1, []]);
  tap(effectToggle?.node);
  AudioManager.sound('effect/shot');
  // The speaker hasn't been cleared since the first tap, so this 1 also shows that the second tap
  // played nothing.
  expect([effectToggle.isChecked, speaker.playEffect.mock.calls.length]).toEqual([true, 1]);
});

test('the exit button in the lobby forgets the account and leads to the login', () => {
  SDKManager.initSDK();
  // There must be an account to forget, or the null below would prove nothing.
  LS.set(G.last_login_account, 'coral');
  tap(child(open(), 'btn_leave'));
  expect([stage.scene?.name, LS.get(G.last_login_account)]).toEqual(['ViewLogin', null]);
});

test('the exit button in a room does what the room’s menu does', () => {
  const calls: unknown[] = [];
  // The window finds the menu by the name of its class and calls `doExitClick` by name, so both
  // names must stay exactly like this.
  class ModuleFishMenuLayer extends Component {
    doExitClick(): void {
      calls.push('exit');
    }
  }
  const window = open('ViewFishing');
  tap(child(window, 'btn_leave'));
  // Without a menu in the scene the tap does nothing.
  expect(calls).toEqual([]);
  // The search covers the whole scene, so the menu can sit on the window's parent.
  const canvas = window.node.parent as Node;
  canvas.addComponent(ModuleFishMenuLayer);
  tap(child(window, 'btn_leave'));
  tap(child(window, 'closeBtn'));
  expect([calls, window.isValid]).toEqual([['exit'], false]);
});
