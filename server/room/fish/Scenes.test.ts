/*
 * Sends bosses and a formation into the sea of an open table and checks which other fish remain as
 * time passes, and what seated players are told. Each reading of a player's messages yields only
 * those since the last reading, so the order of the calls matters.
 */
import { expect, test } from 'vitest';
import { openTable } from '../../testing/openTable';
import { type Formation, formations, type Kind, kinds } from '../balance/tables';

const [king, dragon] = [kinds.get(1100), kinds.get(1810)] as [Kind, Kind];

test('a boss with a sea of its own drives the others away, and the room’s own sea returns when all such bosses have gone', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { hear } = sit();
  const send = (kind: Kind) => {
    const [boss] = table.sea.send(kind, table.clock.now());
    if (!boss) throw new Error('no boss');
    table.announce([boss]);
    return boss;
  };
  const scenes = () => hear('ChangeSceneResp').map(({ SceneID }) => SceneID);
  pass(1);
  expect(table.sea.all().length).toBeGreaterThan(5);
  const first = send(king);
  expect([scenes(), table.sea.all()]).toEqual([[1], [first]]);
  const second = send(dragon);
  // The king isn't in the new school, but stays because his kind has a scene too.
  expect([scenes(), table.sea.all()]).toEqual([[2], [first, second]]);

  pass(5);
  expect(table.sea.all().length).toBeGreaterThan(2);
  const late = sit();
  expect(late.hear('ChangeSceneResp')[0]).toMatchObject({ SceneID: 2, RetainFishID: expect.arrayContaining([1100, 1810]) });
  hear('ChangeSceneResp');
  // A boss leaves the sea only when he has no lives left, hence the inner loop. Both go before
  // time passes, or the king's scene would return in between.
  for (const boss of [second, first]) while (table.sea.find(boss.id)) table.sea.caught(boss);
  pass(30);
  expect(scenes()).toEqual([0]);
  expect(table.sea.all().length).toBeGreaterThan(5);
});

test('the marshal soon has the sea to himself, and others come again after he has gone', () => {
  const { table, pass, sit } = openTable({ room: 114 });
  sit();
  const marshal = kinds.get(116) as Kind;
  const kindsThere = () => [...new Set(table.sea.inView(table.clock.now()).map(({ swimmer }) => swimmer.kind.kind))];
  pass(5);
  expect(kindsThere().length).toBeGreaterThan(3);
  const [boss] = table.sea.send(marshal, table.clock.now());
  pass(5);
  expect(kindsThere()).toEqual([116]);
  pass(30);
  expect(kindsThere()).toEqual([116]);
  while (boss && table.sea.find(boss.id)) table.sea.caught(boss);
  pass(20);
  expect(kindsThere().length).toBeGreaterThan(3);
});

test('a formation removes all other fish, because clients don’t show them any more', () => {
  const { table, pass } = openTable({ room: 114 });
  const [tree] = table.sea.send(kinds.get(2000) as Kind, table.clock.now());
  pass(1);
  expect(table.sea.find(tree?.id)).toBe(tree);
  // The order waits for the sea's next look, up to half a second later.
  table.sea.sendFormation(formations[0] as Formation, table.clock.now());
  pass(5);
  expect(table.sea.find(tree?.id)).toBeUndefined();
});

test('the Rock Star changes his place, and players who sit down later see him at the new one', () => {
  const { table, pass, sit } = openTable({ room: 104 });
  const { hear } = sit();
  // This must come before the king is sent, because it removes all fish. With no others coming,
  // `FishInfo[0]` below is his.
  table.sea.still(true);
  table.announce(table.sea.send(king, table.clock.now()));
  pass(40);
  const moves = hear('FishInfoChangeResp').map(({ FishInfo }) => FishInfo?.Params[4]);
  expect(moves.length).toBeGreaterThan(1);
  // Each place is compared with the one before, the first with the usual place 0: moves 2, 5 leave
  // nothing, but 2, 2 would leave a 2.
  expect(moves.filter((station, i) => station === (moves[i - 1] ?? 0))).toEqual([]);
  expect(sit().hear('GameScene')[0]?.FishInfo[0]?.Params?.[4]).toBe(moves.at(-1));
});
