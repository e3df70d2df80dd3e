import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2RedPacketsGet } from '#views/invitations/Win2RedPacketsGet';

/** Asks for the code of the friend who has invited the player. */
export default prefab(Win2RedPacketsGet, ({ Window, HeroPlace, Picture, Text, Edit, Button }) => (
  <Window theme="festival" title="invite_enter" width={700} height={460}>
    <HeroPlace rays color={0xffc85a} height={230} x={-200} y={-130} />
    <Picture src="res/img/RedPackets/packet" scale={0.94} angle={-6} x={-200} y={4} />
    <Text text="invite_you_get" size={24} outline={dark} width={330} height={32} x={122} y={112} />
    <Text bind="gold" string="" size={40} outline={dark} fade={0xffd23e} width={330} height={52} x={122} y={70} />
    <Edit bind="editBox" hint="invite_enter_hint" digits max={8} width={340} height={64} size={28} x={122} y={-14} />
    <Button text="common_6" width={270} height={78} size={34} x={122} y={-118} click="onOKBtnClicked" />
  </Window>
));
