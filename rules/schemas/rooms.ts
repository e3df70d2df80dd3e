import {
  type Columns,
  either,
  flag,
  item,
  itemCounts,
  key,
  list,
  name,
  none,
  path,
  record,
  rowOf,
  size,
  sound,
  text,
  tuple,
  whole,
} from '../testing/checks';

const level = whole(1, 4);
const inRooms = list(tuple([path(/^[a-z]+$/), level, level, level], 1));
const points = (least: number, most: number) => list(record({ X: whole(-3400, 4536), Y: whole(-1500, 1902) }), least, most);

export default {
  /** A room. Of the kind "by" there are three copies of the four levels, one below the other: see `FuncCfg.getServerCfg`. */
  CfgStart: {
    ID: whole(1),
    GameName: path(/^[a-z]+$/),
    Level: whole(1, 4),
    MinCannon: whole(0, 310000),
    MaxCannon: whole(0, 310000),
    /** Gold that is needed to enter, and above which a player has outgrown the room; 0 for no limit. */
    MinScoreLimit: whole(),
    MaxScoreLimit: whole(),
    MinVipLimit: whole(0, 12),
    /** Its game server on each kind of deployment. */
    ServerIDA: whole(1, 198),
    ServerIDB: whole(1, 298),
    /** Lowest and highest multiple that quick start sends here; empty when it sends none. */
    region: either(tuple([whole(10), whole(10)]), none),
    /** What is offered to players who want to leave: ids of `CfgOutPrompt`. */
    OutPrompt: list(either(rowOf('CfgOutPrompt'), whole(8, 8))),
    desc: key,
    /** Kind, name and note of the fish that the room is known for. */
    fish_show: list(tuple([rowOf('CfgFish'), name, key], 2)),
    prize_show: itemCounts,
  },
  /** Something offered to a player who wants to leave a room. */
  CfgOutPrompt: {
    Id: whole(1),
    TargetTitle: name,
    GoType: whole(1, 3),
    GoTarget: whole(10001, 30016),
    ShowPrize: list(tuple([item, whole(1)]), 1, 4),
  },
  /** What lies behind the fish; its pictures are in `res/bg/<name>`. `Sea` shows it. */
  CfgSea: {
    name: path(/^[a-z]+$/),
    /** Those that have it. */
    rooms: inRooms,
    /** The scene that the server changes a room to for a while: 1 the Rock Star's, 2 the dragon's; 0 for none. */
    scene: whole(0, 3),
    /** Bosses that bring it along. It lies over the room's own while one of them is there. */
    kinds: list(rowOf('CfgFish'), 0),
    /** The colour of its light, as "#e8ffff". */
    light: path(/^#[0-9a-f]{6}$/),
    /** Seconds in which its layers drift there and back. */
    pace: whole(10, 100),
    /** Small things that float in it: how many, how far they rise in a second (they sink if it is negative), and how far they sway. */
    specks: tuple([whole(0, 60), whole(-100, 100), whole(0, 40)]),
  },
  CfgFish: {
    kindId: whole(1),
    fishName: name,
    /** Skeleton, or stem of the frames' names. */
    fileName: path(/^\w+$/),
    /** Atlas of the frames; "" for a skeleton. */
    atlas: path(/^\w*$/),
    /** First and last frame. */
    swim: tuple([whole(0, 9999), whole(0, 9999)]),
    scale: size,
    speed: whole(1),
    Type: whole(),
    /** Depth among the fish, and the order in which automatic aim picks them. */
    order: whole(),
    lock_order: whole(),
    /** Hit areas: circles as x, y, radius, and the corners of a polygon as x, y. */
    circle: list(whole(-500, 500)),
    vertex: list(whole(-500, 500)),
    /** How it follows its way: 0 leans and looks to its side, 1 only looks there, 2 is seen from above and points ahead, 3 never turns. */
    direction: whole(0, 3),
    fish_shadow: flag,
    /** 0: spins when it dies. */
    fish_action: whole(0, 2),
    /** 1: has pictures of its own in the temple. */
    temple: flag,
    /** Names of its voices, by commas. */
    audio: text,
    boom_audio: flag,
    /** Percent of its kind that says something, and the types of what it says. */
    robmsg: whole(0, 100),
    msgtips: list(whole(1, 9)),
    /** Coins that drop from it. */
    effect1: whole(0, 100),
    /** Shows at its death, each on or off. */
    effect2: flag,
    effect3: flag,
    effect4: flag,
    effect5: flag,
    effect6: flag,
    effect7: flag,
    effect8: flag,
    /** Size of the number that shows its worth. */
    coinsfont: size,
    coin_audio: text,
    /** 1: its death shakes the screen. */
    shake: whole(0, 2),
  },
  /** A fish whose coming is announced, with music of its own. */
  CfgBossComing: {
    Id: whole(1),
    kindId: rowOf('CfgFish'),
    /** Where it is a boss. Elsewhere it is a fish like others. */
    rooms: inRooms,
    BossName: path(/^\w+$/),
    /** Its portrait on the banner; "" for the skull that all others have. */
    icon: path(/^\d*$/),
    /** Lines of the banner: 0 none, 1 one, 2 two, 3 two with room for a number at the end, 4 three. */
    type: whole(0, 4),
    /** `{a}` in them is the fish's name. */
    title1: key,
    title2: key,
    title3: key,
    /** One of these is played while it is there. */
    audio: list(sound, 0),
  },
  /** The way of one fish: the control points of a curve, in a space of 1136 × 640. */
  CfgFishPath: { ID: whole(1, 173), path: points(1, 10) },
  /** Ways of whole formations. */
  CfgFishArrayPath: { ID: whole(200, 211), path: points(2, 3) },
  /** The way of a fish that swims several legs, one after the other. */
  CfgComposePath: { ID: whole(10000), path: list(record({ loop: whole(1), time: whole(1), path: points(2, 2) }), 4, 6) },
} satisfies Columns;
