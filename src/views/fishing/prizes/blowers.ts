/** A great one whose end is a series of blows, each of which adds to the win. */
export interface Blower {
  skeleton: string;
  /** What it plays for its blows, in turn; after how many seconds a blow hits. */
  blows: readonly string[];
  hits: number;
  /** With the last blow, if that is another one. */
  ends?: string;
  /** How large it is, and how high it stands over the middle. */
  size?: number;
  y?: number;
  sounds: { begins?: string; hits: string };
  panel: Panel;
}

interface Panel {
  /** The picture after so many blows. */
  picture: (blow: number) => string;
  /** How far the number's field lies above the picture's lower edge, or, negative, below its middle. */
  field: { fromFoot: number } | { fromMiddle: number };
}

const palace = (level: number): Blower => ({
  skeleton: `SpineFish/longnv${level}`,
  blows: ['animation'],
  hits: 0.7,
  size: 0.9,
  sounds: { begins: `effect/empress/lgnh${level}d`, hits: 'effect/empress/jsgongji1' },
  panel: { picture: (blow) => `res/img/empress/ZP_${Math.min(9, 3 * level - 3 + blow)}`, field: { fromMiddle: 7 } },
});

const rockStar: Blower = {
  skeleton: 'res/ani/newfishani/kulou',
  blows: ['tanzou2', 'tanzou3'],
  hits: 1,
  ends: 'duantou',
  sounds: { hits: 'effect/kulou/rock_baoji_k' },
  panel: { picture: (blow) => `res/img/activity/3045/ZP${Math.min(9, 2 * blow)}`, field: { fromMiddle: -10 } },
};

const dragonGod: Blower = {
  skeleton: 'res/ani/newfishani/longshendaj',
  blows: ['gongji'],
  hits: 0.9,
  ends: 'jiesuang',
  sounds: { hits: 'effect/bossDragon/L_attack' },
  panel: { picture: () => 'res/img/bossDragon/coinBg2', field: { fromMiddle: -5 } },
};

/** By kind. */
export const blowers: Readonly<Record<number, Blower>> = {
  200: dragonGod,
  1810: dragonGod,
  320: {
    skeleton: 'SpineFish/zhinv',
    blows: ['idle'],
    hits: 0.7,
    y: -130,
    sounds: { hits: 'effect/znjiesuan1' },
    panel: { picture: (blow) => `res/img/empress/ZP_${blow < 5 ? 8 : 9}`, field: { fromMiddle: 7 } },
  },
  600: palace(1),
  610: palace(2),
  620: palace(3),
  700: {
    skeleton: 'res/ani/newfishani/chuzi',
    blows: ['a'],
    hits: 0.55,
    y: 60,
    sounds: { begins: 'effect/thor/cz_ju', hits: 'effect/thor/cz_zaxia' },
    panel: { picture: () => 'res/img/thor/thorTip', field: { fromFoot: 118 } },
  },
  1100: rockStar,
  1121: rockStar,
  1200: {
    skeleton: 'res/ani/newfishani/niu',
    blows: ['tiao2', 'tiao3'],
    hits: 0.7,
    ends: 'dunxia',
    sounds: { begins: 'effect/cow/Niu_jiao', hits: 'effect/cow/Niu_jishu' },
    panel: { picture: () => 'res/img/cow/img_2', field: { fromFoot: 84 } },
  },
};
