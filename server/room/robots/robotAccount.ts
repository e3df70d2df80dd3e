import { type Account, newcomer } from '../../accounts/Account';
import { bag } from '../../accounts/bag';
import { table } from '../../tables';
import { players, type Robot as Temper } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Room } from '../rooms';
import { luckOf } from '../seats/luck';
import { multiplesOf } from '../seats/multiples';
import { JADE } from '../seats/purses';

/** Robots' ids lie below those of players. */
const IDS = { first: 10001, count: 89999 };
const FACES = 8;

/** A robot's account is like a player's, but is never saved. */
export function robotAccount(temper: Temper, name: string, room: Room, dice: Dice): Account {
  const whole = (most: number) => Math.floor(dice.random() * most);
  const multiples = multiplesOf(room);
  // Most play with the smaller multiples of a room.
  const multiple = multiples[Math.floor(dice.random() ** 2 * multiples.length)] ?? room.MinCannon;
  const VipLevel = Math.floor(dice.random() ** 3 * 9);
  const account: Account = {
    id: IDS.first + whole(IDS.count),
    name: '',
    devices: [],
    created: 0,
    profile: {
      ...newcomer,
      NickName: name,
      FaceID: 1 + whole(FACES),
      Level: 3 + whole(15) + 10 * room.Level,
      VipLevel,
      Cannon: room.MaxCannon,
      TimeCannon: multiples.at(-1) ?? room.MaxCannon,
      Score: Math.round(multiple * temper.bullets * (0.7 + 0.9 * dice.random())),
      Diamond: whole(2000),
      Lottery: whole(300),
    },
    features: {},
  };
  bag(account).items = { [JADE]: account.profile.Score };
  Object.assign(luckOf(account), { gift: 0, kept: players.promises.length });
  bag(account).cannon = cannonOf(VipLevel, dice);
  return account;
}

/** Cannon and wing, packed. Only some have bought any. */
function cannonOf(vip: number, dice: Dice): number {
  const pick = (type: number, from: number) => {
    const rows = table('CfgCannonAndWing').filter(({ ItemId, CannonType }) => CannonType === type && ItemId >= from && ItemId < 90000);
    return dice.pick(rows)?.ItemId ?? 0;
  };
  const cannon = dice.random() < 0.25 ? pick(0, 10201) : vip;
  return dice.random() < 0.3 ? cannon * 100000 + pick(1, 10302) : cannon;
}
