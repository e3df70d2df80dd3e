import { GreatFish } from '#rules/GreatFish';
import type { FishRow } from '#rules/Tables';

/** A strip of pictures: its atlas, and the beginning of the pictures' names. */
export interface Strip {
  atlas: string;
  stem: string;
}

/** The names of a skeleton's animations. If the skeleton lacks one, it isn't played. */
export interface Moves {
  /** Plays once when the fish comes. */
  comes?: string;
  /** When the fish comes, shots fly through it for as long as these animations take. */
  unhurt?: readonly string[];
  swims: string;
  /** Plays once every few seconds. */
  suffers?: string;
  dies?: string;
  /** A caught fish disappears at once, because its show takes its place. */
  vanishes?: boolean;
  /** An explosion plays when the fish dies. */
  explodes?: boolean;
  leaves?: string;
  /** A beaten boss strikes for its catcher with these in turn. The last strike may have an animation of its own. */
  strikes?: readonly string[];
  strikesLast?: string;
  /**
   * What plays when the fish pays a part of its worth: one animation once, then the one with which it swims on, a sound, and an effect on
   * the fish, as path and animation.
   */
  struck?: (params: readonly number[]) => [once: string, then: string, sound?: string, burst?: readonly [string, string]] | null;
}

export interface Bones {
  /** Possible paths of the skeleton. Only one of them exists. */
  skeletons: readonly string[];
  moves: Moves;
}

const folders = ['SpineFish', 'res/ani/newfishani', 'res/temple/fishani', 'res/ani/heroes'];
const yearBeasts = ['ns_1_lv', 'ns_1_lan', 'ns_1_zi', 'ns_2_hui', 'ns_2_zi', 'ns_2_hong'];

const usual: Moves = { comes: '1', swims: 'animation', dies: 'die' };

/** Skeletons whose animations have other names than the usual ones. */
const own: Readonly<Record<string, Moves>> = {
  bajie2: { swims: 'float', vanishes: true, explodes: true },
  chuzi: { swims: 'animation', strikes: ['a'] },
  danyao: { swims: 'animation2', vanishes: true },
  duck: { swims: 'start4' },
  fish_dragon: { comes: '1', swims: 'stand', dies: '3', leaves: '3', strikes: ['2'] },
  haixiang: { swims: 'tanzou1', dies: 'xiaoshi' },
  bingfenghuang: { ...usual, vanishes: true },
  huofenghuang: { ...usual, vanishes: true },
  jubaopen: { swims: '1', dies: '3', struck: ([isGreat]) => (isGreat === 1 ? ['2', '1', 'effect/Jbp1'] : null) },
  kulou: { comes: 'chuxian', swims: 'tanzou1', dies: 'chenggong', leaves: 'xiaoshi', strikes: ['tanzou3', 'tanzou2'] },
  longshendaj: {
    comes: 'chuchang',
    swims: 'daiji2',
    dies: 'jiesuang',
    leaves: 'taopao',
    struck: () => ['gongji', 'daiji2'],
    strikes: ['gongji'],
  },
  mhxy: { swims: 'animation3', vanishes: true },
  mermaidqueen: { ...usual, vanishes: true },
  moonlady: { swims: 'idle', vanishes: true },
  niu: { swims: 'pao', dies: 'dunxia', struck: () => ['zhengzha', 'pao'] },
  niumowang: { comes: '1', swims: 'run', dies: 'die' },
  tuteng: { swims: 'run', dies: 'die+baojinbi' },
  weibing: { swims: 'run2', dies: 'die2' },
  whitetiger: { swims: '1', vanishes: true },
  wukong: { swims: 'idle', vanishes: true, explodes: true },
  xw: {
    comes: 'chuchang',
    swims: 'yidong',
    dies: 'die',
    leaves: 'taopao',
    strikes: ['jisuan'],
  },
  yuebing: { swims: 'animation', dies: 'siwnag' },
  yqs: {
    swims: 'zi',
    vanishes: true,
    struck: ([hits = 0, , gold = 0]) =>
      hits >= gold
        ? ['jinshouji', 'jin', 'yqs/yqs_jinshouji', ['res/whacamole/eft/baojb', 'animation']]
        : ['zishouji', 'zi', 'yqs/yqs_zhishouji', ['res/ani/moneytree/shubaozha', 'zi']],
  },
  zdjl: { comes: 'show', unhurt: ['show'], swims: 'idle', suffers: 'hurt', vanishes: true, explodes: true, leaves: 'leave' },
  zhinv: { swims: 'idle', strikes: ['accack1'], strikesLast: 'accack2' },
  zpy: { comes: '1', swims: 'animation', vanishes: true },
};

/** Returns where the pictures of a kind of fish are. The temple has its own pictures for some kinds. */
export function lookOf(
  { kindId, fileName, atlas, temple }: Pick<FishRow, 'kindId' | 'fileName' | 'atlas' | 'temple'>,
  inTemple = false,
): Strip | Bones {
  const beast = yearBeasts[Number(/^nian(\d)$/.exec(fileName)?.[1]) - 1];
  if (beast) return { atlas: `Game/fishuv/nianshou/${beast}/${beast}_zd`, stem: `${beast}_zd_` };
  if (inTemple && temple === 1) return { atlas: `Game/templefishuv/${fileName}`, stem: `${fileName}_` };
  const lady = /^longgongnvhuang(\d)$/.exec(fileName);
  if (lady)
    return {
      skeletons: [`SpineFish/longnv${lady[1]}`],
      moves: { comes: 'chuxian', unhurt: ['chuxian', 'animation'], swims: 'animation', leaves: 'xiaoshi' },
    };
  if (atlas) return { atlas: `Game/fishuv/${atlas}`, stem: `${fileName}_` };
  // The seven guards of the tortoise. They must be found by kind, because one of them has the same file name as the bull.
  if (kindId > GreatFish.BlackTortoise && kindId <= GreatFish.SunRat) return { atlas: 'res/img/xuanWu', stem: fileName };
  return { skeletons: folders.map((folder) => `${folder}/${fileName}`), moves: own[fileName] ?? usual };
}
