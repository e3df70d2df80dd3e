/*
 * Builds a page with a season's head, two tabs, a balance, a clock and a grid of cards, then
 * exports it wrapped by `centreWindow`. The grid and the clock get their values from `sample`,
 * which works on the built tree.
 */
import type { Offer } from '#common/forms/BarterOffer';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown, startClocks } from './pages/Shown';
import { SeasonHead } from './pages/season';

/** What a season's currency buys, on two pages under its head. */
const page = prefab(Shown, ({ Page, Pages, Barter, Count, TimeLeft }) => (
  <Page theme="festival">
    <SeasonHead season={4} y={194} />
    <Pages
      panel={false}
      change="tapped"
      tabs={[{ text: 'game_90' }, { text: 'game_91' }]}
      tabWidth={176}
      width={738}
      height={330}
      y={-96}
    />
    <Count icon="res/img/item/item_5" iconScale={0.56} string="1,860" width={150} x={112} y={96} />
    <TimeLeft width={150} x={280} y={96} />
    <Barter cards columns={5} buy="tapped" width={724} height={328} y={-97} />
  </Page>
));

export default centreWindow(page, 'activity_3035');

/**
 * Each entry is id, count, price and limit, the order in which `sample` unpacks it. Ten goods in
 * five columns make two rows.
 */
const goods = [
  [10314, 1, 2000, 1],
  [10227, 1, 1800, 1],
  [10018, 2, 400, 5],
  [10041, 1, 360, 5],
  [0, 5_000_000, 250, 5],
  [1, 100, 200, 5],
  [10017, 3, 120, 5],
  [10003, 10, 60, 5],
  [10000, 10, 60, 5],
  [2, 20, 40, 5],
] as const;

/**
 * The item 5 and the 1860 in hand repeat what the Count tag shows as fixed text, so change them
 * together. At 1860 the first good (2000) is out of reach and the second (1800) is not. Index 3
 * gets [5, 5], its limit used up; the others start at 0.
 */
export const sample = (root: Node) => {
  // 268,000 seconds are 3 days, 2 hours, 26 minutes and 40 seconds.
  startClocks(root, 268_000);
  root
    .getComponentInChildren(Rows)
    ?.fill(
      goods.map(
        ([id, count, price, limit], i): Offer => ({ cost: [5, price], have: 1860, awards: [id, count], limit: [i === 3 ? 5 : 0, limit] }),
      ),
    );
};
