import { prefab } from '#prefab/kit/index';
import { Win3ContentTip } from '#views/dialogs/Win3ContentTip';

/** The terms for getting real goods. */
export default prefab(Win3ContentTip, ({ Window, Frame, Scroll, Text }) => (
  <Window theme="everyday" title="ui_redeem_terms">
    <Frame look="inset" y={-18} width={790} height={450} />
    <Scroll y={-18} width={780} height={436}>
      <Text bind="desLabel" string="" size={25} lineHeight={38} align="left" width={730} anchor={[0, 1]} x={25} y={-20} />
    </Scroll>
  </Window>
));
