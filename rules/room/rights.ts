import { ItemId } from '../ItemId';
import { OfferFamily } from '../OfferFamily';

// What players buy for a room for a day, as client and server know it.

/** Families of offers by room; the other rooms have the usual ones. */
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

/** Items of the bar, and the rights by which one of them costs nothing. */
export const freeBy: Readonly<Record<number, readonly number[]>> = {
  [ItemId.Rage]: [10157, ItemId.FreeRage, 10181, 10183, 10196],
  [ItemId.Lock]: [10156, ItemId.FreeLock, 10180, 10182, 10195, 10761],
  [ItemId.Scatter]: [ItemId.FreeScatter],
};
