/*
 * Sets the limits for the tables of rooms, seas, fish, bosses and paths. Columns that point to
 * fish or prompts take their permitted ids from the loaded tables, so a row removed there can make
 * a row elsewhere fail.
 */
import {
  either,
  flag,
  idIn,
  item,
  itemCounts,
  key,
  list,
  name,
  path,
  record,
  type Schema,
  size,
  sound,
  tables,
  text,
  tuple,
  whole,
} from '../testing/checks';

/**
 * `CfgStart` repeats these limits for its own `Level`; a fifth level has to be let in at both
 * places.
 */
const level = whole(1, 4);
/**
 * Shared by seas and bosses: a lower-case word with levels after it. ['abc', 1, 4] has valid
 * levels, but a 5 would fail.
 */
const inRooms = list(tuple([path(/^[a-z]+$/), level, level, level], 1));
/**
 * The limits apply to the number of points as well as to their coordinates: points(2, 3) takes a
 * path of two or three points and refuses one of four.
 */
const points = (least: number, most: number) => list(record({ X: whole(-3400, 4536), Y: whole(-1500, 1902) }), least, most);

/**
 * `region` is a pair of numbers from 10 up, or an empty list. `OutPrompt` takes 8 even if no
 * prompt has that Id. The ID ranges of the three path tables don't overlap, so an ID belongs to
 * one table only; a simple path numbered 174 needs a higher limit first. `CfgLongGongNv` has no
 * handwritten row type, so its checks here also decide the type of its rows.
 */
export default {
  CfgStart: {
    ID: whole(1),
    GameName: path(/^[a-z]+$/),
    Level: whole(1, 4),
    MinCannon: whole(0, 310000),
    MaxCannon: whole(0, 310000),
    MinScoreLimit: whole(),
    MaxScoreLimit: whole(),
    MinVipLimit: whole(0, 12),
    ServerIDA: whole(1, 198),
    ServerIDB: whole(1, 298),
    region: either(tuple([whole(10), whole(10)]), list(whole(), 0, 0)),
    OutPrompt: list(idIn([...tables.CfgOutPrompt.map((row) => row.Id), 8])),
    desc: key,
    fish_show: list(tuple([idIn(tables.CfgFish.map((row) => row.kindId)), name, key], 2)),
    prize_show: itemCounts,
  },
  CfgOutPrompt: {
    Id: whole(1),
    TargetTitle: name,
    GoType: whole(1, 3),
    GoTarget: whole(10001, 30016),
    ShowPrize: list(tuple([item, whole(1)]), 1, 4),
  },
  CfgSea: {
    name: path(/^[a-z]+$/),
    rooms: inRooms,
    scene: whole(0, 3),
    kinds: list(idIn(tables.CfgFish.map((row) => row.kindId)), 0),
    light: path(/^#[0-9a-f]{6}$/),
    pace: whole(10, 100),
    specks: tuple([whole(0, 60), whole(-100, 100), whole(0, 40)]),
  },
  CfgFish: {
    kindId: whole(1),
    fishName: name,
    fileName: path(/^\w+$/),
    atlas: path(/^\w*$/),
    swim: tuple([whole(0, 9999), whole(0, 9999)]),
    scale: size,
    speed: whole(1),
    Type: whole(),
    order: whole(),
    lock_order: whole(),
    circle: list(whole(-500, 500)),
    vertex: list(whole(-500, 500)),
    direction: whole(0, 3),
    fish_shadow: flag,
    fish_action: whole(0, 2),
    temple: flag,
    audio: text,
    boom_audio: flag,
    robmsg: whole(0, 100),
    msgtips: list(whole(1, 9)),
    effect1: whole(0, 100),
    effect2: flag,
    effect3: flag,
    effect4: flag,
    effect5: flag,
    effect6: flag,
    effect7: flag,
    effect8: flag,
    coinsfont: size,
    coin_audio: text,
    shake: whole(0, 2),
  },
  CfgLongGongNv: {
    Id: whole(1),
    type: whole(1, 103),
    aniName: path(/^[a-z]+\d?$/),
    startId: whole(1001, 6001),
    longness: whole(1, 99),
    speed: whole(1, 60),
    atlas: path(/^\w*$/),
  },
  CfgBossComing: {
    Id: whole(1),
    kindId: idIn(tables.CfgFish.map((row) => row.kindId)),
    rooms: inRooms,
    BossName: path(/^\w+$/),
    icon: path(/^\d*$/),
    type: whole(0, 4),
    title1: key,
    title2: key,
    title3: key,
    audio: list(sound, 0),
  },
  CfgFishPath: { ID: whole(1, 173), path: points(1, 10) },
  CfgFishArrayPath: { ID: whole(200, 211), path: points(2, 3) },
  CfgComposePath: { ID: whole(10000), path: list(record({ loop: whole(1), time: whole(1), path: points(2, 2) }), 4, 6) },
} satisfies Schema<
  | 'CfgStart'
  | 'CfgSea'
  | 'CfgOutPrompt'
  | 'CfgFish'
  | 'CfgBossComing'
  | 'CfgLongGongNv'
  | 'CfgFishPath'
  | 'CfgFishArrayPath'
  | 'CfgComposePath'
>;
