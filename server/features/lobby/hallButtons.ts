import { type HallBtnRow, HallBtnType, type HallButton, hallButtonIds } from '#rules/lobby';

type Row = [name: HallButton, picture: string, limits?: Partial<HallBtnRow>];

/** The multiple from which on the lobby shows festivals. The first sea has none. */
const festive = 100;

/** The buttons in the drawer of free gifts. */
const free: Row[] = [
  ['btnChkin', 'signin'],
  ['btnOntimereward', 'online'],
  ['pigBtn', 'piggy'],
  ['exchangeBtn', 'exchange'],
  ['btn_red', 'share'],
  ['shareBtn', 'invite'],
];

/** The buttons in the drawer "More". */
const more: Row[] = [
  ['caiShenBtn', 'wealth'],
  ['findDragonBtn', 'hunt'],
  ['growBtn', 'growth'],
  ['SaiJiBtn', 'season'],
  ['ArtifactBtn', 'artifact'],
  ['seriousShopBtn', 'secret'],
  ['coinCritBtn', 'crit'],
];

const drawer = (rows: readonly Row[]): Partial<HallBtnRow> => ({
  Type: HallBtnType.drawer,
  DrawerContain: rows.map(([name]) => hallButtonIds[name]).join(),
});

const [inside, left, bottom, right] = [0, 1, 2, 3];

/** The buttons of the lobby, by bars and in their order. The buttons of festivals are shown only while these run. */
const bars: [section: number, rows: Row[]][] = [
  [
    left,
    [
      ['goldBtn', 'free', drawer(free)],
      ['vipBtn', 'vip'],
      ['goldCardBtn', 'card'],
      ['rankBtn', 'rank', { MultipleLimit: 50 }],
    ],
  ],
  [
    bottom,
    [
      ['bagBtn', 'bag'],
      ['giftBtn', 'gift'],
      ['taskBtn', 'task'],
      ['mailBtn', 'mail'],
    ],
  ],
  [
    right,
    [
      ['qixiJNHBtn', 'carnival', { activeId: 3065, MultipleLimit: festive }],
      ['btnHHYY', 'moon', { activeId: 3071, MultipleLimit: festive }],
      ['newPlayerTaskBtn', 'newbie'],
      ['activityBtn', 'activity'],
      ['moreBtn', 'more', { ...drawer(more), MultipleLimit: 100 }],
    ],
  ],
  [inside, [...free, ...more]],
];

export const hallButtons: HallBtnRow[] = bars.flatMap(([Section, rows]) =>
  rows.map(([NodeName, ResName, limits], i) => ({
    Id: hallButtonIds[NodeName],
    Type: Section === inside ? HallBtnType.inside : HallBtnType.plain,
    Section,
    Order: i + 1,
    NodeName,
    ResName,
    MultipleLimit: 0,
    VipLimit: 0,
    ...limits,
  })),
);
