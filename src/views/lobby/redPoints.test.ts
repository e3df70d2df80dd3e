import { expect, test } from 'vitest';
import { findEntry } from '#common/windows/entries';
import type { Node } from '#engine/Node';
import { ItemId } from '#rules/ItemId';
import { addDays } from '../../../server/days';
import { hallButtons } from '../../../server/features/lobby/hallButtons';
import { newGame } from '../testing/newGame';

/** Texts of buttons that a player taps to claim everything, besides those with red points. */
const promises = /^(Claim|Check in$|Free|Open All|Spin once)/;
const most = 60;
/** Stay lit: the bag holds more chests than a day allows to open, and behind the other button the god of wealth still gathers gold. */
const lasting = ['bagBtn', 'moreBtn'];
/** The goods of a growth fund. Its first steps can be claimed at once. */
const growthFund = 7055;
/** These always have something for a new player, or at the start of a day. */
const daily = ['goldBtn', 'shopBtn', 'bagBtn', 'taskBtn', 'newPlayerTaskBtn', 'moreBtn'];

test('the lobby’s red points go out when everything behind them is claimed, stay out after a reconnection, and come back on a new day', async () => {
  const { game, person } = await newGame();
  const { stage } = await import('#engine/Stage');
  const { Sprite } = await import('#engine/draw/Sprite');
  const { TextDrawable } = await import('#engine/text/TextDrawable');
  const { Mgr } = await import('#common/Mgr');

  const below = (node: Node | null): Node[] => (node?.active && node.opacity > 0 ? [node, ...node.children.flatMap(below)] : []);
  const isPoint = (node: Node) => node.getComponent(Sprite)?.frame?.name === 'red';
  const isPromise = ({ drawable }: Node) => drawable instanceof TextDrawable && promises.test(drawable.string);
  /** The names of the buttons with a red point. */
  const lit = () => below(stage.scene).flatMap((node) => (isPoint(node) ? (node.parent?.parent?.name ?? '') : []));

  /** Opens a window and taps everything there that promises a reward, page by page. */
  const collect = async (window: string) => {
    Mgr.showWin1(window);
    await game.pass(3);
    const tried = new Set<string>();
    for (let taps = 0; taps < most && Mgr.getWin1(); taps++) {
      const all = below(Mgr.getWin2() ?? Mgr.getWin1()).filter((node) => isPoint(node) || isPromise(node));
      const where = (node: Node) => JSON.stringify([node.worldPosition, all.length]);
      const next = all.find((node) => !tried.has(where(node)));
      if (next) {
        tried.add(where(next));
        game.finger.tap((isPoint(next) && next.parent?.parent) || next);
        // A wheel takes some seconds to turn.
        await game.pass(8);
      } else if (Mgr.getWin2()) Mgr.closeWin2();
      else break;
      Mgr.closeWin4();
      Mgr.closeWin3();
      await game.pass(0.5);
    }
    person.closesAll();
    await game.pass(2);
  };

  const midnight = addDays(game.clock.now(), 1);
  game.clock.pass((midnight - game.clock.now()) / 1000 - 30 * 60);
  await person.arrives({ Cannon: 10_000, VipLevel: 5 }, { [ItemId.TreasureChest]: 60 });
  expect(lit()).toEqual(expect.arrayContaining([...daily, 'vipBtn', 'mailBtn', 'activityBtn']));
  // Claims behind one button complete tasks of the newcomers, so their button comes last.
  for (const name of [...hallButtons.map(({ NodeName }) => NodeName), 'newPlayerTaskBtn']) {
    const { window } = findEntry(name) ?? {};
    if (window) await collect(window);
  }
  await collect('Win1Shop');
  expect(lit()).toEqual(lasting);
  game.cut();
  await game.pass(30);
  expect(lit()).toEqual(lasting);
  await game.pass((midnight - game.clock.now()) / 1000 + 10);
  expect(lit()).toEqual(expect.arrayContaining(daily));
});

test('a new growth fund has a red point at once, and after a lost connection it comes back with that of the VIP gifts', async () => {
  const { game, person } = await newGame();
  const { RedPointManager } = await import('#common/redPoints/RedPointManager');
  await person.arrives({ Cannon: 1000, VipLevel: 5 });
  game.pay(growthFund, 'order');
  await game.pass(1);
  expect(RedPointManager.getRedState('growthFund')).toBe(true);
  game.when('up', 'VipGiftRecordResp', () => game.cut());
  await person.logsIn();
  await game.pass(15);
  expect([RedPointManager.getRedState('vipPower'), RedPointManager.getRedState('growthFund')]).toEqual([true, true]);
});

test('the god of wealth, who has collected all gold of a day, has a red point again after midnight', async () => {
  const { game, person } = await newGame();
  const { RedPointManager } = await import('#common/redPoints/RedPointManager');
  const { wealth } = await import('../../../server/keptForRooms/wealth');
  const isRed = () => RedPointManager.getRedState('caiShenBtn');
  await person.arrives({ Cannon: 1000 });
  game.clock.pass((addDays(game.clock.now(), 1) - game.clock.now()) / 1000 - 60);
  Object.assign(wealth(game.account), { ActiveStatus: 1, TotalSeconds: 86_400, Seconds: 0, counted: game.clock.now() });
  await person.logsIn();
  const before = isRed();
  await game.pass(60);
  expect([before, isRed()]).toEqual([false, true]);
});
