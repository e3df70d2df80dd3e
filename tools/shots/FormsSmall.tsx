/*
 * Shows the compact variants of three forms, small packs, a short exchange column and quest rows
 * with points, each on its own panel. As the layout holds no data, sample must run on the built
 * tree: it takes the Rows components in tree order and fills each with an array of the matching
 * type.
 */
import type { Offer } from '#common/forms/BarterOffer';
import type { Claim } from '#common/forms/ClaimRow';
import type { Pack } from '#common/forms/PackCard';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Shown } from './Shown';

/** Forms for narrow places: single goods, exchanges in a column, and quests that bring points. */
export default prefab(Shown, ({ Node, Frame, Packs, Barter, Claims }) => (
  <Node>
    <Frame look="panel" width={650} height={470} x={-320} y={110} />
    <Packs look="small" buy="tapped" width={644} height={466} x={-320} y={110} />
    <Frame look="panel" width={270} height={470} x={156} y={110} />
    <Barter short buy="tapped" width={262} height={464} x={156} y={110} />
    <Frame look="panel" width={936} height={230} x={-177} y={-250} />
    <Claims points claim="tapped" go="tapped" width={928} height={224} x={-177} y={-250} />
  </Node>
));

export const sample = (root: Node) => {
  // Depends on Packs, Barter and Claims standing in this order in the layout. All three are plain
  // Rows here, so the compiler can't notice a swap.
  const [packs, barter, claims] = root.getComponentsInChildren(Rows);
  // Between them the four packs cover an old price, a seal, a tag, a lock, and a limit that is
  // untouched, half used or full. Goods 7072 appears twice, so goods is no unique key in this
  // list.
  packs?.fill([
    { goods: 7072, title: 'CfgItem1410', awards: [ItemId.Gold, 5_000_000], was: '$1.99', seal: '-50%', limit: [0, 2] },
    { goods: 7073, title: 'CfgItem1411', awards: [ItemId.Diamonds, 300], limit: [1, 2] },
    { goods: 7074, title: 'CfgItem1425', awards: [ItemId.GoldBullet, 1], was: '$9.99', limit: [0, 1], locked: 'ui_shop_locked' },
    { goods: 7072, title: 'CfgItem1412', awards: [ItemId.Tickets, 500], tag: 'game_1281', limit: [3, 3] },
  ] satisfies Pack[]);
  // Only the first offer can be paid: 148 covers 100, while 90 is short of 250 and 1500 is short
  // of 2000. The second has a full limit as well, so it shows both conditions at once.
  const offers: Offer[] = [
    { cost: [ItemId.RosePiece, 100], have: 148, awards: [ItemId.Rose, 1], limit: [0, 5] },
    { cost: [ItemId.MoonPoints, 250], have: 90, awards: [ItemId.Gold, 250_000], limit: [5, 5] },
    { cost: [ItemId.Tickets, 2000], have: 1500, awards: [ItemId.GoldBullet, 1], limit: [0, 1] },
  ];
  barter?.fill(offers);
  // The state is written by hand and not worked out from the counts, so keep them in step: 3 of 3
  // goes with claim, 18 of 30 with go. Only the second row has a lead.
  claims?.fill([
    { text: 'CfgNewUserTask1016', have: 3, need: 3, awards: [ItemId.Gold, 30_000], points: 20, state: 'claim' },
    { text: 'CfgNewUserTask1017', have: 18, need: 30, awards: [ItemId.Scatter, 10], points: 150, state: 'go', lead: 'game_1071' },
  ] satisfies Claim[]);
};
