import { ItemId } from './ItemId';

/** A gift for players of a partner's channels. They get it without typing the code. */
export const partnerGift = {
  channels: [10076, 10077] as readonly number[],
  code: 'qentrax',
  awards: [
    [ItemId.Gold, 88_888],
    [ItemId.Lock, 10],
    [ItemId.Rage, 10],
    [ItemId.Lamp, 10],
  ] as readonly (readonly [item: number, count: number])[],
};
