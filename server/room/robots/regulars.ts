import { firstVipCannon, getCannonWing, packCannonWing } from '#rules/cannonWing';
import { seeded } from '../../../tools/seeded';
import { type Account, newcomer } from '../../accounts/Account';
import { bag, lookOf } from '../../accounts/bag';
import { table } from '../../tables';
import { Dice } from '../Dice';
import { CANNON, WING } from '../seats/cannons';
import { type People, people } from './people';

/** The ids of robots are smaller than those of players. */
const FIRST = 10001;
const COUNT = 200;
const FACES = 8;
/** There are robots for so many levels of rooms. */
export const LEAGUES = 4;

/** A robot with a name and a face of its own. The same robots sit at tables and stand in rankings. */
export interface Regular {
  /** The level of the rooms in which it plays. */
  readonly league: number;
  readonly speaks: People;
  /** An account like a player's, but it is never saved. */
  readonly account: Account;
}

let all: readonly Regular[] | undefined;

/** All robots. They are the same on every server. */
export function regulars(): readonly Regular[] {
  all ??= Array.from({ length: COUNT }, (_, place) => create(place));
  return all;
}

export const regularOf = (id: number): Regular | undefined => regulars()[id - FIRST];

function create(place: number): Regular {
  const dice = new Dice(seeded(place + 1));
  const whole = (most: number) => Math.floor(dice.random() * most);
  const names = people.flatMap((speaks) => speaks.names.map((name) => ({ name, speaks })));
  const { name = '', speaks = people[0] as People } = names[place % names.length] ?? {};
  const namesakes = Math.floor(place / names.length);
  const league = 1 + (place % LEAGUES);
  const VipLevel = Math.floor(dice.random() ** 3 * 9);
  const id = FIRST + place;
  const profile = {
    ...newcomer,
    NickName: namesakes > 0 ? `${name}${30 * namesakes - whole(30)}` : name,
    FaceID: 1 + whole(FACES),
    Level: 3 + whole(15) + 10 * league,
    VipLevel,
  };
  const account: Account = { id, name: '', devices: [], created: 0, profile, features: {} };
  const look = cannonOf(VipLevel, dice);
  Object.assign(bag(account), { cannon: look, items: itemsOf(look) });
  profile.Cannon = multipleFor(league, dice);
  return { league, speaks, account };
}

/** The highest multiple that it has unlocked. */
function multipleFor(league: number, dice: Dice): number {
  const room = table('CfgStart').find(({ GameName, Level }) => GameName === 'by' && Level === league);
  const steps = table('CfgUnLockConnon').map(({ multiple }) => multiple);
  return dice.pick(steps.filter((multiple) => room && multiple >= room.MinCannon && multiple <= room.MaxCannon)) ?? newcomer.Cannon;
}

/** Its cannon and wings must be in its bag, because players can look at its card. */
function itemsOf(look: number): Record<number, number> {
  const worn = getCannonWing(look).filter((item) => lookOf(item));
  return Object.fromEntries(worn.map((item) => [item, 1]));
}

/** The cannon and the wing, packed into one number. Only some robots have bought any. */
function cannonOf(vip: number, dice: Dice): number {
  const pick = (type: number) => {
    const rows = table('CfgCannonAndWing').filter(({ ItemId, CannonType }) => CannonType === type && ItemId < firstVipCannon);
    return dice.pick(rows)?.ItemId ?? 0;
  };
  const cannon = dice.random() < 0.25 ? pick(CANNON) : vip;
  return packCannonWing(cannon, dice.random() < 0.3 ? pick(WING) : null);
}
