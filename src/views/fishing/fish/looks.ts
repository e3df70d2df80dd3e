import { GreatFish } from '#rules/GreatFish';
import type { FishRow } from '#rules/Tables';

/** A strip of pictures: the atlas, and what their names begin with. */
export interface Strip {
  atlas: string;
  stem: string;
}

/** What a skeleton plays, by names of its animations. Of those that it lacks, the fish does without. */
export interface Moves {
  /** Once, when it comes. */
  comes?: string;
  /** When it comes, shots fly through it for as long as these take. */
  unhurt?: readonly string[];
  swims: string;
  /** Every so often, once. */
  suffers?: string;
  dies?: string;
  /** Its show takes its place at once. */
  vanishes?: boolean;
  /** It vanishes in an explosion. */
  explodes?: boolean;
  leaves?: string;
  /** Beaten, it strikes for its catcher with these in turn, and at the end perhaps with another one. */
  strikes?: readonly string[];
  strikesLast?: string;
  /** Once when it gives a part of what it has, and how it swims then. A burst, by path and animation, comes out of it. */
  struck?: (params: readonly number[]) => [once: string, then: string, sound?: string, burst?: readonly [string, string]] | null;
}

export interface Bones {
  /** Paths of the skeleton; only one of them exists. */
  skeletons: readonly string[];
  moves: Moves;
}

const folders = ['SpineFish', 'res/ani/newfishani', 'res/temple/fishani', 'res/ani/heroes'];
const yearBeasts = ['ns_1_lv', 'ns_1_lan', 'ns_1_zi', 'ns_2_hui', 'ns_2_zi', 'ns_2_hong'];

const usual: Moves = { comes: '1', swims: 'animation', dies: 'die' };

/** Skeletons with ways of their own. */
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

/** Where the pictures of a kind of fish are. The temple has some of its own. */
export function lookOf({ kindId, fileName, atlas, temple }: FishRow, inTemple = false): Strip | Bones {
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
  // The seven guards of the tortoise; one is named as the bull is.
  if (kindId > GreatFish.BlackTortoise && kindId <= GreatFish.SunRat) return { atlas: 'res/img/xuanWu', stem: fileName };
  return { skeletons: folders.map((folder) => `${folder}/${fileName}`), moves: own[fileName] ?? usual };
}
