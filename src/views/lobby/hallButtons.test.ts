/*
 * Lets a player arrive in the lobby and checks that it follows what happens there: a purchase, a
 * changed table of buttons, time spent away, winnings and a smaller screen. The tests read a
 * value, cause the change, let the game's time pass where an answer is needed, and read again. The
 * program's modules are imported after `newGame` has run, and components are looked up in the
 * scene that is shown then.
 */
import { expect, test, vi } from 'vitest';
import { newGame } from '../testing/newGame';

test('a button that a purchase unlocks appears in the lobby at once, with its red point', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { Sprite } = await import('#engine/draw/Sprite');
  const { RedPointManager } = await import('#common/redPoints/RedPointManager');
  const { ItemInfoHallBtn } = await import('./ItemInfoHallBtn');
  const buttons = () => stage.scene?.getComponentsInChildren(ItemInfoHallBtn) ?? [];
  const shown = () => buttons().flatMap(({ node }) => (node.awake && ['rankBtn', 'moreBtn'].includes(node.name) ? node.name : []));
  await person.arrives({ Cannon: 10 });
  // The point is set before the purchase, so a button that appears later has to pick up a state
  // that is already there.
  RedPointManager.productPointInfo('sjZL', true, 11);
  const before = shown();
  // This purchase raises the cannon's multiple to 100.
  game.pay(3000, 'first');
  await game.pass(5);
  expect([before, shown().sort(), game.faults]).toEqual([[], ['moreBtn', 'rankBtn'], []]);
  const season = buttons().find(({ node }) => node.name === 'SaiJiBtn')?.node;
  // The picture alone isn't enough, since the point may sit in a parent that is switched off.
  const isRed = ({ frame, node }: InstanceType<typeof Sprite>) => frame?.name === 'red' && node.parent?.active;
  expect([season?.active, season?.getComponentsInChildren(Sprite).some(isRed)]).toEqual([true, true]);
});

test('buttons with nothing behind them stay hidden, also if the table of buttons gives them limits that the player meets', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { SocketMananger } = await import('#network/socket/SocketMananger');
  const { UserConfigData } = await import('#data/UserConfigData');
  const { ItemInfoHallBtn } = await import('./ItemInfoHallBtn');
  const names = ['growBtn', 'newPlayerTaskBtn'];
  // Kept from before the stub, which needs the real function. Through `globalThis` the stub would
  // call itself without end.
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', async (url: string) => {
    const answer = await (await fetch(url)).json();
    const limit = (row: { NodeName: string }) => (names.includes(row.NodeName) ? { ...row, MultipleLimit: 10 } : row);
    // Answers without a `ButtonConfig` keep their content, because spreading undefined adds
    // nothing.
    return new Response(JSON.stringify({ ...answer, ...(answer.ButtonConfig && { ButtonConfig: answer.ButtonConfig.map(limit) }) }));
  });
  await person.logsIn();
  // The account becomes 100 days older between the two logins, so the second one meets a player
  // who is no newcomer.
  Object.assign(game.account, { created: game.account.created - 100 * 86_400_000 });
  game.when('down', 'GrowthfundInfoResp', () => Object.assign(UserConfigData.SpreaderConfig ?? {}, { growfundVIP: 7 }));
  await person.logsIn();
  // Without a scene this is undefined and not an empty list, so the test can't pass when no lobby
  // is there.
  const shown = () => stage.scene?.getComponentsInChildren(ItemInfoHallBtn).filter(({ node }) => node.active && names.includes(node.name));
  const before = shown();
  // The answer may make the lobby arrange its buttons again, so they are checked before and after
  // it.
  SocketMananger.send('ActivityList', {});
  await game.pass(1);
  expect([before, shown()]).toEqual([[], []]);
});

test('the time until the next tasks for newcomers is right after the player has looked away', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { Label } = await import('#engine/text/Label');
  const { NewPlayerTaskData } = await import('#data/NewPlayerTaskData');
  const { LNotificationCenter } = await import('#GameUtils/LNotificationCenter');
  const { NotifyKey } = await import('#GameUtils/NotifyKey');
  const { taskStates } = await import('#rules/states');
  const { NewPlayerTaskBtn } = await import('./NewPlayerTaskBtn');
  await person.arrives({});
  // With all tasks of the first group claimed, the button has a time to count down to.
  for (const task of NewPlayerTaskData.getInstance().getAllData()[0]?.data ?? []) task.TaskState = taskStates.claimed;
  LNotificationCenter.postNotification(NotifyKey.ON_ACTIVITY_UPDATE_WARN);
  const button = stage.scene?.getComponentInChildren(NewPlayerTaskBtn)?.node;
  const left = () => {
    // The label is read as hours, minutes and seconds: 01:02:03 gives 3600 + 120 + 3 = 3723. A
    // missing label gives 0, which the check of `before` below rules out.
    const [hours = 0, minutes = 0, seconds = 0] =
      button?.getChildByName('labTip')?.getComponent(Label)?.string.split(':').map(Number) ?? [];
    return 3600 * hours + 60 * minutes + seconds;
  };
  const before = left();
  await person.looksAway(20);
  await game.pass(1);
  expect(before).toBeGreaterThan(0);
  // 20 seconds away and 1 in the lobby make 21. The label shows whole seconds, so one more or less
  // is allowed.
  expect([20, 21, 22]).toContain(before - left());
});

test('winnings in the lobby are added to the shown balance at once', async () => {
  const { person } = await newGame();
  const { ViewMain } = await import('../ViewMain');
  const { credit } = await import('#common/items/awards');
  const { stage } = await import('#engine/Stage');
  await person.arrives({ Score: 500, Diamond: 20, Lottery: 5 });
  credit([
    { ID: 0, Counts: 1000 },
    { ID: 1, Counts: 10 },
    { ID: 2, Counts: 95 },
  ]);
  const lobby = stage.scene?.getComponentInChildren(ViewMain);
  // Each item goes to its own balance: 500 + 1000 gold, 20 + 10 diamonds and 5 + 95 for the
  // lottery.
  expect([lobby?.coinLabel, lobby?.labDiamond, lobby?.cashLabel].map((label) => label?.string)).toEqual(['1,500', '30', '100']);
});

test('when an app covers more of the screen, the bars of buttons become narrower', async () => {
  const { person } = await newGame();
  const { host } = await import('#engine/host/Host');
  const { stage } = await import('#engine/Stage');
  const { ShellSDK } = await import('#platform/ShellSDK');
  const { ItemHallBtn } = await import('./ItemHallBtn');
  await person.arrives({});
  const bar = stage.scene?.getComponentInChildren(ItemHallBtn)?.btnPack[0];
  const before = bar?.scale;
  Object.assign(host, { safeArea: { left: 100, right: 100, top: 0, bottom: 0 } });
  // The new margins must be in place before this call, which makes the lobby measure the screen
  // again.
  new ShellSDK({}).onUpdateArea();
  expect(before).toBe(1);
  expect(bar?.scale).toBeLessThan(1);
});
