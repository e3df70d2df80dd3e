import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { Win2NewRedPacketsSend } from '#views/invitations/Win2NewRedPacketsSend';

/** Sends friends an invitation to the game, together with a red packet. */
export default prefab(Win2NewRedPacketsSend, ({ Window, HeroPlace, Picture, Node, Button, Glint }) => (
  <Window theme="festival" title="invite_give" width={620} height={540}>
    <HeroPlace rays color={0xffc85a} width={260} height={270} y={-40} />
    <Node y={82} parts={[breathes(0.03, 2)]}>
      <Picture src="res/img/RedPackets/packet" scale={1.14} angle={5} />
    </Node>
    <Glint x={-92} y={150} />
    <Glint x={96} y={40} after={1.4} />
    <Button text="invite_to_friends" width={430} height={72} size={28} y={-92} click="onShareBtnClicked" />
    <Button text="invite_to_all" look="yellow" width={430} height={72} size={28} y={-178} click="onShareBtnClicked" />
  </Window>
));
