import type { PropInfo, PropItemInfo } from '#cache/proto/schema';
import { BagData } from '#data/BagData';
import { fmtSecToLnShort } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { AwardItem } from '#rules/AwardItem';
import { ItemId } from '#rules/ItemId';
import { worthOf } from '#rules/looks';

type Award = AwardItem | PropInfo | readonly (number | undefined)[];

/**
 * Awards in any form: items as messages have them, rows of a table ([id, count], then for how many seconds and with which light), or a list
 * of these.
 */
export type Awards = Award | readonly (Award | null | undefined)[] | null | undefined;

export function awardItems(awards: Awards): AwardItem[] {
  if (!awards) return [];
  if ('Info' in awards) return awards.Info ?? [];
  if (!Array.isArray(awards)) return [awards as AwardItem];
  if (typeof awards[0] !== 'number') return awards.flatMap(awardItems);
  const item = awardToPropInfo(awards);
  return item ? [{ ...item, Light: awards[3] }] : [];
}

/** The same awards, each with the strongest light effect. */
export const shining = (awards: Awards): AwardItem[] => awardItems(awards).map((item) => ({ ...item, Light: 3 }));

/** Turns a table's [id, count] or [id, count, seconds] into an item as messages have it. */
export function awardToPropInfo(award: readonly number[] | null | undefined): Required<PropItemInfo> | null {
  const [ID, Counts, Expire = 0] = award ?? [];
  return ID === undefined || Counts === undefined ? null : { ID, Counts, Expire };
}

/** What the player really gets: a cannon or wings that they own for good are replaced by gold. */
export const insteadOfOwned = (awards: Awards): AwardItem[] =>
  awardItems(awards).map((item) => {
    const { ID = ItemId.Gold, Expire } = item;
    const look = BagData.hasLook(ID) && BagData.getCannonCfg(ID);
    if (!look) return item;
    const [gold, Counts] = worthOf(look.Quality, Expire);
    return { ID: gold, Counts };
  });

/** The text on an award's cell: how many there are, or how long the item lasts. `ShowExpire` is a number of seconds, or a moment. */
export function amountOf({ ID, Counts = 0, Expire = 0, ShowExpire = Expire, Words }: AwardItem): number | string {
  if (Words) return Words;
  if (ID === ItemId.PoolShare) return `${Counts}%`;
  return ShowExpire > 0 ? fmtSecToLnShort(GlobalTimer.endOf(ShowExpire) - GlobalTimer.getServerTimeM()) : Counts;
}

interface Answer {
  Award?: Awards;
  /** The awards that were given, and below the same as they should be shown: there an expiry is a length of time, not a moment. */
  RealAward?: Awards;
  RealAwards?: Awards;
  FinalAward?: Awards;
  CfgAward?: Awards;
  CfgAwards?: Awards;
}

/** The awards in an answer, no matter which names its fields have. */
export function awardsIn({ Award, RealAward, RealAwards, FinalAward, CfgAward, CfgAwards }: Answer): AwardItem[] {
  const shown = awardItems(CfgAwards ?? CfgAward ?? Award);
  const real = awardItems(RealAwards ?? RealAward ?? FinalAward);
  return real.length > 0 ? withLengths(real, shown) : shown;
}

/** The same for answers whose `CfgAward` may name awards even if the server has refused to give them. */
export const awardsGiven = ({ RealAward, CfgAward }: Answer): AwardItem[] => withLengths(awardItems(RealAward), awardItems(CfgAward));

/**
 * The awards that were given, with the lengths of time for which they last. Gold that replaces a cannon lasts for good. A server may tell no
 * more of what it has given than when it expires.
 */
export const withLengths = (real: readonly AwardItem[], shown: readonly AwardItem[]): AwardItem[] =>
  real.map((given, i) => {
    const item = given.Counts === undefined ? { ...shown[i], Expire: given.Expire } : given;
    return { ...item, ShowExpire: shown[i]?.ID === item.ID ? shown[i]?.Expire : undefined };
  });
