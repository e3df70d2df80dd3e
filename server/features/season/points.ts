import type { Player } from '../../Player';
import { table } from '../../tables';
import { metIn } from './challenges';
import { claimable, hasPass, levelOf, type Pool, pools, seasonOf, statesOf, storePoints } from './season';

/** Tells a player where in the season something can be claimed, so that red points are shown there. */
export function tellPoints(player: Player): void {
  const season = seasonOf(player);
  const level = levelOf(season);
  const waits = (pool: Pool) => statesOf(pool, season).includes(claimable);
  const points = storePoints(season);
  player.send('ZhanLingRedDotResp', {
    WhatWeek: [...new Set(metIn(season).map(({ WeekType }) => WeekType))],
    CommonLevel: level > season.gotFree,
    SuperLevel: hasPass(season) && level > season.gotPaid,
    CntAward: waits(pools.packs),
    IntegralAward: waits(pools.points),
    Shop: season.deluxe && table('CfgWarExchange').some(({ ID, Price, Times }) => Price <= points && (season.had[ID] ?? 0) < Times),
  });
}
