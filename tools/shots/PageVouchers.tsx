/*
 * Draws a shop window with the voucher count, a bar between two VIP levels and a grid of packs in
 * five columns. The window is part of the page itself, so the prefab is exported without a
 * wrapper. `shopPack` lays out one pack, and `sample` fills the grid through `Rows` once the tree
 * is built.
 */
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import type { Pack } from '#views/shop/packs';
import { shopPack } from '../../resources/Win1/Shop/ShopMall';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

const dark = 0x071a38;

/** Vouchers for money, and how far the next VIP level is. */
export default prefab(Shown, ({ Window, Count, Frame, Picture, Bar, Text, Rows }) => (
  <Window theme="everyday" title="title_vouchers" width={920}>
    <Frame look="row" width={858} height={78} y={206} />
    <Count icon="res/ui/goods/spot_1" iconScale={0.42} string="320" width={190} x={-316} y={206} />
    <Picture src="res/ui/fish_ui/vip3" scale={1.1} x={-158} y={206} />
    <Bar look="gold" width={420} height={32} value={0.62} x={116} y={206}>
      <Text string="620/1,000" size={23} outline={dark} y={1} />
    </Bar>
    <Picture src="res/ui/fish_ui/vip4" scale={1.1} x={378} y={206} />
    <Frame look="panel" width={858} height={428} y={-58} />
    <Rows row={shopPack} buy="tapped" columns={5} gap={6} padding={10} width={852} height={428} y={-58} />
  </Window>
));

export const sample = (root: Node) => {
  // Ten goods make two full lines of five. 7072 and 7073 come twice, so an id does not identify a
  // pack. Amounts are matched by position, and `?? 0` would serve an eleventh id.
  const goods = [7072, 7073, 7074, 7075, 7076, 7002, 7003, 9022, 7072, 7073];
  const packs = goods.map(
    (id, i): Pack => ({
      goods: id,
      picture: 'spot_1',
      amount: [10, 60, 120, 300, 500, 680, 980, 1280, 1980, 3280][i] ?? 0,
      item: 3,
      base: 0,
      percent: 0,
      more: [],
      isBought: false,
    }),
  );
  root.getComponentInChildren(Rows)?.fill(packs);
};
