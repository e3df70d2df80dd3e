/*
 * Lists messages under the main commands 151 and 152. The common table uses 151 too, with the
 * sub-commands 0, 1 and 30, so a new row here must avoid those. Some bodies are borrowed:
 * `ChangeRoom` uses that of `PlayerStandUp`, so a change to this body affects both messages.
 */
import type { MessageRow } from '../messages';

export const table = {
  PlayerSitDown: [151, 2, 'PlayerSitDownReq', 'PlayerSitDown'],
  PlayerStandUp: [151, 3, 'PlayerStandUp', 'PlayerStandUp'],
  ChangeRoom: [151, 6, 'PlayerStandUp', 'PlayerStandUp'],
  KickPlayer: [151, 13, 'KickPlayer', 'KickPlayer'],
  UserChat: [151, 19, 'ChatMessageReq', 'ChatMessageResp'],
  BuyProp: [151, 24, 'BuyPropReq', 'BuyPropResp'],
  GameDeskType: [151, 25, 'LoginGameReq', 'GameDeskTypeResq'],
  PhoneBillRankResp: [151, 26, 'PhoneBillRankResp', 'PhoneBillRankResp'],
  ExitAbandonMatch: [151, 27, 'PhoneBillRankResp', 'PhoneBillRankResp'],
  UprewardState: [152, 0, 'OnlineAwardQueryResp', 'OnlineAwardQueryResp'],
  Getreward: [152, 1, 'OnlineAwardReq', 'OnlineAwardResq'],
} as const satisfies Record<string, MessageRow>;
