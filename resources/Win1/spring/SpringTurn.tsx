/*
 * Leaves the building of the page to wheelPage, which it shares with activity3044, and passes only
 * what is particular to this wheel: its token, costs, prizes and note.
 */
import type { Answers } from '#network/testing/Answers';
import { ItemId } from '#rules/ItemId';
import { SpringTurn } from '#views/spring/SpringTurn';
import { wheelPage } from '../Activity/activity3044';

/** A wheel that is turned with warrior tokens, and the rewards for many turns. */
export default wheelPage(SpringTurn, {
  token: ItemId.WarriorToken,
  costs: [1, 9],
  wings: 10339,
  cannon: 10254,
  note: '勇士令牌通过打麒麟或购买勇士礼包获得',
});

export const answers: Answers = {
  NianShouTurnTableInfoResp: () => ({
    MedalCnts: 14,
    UserTurnTimes: 26,
    TurnTimesAward: [2, 1, 0, 0, 0, 0].map((GotState, i) => ({ ID: i + 1, GotState })),
    Log: [{ VipLevel: 8, NickName: 'Captain Coral', AwardName: 'CfgItem1515' }],
  }),
  // Ignores the request, so a turn at either cost gets the same single result, 7.
  NianShouTurnTableTurnReq: () => ({ ResCode: 0, ResID: [7], CfgAward: { Info: [{ ID: ItemId.GoldBullet, Counts: 1 }] } }),
};
