import { isAmong } from '#rules/rooms';
import { guestsOf } from '../../server/room/balance/guests';
import { drops, kinds, players, rooms } from '../../server/room/balance/tables';
import { table } from '../../server/tables';
import { textOf } from '../../server/texts';
import { goal } from './report';

/** The lobby tells which fish live in a room, what they pay, and what can be won there. */
export function promisesOfTheLobby(): void {
  for (const { GameName, Level, fish_show, prize_show } of table('CfgStart')) {
    if (GameName === 'special') continue;
    const room = rooms.find((row) => isAmong(row.rooms, { GameName, Level }));
    goal(`${GameName}${Level} has a sea`, room !== undefined);
    if (!room) continue;
    const alive = [room.small, room.middling, room.prize, room.game, room.boss, guestsOf({ GameName, Level })].flat();
    for (const [kind, , range] of fish_show) {
      const worth = kinds.get(kind)?.worth.join('-');
      const told = textOf(range ?? '', 'en');
      goal(`${GameName}${Level} has fish ${kind} for ${told} (${worth})`, alive.includes(kind) && told === `${worth}X`);
    }
    for (const [item] of prize_show) {
      const falls = drops.some((drop) => drop.items.includes(item) && (!drop.rooms || isAmong(drop.rooms, { GameName, Level })));
      goal(`${GameName}${Level} drops item ${item}`, item === 0 || falls);
    }
  }
}

/** The guide tells what comes with the next multiples. */
export function promisesOfTheGuide(): void {
  const known = new Set([...table('CfgItem').map((row) => row.ID), ...table('CfgCannonAndWing').map((row) => row.ItemId)]);
  for (const { hintword, hintunlock } of table('CfgNewHand')) {
    if (hintunlock === 0 || !known.has(hintunlock)) continue;
    const comes = players.unlocks.some(({ multiple, items }) => multiple === hintword && items.some(([item]) => item === hintunlock));
    goal(`item ${hintunlock} comes with multiple ${hintword}`, comes);
  }
}
