import { readFileSync } from 'node:fs';
import { drops, isRoom, kinds, players, rooms } from '../../server/room/balance/tables';
import { goal, table } from './report';

/** The lobby tells which fish live in a room, what they pay, and what can be won there. */
export function promisesOfTheLobby(): void {
  const texts = Object.assign(
    {},
    ...['CfgStart'].map((name) => JSON.parse(readFileSync(new URL(`../../resources/texts/${name}.json`, import.meta.url), 'utf8'))),
  );
  const promised = table<{ GameName: string; Level: number; fish_show: [number, string, string][]; prize_show: [number, number][] }>(
    'CfgStart',
  );
  for (const { GameName, Level, fish_show, prize_show } of promised) {
    if (GameName === 'special') continue;
    const room = rooms.find((row) => isRoom(row.rooms, GameName, Level));
    goal(`${GameName}${Level} has a sea`, room !== undefined);
    if (!room) continue;
    const alive = [room.small, room.middling, room.prize, room.game, room.boss].flat();
    for (const [kind, , range] of fish_show) {
      const worth = kinds.get(kind)?.worth.join('-');
      goal(
        `${GameName}${Level} has fish ${kind} for ${texts[range]?.[2]} (${worth})`,
        alive.includes(kind) && texts[range]?.[2] === `${worth}X`,
      );
    }
    for (const [item] of prize_show) {
      const falls = drops.some((drop) => drop.items.includes(item) && (!drop.rooms || isRoom(drop.rooms, GameName, Level)));
      goal(`${GameName}${Level} drops item ${item}`, item === 0 || falls);
    }
  }
}

/** The guide tells what comes with the next multiples. */
export function promisesOfTheGuide(): void {
  const known = new Set([
    ...table<{ ID: number }>('CfgItem').map((row) => row.ID),
    ...table<{ ItemId: number }>('CfgCannonAndWing').map((row) => row.ItemId),
  ]);
  for (const { hintword, hintunlock } of table<{ hintword: number; hintunlock: number }>('CfgNewHand')) {
    if (hintunlock === 0 || !known.has(hintunlock)) continue;
    const comes = players.unlocks.some(({ multiple, items }) => multiple === hintword && items.some(([item]) => item === hintunlock));
    goal(`item ${hintunlock} comes with multiple ${hintword}`, comes);
  }
}
