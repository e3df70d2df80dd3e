/*
 * Opens the list of a room's tables as a player who meets the room's limits, and then cuts the
 * connection or closes the window. The tests check that the choice of a table, the player's gold
 * and the lobby's switches are still right afterwards. Modules are imported only after `newGame`,
 * inside the functions that use them.
 */
import { expect, test } from 'vitest';
import { newGame } from '../../testing/newGame';

async function looksAtTables(kind = 'by', level = 3) {
  const { game, person } = await newGame();
  const { Mgr } = await import('#common/Mgr');
  const { FuncCfg } = await import('#data/FuncCfg');
  await person.arrives({ VipLevel: 6, Cannon: 1000, Score: 1_000_000 });
  const room = FuncCfg.getServerCfg(kind, level);
  // The room is handed over in this callback because the window's `onLoad` already reads it to log
  // in to the room's server.
  Mgr.showWin1('Win1ChooseSeats', (_window, tables) => room && tables.onSetWinInfo(room));
  await game.pass(3);
  return { game, person, Mgr };
}

test('a table can still be chosen after a reconnection', async () => {
  const { game, person, Mgr } = await looksAtTables();
  const { Win1ChooseSeats } = await import('./Win1ChooseSeats');
  game.cut();
  await game.pass(10);
  // An empty table that isn't private leads straight to `sit`, so the player has a place without a
  // further window.
  Mgr.getWin1()?.getComponent(Win1ChooseSeats)?.onTable({ ID: 0, Count: 0, isPrivate: false });
  await person.until('the table', () => game.place, 20);
});

test('a player who leaves without choosing a table learns in the lobby what their earlier seat has won', async () => {
  const { game, Mgr } = await looksAtTables();
  const { PlayerRecord } = await import('#data/PlayerRecord');
  Mgr.closeWin1();
  await game.pass(2);
  // The gain is added only to the server's account. The client can show 1,000,000 + 500 =
  // 1,000,500 only if it takes over the server's profile after the reconnection.
  game.when('up', 'LogoutResp', () => {
    game.account.profile.Score += 500;
  });
  game.cut();
  await game.pass(10);
  expect(PlayerRecord.Score()).toBe(1_000_500);
});

test("after a look at the temple's tables, the season is open in the lobby as before", async () => {
  const { game, Mgr } = await looksAtTables('temple', 1);
  const { FunSwitchManager } = await import('#common/windows/FunSwitchManager');
  Mgr.closeWin1();
  await game.pass(2);
  expect(FunSwitchManager.getSwitchState('ZLShow')).toBe(true);
});
