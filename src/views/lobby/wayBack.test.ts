/*
 * Presses the device's back button in the lobby with different windows open and checks what each
 * press closes. `holdBack` is replaced by one that only sets `isHeld`, so the test can see whether
 * the next press is still kept from leaving the page. The last part calls the native app's own
 * handler instead of the host's event.
 */
import { expect, test, vi } from 'vitest';
import { newGame } from '../testing/newGame';

test('in the lobby the device’s back button closes one window after the other, and leaves the game only when none is open', async () => {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  const { Alert } = await import('#common/windows/Alert');
  const { host } = await import('#engine/host/Host');
  const { GlobalManager } = await import('#GameUtils/GlobalManager');
  GlobalManager.init();
  await person.arrives({});
  person.closesAll();
  await game.pass(2);
  let isHeld = false;
  vi.spyOn(host, 'holdBack').mockImplementation(() => {
    isHeld = true;
  });
  // Each press uses up the hold. If `isHeld` is true again afterwards, the game has asked for
  // another one. The result names the windows that are still open on layers 1 and 4.
  const goBack = async () => {
    expect(isHeld).toBe(true);
    isHeld = false;
    host.events.emit('back');
    await game.pass(1);
    return [Mgr.getWin1()?.name, Mgr.getWin4()?.name];
  };
  const refused = vi.fn();
  Mgr.showWin1('Win1Setting');
  await game.pass(2);
  Alert.confirm('common_7', () => {}, refused);
  await game.pass(2);
  // The first press closes only the question, which counts as a refusal, and leaves the settings
  // open.
  expect([await goBack(), refused.mock.calls.length]).toEqual([['Win1Setting', undefined], 1]);
  const leavesPage = vi.spyOn(host, 'goBack');
  // The second press closes the settings. With no window left, the button isn't held again.
  expect([await goBack(), isHeld]).toEqual([[undefined, undefined], false]);

  // If the player has closed the window by its cross, the first press leaves the game, too.
  Mgr.showWin1('Win1Setting');
  await game.pass(2);
  expect(leavesPage).not.toHaveBeenCalled();
  Mgr.closeWin1();
  await game.pass(1);
  // The hold set for the settings outlasts their closing by the cross, so this press still arrives
  // in the game, which then has to call `goBack` itself.
  expect([await goBack(), isHeld, leavesPage.mock.calls.length]).toEqual([[undefined, undefined], false, 1]);

  // A native app reports the back button itself, and it always logs the player out.
  const { ShellSDK } = await import('#platform/ShellSDK');
  const shell = new ShellSDK({});
  // Replaced so that the call is only counted and nobody is really logged out.
  const leaves = vi.spyOn(shell, 'doLogOut').mockImplementation(() => {});
  Mgr.showWin1('Win1Setting');
  await game.pass(2);
  shell.onClickBlackKey();
  expect(leaves).toHaveBeenCalledOnce();
});
