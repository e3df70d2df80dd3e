import { prefab } from '#prefab/kit/index';
import { Win1NewRedPackets } from '#views/invitations/Win1NewRedPackets';

/** Invitations to friends, and the tasks of new players. */
export default prefab(Win1NewRedPackets, ({ Window, Pages }) => (
  <Window theme="festival" title="invite_title" help="CfgConfig1058" width={980}>
    <Pages
      bind="pages"
      tabWidth={200}
      width={912}
      height={490}
      y={-38}
      tabs={[
        { text: 'invite_gifts', page: 'Win1/RedPackets/InviteGiftScr' },
        { text: 'invite_friends', page: 'Win1/RedPackets/MyInviteScr' },
        { text: 'invite_growth', page: 'Win1/RedPackets/GrowTaskScript', red: ['redPack', 1] },
      ]}
    />
  </Window>
));
