import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { passes } from '#rules/season';
import { Win4SJBuyGift } from '#views/season/Win4SJBuyGift';

/** Sells ten levels of the season at once. */
export default prefab(Win4SJBuyGift, ({ Window, Frame, Picture, Rays, Text, Buy, Button, Row }) => (
  <Window theme="vip" title="CfgPreferential1565" width={760} height={500}>
    <Rays width={300} x={-236} y={40} color={0xffb0ff} />
    <Picture src="res/img/saiji/benefit_1" scale={1.8} x={-236} y={40} />
    <Frame look="panel" width={440} height={260} x={120} y={40} />
    <Text bind="priceLab" text="" size={25} lineHeight={32} outline={dark} width={410} height={244} wrap x={120} y={40} />
    <Row gap={30} height={76} fit y={-160}>
      <Button text="common_7" look="blue" width={230} height={72} size={30} click="close" />
      <Buy bind="payBtn" goods={passes.levels} look="green" size={32} width={270} height={76} ordered="onBuyBtnClicked" />
    </Row>
  </Window>
));
