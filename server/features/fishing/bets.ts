import type { Feature } from '../../Feature';
import { atTable } from '../../room/Tables';

/** Bets at a table, and the posts that the black tortoise's guards leave there. */
export default {
  messages: {
    FiveColourBetInfoResp: atTable(({ table, seat }) => table.bets.tell(seat)),
    FiveColourBetReq: atTable(({ table, seat }, { ElementID, BetID }) => table.bets.bet(seat, ElementID, BetID)),
    FiveColourAwardLogResp: atTable(({ table, seat }) => table.bets.tellPast(seat)),
    XuanWuOpenXingTieReq: atTable(({ table, seat }, { FishID }) => table.posts.open(seat, FishID)),
    XuanWuXingTieGotLogResp: atTable(({ table, seat }, { FishID }) => table.posts.tellLog(seat, FishID)),
  },
} satisfies Feature;
