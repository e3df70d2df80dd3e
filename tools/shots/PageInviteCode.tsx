import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

/** Takes the code of the friend who has invited the player. */
export default prefab(Shown, ({ Window, HeroPlace, Picture, Text, Edit, Button }) => (
  <Window theme="festival" title="invite_enter" width={700} height={460}>
    <HeroPlace rays color={0xffc85a} height={230} x={-200} y={-130} />
    <Picture src="res/img/RedPackets/packet" scale={0.94} angle={-6} x={-200} y={4} />
    <Text text="invite_you_get" size={24} outline={0x4c0812} width={330} height={32} x={122} y={112} />
    <Text string="1,000,000" size={40} outline={0x4c0812} fade={0xffd23e} width={330} height={52} x={122} y={70} />
    <Edit hint="invite_enter_hint" digits max={8} width={340} height={64} size={28} x={122} y={-14} />
    <Button text="common_6" width={270} height={78} size={34} x={122} y={-118} click="tapped" />
  </Window>
));
