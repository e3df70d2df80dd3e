/*
 * Runs the director's commands against a live test server, with one visitor at a table as the
 * witness. Most commands are judged by the message that reaches her, and the coins and tickets of
 * a catch also by her account. The steps depend on each other: the sea is emptied first, so that
 * the fish sent afterwards is the one caught later.
 */
import { expect, it } from 'vitest';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('the director can show any fish, death, seat and purse at a table', async () => {
  const { port } = await startTestServer({ director: true });
  const order = async (command: string, body: object = {}) => JSON.parse((await direct(port, command, body)).reply || 'null');
  // This has to come before anna sits down, because a command without `who` picks a seated player
  // by itself.
  expect((await direct(port, 'fish', { kind: 34 })).reply).toContain('nobody sits at a table');
  const anna = await Visitor.enter(port, 'anna');
  const { chair } = await anna.sit();
  await order('still');
  expect(await anna.next('GameScene')).toMatchObject({ FishInfo: [] });
  expect(anna.heardOf('PlayerSitDown').at(-1)?.Info).toMatchObject([{ ChairID: chair }]);
  // Forgets schools and robots that have come by themselves.
  anna.heard = [];

  const [ID] = await order('fish', { kind: 6100, Type: 7, Params: [1, 2], path: 75 });
  expect((await anna.next('FishOut')).Info).toMatchObject({ ID, KindID: 6100, Type: 7, Params: [1, 2], Path: 75 });
  await order('fish', { kind: 1, count: 8 });
  expect((await anna.next('FishArrayOut')).Info).toHaveLength(8);

  // The next of four chairs, going round: from chair 3 it is chair 0.
  const other = (chair + 1) % 4;
  anna.heardOf('PlayerStandUp');
  await order('seat', { chair: other, robot: 'hunter' });
  expect((await anna.next('PlayerSitDown')).Info).toMatchObject([{ ChairID: other }]);
  await order('coins', { coins: 7, chair: other });
  expect((await anna.next('PlayerSitDown')).Info).toMatchObject([{ ChairID: other, Score: 7 }]);
  // Without a temper the chair is just cleared, so the robot gets up.
  await order('seat', { chair: other });
  expect(await anna.next('PlayerStandUp')).toEqual({ ChairID: other });

  await order('catch', { kind: 6100, worth: 90, Type: 62, items: [{ ID: 2, Counts: 3 }] });
  const { DeadInfo, Lottery } = await anna.next('GameCrash');
  // A worth of 90 at a multiple of 10 pays 900 coins, which takes the balance from 10000 to 10900
  // below.
  expect(DeadInfo).toMatchObject([{ ID, Type: 62, Score: 900, Times: 90, Prop: { Info: [{ ID: 2, Counts: 3 }] } }]);
  expect(Lottery).toBe(3);
  expect(await order('account', { who: 'anna' })).toMatchObject({ profile: { Score: 10900, Lottery: 3 } });

  // The catch counts for tasks like any other.
  anna.send('BYTaskInfoReq');
  expect((await anna.next('BYTaskInfoReq')).Info).toContainEqual(expect.objectContaining({ Cnum: 1 }));

  await order('formation', { name: 'waves' });
  await anna.next('FishArrayPre');
});
