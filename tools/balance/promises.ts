import { isAmong } from '#rules/rooms';
import { vipVouchers } from '../../server/features/tasks/vipVouchers';
import { guestsOf } from '../../server/room/balance/guests';
import { drops, kinds, players, rooms } from '../../server/room/balance/tables';
import { table } from '../../server/tables';
import { textOf } from '../../server/texts';
import { goal, sum } from './report';

/** Checks what the lobby says about each room: which fish live there, what they pay, and what they drop. */
export function promisesOfTheLobby(): void {
  for (const { GameName, Level, fish_show, prize_show } of table('CfgStart')) {
    if (GameName === 'special') continue;
    const room = rooms.find((row) => isAmong(row.rooms, { GameName, Level }));
    goal(`${GameName}${Level} is among the rooms with fish`, room !== undefined);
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

/** Checks that the items that the guide announces for the next multiples really come with them. */
export function promisesOfTheGuide(): void {
  const known = new Set([...table('CfgItem').map((row) => row.ID), ...table('CfgCannonAndWing').map((row) => row.ItemId)]);
  for (const { hintword, hintunlock } of table('CfgNewHand')) {
    if (hintunlock === 0 || !known.has(hintunlock)) continue;
    const comes = players.unlocks.some(({ multiple, items }) => multiple === hintword && items.some(([item]) => item === hintunlock));
    goal(`item ${hintunlock} comes with multiple ${hintword}`, comes);
  }
}

/**
 * Checks the vouchers that quests promise to VIP players: the numbers must be true and grow with each level, and vouchers must stay rare
 * enough that players still buy some.
 */
export function promisesOfTheQuests(): void {
  console.log('\nWhat the vouchers from a year of quests are worth, in yuan');
  let before = 0;
  for (const { vipLevel, taskTips, WeekTask } of table('CfgVipPower')) {
    const [day, week] = (['day', 'week'] as const).map((each) => vipVouchers(vipLevel, each));
    const mean = (parts = day) => sum((parts ?? []).map(({ count, often }) => (count * often) / 1000));
    const yuan = (mean(day) * 365 + mean(week) * 52) / 10;
    if (vipLevel === 1 || vipLevel === 12) console.log(`  VIP${vipLevel.toString().padEnd(3)} ${Math.round(yuan)}`);
    if (vipLevel === 1) {
      const told = [taskTips, WeekTask].map((text) => Number(textOf(text, 'en').match(/ (\d+) /)?.[1]));
      goal(`quests bring up to ${told} vouchers`, told[0] === day?.[0]?.count && told[1] === week?.[0]?.count);
      goal('the first VIP level finds at most a fifth of the cheapest goods a day', yuan / 365 < 6 / 5);
    }
    goal(`VIP${vipLevel} finds more vouchers than the level before, and for at most 2 yuan a day`, yuan > before && yuan < 2 * 365);
    before = yuan;
  }
}
