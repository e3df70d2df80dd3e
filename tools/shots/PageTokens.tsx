/*
 * Builds a page with one large prize at the left and a grid of goods at the right, under a balance
 * and a date, and exports it wrapped by `centreWindow`. The prize is fixed in the markup with its
 * own price, while the grid is filled by `sample` from `goods`.
 */
import type { Offer } from '#common/forms/BarterOffer';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { chooseTab, Shown } from './pages/Shown';

const dark = 0x071a38;

/** A shop for tokens, and its best piece in a golden frame. */
const page = prefab(Shown, ({ Page, Prize, Picture, Text, Price, Count, Period, Glint, Barter }) => (
  <Page theme="festival">
    <Prize width={250} height={516} x={-231} color={0xff6a34} rays={0xffe07a}>
      <Picture src="res/img/pao/v10263" scale={1.26} y={84} />
      <Text
        text="CfgCannonAndWing1065"
        size={26}
        lineHeight={29}
        outline={0x6e0a10}
        fade={0xffe27a}
        width={216}
        height={62}
        wrap
        y={-104}
      />
      <Text string="1/1" size={23} outline={dark} y={-150} />
      <Price
        look="green"
        coin="res/img/item/item_10585"
        cost="300"
        small={false}
        size={30}
        width={210}
        height={68}
        y={-202}
        click="tapped"
      />
      <Glint x={-80} y={180} />
      <Glint x={86} y={90} after={1.5} />
    </Prize>
    <Count icon="res/img/item/item_10585" iconScale={0.56} string="146" plus="tapped" width={170} x={2} y={238} />
    <Period string="2027.02.14" width={190} x={258} y={238} />
    <Barter cards columns={3} buy="tapped" width={460} height={466} x={132} y={-24} />
  </Page>
));

export default centreWindow(page, 'activity_3027', 'activity_3028');

/**
 * Id, count, price and limit, as `sample` unpacks them. Nine goods in three columns make three
 * rows.
 */
const goods = [
  [10341, 1, 260, 1],
  [10018, 2, 80, 5],
  [10041, 1, 72, 5],
  [0, 5_000_000, 50, 5],
  [1, 100, 40, 5],
  [10017, 3, 24, 5],
  [10003, 10, 12, 5],
  [10000, 10, 12, 5],
  [2, 20, 8, 5],
] as const;

export const sample = (root: Node) => {
  // The page's own markup has no tabs, so this concerns the window around it, which was given two
  // names.
  chooseTab(root, 1);
  // Item 10585 and the 146 in hand match the Count tag, whose text is fixed, so change both. At
  // 146 the first good (260) is too dear and the second (80) is not. Index 5 shows a limit used
  // up, [5, 5]; this holds only while that entry's limit is 5.
  root.getComponentInChildren(Rows)?.fill(
    goods.map(
      ([id, count, price, limit], i): Offer => ({
        cost: [10585, price],
        have: 146,
        awards: [id, count],
        limit: [i === 5 ? 5 : 0, limit],
      }),
    ),
  );
};
