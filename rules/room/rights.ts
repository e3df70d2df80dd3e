import { ItemId } from '../ItemId';
import { OfferFamily } from '../OfferFamily';

// Rights that players buy for a room and a day, for client and server.

/** The rooms with a family of offers of their own. All other rooms have the usual one. */
const families = [
  { GameName: 'by', Level: 2, offers: OfferFamily.SecondRoom },
  { GameName: 'by', Level: 3, offers: OfferFamily.ThirdRoom },
  { GameName: 'by', Level: 4, offers: OfferFamily.FourthRoom },
  { GameName: 'cpl', Level: 2, offers: OfferFamily.SecondCampaignRoom },
] as const;
export const isRoomOffer = (family: number) => family === OfferFamily.UsualRooms || families.some(({ offers }) => offers === family);

/** The family of offers that a room sells. */
export function offersFor(room: { GameName?: string; Level?: number } | null): number {
  return families.find(({ GameName, Level }) => GameName === room?.GameName && Level === room.Level)?.offers ?? OfferFamily.UsualRooms;
}

/** For each item of the bar: the rights that make it free. */
export const freeBy: Readonly<Record<number, readonly number[]>> = {
  [ItemId.Rage]: [10157, ItemId.FreeRage, 10181, 10183, 10196],
  [ItemId.Lock]: [10156, ItemId.FreeLock, 10180, 10182, 10195, 10761],
  [ItemId.Scatter]: [ItemId.FreeScatter],
};
