import { prefab } from '#prefab/kit/index';
import { Win1VipPower } from '#views/vip/Win1VipPower';

/** The VIP levels: their advantages, packs and gifts, and the monthly draw. */
export default prefab(Win1VipPower, ({ Window, Pages }) => (
  <Window theme="vip" title="ui_vip">
    <Pages
      y={-37}
      tabWidth={176}
      tabs={[
        { text: 'tip_323', page: 'Win1/VipPower/VipPowerShow' },
        { text: 'tip_324', page: 'Win1/VipPower/VipUpGift', red: ['vipPower', 1], point: 17 },
        { text: 'tip_325', page: 'Win1/VipPower/VipGift', point: 18 },
        { text: 'tip_326', page: 'Win1/VipPower/LuckyGift', point: 19 },
      ]}
    />
  </Window>
));

export { sample } from './VipPower/VipPowerShow';
export { answers } from './VipPower/VipUpGift';
