import { NewHandData } from '#data/NewHandData';
import { AudioManager } from '#GameUtils/AudioManager';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { type Rooms, usualRooms } from '#rules/rooms';
import type { Room } from '../room/parts';

type Sea = Pick<Room, 'fish' | 'pushes'>;

/** Something that an item can call into the sea. */
export interface Call {
  /** The name of the button's node, and its picture. */
  button: string;
  picture: string;
  item: number;
  /** The number of items that one call uses up. */
  takes: number;
  rooms: Rooms;
  /** In the temple, the player chooses which boss is called. */
  choosesBoss?: true;
  /** The call changes the sea, so it isn't possible while another such sea is there. */
  changesSea?: true;
  /** The question before a missing item is bought. It is empty if the item can't be bought: then the text `none` is shown. */
  question: string;
  /** The question has a box with which players can choose not to be asked again. */
  asksOnce?: true;
  none?: string;
  /** Seconds until the next call. */
  rests: number;
  /** Returns the text that says why nothing can be called now, or null if it can. */
  refusal?: (room: Sea) => string | null;
  /** Called when the item is used. */
  used?: () => void;
  sound?: string;
  /** The animation over the cannon of the player who calls. */
  show?: string;
}

/** If so many fish or more are on the screen, a lamp can't be used. */
const crowd = 20;

/** Neither a lamp nor a horn can be used while one of these is in the sea. */
const marshals: readonly number[] = [GreatFish.YoungMarshal, GreatFish.Marshal, GreatFish.LadySkeleton];

const holds = ({ fish }: Sea, ...kinds: readonly number[]) => fish.getAllFishes().some(({ kindId }) => kinds.includes(kindId));

/** A horn can't be used while a boss is in the sea, or the temple's money tree. */
function bossRefusal(sea: Sea): string | null {
  if (sea.fish.getBossFishesCount().cnt > 0 || holds(sea, ...marshals, GreatFish.RootedMoneyTree)) return 'tip_47';
  // While the whole table hunts the toad that was bet on, no boss can be called.
  return holds(sea, GreatFish.ColorfulToad) || sea.pushes.awaitedBoss ? 'tip_55' : null;
}

/** Calls that change the sea are only refused because of the black tortoise. */
function tortoiseRefusal(sea: Sea): string | null {
  return holds(sea, GreatFish.BlackTortoise) || sea.pushes.awaitedBoss === GreatFish.BlackTortoise ? 'tip_47' : null;
}

/** A lamp can't be used in a crowded sea. The player's first lamp can. */
function lampRefusal(sea: Sea): string | null {
  if (holds(sea, ...marshals)) return 'tip_539';
  return NewHandData.readUseShendeng() && sea.fish.getAllFishesInScreen() >= crowd ? 'tip_53' : null;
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
    used: () => NewHandData.saveUseShendeng(),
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
