/*
 * Leads a player from the choice of a room to a seat, and away from it again. A login either seats
 * the player at once or sends the number of players at the tables and waits for a second message
 * that names one. Between those two messages `choosing` remembers the room, and an attempt to sit
 * forgets it. What stands in the way of a seat is thrown as a `Refusal` with the code for the
 * client.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { isAmong, privateTable, wrathRooms } from '#rules/rooms';
import { type Award, award, spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { registrationDay } from '../../accounts/registrationDay';
import type { Feature } from '../../Feature';
import { clearOldSuits, MOST_OF_A_SUIT, suits } from '../../keptForRooms/suits';
import { STONES } from '../../keptForRooms/wrath';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { bestPoints } from '../../room/rewards/bestPoints';
import { findRoom, type Room } from '../../room/rooms';
import { onlineTime } from '../../room/seats/onlineTime';
import { isPrivate, tablesOf } from '../../room/Tables';
import { switchOf } from '../client/switchValues';
import { takeOut } from '../gifts/pearls';

/** The room for which a player is still choosing a table. */
const choosing = new WeakMap<Player, Room>();

/** Seats players at the tables of fishing rooms. */
export default {
  messages: {
    LoginResp(player, { ServerID, AutoSit }) {
      const room = findRoom(ServerID);
      if (!room) throw new Refusal(ErrorCodeType.ServerClosed);
      const tables = tablesOf(player.world);
      // Who still has a place in this room comes back without the entry check, even if the coins
      // have fallen below the minimum meanwhile.
      const isBack = tables.placeOf(player)?.table.room.id === room.id;
      if (!isBack) check(player, room);
      // The record goes out before any seating, so the client has its balance and items first.
      // Outside the wrath rooms the spread of `false` adds nothing.
      player.send('LoginResp', { ...recordOf(player), ...(isAmong(wrathRooms, room) && { NeedJingPo: STONES }) });
      if (AutoSit) {
        sit(player, room);
      } else {
        choosing.set(player, room);
        player.send('GameDeskType', { DeskPlayerCount: tables.counts(room) });
      }
    },
    PlayerSitDown(player, { TableID = 0 }) {
      const room = choosing.get(player);
      // A number beyond the list has no count and is refused, and so is a choice without a login
      // before it.
      const isTable = room && tablesOf(player.world).counts(room)[TableID] !== undefined;
      if (!isTable) throw new Refusal(ErrorCodeType.Match_No_Table);
      const { account } = player;
      if (isPrivate(TableID) && account.profile.VipLevel < switchOf(account, 'VipSuperRoom'))
        throw new Refusal(ErrorCodeType.Vip_Min_Limit);
      const fee = feeFor(player, room, TableID);
      if (!spend(account, fee)) throw new Refusal(ErrorCodeType.Gold_Min_Limit);
      // The fee is already paid here, so it must be given back if there is no seat. The refusal is
      // then thrown on, so that the client still learns the reason.
      try {
        sit(player, room, TableID);
      } catch (refusal) {
        award(account, [fee]);
        throw refusal;
      }
    },
    /** Seats the player in a room without a sea, for windows that need a seat. */
    SpecialLoginResp(player) {
      tablesOf(player.world).leave(player);
      player.send('SpecialLoginResp', recordOf(player));
      const { id: UserID, profile } = player.account;
      player.send('PlayerSitDown', { Info: [{ ...profile, ChairID: 0, UserID }] });
      const four = [0, 0, 0, 0];
      // The lists have a place for each of four chairs, and the player is on chair 0.
      player.send('GameScene', {
        BulletType: four,
        BulletTimes: [10, 0, 0, 0],
        UserScore: [profile.Score, 0, 0, 0],
        GameType: four,
        BombPID: four,
      });
    },
    LogoutResp(player) {
      // The seat is given up first, so that the balance read next is the one after leaving.
      tablesOf(player.world).leave(player);
      const { Score, Lottery } = player.account.profile;
      const RegisterDays = registrationDay(player.account, player.clock.now());
      return { Score, Lottery, RegisterDays, ...takeOut(player.account) };
    },
  },
  // A broken connection is not a logout: `lose` lets the seat be kept for a while, where `leave`
  // gives it up.
  left: (player) => tablesOf(player.world).lose(player),
  stopped: (world) => tablesOf(world).stop(),
} satisfies Feature;

/** The price of a private table. It costs coins, or jade in the temple's first mode, and nothing from a high VIP level on. */
function feeFor({ account }: Player, { GameName, Level }: Room, table: number): Award {
  const isFree = !isPrivate(table) || account.profile.VipLevel >= privateTable.freeFrom;
  return { ID: GameName === 'temple' && Level === 1 ? ItemId.Jade : ItemId.Gold, Counts: isFree ? 0 : privateTable.fee };
}

/**
 * Exactly the minimum is enough. Who lacks both coins and VIP level is told about the coins.
 */
function check({ account: { profile } }: Player, { MinScoreLimit, MinVipLimit }: Room): void {
  if (profile.Score < MinScoreLimit) throw new Refusal(ErrorCodeType.Gold_Min_Limit);
  if (profile.VipLevel < MinVipLimit) throw new Refusal(ErrorCodeType.Vip_Min_Limit);
}

/**
 * The choice is forgotten even if the table turns out to be full, so another try needs a new
 * login. Without a number the tables pick the place.
 */
function sit(player: Player, room: Room, number?: number): void {
  choosing.delete(player);
  if (!tablesOf(player.world).sit(player, room, number)) throw new Refusal(ErrorCodeType.Match_Full_Table);
}

function recordOf(player: Player): Draft<ResponseOf<'LoginResp'>> {
  const { account } = player;
  // Old suits must go before the bag is read, or they would still be counted in the record.
  clearOldSuits(player);
  const { items, expires } = bag(account);
  const PropInfo = Object.entries(items).map(([id, Counts]) => ({ ID: Number(id), Counts, Expire: expires[Number(id)] }));
  // Suits that the player lacks are listed too, with a count of 0.
  const CrabProp = suits.map((PropID) => ({ PropID, PropCount: items[PropID] ?? 0, PropMax: MOST_OF_A_SUIT }));
  const JingPoCnts = items[ItemId.SoulStone];
  return { ...account.profile, ...bestPoints(player), JingPoCnts, UserID: account.id, PropInfo, CrabProp, OnlineTime: onlineTime(player) };
}
