import { ChargeKind } from '#rules/ChargeKind';
import { OfferFamily } from '#rules/OfferFamily';
import type { Someone } from '../../accounts/Account';
import { table } from '../../tables';
import { type Limit, timesBought } from './limits';

interface Family {
  /** The kind of purchase that clients are told. If left out, it is the number of the family. */
  kind?: number;
  limit: Limit;
}

const once = { times: 1, each: 'ever' } as const;
const daily = { times: 1, each: 'day' } as const;
/** In fact there is no limit for players. This one only stops a broken client. */
export const often = { times: 50, each: 'day' } as const;

/** How often a player may buy each pack, by the families of `CfgPreferential`. The packs of families without a row are sold once a day. */
const families: Readonly<Record<number, Family>> = {
  [OfferFamily.Ladder]: { kind: ChargeKind.Ladder, limit: once },
  [OfferFamily.UsualRooms]: { kind: ChargeKind.UsualRooms, limit: daily },
  [OfferFamily.SecondRoom]: { kind: ChargeKind.SecondRoom, limit: daily },
  [OfferFamily.ThirdRoom]: { kind: ChargeKind.ThirdRoom, limit: daily },
  [OfferFamily.Daily]: { limit: daily },
  [OfferFamily.FourthRoom]: { kind: ChargeKind.FourthRoom, limit: daily },
  [OfferFamily.Harpoons]: { limit: often },
  [OfferFamily.SilverCard]: { kind: ChargeKind.SilverCard, limit: often },
  [OfferFamily.GoldCard]: { kind: ChargeKind.GoldCard, limit: often },
  [OfferFamily.Weekly]: { limit: { times: 1, each: 'week' } },
  [OfferFamily.GrowthFunds]: { kind: ChargeKind.GrowthFunds, limit: once },
  [OfferFamily.Newcomers]: { kind: ChargeKind.Newcomers, limit: once },
  [OfferFamily.Treasures]: { limit: { times: 20, each: 'dayPacks' } },
  [OfferFamily.FirstCharge]: { kind: ChargeKind.FirstCharge, limit: once },
  [OfferFamily.Hammers]: { kind: ChargeKind.Hammers, limit: often },
  [OfferFamily.Vip]: { kind: ChargeKind.Vip, limit: { times: 1, each: 'week' } },
  [OfferFamily.LegendPasses]: { kind: ChargeKind.LegendPasses, limit: once },
  [OfferFamily.Roses]: { limit: { times: 20, each: 'roses' } },
  [OfferFamily.LuckyBags]: { limit: once },
  [OfferFamily.SecondCampaignRoom]: { kind: ChargeKind.SecondCampaignRoom, limit: daily },
  [OfferFamily.Voyage]: { limit: { times: 1, each: 'voyage', untilGone: true } },
  [OfferFamily.Kitchen]: { limit: often },
  [OfferFamily.TurntableBadges]: { limit: often },
  [OfferFamily.Taming]: { limit: often },
  [OfferFamily.Tortoise]: { limit: often },
  [OfferFamily.Warriors]: { limit: often },
  [OfferFamily.WealthFunds]: { limit: once },
  [OfferFamily.Crits]: { limit: { times: 5, each: 'day' } },
  [OfferFamily.LuckyDice]: { limit: often },
  [OfferFamily.LuckyWheel]: { limit: often },
  [OfferFamily.Monthly]: { limit: { times: 1, each: 'month' } },
  [OfferFamily.FateOfLife]: { limit: { times: 30, each: 'fateOfLife' } },
  [OfferFamily.Relief]: { kind: ChargeKind.Relief, limit: often },
  [OfferFamily.Certificates]: { limit: { times: 50, each: 'idleVoyage' } },
  [OfferFamily.Vouchers]: { limit: often },
};

export const familyOf = (type: number): Required<Family> => ({ kind: type, limit: daily, ...families[type] });

/** The packs of a family that the player has bought in the current period of their limit. */
export const boughtOf = (player: Someone, family: number): number[] =>
  table('CfgPreferential').flatMap(({ id, type }) => (type === family && timesBought(player, id, familyOf(type).limit) > 0 ? [id] : []));
