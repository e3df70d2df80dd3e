/*
 * Lays out three pack lists and three exchange lists on panels, and fills them with made-up goods.
 * The prefab only places the empty forms; the rows come later, when sample is given the built
 * root, finds the Rows components under it and hands each its own array. Nothing but tree order
 * ties a form to its data, so layout and sample must change together.
 */
import type { Offer } from '#common/forms/BarterOffer';
import type { Pack } from '#common/forms/PackCard';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Shown } from './Shown';

/** Forms for buying and exchanging, filled with examples. */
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

/**
 * Shared by three of the lists, so a change here shows in each. Awards may be one tuple, as in the
 * last pack, or a list of tuples. A third number in a tuple is a time in seconds: 7 * 86_400 is
 * 604,800, or seven days.
 */
const packs: Pack[] = [
  {
    goods: 9022,
    title: 'game_1283',
    awards: [
      [ItemId.Gold, 1_200_000],
      [ItemId.Diamonds, 60],
      [ItemId.GoldenMooncake, 20],
    ],
    limit: [1, 3],
    tag: 'game_1281',
    seal: '+20%',
  },
  {
    goods: 7002,
    title: 'game_1283',
    awards: [
      [ItemId.Gold, 6_000_000],
      [ItemId.Diamonds, 280],
      [ItemId.GoldenMooncake, 60],
      [10204, 1, 7 * 86_400],
    ],
    note: 'game_1286',
    was: '$9.99',
    limit: [0, 1],
  },
  { goods: 7003, title: 'game_1283', awards: [ItemId.GoldDiamondPass, 6], locked: 'ui_shop_locked' },
];

export const sample = (root: Node) => {
  // The names follow the order of the Packs and Barter tags above: cards, lines and great are the
  // packs, the rest the exchanges. Moving a tag without moving its name fills the wrong list. A
  // name with no match is undefined, and its fill is skipped silently.
  const [cards, lines, great, wares, barter, sets] = root.getComponentsInChildren(Rows);
  cards?.fill(packs);
  // slice keeps only the second pack, goods 7002, yet still gives an array, which fill needs.
  great?.fill(packs.slice(1, 2));
  lines?.fill(packs);
  // Three cases against a stock of 146: a cost of 80 is covered, 260 is not, and 24 is covered but
  // both numbers of its limit are 5.
  wares?.fill([
    { cost: [ItemId.NewYearToken, 80], have: 146, awards: [ItemId.GoldBullet, 2], limit: [0, 5] },
    { cost: [ItemId.NewYearToken, 260], have: 146, awards: [10341, 1], limit: [0, 1] },
    { cost: [ItemId.NewYearToken, 24], have: 146, awards: [ItemId.SilverBullet, 3], limit: [5, 5] },
  ] satisfies Offer[]);
  barter?.fill([{ cost: [ItemId.RosePiece, 100], have: 148, awards: [ItemId.Rose, 1], limit: [0, 5] }] satisfies Offer[]);
  // One offer with three costs, matching given={3} in the layout. The have list pairs with cost by
  // position: 3 of 1 lantern, 4 of 1 tangerines, but 1 of 2 dumplings, so the last one falls
  // short.
  sets?.fill([
    {
      cost: [
        [ItemId.Lantern, 1],
        [ItemId.Tangerines, 1],
        [ItemId.Dumplings, 2],
      ],
      have: [3, 4, 1],
      awards: [ItemId.NewYearToken, 12],
      limit: [1, 10],
    },
  ] satisfies Offer[]);
};
