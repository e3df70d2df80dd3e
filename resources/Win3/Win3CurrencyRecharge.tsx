/*
 * Joins two layouts from other windows, the VIP progress and the voucher list, in one window. The
 * owned vouchers are placed at y = 202, the row of the VIP progress, and not inside the list's
 * panel.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import { prefab } from '#prefab/kit/index';
import { Win3CurrencyRecharge } from '#views/shop/Win3CurrencyRecharge';
import { vouchers } from '../Win1/Shop/ShopVouchers';
import { vipWay } from '../Win1/VipPower/VipPowerShow';

/** Sells vouchers, and shows the progress to the next VIP level. */
export default prefab(Win3CurrencyRecharge, ({ Window, Use, Frame, Button }) => (
  <Window theme="everyday" title="title_vouchers" width={920}>
    <Frame look="row" width={858} height={86} y={202} />
    <Use prefab={vipWay(200)} x={-26} y={202} />
    <Button text="ui_vip" look="yellow" small width={176} height={56} x={330} y={202} click="onVipPowerBtnClicked" />
    <Frame look="panel" width={858} height={424} y={-64} />
    <Use prefab={vouchers({ columns: 5, width: 852, height: 424, y: -64, owned: { x: -334, y: 202 } })} bind="vouchers" />
  </Window>
));

/**
 * Takes no root, because it works through the shared PlayerRecord and not through a method of the
 * window.
 */
export const sample = () => PlayerRecord.replace({ VipLevel: 3, TotalRecharge: 250, SMoney: 320, PropInfo: [], CrabProp: [] });
