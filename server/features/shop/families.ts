import { CRIT_PACKS } from '#rules/coinCrit';
import { CERTIFICATES } from '#rules/idleVoyage';
import { LEGEND_PASSES } from '#rules/legend';
import { NEWCOMERS_PACKS } from '#rules/newcomers';
import { HAMMER } from '#rules/piggyBank';
import { ROSE_PACKS } from '#rules/roses';
import { WARRIOR_PACKS } from '#rules/spring';
import { VOUCHERS } from '#rules/vouchers';
import { VOYAGE_PACKS } from '#rules/voyage';
import type { Someone } from '../../accounts/Account';
import { table } from '../../tables';
import { type Limit, timesBought } from './limits';

interface Family {
  /** The kind of charge that clients are told; the others are kinds themselves. */
  kind?: number;
  limit: Limit;
}

const once = { times: 1, each: 'ever' } as const;
const daily = { times: 1, each: 'day' } as const;
/** Nobody is kept from buying these, but a client that has gone mad is. */
export const often = { times: 50, each: 'day' } as const;

/** By the families of `CfgPreferential`: how often a player may buy each of its packs. What has no row is sold once a day. */
const families: Readonly<Record<number, Family>> = {
  1: { kind: 8, limit: once },
  2: { kind: 13, limit: daily },
  3: { kind: 14, limit: daily },
  4: { kind: 15, limit: daily },
  6: { limit: daily },
  8: { kind: 16, limit: daily },
  11: { limit: often },
  14: { kind: 43, limit: often },
  15: { kind: 44, limit: often },
  16: { limit: { times: 1, each: 'week' } },
  21: { kind: 42, limit: once },
  [NEWCOMERS_PACKS]: { kind: 49, limit: once },
  27: { limit: { times: 20, each: 'dayPacks' } },
  28: { kind: 4, limit: once },
  [HAMMER]: { kind: 50, limit: often },
  34: { kind: 56, limit: { times: 1, each: 'week' } },
  [LEGEND_PASSES]: { kind: 57, limit: once },
  [ROSE_PACKS]: { limit: { times: 20, each: 'roses' } },
  37: { limit: once },
  40: { kind: 17, limit: daily },
  [VOYAGE_PACKS]: { limit: { times: 1, each: 'voyage', untilGone: true } },
  48: { limit: often },
  64: { limit: often },
  74: { limit: often },
  [WARRIOR_PACKS]: { limit: often },
  80: { limit: once },
  [CRIT_PACKS]: { limit: { times: 5, each: 'day' } },
  82: { limit: often },
  83: { limit: often },
  84: { limit: { times: 1, each: 'month' } },
  87: { limit: { times: 30, each: 'fateOfLife' } },
  // For those who are out of gold.
  86: { kind: 27, limit: often },
  [CERTIFICATES]: { limit: { times: 50, each: 'idleVoyage' } },
  [VOUCHERS]: { limit: often },
};

export const familyOf = (type: number): Required<Family> => ({ kind: type, limit: daily, ...families[type] });

/** Packs of a family, as many as the player has bought of them since their limit began anew. */
export const boughtOf = (player: Someone, family: number): number[] =>
  table('CfgPreferential').flatMap(({ id, type }) => (type === family && timesBought(player, id, familyOf(type).limit) > 0 ? [id] : []));
