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
  /** A room. For the kind "by" the table has three copies of the four levels, one after another: see `FuncCfg.getServerCfg`. */
  CfgStart: {
    ID: whole(1),
    GameName: path(/^[a-z]+$/),
    Level: whole(1, 4),
    MinCannon: whole(0, 310000),
    MaxCannon: whole(0, 310000),
    /** The least gold to enter, and the most gold that a player may have, with 0 for no limit. */
    MinScoreLimit: whole(),
    MaxScoreLimit: whole(),
    MinVipLimit: whole(0, 12),
    /** The number of the room's game server, for each kind of deployment. */
    ServerIDA: whole(1, 198),
    ServerIDB: whole(1, 298),
    /** The lowest and the highest multiple for which quick start chooses this room. It is empty if quick start never does. */
    region: either(tuple([whole(10), whole(10)]), none),
    /** What players are offered when they want to leave the room: ids of `CfgOutPrompt`. */
    OutPrompt: list(either(rowOf('CfgOutPrompt'), whole(8, 8))),
    desc: key,
    /** The fish that the room is known for: their kinds, names and notes. */
    fish_show: list(tuple([rowOf('CfgFish'), name, key], 2)),
    prize_show: itemCounts,
  },
  /** Something that is offered to a player who wants to leave a room. */
  CfgOutPrompt: {
    Id: whole(1),
    TargetTitle: name,
    GoType: whole(1, 3),
    GoTarget: whole(10001, 30016),
    ShowPrize: list(tuple([item, whole(1)]), 1, 4),
  },
  /** The background behind the fish. Its pictures are in `res/bg/<name>`. `Sea` shows it. */
  CfgSea: {
    name: path(/^[a-z]+$/),
    /** The rooms with this background. */
    rooms: inRooms,
    /** The scene to which the server changes a room for a while. 1: the Rock Star's. 2: the dragon's. 0: none. */
    scene: whole(0, 3),
    /** Bosses that bring this background. It covers the room's own one while one of them is there. */
    kinds: list(rowOf('CfgFish'), 0),
    /** The colour of the light, for example "#e8ffff". */
    light: path(/^#[0-9a-f]{6}$/),
    /** How many seconds the layers take to drift to one side and back. */
    pace: whole(10, 100),
    /** Particles that float in the water: how many, how far they rise in a second (or sink, if it is negative), and how far they sway. */
    specks: tuple([whole(0, 60), whole(-100, 100), whole(0, 40)]),
  },
  CfgFish: {
    kindId: whole(1),
    fishName: name,
    /** The name of the skeleton, or the beginning of the pictures' names. */
    fileName: path(/^\w+$/),
    /** The atlas of the pictures, or "" for a skeleton. */
    atlas: path(/^\w*$/),
    /** The numbers of the first and the last picture. */
    swim: tuple([whole(0, 9999), whole(0, 9999)]),
    scale: size,
    speed: whole(1),
    /** The `FishRole` of the ladies of the dragon palace, or 0 for all other fish. */
    Type: whole(),
    /** The fish's depth among the others, and the order in which automatic aiming chooses its target. */
    order: whole(),
    lock_order: whole(),
    /** The areas in which a bullet hits: circles as x, y and radius, and the corners of a polygon as x and y. */
    circle: list(whole(-500, 500)),
    vertex: list(whole(-500, 500)),
    /**
     * How the fish turns on its path. 0: it leans and looks to the side. 1: it only looks to the side. 2: it is seen from above and points
     * ahead. 3: it never turns.
     */
    direction: whole(0, 3),
    fish_shadow: flag,
    /** 0: the fish spins when it dies. */
    fish_action: whole(0, 2),
    /** 1: the fish has pictures of its own in the temple. */
    temple: flag,
    /** The names of the fish's voices, separated by commas. */
    audio: text,
    boom_audio: flag,
    /** How many percent of these fish say something, and the types of what they say. */
    robmsg: whole(0, 100),
    msgtips: list(whole(1, 9)),
    /** How many coins the fish drops. */
    effect1: whole(0, 100),
    /** 1: the fish's death looks great (`effect2`), or a plate with its name shows the win (`effect3`). The others have no effect. */
    effect2: flag,
    effect3: flag,
    effect4: flag,
    effect5: flag,
    effect6: flag,
    effect7: flag,
    effect8: flag,
    /** The size of the number that shows the gold for the fish. */
    coinsfont: size,
    coin_audio: text,
    /** 1: the screen shakes when the fish dies. */
    shake: whole(0, 2),
  },
  /** A fish that is announced when it comes, and that has music of its own. */
  CfgBossComing: {
    Id: whole(1),
    kindId: rowOf('CfgFish'),
    /** The rooms in which the fish is a boss. Elsewhere it is an ordinary one. */
    rooms: inRooms,
    BossName: path(/^\w+$/),
    /** The boss's picture on the banner, or "" for the usual skull. */
    icon: path(/^\d*$/),
    /** The lines of the banner. 0: none. 1: one. 2: two. 3: two, with room for a number at the end. 4: three. */
    type: whole(0, 4),
    /** In these texts, `{a}` is replaced by the fish's name. */
    title1: key,
    title2: key,
    title3: key,
    /** One of these sounds is played while the boss is there. */
    audio: list(sound, 0),
  },
  /** The path of a fish: the control points of a curve, in a space of 1136 × 640. */
  CfgFishPath: { ID: whole(1, 173), path: points(1, 10) },
  /** The paths of whole formations. */
  CfgFishArrayPath: { ID: whole(200, 211), path: points(2, 3) },
  /** The path of a fish that consists of several parts. */
  CfgComposePath: { ID: whole(10000), path: list(record({ loop: whole(1), time: whole(1), path: points(2, 2) }), 4, 6) },
} satisfies Columns;
