import type { Offer } from '#common/forms/BarterOffer';
import type { Pack } from '#common/forms/PackCard';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

/** Forms that sell and exchange, with something in them. */
export default prefab(Shown, ({ Node, Frame, Packs, Barter }) => (
  <Node>
    <Frame look="panel" width={746} height={410} x={-284} y={162} />
    <Packs buy="tapped" width={738} height={410} x={-284} y={162} />
    <Frame look="panel" width={746} height={310} x={-284} y={-210} />
    <Packs look="lines" buy="tapped" width={738} height={304} x={-284} y={-210} />
    <Frame look="panel" width={556} height={490} x={376} y={122} />
    <Packs look="great" buy="tapped" width={330} height={490} x={276} y={122} />
    <Barter cards buy="tapped" width={190} height={470} x={546} y={122} />
    <Frame look="panel" width={556} height={230} x={376} y={-250} />
    <Barter buy="tapped" width={548} height={114} x={376} y={-196} />
    <Barter given={3} buy="tapped" width={548} height={114} x={376} y={-304} />
  </Node>
));

const packs: Pack[] = [
  {
    goods: 9022,
    title: 'game_1283',
    awards: [
      [0, 1_200_000],
      [1, 60],
      [10775, 20],
    ],
    limit: [1, 3],
    tag: 'game_1281',
    seal: '+20%',
  },
  {
    goods: 7002,
    title: 'game_1283',
    awards: [
      [0, 6_000_000],
      [1, 280],
      [10775, 60],
      [10204, 1, 7 * 86_400],
    ],
    note: 'game_1286',
    was: '$9.99',
    limit: [0, 1],
  },
  { goods: 7003, title: 'game_1283', awards: [10723, 6], locked: 'ui_shop_locked' },
];

export const sample = (root: Node) => {
  const [cards, lines, great, wares, barter, sets] = root.getComponentsInChildren(Rows);
  cards?.fill(packs);
  great?.fill(packs.slice(1, 2));
  lines?.fill(packs);
  wares?.fill([
    { cost: [10585, 80], have: 146, awards: [10018, 2], limit: [0, 5] },
    { cost: [10585, 260], have: 146, awards: [10341, 1], limit: [0, 1] },
    { cost: [10585, 24], have: 146, awards: [10017, 3], limit: [5, 5] },
  ] satisfies Offer[]);
  barter?.fill([{ cost: [10588, 100], have: 148, awards: [10587, 1], limit: [0, 5] }] satisfies Offer[]);
  sets?.fill([
    {
      cost: [
        [10578, 1],
        [10581, 1],
        [10582, 2],
      ],
      have: [3, 4, 1],
      awards: [10585, 12],
      limit: [1, 10],
    },
  ] satisfies Offer[]);
};
