import { ItemId } from './ItemId';

/** What players of a partner's channels get for a code that they needn't type. */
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
