/*
 * Two messages under main command 100, each with the same body in both directions.
 */
import type { MessageRow } from '../messages';

export const gate = {
  GameServerInfoResp: [100, 0, 'GameServerInfoResp', 'GameServerInfoResp'],
  OnlineCounts: [100, 1, 'OnlineCountsResp', 'OnlineCountsResp'],
} as const satisfies Record<string, MessageRow>;
