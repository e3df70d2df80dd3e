/*
 * Holds what differs between the two world bosses, so that shared windows look up a message,
 * window or activity by boss, as in `bosses[this.boss].chest`. Both entries need the same keys,
 * because callers read them without checking which boss they have.
 */
import type { WindowName } from '#common/navigation/names';

/** The names of messages, windows and settings for each of the two world bosses. Everything else is the same for both. */
export const bosses = {
  tiger: {
    activity: 3036,
    defines: ['World_Boss1', 'World_Boss2', 'World_Boss3', 'World_Boss4'],
    windows: { ranks: 'Win2holyMonsterRank', exchange: 'Win2holyMonsterCharge', chests: 'Win2holyMonsterTask' },
    ranks: 'WorldBossPastRankResp',
    wares: 'CannonAndWingConvertInfoResp',
    exchange: 'CannonAndWingConvertReq',
    chests: 'WorldBossDailyInfoResp',
    chest: 'WorldBossDailyAwardReq',
  },
  tortoise: {
    activity: 3067,
    defines: ['World_Boss1_2', 'World_Boss2_2', 'World_Boss3_2', 'World_Boss4_2'],
    windows: { ranks: 'Win2XuanWuRank', exchange: 'Win2XuanWuCharge', chests: 'Win2XuanWuTask' },
    ranks: 'XuanWuPastRankResp',
    wares: 'XuanWuLoginConvertInfoResp',
    exchange: 'XuanWuLoginConvertReq',
    chests: 'XuanWuLoginDailyInfoResp',
    chest: 'XuanWuLoginDailyAwardReq',
  },
} as const satisfies Record<string, { windows: Record<string, WindowName>; [key: string]: unknown }>;

/**
 * Comes to 'tiger' | 'tortoise'. `satisfies` checks the table without widening its keys to
 * `string`.
 */
export type WorldBossName = keyof typeof bosses;
