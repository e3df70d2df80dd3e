import { type HallBtnRow, HallBtnType } from '#rules/lobby';

type Row = [id: number, name: string, picture: string, limits?: Partial<HallBtnRow>];

/** The multiple from which on the lobby shows festivals. The first sea has none. */
const festive = 100;

const [inside, left, bottom, right] = [0, 1, 2, 3];

/** The buttons of the lobby, by bars and in their order. The buttons of festivals are shown only while these run. */
const bars: [section: number, rows: Row[]][] = [
  [
    left,
    [
      [1, 'goldBtn', 'free', { Type: HallBtnType.drawer, DrawerContain: '4,2,18,3,25,26' }],
      [5, 'vipBtn', 'vip'],
      [6, 'goldCardBtn', 'card'],
      [9, 'rankBtn', 'rank', { MultipleLimit: 50 }],
    ],
  ],
  [
    bottom,
    [
      [11, 'bagBtn', 'bag'],
      [12, 'giftBtn', 'gift'],
      [13, 'taskBtn', 'task'],
      [15, 'mailBtn', 'mail'],
    ],
  ],
  [
    right,
    [
      [19, 'qixiJNHBtn', 'carnival', { activeId: 3065, MultipleLimit: festive }],
      [21, 'btnHHYY', 'moon', { activeId: 3071, MultipleLimit: festive }],
      [17, 'newPlayerTaskBtn', 'newbie'],
      [14, 'activityBtn', 'activity'],
      [23, 'moreBtn', 'more', { Type: HallBtnType.drawer, DrawerContain: '10,8,7,20,16,24,22', MultipleLimit: 100 }],
    ],
  ],
  [
    inside,
    [
      [4, 'btnChkin', 'signin'],
      [2, 'btnOntimereward', 'online'],
      [18, 'pigBtn', 'piggy'],
      [3, 'exchangeBtn', 'exchange'],
      [25, 'btn_red', 'share'],
      [26, 'shareBtn', 'invite'],
      [10, 'caiShenBtn', 'wealth'],
      [8, 'findDragonBtn', 'hunt'],
      [7, 'growBtn', 'growth'],
      [20, 'SaiJiBtn', 'season'],
      [16, 'ArtifactBtn', 'artifact'],
      [22, 'coinCritBtn', 'crit'],
      [24, 'seriousShopBtn', 'secret'],
    ],
  ],
];

export const hallButtons: HallBtnRow[] = bars.flatMap(([Section, rows]) =>
  rows.map(([Id, NodeName, ResName, limits], i) => ({
    Id,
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
