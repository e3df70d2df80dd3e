import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ShopVouchers } from '#views/shop/ShopVouchers';

interface Place {
  columns: number;
  width: number;
  height: number;
  /** `y` is the middle of the list, and `owned` the place of the number of vouchers that the player owns. */
  y: number;
  owned: { x: number; y: number };
  /** Whether a text says what vouchers are for. */
  isTold?: boolean;
}

/** Vouchers for money. */
export const vouchers = ({ columns, width, height, y, owned, isTold = false }: Place) =>
  prefab(ShopVouchers, ({ Node, Count, Text, Packs }) => (
    <Node>
      <Count bind="owned" icon="res/ui/goods/spot_1" iconScale={0.42} string="" width={158} {...owned} />
      {isTold && <Text text="CfgItem1822" size={23} align="left" outline={dark} width={460} height={32} x={owned.x + 110} y={owned.y} />}
      <Packs look="fullHeaps" bind="list" columns={columns} gap={6} padding={10} width={width} height={height} y={y} />
    </Node>
  ));

export default vouchers({ columns: 4, width: 694, height: 428, y: -28, owned: { x: -240, y: 214 }, isTold: true });
