import { ItemId } from '#rules/ItemId';
import { freeBy, isRoomOffer, offersFor } from '#rules/room/rights';
import { girlsRooms, isAmong, isUsual } from '#rules/rooms';
import type { Someone } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { followDeeds } from '../../deeds';
import { table } from '../../tables';
import { hasTortoiseRight } from '../bosses/tortoisePacks';
import type { Room } from '../rooms';

/** The offers for rooms that the player has bought today. */
const today = keptToday('roomOffers', () => ({ bought: [] as number[] }));

const offerOf = (goods: number) => table('CfgPreferential').find(({ id }) => id === goods);

followDeeds((player, deed) => {
  if (deed.what !== 'buy' || !isRoomOffer(offerOf(deed.goods)?.type ?? 0)) return;
  const { bought } = today(player);
  if (!bought.includes(deed.goods)) bought.push(deed.goods);
});

/** The offers that the player has bought for this room. They exist only for the usual rooms. */
export function offersIn(player: Someone, room: Room): number[] {
  if (!isUsual(room)) return [];
  return today(player).bought.filter((goods) => offerOf(goods)?.type === offersFor(room));
}

/** Rights that last for the day. Players buy them for diamonds in the dragon girl's rooms. */
const rights = keptToday('dayRights', () => ({ bought: [] as number[] }));
export const dayRights: readonly number[] = [ItemId.FreeLock, ItemId.FreeRage, ItemId.Blessing, ItemId.GreatBlessing];

export function buyRight(player: Someone, right: number): void {
  rights(player).bought.push(right);
}

export const hasRight = (player: Someone, room: Room, right: number): boolean =>
  isAmong(girlsRooms, room) && rights(player).bought.includes(right);

/** Whether the player can use the item in this room without having one. */
export function isFree(player: Someone, room: Room, item: number): boolean {
  if (freeBy[item]?.some((right) => hasRight(player, room, right))) return true;
  const isDear = isUsual(room) && room.Level > 2;
  if (isDear && freeBy[item]?.some((right) => hasTortoiseRight(player, right))) return true;
  return offersIn(player, room).some((goods) => offerOf(goods)?.prize.some(([right]) => freeBy[item]?.includes(right)));
}

/** Whether a right would be useless, because the item that it makes free is free already. */
export function isSpare(player: Someone, room: Room, right: number): boolean {
  return Object.entries(freeBy).some(([item, rights]) => rights.includes(right) && isFree(player, room, Number(item)));
}
