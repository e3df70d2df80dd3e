import { isAmong } from '#rules/rooms';
import type { Tables } from '#rules/Tables';
import { table } from '../../tables';
import { guestsOf, visitorsOf } from './guests';
import { kinds, rooms } from './tables';

type Page = Tables['CfgTuJian'][number];

/**
 * Returns what a page of the players' fish manual must show: all fish that come to the page's room, with their worths. Fish that are worth
 * the same stay in the page's order.
 */
export function fishOf({ Room, Fish }: Page): Page['Fish'] {
  const room = table('CfgStart').find(({ ID }) => ID === Room);
  const sea = rooms.find((one) => room && isAmong(one.rooms, room));
  if (!room || !sea) throw new Error(`rooms.json has no room ${Room}`);
  const visitors = visitorsOf(room);
  const living = [sea.boss, sea.game, sea.prize, sea.middling, sea.small, visitors.boss, visitors.game, guestsOf(room)].flat();
  const listed = Fish.map(([kind]) => kind).filter((kind) => living.includes(kind));
  const worths = Array.from(new Set([...listed, ...living]), (kind): Page['Fish'][number] => {
    const { worth } = kinds.get(kind) ?? {};
    if (!worth) throw new Error(`fish ${kind} lives in a room, but kinds.json doesn't say what it is worth`);
    return [kind, ...worth];
  });
  return worths.sort(([, , most], [, , other]) => other - most);
}
