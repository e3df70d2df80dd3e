import { PlayerRecord } from '#data/PlayerRecord';
import { AudioManager } from '#GameUtils/AudioManager';
import { LS } from '#GameUtils/LS';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { type Rooms, usualRooms } from '#rules/rooms';
import type { Room } from '../room/parts';

type Sea = Pick<Room, 'fish' | 'pushes'>;

/** Something that an item brings into the sea. */
export interface Call {
  /** The button's name, and its picture. */
  button: string;
  picture: string;
  item: number;
  /** How many one call takes. */
  takes: number;
  rooms: Rooms;
  /** In the temple the player chooses who is called. */
  choosesBoss?: true;
  /** It brings a sea of its own, and can't be called into another one. */
  changesSea?: true;
  /** Asked before one is bought; "" when it can't be bought, and then `none` is said. */
  question: string;
  /** The player may choose not to be asked again. */
  asksOnce?: true;
  none?: string;
  /** Seconds until the next one. */
  rests: number;
  /** Tells why nothing can be called now. */
  refusal?: (room: Sea) => string | null;
  /** It is being used. */
  used?: () => void;
  sound?: string;
  /** Plays over the own cannon. */
  show?: string;
}

/** With more fish in view a lamp doesn't work. */
const crowd = 20;
const lampKey = () => `usedLamp${PlayerRecord.UserID()}`;

/** The marshals and Lady Skeleton want the sea for themselves. */
const marshals: readonly number[] = [GreatFish.YoungMarshal, GreatFish.Marshal, GreatFish.LadySkeleton];

const holds = ({ fish }: Sea, ...kinds: readonly number[]) => fish.getAllFishes().some(({ kindId }) => kinds.includes(kindId));

/** A horn calls nobody to those, nor while the temple's money tree stands. */
function bossRefusal(sea: Sea): string | null {
  if (sea.fish.getBossFishesCount().cnt > 0 || holds(sea, ...marshals, GreatFish.RootedMoneyTree)) return 'tip_47';
  // The whole table hunts the toad of the bets.
  return holds(sea, GreatFish.ColorfulToad) || sea.pushes.awaitedBoss ? 'tip_55' : null;
}

/** Those who bring a sea of their own share it with everybody but the black tortoise. */
function tortoiseRefusal(sea: Sea): string | null {
  return holds(sea, GreatFish.BlackTortoise) || sea.pushes.awaitedBoss === GreatFish.BlackTortoise ? 'tip_47' : null;
}

/** The first one works whatever is about. */
function lampRefusal(sea: Sea): string | null {
  if (holds(sea, ...marshals)) return 'tip_539';
  const isFirst = !LS.get(lampKey(), '');
  return !isFirst && sea.fish.getAllFishesInScreen() >= crowd ? 'tip_53' : null;
}

const called = { takes: 1, rests: 1.1 } as const;
const dearest = [['by', 4]] as const;

export const calls: readonly Call[] = [
  {
    ...called,
    button: 'btnBtnShenDeng',
    picture: 'call_lamp',
    item: ItemId.Lamp,
    rooms: [...usualRooms(), ['temple']],
    question: 'tip_54',
    asksOnce: true,
    refusal: lampRefusal,
    used: () => LS.set(lampKey(), '1'),
  },
  {
    ...called,
    button: 'callTempleBoss',
    picture: 'call_horn',
    choosesBoss: true,
    item: ItemId.Horn,
    rooms: [...usualRooms(3, 4), ['temple']],
    question: 'tip_52',
    refusal: bossRefusal,
    rests: 10,
    sound: AudioManager.GAME_SFX.haojiao,
  },
  { button: 'nmSkill', picture: 'call_axe', item: ItemId.Axe, takes: 10, rooms: [['temple']], question: '', none: 'tip_48', rests: 1.1 },
  {
    ...called,
    button: 'callChangeScene',
    picture: 'call_rocker',
    item: ItemId.RockStarPass,
    changesSea: true,
    rooms: dearest,
    question: 'tip_46',
    refusal: tortoiseRefusal,
    sound: 'effect/kulou/juxingzhaohuan',
    show: 'nnnangua',
  },
  {
    ...called,
    button: 'nvHuangCallScene',
    picture: 'call_queen',
    item: ItemId.QueensInvitation,
    changesSea: true,
    rooms: usualRooms(3),
    question: 'tip_45',
    sound: 'effect/empress/lnhaojiao',
    show: 'LN',
  },
  {
    ...called,
    button: 'dragonChangeScene',
    picture: 'call_dragon',
    item: ItemId.ThunderDrum,
    changesSea: true,
    rooms: dearest,
    question: 'tip_1034',
    refusal: tortoiseRefusal,
    sound: 'effect/empress/lnhaojiao',
    show: 'LL',
  },
];
