import { ItemId } from '#rules/ItemId';
import { pick } from '#rules/pick';
import type { Account } from '../../accounts/Account';
import { bag } from '../../accounts/bag';
import { players, type Robot as Temper } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Room } from '../rooms';
import { luckOf } from '../seats/luck';
import { multiplesOf } from '../seats/multiples';
import type { Regular } from './regulars';

/** An account for a robot that sits down at a table, with money for that room. */
export function robotAccount(temper: Temper, { account: person }: Regular, room: Room, dice: Dice): Account {
  const whole = (most: number) => Math.floor(dice.random() * most);
  const multiples = multiplesOf(room);
  // Most robots play with the smaller multiples of a room.
  const multiple = pick(multiples, dice.random() ** 2) ?? room.MinCannon;
  const account: Account = {
    ...person,
    profile: {
      ...person.profile,
      Cannon: room.MaxCannon,
      TimeCannon: multiples.at(-1) ?? room.MaxCannon,
      Score: Math.round(multiple * temper.bullets * (0.7 + 0.9 * dice.random())),
      Diamond: whole(2000),
      Lottery: whole(300),
    },
    features: {},
  };
  bag(account).items = { [ItemId.Jade]: account.profile.Score };
  Object.assign(luckOf(account), { gift: 0, kept: players.promises.length });
  bag(account).cannon = bag(person).cannon;
  return account;
}
