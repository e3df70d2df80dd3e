/*
 * Lets players into a fishing room and out again. Entering checks the room and its limits, sends
 * the player's record and then takes a seat; a Refusal thrown on the way stops it before anything
 * is sent. Seats themselves are kept by the tables of the player's world.
 */
import { ErrorCodeType } from '../../proto/ErrorCodeType';
import type { Draft, ResponseOf } from '../../proto/messages';
import { bag } from '../accounts/bag';
import { registrationDay } from '../accounts/registrationDay';
import type { Feature } from '../Feature';
import type { Player } from '../Player';
import { Refusal } from '../Refusal';
import { findRoom, type Room } from '../room/rooms';
import { tablesOf } from '../room/Tables';

/** Seats players at the tables of fishing rooms. */
export default {
  messages: {
    LoginResp(player, { ServerID }) {
      const room = findRoom(ServerID);
      if (!room) throw new Refusal(ErrorCodeType.ServerClosed);
      check(player, room);
      player.send('LoginResp', recordOf(player));
      tablesOf(player.world).sit(player, room);
    },
    LogoutResp(player) {
      // The seat is given up before the balance is read, because gold at a table is in the seat's
      // purse, and the answer has to include what was won.
      tablesOf(player.world).leave(player);
      const { Score, Lottery } = player.account.profile;
      player.send('LogoutResp', { Score, Lottery, RegisterDays: registrationDay(player.account, player.clock.now()) });
    },
  },
  left: (player) => tablesOf(player.world).leave(player),
} satisfies Feature;

/**
 * Reaching a limit exactly is enough. Gold is checked first, so players who lack both are told
 * about the gold.
 */
function check({ account: { profile } }: Player, { MinScoreLimit, MinVipLimit }: Room): void {
  if (profile.Score < MinScoreLimit) throw new Refusal(ErrorCodeType.Gold_Min_Limit);
  if (profile.VipLevel < MinVipLimit) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
}

function recordOf({ account }: Player): Draft<ResponseOf<'LoginResp'>> {
  const { items, expires } = bag(account);
  const PropInfo = Object.entries(items).map(([id, Counts]) => ({ ID: Number(id), Counts, Expire: expires[Number(id)] }));
  // UserID follows the profile, so the account's id wins over a field of the same name there.
  return { ...account.profile, UserID: account.id, PropInfo };
}
