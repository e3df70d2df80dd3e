import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1Exchange } from '#views/gifts/Win1Exchange';

/** Exchanges codes for gifts. */
export default prefab(Win1Exchange, ({ Window, HeroPlace, Picture, Edit, Text, Button }) => (
  <Window theme="everyday" title="tip_610" width={700} height={480}>
    <HeroPlace y={36} width={190} height={130} color={0xffc85a} rays />
    <Picture src="res/ui/page/box_ready" scale={1.15} y={92} />
    <Button
      bindNode="partner"
      text="partner_gift"
      look="blue"
      small
      width={190}
      height={54}
      size={24}
      x={220}
      y={130}
      click="onPartnerGift"
      active={false}
    />
    <Edit bind="code" hint="tip_612" max={24} width={540} height={66} size={26} y={-36} />
    <Text bind="note" text="tip_615" size={22} color={0xffe9a8} outline={dark} width={600} height={32} y={-94} />
    <Button text="game_147" width={260} height={70} y={-158} click="onChangeBtnClicked" />
  </Window>
));
